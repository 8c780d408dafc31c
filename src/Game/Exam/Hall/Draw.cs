namespace LanternStreet.Game.Exam.Hall;

/// <summary>The scratch pad of the exam: a blackboard to draw on. It opens below the question, which stays readable.</summary>
public sealed class Draw : Sheet
{
    const float PadWidth = QuestionSheetView.SheetWidth - 2 * Gap.Wide;
    const float PadHeight = 300;
    const float ButtonRowHeight = 80;

    readonly SketchPad pad = new() { Width = PadWidth, Height = PadHeight };

    public Draw(GameStage game)
    {
        Surface = DrawBoard;
        BackdropDimming = .1f;
        Dock = (Alignment.Start, Alignment.End);
        Margin = new Padding(QuestionSheetView.LeftMargin, 0, 0, Gap.Block);
        Body.Padding = Gap.Wide;
        AddSection(Body);
        Add(new FittedBox(pad));
        Add(new Row(Gap.Block)
        {
            new Label(game.Text(Txt.Hint), TextStyle.Body.Strong, SKColors.White).Grow(),
            new Button(game.Text(Txt.Undo)) { Kind = ButtonKind.Secondary, Icon = "again", Pressed = pad.Undo },
            new Button(game.Text(Txt.Clear)) { Kind = ButtonKind.Secondary, Icon = "trash", Pressed = pad.Clear },
            AsCloseButton(new Button(game.Text(Txt.BackToExam))),
        });
        FixedWidth = PadWidth + 2 * Gap.Wide;
    }

    static void DrawBoard(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Card, 26, .42f, 18);
        canvas.GradientBox(0, 0, element.Width, element.Height, Colors.Rgb(0xb87452), Colors.Rgb(0x8a5036), Corner.Card);
        canvas.GradientBox(Gap.Edge, Gap.Edge, element.Width - 2 * Gap.Edge, element.Height - 2 * Gap.Edge - ButtonRowHeight,
            Colors.Rgb(0x2f7a68), Colors.Rgb(0x24604f), Corner.Chip);
    }

    static class Txt
    {
        public const int Hint = 15075;
        public const int Undo = 67654;
        public const int Clear = 67655;
        public const int BackToExam = 67656;
    }
}
