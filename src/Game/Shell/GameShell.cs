using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LanternStreet.Game.Shell;

/// <summary>Shows what the rules of the life want shown. Whoever is on the screen listens to the rest.</summary>
public sealed class GameShell(GameStage game) : IShell
{
    const int WantsMoney = 68264;
    const int Comma = 68265;

    /// <summary>Names stay readable in whatever language they are.</summary>
    static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>There is a new line in the reminder list.</summary>
    public event Action Reminded = delegate { };

    /// <summary>Newspaper, unlocked buildings, guided task or share prices are no longer what is shown.</summary>
    public event Action Refreshed = delegate { };

    public bool RoleIsBusy => false;

    public void showTips(string text, double seconds) => game.GlobalTip.showTips(text, seconds);
    public void ShowTipsNoClose(string text) => game.GlobalTip.ShowTipsNoClose(text);
    public void ShowTipsAddEvent(string text, Action yes) => game.GlobalTip.ShowTipsAddEvent(text, yes);
    public void hideTips() => game.GlobalTip.hideTips();
    public void LoadRewardAd(string reason, int slot, Action reward) => game.ZumoVideo.LoadRewardAd(reason, 0, slot, reward);

    public void showDarkPanelNoTip(string text, int kind) => game.DarkPanel.showDarkPanelNoTip(text, kind);
    public void StartRemindBlink() => Reminded();
    public void Refresh() => Refreshed();

    /// <summary>Friends who want their money back are too polite to say more than that.</summary>
    public void ShowPhonePanel(IReadOnlyList<Npc> callers)
    {
        var names = callers.Select(caller => game.GameData.AllContacts.Find(caller.id)).OfType<Contact>()
            .Select(contact => game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng));
        showTips(game.Text(WantsMoney).Replace("XXX", string.Join(game.Text(Comma), names)), 4);
    }

    public void TrackEvent(string name)
    {
        var (property, value) = name switch
        {
            "#Exam" => ("#ExamMode", "1"),
            "#NoExam" => ("#ExamMode", "0"),
            _ => ("#RoleName", game.PlayerData.name),
        };
        game.Platforms.Analytics.TrackEvent(name, new JsonObject { [property] = value }.ToJsonString(Readable));
    }
}
