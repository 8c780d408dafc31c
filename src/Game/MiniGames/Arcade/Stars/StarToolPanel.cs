namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The list of tools beside the star board. Each has a button to pay with a diamond, and one to watch a clip.</summary>
sealed class StarToolPanel : Column
{
    const float IconSize = 58;

    readonly GameStage game;
    readonly List<(StarTool Tool, Button Buy, Button Clip)> buttons = [];

    public StarToolPanel(GameStage game, Action<StarTool> buy, Action<StarTool> offerClip) : base(Gap.Tight)
    {
        this.game = game;
        foreach (var tool in StarTool.All) Add(ToolCard(tool, () => buy(tool), () => offerClip(tool)));
    }

    /// <summary>Locks the buttons of the tools that cannot be used now.</summary>
    public void ShowUsable(Func<StarTool, bool> isUsable)
    {
        foreach (var (tool, buyButton, clipButton) in buttons)
        {
            buyButton.Kind = isUsable(tool) ? ButtonKind.Gem : ButtonKind.Locked;
            clipButton.Kind = isUsable(tool) ? ButtonKind.Secondary : ButtonKind.Locked;
        }
    }

    Column ToolCard(StarTool tool, Action buy, Action offerClip)
    {
        var buyCaption = string.Format(game.Text(Txt.UseForDiamonds), PopStarRules.DiamondsPerTool);
        var buyButton = new Button(buyCaption, small: true) { Icon = "gem", Kind = ButtonKind.Gem, Pressed = buy };
        var clipButton = new Button(game.Text(Txt.UseForClip), small: true) { Icon = "film", Kind = ButtonKind.Secondary, Pressed = offerClip };
        buttons.Add((tool, buyButton, clipButton));
        return new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new IconTile(tool.Icon, IconSize, tool.Color),
                new Column
                {
                    new Label(game.Text(tool.NameTextId), TextStyle.Body.Strong),
                    new Label(game.Text(tool.DescriptionTextId), TextStyle.Note, Theme.Soft),
                }.Grow(),
            },
            new Grid(2, Gap.Tight) { buyButton, clipButton },
        }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Inner);
    }

    static class Txt
    {
        public const int UseForDiamonds = 775001;
        public const int UseForClip = 775002;
    }
}
