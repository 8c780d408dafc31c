namespace LanternStreet.Game.Exam.Hall;

/// <summary>
/// The scratch pad: a blackboard to work things out on, or to draw ducks. It lies below the question, which can still be read.
/// </summary>
public sealed class Draw : Sheet
{
    const float PadWidth = QuestionSheet.SheetWidth - 2 * Gap.Wide;
    const float PadHeight = 400;
    const float Foot = 74;

    readonly SketchPad pad = new() { Width = PadWidth, Height = PadHeight };

    public Draw(GameStage game)
    {
        Surface = Board;
        BackdropDimming = .1f;
        Dock = (Alignment.Start, Alignment.End);
        Margin = new Padding(QuestionSheet.Left, 0, 0, Gap.Block);
        Body.Padding = Gap.Wide;
        AddSection(Body);
        Add(new FittedBox(pad));
        Add(new Row(Gap.Block)
        {
            new Label(game.Text(15075), TextStyle.Body, SKColors.White.Fade(.8f)).Grow(),
            new Button(game.Text(67654)) { Kind = ButtonKind.Secondary, Icon = "again", Pressed = pad.Undo },
            new Button(game.Text(67655)) { Kind = ButtonKind.Secondary, Icon = "trash", Pressed = pad.Clear },
            AsCloseButton(new Button(game.Text(67656))),
        });
        FixedWidth = PadWidth + 2 * Gap.Wide;
    }

    static readonly Surface Board = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Card, 26, .42f, 18);
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0xc98462), Colors.Rgb(0xa86848), Corner.Card);
        canvas.GradientBox(Gap.Edge, Gap.Edge, on.Width - 2 * Gap.Edge, on.Height - 2 * Gap.Edge - Foot,
            Colors.Rgb(0x2f7a68), Colors.Rgb(0x24604f), Corner.Chip);
    };
}
