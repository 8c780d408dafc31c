namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The list of tools beside the star board. Each has a button to pay with a diamond, and one to watch a clip.</summary>
sealed class StarToolPanel : Column
{
    const float IconSize = 58;
    const float LockedOpacity = .55f;

    readonly GameStage game;
    readonly List<Pressable> buttons = [];
    readonly Purse diamondCounter = new("", gems: true);

    /// <summary>Disables all buttons: while a tool is active, and after the level has ended.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            foreach (var button in buttons) button.Disabled = value;
            Opacity = value ? LockedOpacity : 1;
        }
    }

    public StarToolPanel(GameStage game, Action<StarTool> buy, Action<StarTool> offerClip) : base(Gap.Inner)
    {
        this.game = game;
        Add(diamondCounter.AlignSelf(Alignment.End));
        foreach (var tool in StarTool.All)
        {
            var buyButton = new Button($"{PopStarRules.DiamondsPerTool}", small: true)
            {
                Icon = "gem",
                Kind = ButtonKind.Gem,
                Pressed = () => buy(tool),
            };
            var clipButton = new IconButton("film", () => offerClip(tool)) { TooltipText = game.Text(tool.ClipOfferTextId) };
            buttons.AddRange([buyButton, clipButton]);
            Add(new Row(Gap.Inner)
            {
                new IconTile(tool.Icon, IconSize, tool.Color),
                new Column(2)
                {
                    new Label(game.Text(tool.NameTextId), TextStyle.Body.Strong).ShrinkToFit(),
                    new Label(game.Text(tool.DescriptionTextId), TextStyle.Tiny, Theme.Soft),
                }.Grow(),
                buyButton,
                clipButton,
            }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Inner));
        }
    }

    // Read every frame, because diamonds also change outside this panel, for example after a clip.
    protected override void Update(float seconds) => diamondCounter.Amount = $"{game.PlayerData.Diamonds}";
}
