namespace LanternStreet.Game.Shell.Games;

/// <summary>The contents of a game's rules card.</summary>
/// <param name="Example">A picture that plays the game by itself in a loop, up to about 560 by 420.</param>
/// <param name="Text">At most three rules, one a line.</param>
/// <param name="Icons">One icon for each rule.</param>
public sealed record MiniGameHelp(Node Example, string Text, params IReadOnlyList<string> Icons)
{
    /// <summary>Stands above the rules: what is special about the current level. Null for nothing.</summary>
    public Element? Introduction { get; init; }
}
