using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using LanternStreet.Core.Rules;
using LanternStreet.Core.State;

namespace LanternStreet.Game.Shell;

/// <summary>Shows what the rules of the life want shown.</summary>
sealed class GameShell(GameStage game) : IShell
{
    /// <summary>Names stay readable in whatever language they are.</summary>
    static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public bool RoleIsBusy => false;

    public void showTips(string text, double seconds) => game.GlobalTip.showTips(text, seconds);
    public void ShowTipsNoClose(string text) => game.GlobalTip.ShowTipsNoClose(text);
    public void ShowTipsAddEvent(string text, Action yes) => game.GlobalTip.ShowTipsAddEvent(text, yes);
    public void hideTips() => game.GlobalTip.hideTips();
    public void LoadRewardAd(string reason, int slot, Action reward) => game.ZumoVideo.LoadRewardAd(reason, 0, slot, reward);

    public void showDarkPanelNoTip(string text, int kind) => game.DarkPanel.showDarkPanelNoTip(text, kind);
    public void ShowPhonePanel(IReadOnlyList<Npc> callers) { }
    public void StartRemindBlink() { }
    public void Refresh() { }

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
