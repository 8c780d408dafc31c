using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The graduation certificate, with the player's portrait, name, university and major.</summary>
public sealed class GraduationPaper : Paper
{
    static readonly SKColor StampColor = Colors.Rgb(0xc8352f);

    public GraduationPaper(GameStage game, Action onClosed) : base(1120)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        var separator = game.Language == Language.English ? " " : "";
        var statement = string.Join(separator, Txt.StatementParts.Select(game.Text));
        Closable = false;
        Body.Spacing = Gap.Edge;
        Add(Divider(4));
        Add(PrintedLabel(game.Text(Txt.Title), 56, bold: true).Centered());
        Add(PrintedLabel(life.GetUniversityName(player.universities[0]), 32).Centered());
        Add(Divider(2));
        Add(new Row(Gap.Huge)
        {
            new Portrait(PlayerAppearance.Of(player), 210),
            new Column(Gap.Inner)
            {
                PrintedLabel(player.name, 46, bold: true),
                PrintedLabel(life.GetProfessionName(player.professions[0]), 32, bold: true),
                PrintedLabel(statement, 26),
            }.Grow(),
        });
        Add(new Row(Gap.Huge) { PrintedLabel(game.Text(Txt.Signature), 23).Grow(), new StampBox(game.Text(Txt.Stamp)) });
        Add(PrintedLabel(game.Text(Txt.Footnote), 20).Centered());
        Add(new Button(game.Text(SharedTxt.Continue))
        {
            Pressed = () =>
            {
                Close();
                onClosed();
            },
        }.AlignSelf(Alignment.Center));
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
            Add(new Label(text, TextStyle.Body.Strong, StampColor.Fade(.85f)).Centered());
        }
    }

    static class Txt
    {
        public const int Footnote = 11068;
        public const int Title = 11078;
        public const int Signature = 11082;
        public const int Stamp = 11526;
        public static readonly int[] StatementParts = [11525, 11079, 11080, 11081];
    }
}
