namespace LanternStreet.Core.Rules;

/// <summary>What the rules of a life ask of the screen.</summary>
public interface IShell
{
    /// <summary>A notice that closes by itself.</summary>
    void showTips(string text, double seconds);

    /// <summary>A notice that waits for its button.</summary>
    void ShowTipsNoClose(string text);

    /// <summary>A question; a yes runs the answer, which closes the question with <see cref="hideTips"/>.</summary>
    void ShowTipsAddEvent(string text, Action yes);

    void hideTips();

    /// <summary>
    /// Everything goes black and the text stands alone; the kind says where the role wakes up. While it is black, nothing
    /// else makes it so.
    /// </summary>
    void showDarkPanelNoTip(string text, int kind);

    /// <summary>A sponsor's clip. The reward runs only when it was watched to its end.</summary>
    void LoadRewardAd(string reason, int slot, Action reward);

    /// <summary>The phone rings, and these people want their money back.</summary>
    void ShowPhonePanel(IReadOnlyList<Npc> callers);

    /// <summary>The role is in the middle of something at home and lets the phone ring.</summary>
    bool RoleIsBusy { get; }

    /// <summary>A new line stands in the reminder list.</summary>
    void StartRemindBlink();

    /// <summary>Newspaper, unlocked venues, guided task or share price differ from what is shown.</summary>
    void Refresh();

    /// <summary>A milestone for the statistics, such as "#Cer48". It is noted with the role's name.</summary>
    void TrackEvent(string name);
}
