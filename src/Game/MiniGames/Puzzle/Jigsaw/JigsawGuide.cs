namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>What the empty board of a jigsaw shows, from the easiest to the hardest.</summary>
public enum JigsawGuide
{
    /// <summary>A faint copy of the picture, and the outlines of the pieces.</summary>
    Picture,

    /// <summary>The outlines of the pieces.</summary>
    Outlines,

    None,
}
