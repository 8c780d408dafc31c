namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The difficulty of the exam's mini-games. A beginner should pass at the first or second try, so test changes with one.
/// </summary>
public static class ExamGameDifficulty
{
    /// <summary>Levels of the memory game to clear. The game has no more of them.</summary>
    public const int MemoryLevels = 3;

    /// <summary>Sums to judge correctly in a row.</summary>
    public const int Sums = 5;

    /// <summary>The time limit for each sum in an exam. The first sum has none.</summary>
    public const float ExamSecondsPerSum = 1.7f;

    /// <summary>The time limit for each sum in <see cref="OneSecondGame"/>, which is played outside exams.</summary>
    public const float StandaloneSecondsPerSum = 1.3f;

    /// <summary>Chimneys to fly past.</summary>
    public const int Chimneys = 3;
}
