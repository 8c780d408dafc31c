namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The tools beside the board, each with its two prices.</summary>
sealed class ToolShelf : Column
{
    const float TileSize = 58;
    const float Asleep = .55f;

    readonly GameStage game;
    readonly List<Pressable> prices = [];
    readonly Purse purse = new("", gems: true);

    /// <summary>Nothing can be bought: a tool is in the hand already, or there is nothing left to use it on.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            foreach (var price in prices) price.Disabled = value;
            Opacity = value ? Asleep : 1;
        }
    }

    public ToolShelf(GameStage game, Action<StarTool> buy, Action<StarTool> watch) : base(Gap.Inner)
    {
        this.game = game;
        Add(purse.AlignSelf(Alignment.End));
        foreach (var tool in StarTool.All)
        {
            var diamond = new Button("1", small: true) { Icon = "gem", Kind = ButtonKind.Gem, Pressed = () => buy(tool) };
            var clip = new IconButton("film", () => watch(tool)) { TooltipText = game.Text(tool.Offer) };
            prices.AddRange([diamond, clip]);
            Add(new Row(Gap.Inner)
            {
                new IconTile(tool.Icon, TileSize, tool.Color),
                new Column(2)
                {
                    new Label(game.Text(tool.Name), TextStyle.Body.Strong).ShrinkToFit(),
                    new Label(game.Text(tool.Effect), TextStyle.Tiny, Theme.Soft),
                }.Grow(),
                diamond,
                clip,
            }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Inner));
        }
    }

    // Diamonds come and go elsewhere too, such as after a clip.
    protected override void Update(float seconds) => purse.Amount = $"{game.PlayerData.Diamonds}";
}
