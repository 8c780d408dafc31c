namespace LanternStreet.Game.Street.Hud;

/// <summary>Where pressure comes from, and where it goes.</summary>
public sealed class PressInfoPanel : HeaderSheet
{
    const int Title = 14100;

    // One icon for each of the texts that follow the title.
    static readonly string[] Icons = ["fall", "case", "moon", "film", "bed", "paw", "pressure"];

    public PressInfoPanel(GameStage game) : base(null, game.Text(Title), "", Colors.Rgb(0xf08a4b))
    {
        FixedWidth = 860;
        for (var i = 0; i < Icons.Length; i++)
        {
            Add(new Row(Gap.Block)
            {
                new IconTile(Icons[i], 48, i < 3 ? Theme.Bad : Theme.Good, round: true),
                new Label(game.Text(Title + 1 + i), TextStyle.Body).Grow(),
            });
        }
    }
}
