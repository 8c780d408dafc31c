using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Core.Career;

/// <summary>
/// A writing session, played as a tile game whose score is the number of words written in an hour. It is not saved, so the
/// screen must call <see cref="Settle"/> before the game quits.
/// </summary>
public sealed class WritingSession
{
    /// <summary>The factor by which a sponsor's clip multiplies the free points.</summary>
    public const int ClipMultiplier = 2;

    const int MaxReplays = 5;

    readonly DataManager life;
    readonly int units;
    readonly IReadOnlyList<TileLayout> layouts;
    bool isSettled;

    /// <summary>The running game, or the last one. Only this game counts.</summary>
    public MatchGame Game { get; private set; }

    /// <summary>The number of replays left.</summary>
    public int replays { get; private set; } = MaxReplays;

    /// <summary>The multiplier of the free points.</summary>
    public int times { get; private set; } = 1;

    public int Hours => units * WritingRules.HoursPerUnit;
    public int Energy => WritingRules.EnergyOf(units);
    public int Words => Game.score * Hours;
    public int Points => Game.point * times;
    public Attributes Gains => WritingRules.AttributesOf(Player.WritingType) * (Words / WritingRules.WordsPerAttributePoint);

    PlayerData Player => life.PlayerData;

    internal WritingSession(DataManager life, int units, IReadOnlyList<TileLayout> layouts)
    {
        this.life = life;
        this.units = units;
        this.layouts = layouts;
        Game = new MatchGame(layouts, life.Random);
    }

    /// <summary>Records the score of the game if it is the best so far. Returns whether it was.</summary>
    public bool RecordScore()
    {
        if (Game.score <= Player.WritingBestScore) return false;
        Player.WritingBestScore = Game.score;
        return true;
    }

    /// <summary>Discards the game and starts a new one. Returns false if no replay is left.</summary>
    public bool Replay()
    {
        if (replays <= 0 || isSettled) return false;
        RecordScore();
        replays--;
        Game = new MatchGame(layouts, life.Random);
        return true;
    }

    /// <summary>Multiplies the free points for the rest of the session, replays included.</summary>
    public void DoublePoints() => times = ClipMultiplier;

    /// <summary>
    /// Adds the words to the manuscript, pays the gains and takes the time and the energy. Returns false and changes nothing if
    /// no word was written or the session has been settled before.
    /// </summary>
    public bool Settle()
    {
        if (isSettled || Words == 0) return false;
        isSettled = true;
        RecordScore();
        Total.Add(ref Player.WritingNumber, Words);
        Player.WritingStatus = ManuscriptStatus.Written;
        life.SyncJobTask(TaskId.Promotion.WritingSessions, 0);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Write, 0);
        life.changePlayerPoint(Points);
        life.ChangePlayerPro(new StatChange(Attributes: Gains, Energy: -Energy));
        life.ChangeDate(0, 0, 0, Hours, 0);
        return true;
    }
}
