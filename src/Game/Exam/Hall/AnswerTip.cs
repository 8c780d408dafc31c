namespace LanternStreet.Game.Exam.Hall;

/// <summary>What came of an answer, and the ways to go on.</summary>
sealed class AnswerTip : Row
{
    const string Nothing = "0";

    public Action? Next { get; init; }
    public Action? Again { get; init; }
    public Action? HandIn { get; init; }

    public AnswerTip(GameStage game, TestManager exam, bool right, string anwser) : base(Gap.Block)
    {
        var index = game.PlayerData.testNum;
        var last = index == exam.topicLimit;
        var color = right ? Theme.Good : Theme.Bad;
        Padding = (Gap.Edge, Gap.Block);
        Surface = Surfaces.CardOf(Colors.Mix(color, SkiaSharp.SKColors.White, .88f));
        Add(new IconTile(right ? "check" : "close", 56, color, round: true));
        Add(new Column
        {
            new Row(Gap.Inner)
            {
                new Label(Result(game, exam, right, anwser), TextStyle.Head, color).ShrinkToFit(),
                right ? new Chip($"{game.Text(11063)} +{exam.GetTalentPoints(index)}", Theme.Info, "star") : null,
                right ? new Chip($"{game.Text(81011).Trim()} +{exam.GetMoney(index):#,0}", Theme.Price, "coin") : null,
            },
            new Label(game.Text(11061), TextStyle.Note, Theme.Soft),
        }.Grow());
        if (!last) Add(new Button(game.Text(11055)) { Kind = ButtonKind.Secondary, Pressed = () => HandIn?.Invoke() });
        if (!right) Add(new Button(game.Text(14090)) { Kind = ButtonKind.Secondary, Icon = "film", Pressed = () => Again?.Invoke() });
        Add(new Button(game.Text(last ? 11055 : 14040)) { Pressed = () => Next?.Invoke() });
    }

    static string Result(GameStage game, TestManager exam, bool right, string anwser)
    {
        if (right) return $"+{exam.GetScore(game.PlayerData.testNum)}{game.Text(11066)}";
        return anwser == Nothing ? game.Text(11097) : game.Text(11058) + anwser;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(.3f, at => VisualOffset = new VisualOffset(Y: 140 * (1 - at)), Ease.OutBack);
    }
}
