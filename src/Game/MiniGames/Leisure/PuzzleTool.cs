namespace LanternStreet.Game.MiniGames.Leisure;

/// <summary>Creates the secondary buttons beside the board of a puzzle.</summary>
static class PuzzleTool
{
    public const float Width = 260;

    /// <summary>The button in the right column that starts the level again.</summary>
    public static Element CreateRestart(GameStage game, Action pressed) => InColumn(Create(game, Txt.StartAgain, "again", pressed));

    /// <summary>The button in the right column that takes back a move.</summary>
    public static Element CreateUndo(GameStage game, Action pressed) => InColumn(Create(game, MiniGamesTxt.Undo, "undo", pressed));

    public static Button Create(GameStage game, int textId, string icon, Action pressed) => new(game.Text(textId))
    {
        Icon = icon,
        Kind = ButtonKind.Secondary,
        AllowsRapidPresses = true,
        Pressed = pressed,
    };

    static Element InColumn(Button button) => button.FixedWidth(Width).AlignSelf(Alignment.End);

    static class Txt
    {
        public const int StartAgain = 777502;
    }
}
