/*
 * Implements the shell with empty methods, so each call returns at once and the callbacks passed
 * in, such as refill, watch and rewarded, are dropped without being run.
 */
namespace LanternStreet.Tests.Shared;

/// <summary>Lets a life run without a screen: nothing is shown and no question is answered.</summary>
sealed class SilentShell : IShell
{
    /// <summary>
    /// Stays false even after a panel is requested, because no call here changes any state.
    /// </summary>
    public bool PlayerIsBusy => false;

    public void showTips(string text, double seconds) { }
    public void ShowTipsNoClose(string text) { }
    public void ShowTipOfHour(string text) { }
    public void OfferWayHome(string text) { }
    public void OfferEnergyRefill(string question, int diamonds, Action refill) { }
    public void OfferDiamondClip(Action watch) { }
    public void hideTips() { }
    public void showDarkPanelNoTip(string text, int kind) { }
    public void LoadRewardAd(ClipReward reward, Action rewarded) { }
    public void ShowPhonePanel(IReadOnlyList<Npc> callers) { }
    public void StartRemindBlink() { }
    public void Refresh() { }
    public void TrackEvent(string name) { }
}
