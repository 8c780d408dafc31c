using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Core.Career;

/// <summary>A mini-game that a shift can be played as. A won level doubles the wage, whichever game it was.</summary>
/// <param name="GameType">The game's number for <see cref="WorkRules.SettleShift"/>.</param>
/// <param name="PointsPerLevel">The talent points for a won level.</param>
/// <param name="MaxLevels">The levels that a shift has time to win, so that no game pays far more than the others.</param>
public sealed record ShiftGame(int GameType, int PointsPerLevel, int MaxLevels)
{
    /// <summary>Popped stars raise attributes besides.</summary>
    public static readonly ShiftGame Stars =
        new(WorkRules.GameWithGains, PopStarRules.PointsPerLevel, PopStarRules.LevelsPerDay);

    public static readonly ShiftGame Pipes = new(GameType: 2, PipeOutRules.PointsPerWorkLevel, MaxLevels: 6);
    public static readonly ShiftGame Ball = new(GameType: 7, BallEscapeRules.PointsPerLevel, MaxLevels: 3);

    public static readonly IReadOnlyList<ShiftGame> All = [Stars, Pipes, Ball];

    public int MaxPoints => PointsPerLevel * MaxLevels;

    /// <summary>The levels that can still be won in the running shift.</summary>
    public int LevelsLeft(DataManager life) => MaxLevels - life.workValue / PointsPerLevel;

    /// <summary>Whether the level that was just won is the first of the shift, which doubles the wage.</summary>
    public bool HasWonOnlyOneLevel(DataManager life) => life.workValue <= PointsPerLevel;
}
