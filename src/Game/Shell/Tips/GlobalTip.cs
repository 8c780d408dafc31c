using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.Shell.Tips;

/// <summary>
/// Shows the game's short messages and questions. A toast disappears by itself. A dialog stays until it is answered or
/// replaced by the next one.
/// </summary>
public sealed class GlobalTip(GameStage game)
{
    const int MaxToasts = 3;
    const float IconSize = 84;
    const double RefusalSeconds = 2;

    readonly List<Toast> toasts = [];
    readonly List<Toast> news = [];
    readonly Queue<Toast> waitingNews = [];
    ConfirmDialog? dialog;

    /// <summary>Shows a toast. It replaces one with the same text, or the oldest if there are too many.</summary>
    public void showTips(string text, double seconds)
    {
        toasts.RemoveAll(toast => !toast.OnStage);
        var replaced = toasts.Find(toast => toast.Text == text);
        if (replaced == null && toasts.Count >= MaxToasts) replaced = toasts[0];
        replaced?.Remove();

        var toast = CreateToast(text, seconds);
        toast.Show(game);
        toasts.Add(toast);
    }

    /// <summary>
    /// Shows a toast about something that has happened without the player. No other toast replaces it, and it waits while there are too
    /// many like it.
    /// </summary>
    public void ShowNews(string text, double seconds)
    {
        news.RemoveAll(toast => !toast.OnStage);
        if (news.Concat(waitingNews).Any(toast => toast.Text == text)) return;
        waitingNews.Enqueue(CreateToast(text, seconds));
        ShowWaitingNews();
    }

    void ShowWaitingNews()
    {
        news.RemoveAll(toast => !toast.OnStage);
        while (news.Count < MaxToasts && waitingNews.TryDequeue(out var toast))
        {
            toast.Ended = ShowWaitingNews;
            toast.Show(game);
            news.Add(toast);
        }
    }

    static Toast CreateToast(string text, double seconds) => new("lantern", Theme.Main, text) { Seconds = (float)seconds };

    /// <summary>Shows a refusal, and offers energy or diamonds if they are missing. Returns whether there was one.</summary>
    /// <param name="refusal">The reason, or null.</param>
    /// <param name="seconds">How long a reason is shown that the player can do nothing about.</param>
    public bool ShowIfRefused(Refusal? refusal, double seconds = RefusalSeconds)
    {
        if (refusal == Refusal.TooTired) game.DataManager.EnergyLogic(game.Text(refusal), energyNeeded: refusal.Value.EnergyNeeded);
        else if (refusal == Refusal.NoDiamonds) OfferDiamondClip();
        else if (refusal != null) showTips(game.Text(refusal), seconds);
        return refusal != null;
    }

    /// <summary>Shows a message with an OK button.</summary>
    public ConfirmDialog ShowTipsNoClose(string text) => ShowDialog(LanternIcon(), text, MainButton(Txt.Ok));

    /// <summary>Asks a question that the player can confirm or decline.</summary>
    public void ShowTipsAddEvent(string text, Action yes) =>
        ShowDialog(LanternIcon(), text, CancelButton(SharedTxt.NotNow), MainButton(Txt.Ok, yes));

    /// <summary>Asks a question, and shows below it what confirming costs. Other answers come after yes and no.</summary>
    public ConfirmDialog ShowOffer(string text, Element? cost, Action yes, int yesId = Txt.Ok, params Button[] others)
    {
        var body = new Column(Gap.Inner) { MessageLabel(text), cost };
        return ShowDialog(LanternIcon(), body, [CancelButton(SharedTxt.NotNow), MainButton(yesId, yes), .. others]);
    }

    /// <summary>
    /// Says that the player has too few diamonds and where they come from, and offers the clip that gives some.
    /// </summary>
    public void OfferDiamondClip() => OfferDiamondClip(game.DataManager.videoLogic);

    /// <inheritdoc cref="OfferDiamondClip()"/>
    public void OfferDiamondClip(Action watch)
    {
        var icon = new IconTile("gem", IconSize, Theme.Gem, round: true);
        if (!game.DataManager.SponsorClips.IsLeft(ClipReward.Diamonds))
        {
            ShowDialog(icon, game.Text(Txt.OtherDiamonds), MainButton(Txt.Ok));
            return;
        }
        var reward = string.Format(game.Text(Txt.DiamondsGained), DataManager.DiamondsForClip);
        var clipButton = ClipButton.Create(game, reward, watch, ClipReward.Diamonds);
        ShowDialog(icon, game.Text(Txt.OtherDiamonds), CancelButton(SharedTxt.NotNow), clipButton);
    }

    /// <summary>Asks whether to refill the energy for some diamonds.</summary>
    public void OfferEnergyRefill(string question, int diamonds, Action refill)
    {
        var refillButton = new Button(game.Text(Txt.Refill)) { Kind = ButtonKind.Gem, Price = $"{diamonds}", Pressed = refill };
        var icon = new IconTile("bolt", IconSize, Theme.Gold, round: true);
        ShowDialog(icon, question, CancelButton(SharedTxt.NotNow), refillButton);
    }

    /// <summary>Asks before the rest of a scene is skipped. Escape does so in every scene whose lines do not come again.</summary>
    public void ConfirmSkip(Action skip) => ConfirmSkip(game.Text(Txt.SkipScene), game.Text(SharedTxt.Skip), skip);

    /// <summary>The same for a scene that names it otherwise, because its lines still appear.</summary>
    public void ConfirmSkip(string question, string action, Action skip)
    {
        var skipButton = new Button(action)
        {
            Name = "scene.skip",
            Kind = ButtonKind.Danger,
            Icon = "next",
            Pressed = skip,
        };
        var icon = new IconTile("chat", IconSize, Theme.Main, round: true);
        ShowDialog(icon, question, CancelButton(Txt.ReadOn), skipButton);
    }

    /// <summary>Asks before a saved life is overwritten.</summary>
    /// <param name="overwrite">Called when the player agrees.</param>
    /// <param name="question">The text id of a question that says which life it is.</param>
    public void ConfirmOverwrite(Action overwrite, int question = Txt.OverwriteSlot)
    {
        var overwriteButton = new Button(game.Text(Txt.Overwrite)) { Kind = ButtonKind.Danger, Pressed = overwrite };
        var icon = new IconTile("warn", IconSize, Theme.Bad, round: true);
        ShowDialog(icon, game.Text(question), CancelButton(SharedTxt.NotNow), overwriteButton);
    }

    /// <summary>Shows a highlighted message whose only button runs an action.</summary>
    public void ShowTipsAddEventGuide(string text, Action yes)
    {
        var icon = LanternIcon();
        icon.Add(new RippleRings(Theme.Gold));
        var button = MainButton(Txt.Ok, yes);
        ShowDialog(icon, text, button);
        button.Pulse(.05f);
    }

    /// <summary>Says that a building is closed, and offers to wait until it opens.</summary>
    /// <param name="name">The building's name in the current language.</param>
    /// <param name="time">Its opening hours.</param>
    /// <param name="question">The offer.</param>
    /// <param name="cost">What accepting it costs.</param>
    /// <param name="wait">Called if the player accepts.</param>
    public void ShowBuildingTip(string name, string time, string question, Element cost, Action wait)
    {
        var body = new Column(Gap.Inner) { MessageLabel(question), cost.AlignSelf(Alignment.Center) };
        ShowDialog(new ClosedBuildingHeader(game, name, time), body, CancelButton(Txt.DoNotWait), MainButton(Txt.Wait, wait));
    }

    /// <summary>Says that a building is closed, without offering to wait.</summary>
    public void ShowBuildingTip2(string name, string time, string text) =>
        ShowDialog(new ClosedBuildingHeader(game, name, time), text, MainButton(Txt.Ok));

    /// <summary>Removes all toasts and closes the dialog.</summary>
    public void hideTips()
    {
        waitingNews.Clear();
        foreach (var toast in toasts.Concat(news)) toast.Remove();
        toasts.Clear();
        news.Clear();
        dialog?.Close();
        dialog = null;
    }

    ConfirmDialog ShowDialog(Element header, string text, params Button[] buttons) =>
        ShowDialog(header, MessageLabel(text), buttons);

    ConfirmDialog ShowDialog(Element header, Element body, params Button[] buttons)
    {
        dialog?.Close();
        dialog = new ConfirmDialog(header, "", "", body, buttons);
        dialog.Open(game);
        return dialog;
    }

    static Label MessageLabel(string text) => new Label(text, TextStyle.Lead).Centered();

    static IconTile LanternIcon() => new("lantern", IconSize, Theme.Main, round: true);

    Button MainButton(int textId, Action? pressed = null) => new(game.Text(textId)) { Kind = ButtonKind.Main, Pressed = pressed };

    Button CancelButton(int textId) => new(game.Text(textId)) { Kind = ButtonKind.Secondary };

    public static class Txt
    {
        public const int Wait = 11160;
        public const int OverwriteSlot = 15004;
        public const int Ok = 18004;
        public const int DoNotWait = 19195;
        public const int Overwrite = 710106;
        public const int Refill = 710107;
        public const int SkipScene = 714310;
        public const int ReadOn = 714311;
        public const int DiamondsGained = 780001;
        public const int OtherDiamonds = 784200;
    }
}
