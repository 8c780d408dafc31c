using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The result of a solved pipe level: its reward, and the buttons to leave, play on or watch a clip. It opens beside the board,
/// so that the lit lanterns stay in view.
/// </summary>
sealed class PipeOutResultPanel : Sheet
{
    const float PanelWidth = 410;
    const float IconSize = 84;

    readonly GameStage game;
    readonly int diamonds;
    readonly int points;
    readonly Column rewardChips = new(Gap.Tight) { AlignChildren = Alignment.Center };
    Button? clipButton;

    /// <summary>Called to play the next level. Only courses and shifts offer one.</summary>
    public Action? PlayNext { get; init; }

    public Action? Leave { get; init; }

    /// <summary>Called to watch the sponsor's clip that multiplies the reward.</summary>
    public Action? WatchClip { get; set; }

    /// <param name="diamonds">The diamonds that the level has paid.</param>
    /// <param name="points">The free talent points that the level has paid.</param>
    /// <param name="isLast">Whether the level was the last lesson of a course.</param>
    public PipeOutResultPanel(GameStage game, PipeOutType type, int diamonds, int points, bool isLast = false)
    {
        this.game = game;
        this.diamonds = diamonds;
        this.points = points;
        FixedWidth = PanelWidth;
        Dock = (Alignment.End, Alignment.Center);
        Margin = Gap.Block;
        BackdropDimming = 0;
        Closable = false;
        AddSection(Body);

        Add(new IconTile("lantern", IconSize, Theme.Main, round: true).AlignSelf(Alignment.Center));
        var titleId = type == PipeOutType.Certificate ? Txt.LessonLearnt : SharedTxt.Solved;
        Add(new Label(game.Text(titleId), TextStyle.Title).Centered());
        if (type == PipeOutType.Work)
            Add(new Label(game.Text(MiniGamesTxt.StopOrPlayAnother), TextStyle.Body, Theme.Soft).Centered());
        else
            Add(rewardChips);
        ShowReward(multiplier: 1);

        if (isLast) AddCertificateButton();
        else if (type is PipeOutType.Certificate or PipeOutType.Work) AddNextAndLeaveButtons();
        else AddClaimAndClipButtons();
    }

    /// <summary>Shows the reward. Once it is multiplied, the clip button is hidden.</summary>
    public void ShowReward(int multiplier)
    {
        rewardChips.Clear();
        rewardChips.Add(new Chip($"{game.Text(SharedTxt.Diamonds)} +{diamonds * multiplier}", Theme.Gem, "gem"));
        rewardChips.Add(new Chip($"{game.Text(SharedTxt.TalentPoints)} +{points * multiplier}", Theme.Good, "star"));
        if (multiplier > 1 && clipButton != null) clipButton.Visible = false;
    }

    void AddCertificateButton() => Add(new Button(game.Text(Txt.CollectCertificate))
    {
        Name = "lesson.end",
        Icon = "diploma",
        Pressed = () => CloseAndCall(Leave),
    });

    void AddNextAndLeaveButtons()
    {
        Add(new Button(game.Text(MiniGamesTxt.NextLevel)) { Pressed = () => CloseAndCall(PlayNext) });
        Add(new Button(game.Text(PipeOutTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = () => CloseAndCall(Leave) });
    }

    void AddClaimAndClipButtons()
    {
        Add(new Button(game.Text(SharedTxt.Claim)) { Pressed = () => CloseAndCall(Leave) });
        clipButton = ClipButton.Create(game, $"×{PipeOutRules.ClipMultiplier}", () => WatchClip?.Invoke());
        Add(clipButton);
    }

    void CloseAndCall(Action? callback)
    {
        Close();
        callback?.Invoke();
    }

    static class Txt
    {
        public const int LessonLearnt = 14035;
        public const int CollectCertificate = 69407;
    }
}
