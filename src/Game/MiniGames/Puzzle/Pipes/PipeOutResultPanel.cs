namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The result of a solved pipe level: its reward, and the buttons to leave, play on or watch a clip.</summary>
sealed class PipeOutResultPanel : Sheet
{
    const float IconSize = 84;

    readonly GameStage game;
    readonly int diamonds;
    readonly int points;
    readonly Row rewardChips = new(Gap.Tight);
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
        FixedWidth = 600;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddSection(Body);
        Add(new IconTile("lantern", IconSize, Theme.Main, round: true).AlignSelf(Alignment.Center));
        var titleId = type == PipeOutType.Certificate ? Txt.LessonLearnt : SharedTxt.Solved;
        Add(new Label(game.Text(titleId), TextStyle.Title).Centered());
        if (type == PipeOutType.Work)
            Add(new Label(game.Text(MiniGamesTxt.StopOrPlayAnother), TextStyle.Body, Theme.Soft).Centered());
        else
            Add(rewardChips.AlignSelf(Alignment.Center));
        ShowReward(multiplier: 1);

        if (isLast) AddCertificateButton();
        else if (type is PipeOutType.Certificate or PipeOutType.Work) AddLeaveAndNextButtons();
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
    }.AlignSelf(Alignment.Center));

    void AddLeaveAndNextButtons()
    {
        var nextButton = new Button(game.Text(MiniGamesTxt.NextLevel)) { Pressed = () => CloseAndCall(PlayNext) };
        Add(new Row(Gap.Block) { LeaveButton(PipeOutTxt.Leave).Grow(), nextButton.Grow() });
    }

    void AddClaimAndClipButtons()
    {
        var caption = $"{PipeOutRules.ClipMultiplier}{game.Text(SharedTxt.Times)}{game.Text(SharedTxt.Reward)}";
        clipButton = new Button(caption) { Icon = "film", Pressed = () => WatchClip?.Invoke() };
        Add(new Row(Gap.Block) { LeaveButton(SharedTxt.Claim).Grow(), clipButton.Grow() });
    }

    Button LeaveButton(int textId) => new(game.Text(textId)) { Kind = ButtonKind.Secondary, Pressed = () => CloseAndCall(Leave) };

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
