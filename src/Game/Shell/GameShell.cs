using LanternStreet.Core.Rules;
using LanternStreet.Core.State;

namespace LanternStreet.Game.Shell;

/// <summary>Shows what the rules of the life want shown.</summary>
sealed class GameShell(GameStage game) : IShell
{
    public bool RoleIsBusy => false;

    public void showTips(string text, double seconds) => game.GlobalTip.showTips(text, seconds);
    public void ShowTipsNoClose(string text) => game.GlobalTip.ShowTipsNoClose(text);
    public void ShowTipsAddEvent(string text, Action yes) => game.GlobalTip.ShowTipsAddEvent(text, yes);
    public void hideTips() => game.GlobalTip.hideTips();
    public void LoadRewardAd(string reason, int slot, Action reward) => game.ZumoVideo.LoadRewardAd(reason, 0, slot, reward);

    public void showDarkPanelNoTip(string text, int kind) { }
    public void ShowPhonePanel(IReadOnlyList<Npc> callers) { }
    public void StartRemindBlink() { }
    public void Refresh() { }
    public void TrackEvent(string name) { }
}
