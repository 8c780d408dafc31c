namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Stars that were popped together, and what they brought: points for the run, and for one ability.</summary>
public readonly record struct Popped(AttrEnum Attr, int Count)
{
    public int Score => ScoreOf(Count);

    /// <summary>What each star adds to the score.</summary>
    public int Each => PopStarRules.ScorePerStar(Count);

    /// <summary>Only four and more teach anything.</summary>
    public int Gain => PopStarRules.AttributeGainOf(Count);

    public static int ScoreOf(int count) => PopStarRules.ScoreOf(count);
}
