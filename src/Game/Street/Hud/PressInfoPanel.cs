namespace LanternStreet.Game.Street.Hud;

/// <summary>Explains what raises and what lowers the pressure.</summary>
public sealed class PressInfoPanel : HeaderSheet
{
    /// <summary>The number of lines at the top that get the warning colour.</summary>
    const int WarningLines = 3;

    /// <summary>One icon for each of <see cref="Txt.Lines"/>.</summary>
    static readonly string[] Icons = ["fall", "case", "moon", "film", "bed", "paw", "pressure"];

    public PressInfoPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Colors.Rgb(0xf08a4b))
    {
        FixedWidth = 860;
        for (var i = 0; i < Icons.Length; i++)
        {
            Add(new Row(Gap.Block)
            {
                new IconTile(Icons[i], 48, i < WarningLines ? Theme.Bad : Theme.Good, round: true),
                new Label(game.Text(Txt.Lines[i]), TextStyle.Body).Grow(),
            });
        }
    }

    static class Txt
    {
        public const int Title = 14100;
        public static readonly TextRange Lines = new(14101, 7);
    }
}
