namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The compliment that is shown for a solved pipe level.</summary>
public enum ComplimentType
{
    None,
    Amazing,
    Good,
    Welldone,
}
