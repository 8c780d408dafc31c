using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The difficulty of the exam's mini-games. A beginner should pass at the first or second try, so test changes with one.
/// </summary>
public static class ExamGameDifficulty
{
    /// <summary>Levels of the memory game to clear. The game has no more of them.</summary>
    public const int MemoryLevels = 2;

    /// <summary>Sums to judge correctly in a row.</summary>
    public const int Sums = 5;

    /// <summary>The time limit for each sum in an exam. The first sum has none.</summary>
    public const float ExamSecondsPerSum = 1.7f;

    /// <summary>The time limit for each sum in <see cref="OneSecondGame"/>, which is played outside exams.</summary>
    public const float StandaloneSecondsPerSum = 1.3f;

    /// <summary>Chimneys to fly past.</summary>
    public const int Chimneys = 3;

    /// <summary>What the board of the jigsaw shows a player who has this many certificates.</summary>
    public static JigsawGuide JigsawGuideAfter(int certificates) => certificates switch
    {
        0 => JigsawGuide.Picture,
        1 or 2 => JigsawGuide.Outlines,
        _ => JigsawGuide.None,
    };
}
