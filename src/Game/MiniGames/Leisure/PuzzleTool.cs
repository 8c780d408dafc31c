namespace LanternStreet.Game.MiniGames.Leisure;

/// <summary>Creates the secondary buttons in the right column of a leisure puzzle.</summary>
static class PuzzleTool
{
    public const float Width = 260;

    /// <summary>The button that starts the level again.</summary>
    public static Element CreateRestart(GameStage game, Action pressed) => Create(game, Txt.StartAgain, "again", pressed);

    public static Element CreateUndo(GameStage game, Action pressed) => Create(game, Txt.Undo, "left", pressed);

    static Element Create(GameStage game, int textId, string icon, Action pressed) => new Button(game.Text(textId))
    {
        Icon = icon,
        Kind = ButtonKind.Secondary,
        AllowsRapidPresses = true,
        Pressed = pressed,
    }.FixedWidth(Width).AlignSelf(Alignment.End);

    static class Txt
    {
        public const int Undo = 67106;
        public const int StartAgain = 777502;
    }
}
