namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>How the stars are picked: a hand shows it, and three sentences say the rest.</summary>
public sealed class InfoPanel : Sheet
{
    const int Title = 69219;
    const int Rules = 220012;
    const int Begin = 69220;
    const float SignSize = 48;

    static readonly string[] signs = ["hand", "rise", "target"];

    public InfoPanel(GameStage game)
    {
        FixedWidth = 980;
        Body.Padding = Gap.Wide;
        AddSection(Body);
        var rules = new Column(Gap.Edge);
        foreach (var (sentence, sign) in game.Text(Rules).Split('\n').Zip(signs))
            rules.Add(new Row(Gap.Block) { new IconTile(sign, SignSize, Theme.Main, round: true), new Label(sentence).Grow() });
        Add(new Label(game.Text(Title), TextStyle.Title).Centered());
        Add(new Row(Gap.Wide) { new FittedBox(new StarExample(game.Random)), rules.Grow() });
        Add(new Button(game.Text(Begin)) { Pressed = Close }.AlignSelf(Alignment.Center));
        // The hand moves all the time.
        BitmapCacheMargin = null;
    }
}
