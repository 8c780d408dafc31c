using LanternStreet.Game.Exam.Result;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>
/// The graduation certificate, with the player's name, university and major. It has no portrait, because the
/// player's looks are chosen later.
/// </summary>
public sealed class GraduationPaper : Paper
{
    static readonly SKColor StampColor = Colors.Rgb(0xb82e29);

    public GraduationPaper(GameStage game, Action onClosed) : base(1240)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        Closable = false;
        Body.Spacing = Gap.Edge;
        Add(Divider(4));
        Add(PrintedLabel(game.Text(Txt.Title), TextStyle.Figure.Size, bold: true).Centered());
        Add(PrintedLabel(life.GetUniversityName(player.universities[0]), TextStyle.Head.Size).Centered());
        Add(Divider(2));
        Add(new Row(Gap.Huge)
        {
            new UniversityCrestView(player.universities[0].id),
            new Column(Gap.Inner)
            {
                PrintedLabel(player.name, TextStyle.Title.Size, bold: true),
                PrintedLabel(MajorText.OfGraduate(game), TextStyle.Head.Size, bold: true),
                PrintedLabel(game.Text(Txt.Statement), TextStyle.Lead.Size),
            }.Grow(),
        });
        var signature = PrintedLabel(game.Text(Txt.Signature), TextStyle.Body.Size);
        Add(new Row(Gap.Huge) { signature.Grow(), new StampBox(game.Text(Txt.Stamp)) });
        Add(PrintedLabel(game.Text(Txt.Footnote), TextStyle.Body.Size).Centered());
        EscapeButton = new Button(game.Text(SharedTxt.Continue))
        {
            Pressed = () =>
            {
                Close();
                onClosed();
            },
        };
        Add(EscapeButton.AlignSelf(Alignment.Center));
    }

    /// <summary>A tilted red frame with text, which looks like a rubber stamp.</summary>
    sealed class StampBox : Column
    {
        public StampBox(string text)
        {
            Padding = (Gap.Edge, Gap.Inner);
            FixedWidth = 300;
            Rotation = -5;
            Surface = (canvas, element) =>
            {
                canvas.Frame(3, 3, element.Width - 6, element.Height - 6, StampColor.Fade(.75f), Corner.Picture, 5);
                canvas.Frame(11, 11, element.Width - 22, element.Height - 22, StampColor.Fade(.5f), Corner.Chip, 2);
            };
            Add(new Label(text, TextStyle.Body.Strong, StampColor).Centered());
        }
    }

    static class Txt
    {
        public const int Footnote = 11068;
        public const int Title = 11078;
        public const int Signature = 11082;
        public const int Statement = 11525;
        public const int Stamp = 11526;
    }
}
