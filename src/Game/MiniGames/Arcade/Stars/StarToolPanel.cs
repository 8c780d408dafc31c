namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The list of tools beside the star board. Each has a button to use it, free or for a diamond, and one to watch a clip.
/// </summary>
sealed class StarToolPanel : Column
{
    const float IconSize = 58;

    readonly GameStage game;
    readonly List<(StarTool Tool, Button Buy, Button Clip)> buttons = [];

    public StarToolPanel(GameStage game, Action<StarTool> buy, Action<StarTool> offerClip) : base(Gap.Tight)
    {
        this.game = game;
        var note = new Label(game.Text(Txt.FirstIsFree), TextStyle.Note.Strong, SKColors.White).Centered();
        Add(new Column { note }.WithSurface(Surfaces.Dark, (Gap.Inner, Gap.Tight)));
        foreach (var tool in StarTool.All) Add(ToolCard(tool, () => buy(tool), () => offerClip(tool)));
    }

    /// <summary>Shows what each tool costs, and locks the buttons of those that cannot be used now.</summary>
    public void ShowUsable(Func<StarTool, bool> isUsable)
    {
        var isFree = game.DataManager.PopStar.FreeTools > 0;
        foreach (var (tool, buyButton, clipButton) in buttons)
        {
            var clips = game.DataManager.SponsorClips.CountFor(tool.ClipReason);
            buyButton.Text = isFree ? game.Text(Txt.Free) : string.Format(game.Text(Txt.UseForDiamonds), PopStarRules.DiamondsPerTool);
            buyButton.Icon = isFree ? "gift" : "gem";
            var buyKind = isFree ? ButtonKind.Good : ButtonKind.Gem;
            buyButton.Kind = isUsable(tool) ? buyKind : ButtonKind.Locked;
            clipButton.Kind = isUsable(tool) && clips > 0 ? ButtonKind.Secondary : ButtonKind.Locked;
            clipButton.Text = string.Format(game.Text(Txt.UseForClip), clips);
        }
    }

    Column ToolCard(StarTool tool, Action buy, Action offerClip)
    {
        var buyButton = new Button("", small: true) { Name = $"stars.{tool.Icon}", Pressed = buy };
        var clipButton = new Button("", small: true) { Icon = "film", Kind = ButtonKind.Secondary, Pressed = offerClip };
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
        public const int Free = 779605;
        public const int FirstIsFree = 779606;
    }
}
