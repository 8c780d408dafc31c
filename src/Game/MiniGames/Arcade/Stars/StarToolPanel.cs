namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The tools beside the star board. Nobody needs them at first, so the buttons are small.</summary>
sealed class StarToolPanel : Grid
{
    readonly List<(StarTool Tool, Button Button)> buttons = [];

    /// <param name="game">The stage.</param>
    /// <param name="piecesName">What the pieces of the board are called.</param>
    /// <param name="pressed">Called to offer a tool.</param>
    public StarToolPanel(GameStage game, string piecesName, Action<StarTool> pressed) : base(2, Gap.Tight)
    {
        foreach (var tool in StarTool.All)
        {
            var button = new Button(game.Text(tool.NameTextId), small: true)
            {
                Icon = tool.Icon,
                Kind = ButtonKind.Secondary,
                TooltipText = string.Format(game.Text(tool.DescriptionTextId), piecesName),
                Pressed = () => pressed(tool),
            };
            buttons.Add((tool, button));
            Add(button);
        }
    }

    /// <summary>Locks the tools that cannot be used now.</summary>
    public void ShowUsable(Func<StarTool, bool> isUsable)
    {
        foreach (var (tool, button) in buttons) button.Kind = isUsable(tool) ? ButtonKind.Secondary : ButtonKind.Locked;
    }
}
