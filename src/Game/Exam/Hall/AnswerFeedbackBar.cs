namespace LanternStreet.Game.Exam.Hall;

/// <summary>The bar shown after an answer: the rewards or the right answer, and the buttons to go on.</summary>
public sealed class AnswerFeedbackBar : Row
{
    /// <summary>What a question page passes as the right answer when that cannot be shown as text.</summary>
    const string NoAnswerText = "0";

    public Action? NextPressed { get; init; }
    public Action? RetryPressed { get; init; }
    public Action? HandInPressed { get; init; }

    public AnswerFeedbackBar(GameStage game, TestManager exam, bool isRight, string rightAnswer) : base(Gap.Block)
    {
        var index = game.PlayerData.testNum;
        var color = isRight ? Theme.Good : Theme.Bad;
        var headline = isRight ? $"+{exam.GetScore(index)}{game.Text(SharedTxt.ScoreUnit)}" : Correction(game, rightAnswer);
        Padding = (Gap.Edge, Gap.Block);
        Surface = Surfaces.CardOf(Colors.Mix(color, SKColors.White, .88f));
        Add(new IconTile(isRight ? "check" : "close", 56, color, round: true));
        Add(new Column
        {
            new Row(Gap.Inner)
            {
                new Label(headline, TextStyle.Head, color).ShrinkToFit(),
                isRight ? ExamRewardChips.TalentPoints(game, exam.GetTalentPoints(index), Txt.TalentPoints) : null,
                isRight ? ExamRewardChips.Money(game, exam.GetMoney(index)) : null,
            },
            new Label(game.Text(ExamTxt.OnlyOneQuestion), TextStyle.Note, Theme.Soft),
        }.Grow());
        AddButtons(game, isRight, isLastQuestion: index == exam.topicLimit);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(.3f, progress => VisualOffset = new VisualOffset(Y: 140 * (1 - progress)), Ease.OutBack);
    }

    static string Correction(GameStage game, string rightAnswer) =>
        rightAnswer == NoAnswerText ? game.Text(Txt.Result) : game.Text(Txt.RightAnswerIs) + rightAnswer;

    void AddButtons(GameStage game, bool isRight, bool isLastQuestion)
    {
        if (!isLastQuestion)
            Add(new Button(game.Text(ExamTxt.HandIn)) { Kind = ButtonKind.Secondary, Pressed = () => HandInPressed?.Invoke() });
        if (!isRight)
        {
            Add(new Button(game.Text(Txt.RetryAfterClip))
            {
                Kind = ButtonKind.Secondary,
                Icon = "film",
                Pressed = () => RetryPressed?.Invoke(),
            });
        }
        var nextCaption = game.Text(isLastQuestion ? ExamTxt.HandIn : SharedTxt.Continue);
        Add(new Button(nextCaption) { Pressed = () => NextPressed?.Invoke() });
    }

    public static class Txt
    {
        public const int RightAnswerIs = 11058;
        public const int TalentPoints = 11063;
        public const int Result = 11097;
        public const int RetryAfterClip = 14090;
    }
}
