/*
 * Gives tests of the rules a shell without a screen. Calls that show something add a short label
 * to Shown in the order they arrive, which a test can compare as a list; most texts are dropped.
 * Questions and clips run their action before the call returns, so the effects are in place at
 * once.
 */
namespace LanternStreet.Tests.Core;

/// <summary>Records what the rules show. It answers every question with yes, and watches every clip to its end.</summary>
sealed class RecordingShell : IShell
{
    public List<string> Shown { get; } = [];
    public bool PlayerIsBusy { get; init; }
    public bool RemindersBlink { get; private set; }

    public void showTips(string text, double seconds) => Shown.Add("tip");
    public void ShowTipsNoClose(string text) => Shown.Add("notice");
    public void ShowTipOfHour(string text) => Shown.Add("notice");
    public void OfferWayHome(string text) => Shown.Add("notice");
    public void showDarkPanelNoTip(string text, int kind) => Shown.Add($"black-out {kind}");
    public void ShowPhonePanel(IReadOnlyList<Npc> callers) => Shown.Add($"phone {callers.Count}");
    public void OfferEnergyRefill(string question, int diamonds, Action refill) => AnswerYes(refill);
    public void OfferDiamondClip(Action watch) => AnswerYes(watch);

    public void LoadRewardAd(ClipReward reward, Action rewarded)
    {
        // The name is recorded before the reward, so that whatever the reward shows comes after it
        // in the list.
        Shown.Add(reward.Name);
        rewarded();
    }

    public void hideTips() { }
    /// <summary>
    /// Nothing here sets the flag back, so it tells whether blinking was started at any time.
    /// </summary>
    public void StartRemindBlink() => RemindersBlink = true;
    public void Refresh() { }
    public void TrackEvent(string name) { }

    void AnswerYes(Action yes)
    {
        Shown.Add("question");
        yes();
    }
}
