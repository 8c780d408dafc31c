namespace LanternStreet.Tests.Core;

/// <summary>Records what the rules show. It answers every question with yes, and watches every clip to its end.</summary>
sealed class TalkingShell : IShell
{
    public List<string> Said { get; } = [];
    public bool RoleIsBusy { get; init; }

    public void showTips(string text, double seconds) => Said.Add("tip");
    public void ShowTipsNoClose(string text) => Said.Add("notice");
    public void showDarkPanelNoTip(string text, int kind) => Said.Add($"black-out {kind}");
    public void ShowPhonePanel(IReadOnlyList<Npc> callers) => Said.Add($"phone {callers.Count}");

    public void ShowTipsAddEvent(string text, Action yes)
    {
        Said.Add("question");
        yes();
    }

    public void LoadRewardAd(string reason, int slot, Action reward)
    {
        Said.Add(reason);
        reward();
    }

    public void hideTips() { }
    public void StartRemindBlink() { }
    public void Refresh() { }
    public void TrackEvent(string name) { }
}
