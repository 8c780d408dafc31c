namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The list of tools beside the star board. Each has a button to pay with a diamond, and one to watch a clip.</summary>
sealed class StarToolPanel : Column
{
    const float IconSize = 58;

    readonly GameStage game;
    readonly string piecesName;
    readonly List<(StarTool Tool, Button Buy, Button Clip)> buttons = [];

    /// <param name="game">The stage.</param>
    /// <param name="piecesName">What the pieces of the board are called.</param>
    /// <param name="buy">Called to pay for a tool.</param>
    /// <param name="offerClip">Called to offer a tool for a clip.</param>
    public StarToolPanel(GameStage game, string piecesName, Action<StarTool> buy, Action<StarTool> offerClip) : base(Gap.Tight)
    {
        this.game = game;
        this.piecesName = piecesName;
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
                    new Label(string.Format(game.Text(tool.DescriptionTextId), piecesName), TextStyle.Note, Theme.Soft),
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
