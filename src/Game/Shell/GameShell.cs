using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LanternStreet.Game.Shell;

/// <summary>Implements what the rules ask of the screen. It shows tips, clips and black-outs, and raises events.</summary>
public sealed class GameShell(GameStage game) : IShell
{
    /// <summary>Writes non-ASCII characters unescaped, so that Chinese names are readable in the analytics log.</summary>
    static readonly JsonSerializerOptions UnescapedJson = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Raised when a line is added to the reminder list.</summary>
    public event Action ReminderAdded = delegate { };

    /// <summary>Raised when the newspaper, the unlocked buildings, the guided task or the share prices have changed.</summary>
    public event Action RefreshRequested = delegate { };

    public bool PlayerIsBusy => game.Screen.Children.OfType<Scene>().Any(scene => scene.RoleIsBusy);

    public void showTips(string text, double seconds) => game.GlobalTip.ShowNews(text, seconds);
    public void ShowTipsNoClose(string text) => game.GlobalTip.ShowTipsNoClose(text);

    public void ShowTipOfHour(string text) => EnqueueForHour(text, game.GlobalTip.ShowTipsNoClose);

    public void OfferWayHome(string text) => EnqueueForHour(text, game.Views.OfferWayHome);

    void EnqueueForHour(string text, Func<string, Node> show)
    {
        var life = game.DataManager;
        var (hour, scene) = (life.PlayerData.hour, life.senceNow.id);
        game.Interruptions.Enqueue(key: text, () => IsStillTrue() ? show(text) : null);

        bool IsStillTrue() => life.PlayerData.hour == hour && life.senceNow.id == scene;
    }

    public void OfferEnergyRefill(string question, int diamonds, Action refill) =>
        game.GlobalTip.OfferEnergyRefill(question, diamonds, refill);

    public void OfferDiamondClip(Action watch) => game.GlobalTip.OfferDiamondClip(watch);
    public void hideTips() => game.GlobalTip.hideTips();
    public void LoadRewardAd(ClipReward reward, Action rewarded) => game.ZumoVideo.LoadRewardAd(reward, rewarded);

    public void showDarkPanelNoTip(string text, int kind) => game.DarkPanel.showDarkPanelNoTip(text, kind);
    public void StartRemindBlink() => ReminderAdded();
    public void Refresh() => RefreshRequested();

    /// <summary>Queues one call for each friend who wants a loan back. A loan that is repaid meanwhile drops its call.</summary>
    public void ShowPhonePanel(IReadOnlyList<Npc> callers)
    {
        foreach (var caller in callers)
        {
            game.Interruptions.Enqueue(key: (nameof(ShowPhonePanel), caller.id),
                () => caller.loanStatus == FriendLoanStatus.None ? null : game.Views.OpenIncomingCall(caller));
        }
    }

    public void TrackEvent(string name)
    {
        var (property, value) = name switch
        {
            "#Exam" => ("#ExamMode", "1"),
            "#NoExam" => ("#ExamMode", "0"),
            _ => ("#RoleName", game.PlayerData.name),
        };
        var properties = new JsonObject { [property] = value };
        game.Platforms.Analytics.TrackEvent(name, properties.ToJsonString(UnescapedJson));
    }
}
