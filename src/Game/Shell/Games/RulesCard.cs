namespace LanternStreet.Game.Shell.Games;

/// <summary>The rules of a mini-game: an animated example beside at most three sentences.</summary>
public sealed class RulesCard : Sheet
{
    const float IconSize = 56;

    public RulesCard(GameStage game, string title, MiniGameHelp help)
    {
        FixedWidth = 1240;
        // Not cached, because the example is animated.
        BitmapCacheMargin = null;
        Body.Padding = Gap.Wide;
        AddSection(Body);

        var rules = new Column(Gap.Edge);
        foreach (var (sentence, icon) in help.Text.Split('\n').Zip(help.Icons))
            rules.Add(new Row(Gap.Block) { new IconTile(icon, IconSize, Theme.Main, round: true), new Label(sentence).Grow() });
        Add(new Label(title, TextStyle.Title).Centered());
        Add(help.Introduction);
        Add(new Row(Gap.Wide) { new FittedBox(help.Example), rules.Grow() });
        Add(new Button(game.Text(Txt.GotIt)) { Name = "rules.close", Pressed = Close }.AlignSelf(Alignment.Center));
    }

    static class Txt
    {
        public const int GotIt = 69220;
    }
}
