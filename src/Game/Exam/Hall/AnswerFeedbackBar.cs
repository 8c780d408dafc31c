using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The bar shown after an answer: the rewards or the right answer, and the buttons to go on.</summary>
public sealed class AnswerFeedbackBar : Row
{
    const float NextButtonWidth = 220;

    public Action? NextPressed { get; init; }
    public Action? RetryPressed { get; init; }

    public AnswerFeedbackBar(GameStage game, TestRun exam, bool isRight, string rightAnswer) : base(Gap.Block)
    {
        var index = game.PlayerData.testNum;
        var color = isRight ? Theme.Good : Theme.Bad;
        var headline = isRight
            ? string.Format(game.Text(Txt.Right), exam.GetScore(index))
            : string.Format(game.Text(Txt.Wrong), rightAnswer);
        Padding = (Gap.Edge, Gap.Block);
        Surface = Surfaces.CardOf(Colors.Mix(color, SKColors.White, .88f));
        Add(new IconTile(isRight ? "check" : "close", 56, color, round: true));
        Add(new Label(headline, TextStyle.Head, color).Grow());
        if (isRight) Add(ExamRewardChips.Gains(game, exam.GetTalentPoints(index), exam.MoneyForRightAnswer));
        else Add(ClipButton.Create(game, game.Text(Txt.Retry), () => RetryPressed?.Invoke(), exam.RetryClip).AlignSelf(Alignment.Stretch));
        Add(new Button(NextCaption(game))
        {
            MinWidth = NextButtonWidth,
            // It gives up the retry.
            IsCostly = !isRight && game.DataManager.SponsorClips.IsLeft(exam.RetryClip),
            Pressed = () => NextPressed?.Invoke(),
        });
    }

    /// <summary>The caption of a button that leaves the current question.</summary>
    public static string NextCaption(GameStage game)
    {
        var isLastQuestion = game.PlayerData.testNum == game.PlayerData.testArray.Count - 1;
        return game.Text(isLastQuestion ? Txt.HandIn : Txt.NextQuestion);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(.3f, progress => VisualOffset = new VisualOffset(Y: 140 * (1 - progress)), Ease.OutBack);
    }

    public static class Txt
    {
        public const int HandIn = 11055;
        public const int Wrong = 11058;
        public const int Right = 11061;
        public const int NextQuestion = 11096;
        public const int Retry = 14090;
    }
}
