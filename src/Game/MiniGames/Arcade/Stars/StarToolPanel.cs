using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The list of tools beside the star board. Each has a button to pay with a diamond, and one to watch a clip.</summary>
sealed class StarToolPanel : Column
{
    const float IconSize = 58;

    readonly GameStage game;
    readonly List<(Button Buy, Button Clip)> buttons = [];
    readonly Purse diamondCounter = new("", gems: true);

    /// <summary>Disables all buttons: while a tool is active, and after the level has ended.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            foreach (var (buyButton, clipButton) in buttons)
            {
                buyButton.Kind = value ? ButtonKind.Locked : ButtonKind.Gem;
                clipButton.Kind = value ? ButtonKind.Locked : ButtonKind.Secondary;
            }
        }
    }

    public StarToolPanel(GameStage game, Action<StarTool> buy, Action<StarTool> offerClip) : base(Gap.Tight)
    {
        this.game = game;
        foreach (var tool in StarTool.All) Add(ToolCard(tool, () => buy(tool), () => offerClip(tool)));
        Add(diamondCounter.AlignSelf(Alignment.Start));
    }

    // Read every frame, because diamonds also change outside this panel, for example after a clip.
    protected override void Update(float seconds) => diamondCounter.Amount = $"{game.PlayerData.Diamonds}";

    Column ToolCard(StarTool tool, Action buy, Action offerClip)
    {
        var buyCaption = string.Format(game.Text(Txt.UseForDiamonds), PopStarRules.DiamondsPerTool);
        var buyButton = new Button(buyCaption, small: true) { Icon = "gem", Kind = ButtonKind.Gem, Pressed = buy };
        var clipCaption = string.Format(game.Text(Txt.UseForClip), ZumoVideo.Seconds);
        var clipButton = new Button(clipCaption, small: true) { Icon = "film", Kind = ButtonKind.Secondary, Pressed = offerClip };
        buttons.Add((buyButton, clipButton));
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
