namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>The best stars and score of each level of the match-3 game. They belong to the machine, not to a life.</summary>
public sealed class Match3Records(ISettings settings)
{
    public int StarsOf(int level) => Read(StarsKey(level));

    public int ScoreOf(int level) => Read(ScoreKey(level));

    /// <summary>Keeps what is better than before.</summary>
    public void Save(int level, int stars, int score)
    {
        if (stars > StarsOf(level)) Write(StarsKey(level), stars);
        if (score > ScoreOf(level)) Write(ScoreKey(level), score);
    }

    static string StarsKey(int level) => $"Level.{level:000}.StarsCount";

    static string ScoreKey(int level) => $"Score{level}";

    int Read(string key) => (int)settings.GetNumber(key);

    void Write(string key, int value) => settings.SetNumber(key, value);
}
