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
        var color = right ? Role.Good : Role.Bad;
        Padding = (Gap.Edge, Gap.Block);
        Surface = Surfaces.CardOf(Colors.Mix(color, SkiaSharp.SKColors.White, .88f));
        Add(new Tile(right ? "check" : "close", 56, color, round: true));
        Add(new Column
        {
            new Row(Gap.Inner)
            {
                new Label(Result(game, exam, right, anwser), TextStyle.Head, color).Fitted(),
                right ? new Chip($"{game.Text(11063)} +{exam.GetPoint(index)}", Role.Info, "star") : null,
                right ? new Chip($"{game.Text(81011).Trim()} +{exam.GetMoney(index):#,0}", Role.Price, "coin") : null,
            },
            new Label(game.Text(11061), TextStyle.Note, Role.Soft),
        }.Wide());
        if (!last) Add(new Button(game.Text(11055)) { Kind = ButtonKind.Quiet, Pressed = () => HandIn?.Invoke() });
        if (!right) Add(new Button(game.Text(14090)) { Kind = ButtonKind.Quiet, Icon = "film", Pressed = () => Again?.Invoke() });
        Add(new Button(game.Text(last ? 11055 : 14040)) { Pressed = () => Next?.Invoke() });
    }

    static string Result(GameStage game, TestManager exam, bool right, string anwser)
    {
        if (right) return $"+{exam.GetScore(game.PlayerData.testNum)}{game.Text(11066)}";
        return anwser == Nothing ? game.Text(11097) : game.Text(11058) + anwser;
    }

    protected override void Entered()
    {
        base.Entered();
        Animate(.3f, at => Sway = new Sway(Y: 140 * (1 - at)), Ease.OutBack);
    }
}
