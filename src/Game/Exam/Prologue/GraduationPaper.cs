using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The certificate of a university: who has finished what, and where the stamp is.</summary>
public sealed class GraduationPaper : Paper
{
    static readonly SKColor Seal = Colors.Rgb(0xc8352f);

    public GraduationPaper(GameStage game, Action taken) : base(1120)
    {
        var life = game.PlayerData;
        Func<int, string> text = game.Text;
        Closable = false;
        Body.Spacing = Gap.Edge;
        Add(Divider(4));
        Add(PrintedLabel(text(11078), 56, bold: true).Centered());
        Add(PrintedLabel(game.DataManager.GetUniversityName(life.universities[0]), 32).Centered());
        Add(Divider(2));
        Add(new Row(Gap.Huge)
        {
            new Portrait(PlayerAppearance.Of(life), 210),
            new Column(Gap.Inner)
            {
                PrintedLabel(life.name, 46, bold: true),
                PrintedLabel(game.DataManager.GetProfessionName(life.professions[0]), 32, bold: true),
                PrintedLabel(string.Join(game.Language == Language.English ? " " : "", text(11525), text(11079), text(11080), text(11081)), 26),
            }.Grow(),
        });
        Add(new Row(Gap.Huge) { PrintedLabel(text(11082), 23).Grow(), new Stamp(text(11526)) });
        Add(PrintedLabel(text(11068), 20).Centered());
        Add(new Button(text(14040))
        {
            Pressed = () =>
            {
                Close();
                taken();
            },
        }.AlignSelf(Alignment.Center));
    }

    /// <summary>Where the stamp should be, a little crooked.</summary>
    sealed class Stamp : Column
    {
        public Stamp(string text)
        {
            Padding = (Gap.Edge, Gap.Inner);
            FixedWidth = 300;
            Rotation = -5;
            Surface = (canvas, on) =>
            {
                canvas.Frame(3, 3, on.Width - 6, on.Height - 6, Seal.Fade(.75f), Corner.Picture, 5);
                canvas.Frame(11, 11, on.Width - 22, on.Height - 22, Seal.Fade(.5f), Corner.Chip, 2);
            };
            Add(new Label(text, TextStyle.Body.Strong, Seal.Fade(.85f)).Centered());
        }
    }
}
