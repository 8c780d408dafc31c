namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The rules of the star game: an animated example and three sentences.</summary>
public sealed class InfoPanel : Sheet
{
    const float IconSize = 56;

    /// <summary>One icon for each line of <see cref="Txt.Rules"/>.</summary>
    static readonly string[] RuleIcons = ["hand", "rise", "target"];

    public InfoPanel(GameStage game)
    {
        FixedWidth = 1240;
        Body.Padding = Gap.Wide;
        AddSection(Body);
        var rules = new Column(Gap.Edge);
        foreach (var (sentence, icon) in game.Text(Txt.Rules).Split('\n').Zip(RuleIcons))
            rules.Add(new Row(Gap.Block) { new IconTile(icon, IconSize, Theme.Main, round: true), new Label(sentence).Grow() });
        Add(new Label(game.Text(Txt.Title), TextStyle.Title).Centered());
        Add(new Row(Gap.Wide) { new FittedBox(new StarExampleView(game.Random)), rules.Grow() });
        Add(new Button(game.Text(Txt.Begin)) { Pressed = Close }.AlignSelf(Alignment.Center));
        // Not cached, because the example is animated.
        BitmapCacheMargin = null;
    }

    static class Txt
    {
        public const int Title = 69219;
        public const int Begin = 69220;
        public const int Rules = 220012;
    }
}
