namespace LanternStreet.Core.GameCompany;

/// <summary>Why a game has its score: the sum of the points, divided by nine. Any bug overrules it.</summary>
/// <param name="Fit">Points for how well type and content fit, 0 to 20.</param>
/// <param name="Stages">Points for the people and the focus of each stage.</param>
/// <param name="Quality">The sum of the six qualities.</param>
/// <param name="QualityPoints">Points for the quality, measured by what a game of this size needs.</param>
public sealed record ScoreSheet(
    int Fit,
    IReadOnlyList<StageScore> Stages,
    long Quality,
    GameSize Size,
    int QualityPoints,
    int Bugs)
{
    public const int MaxFit = 20;
    public const int LeastQualityPoints = 12;
    public const int GoodQualityPoints = 24;
    public const int GreatQualityPoints = 40;

    const int PointsPerMark = 9;

    /// <summary>The score that a game deserves if everything else is perfect.</summary>
    /// <param name="qualityPoints">The points that it gets for its quality.</param>
    /// <param name="fit">The points for how well type and content fit.</param>
    public static int BestScoreWith(int qualityPoints, int fit = MaxFit) =>
        ScoreOf(fit + StudioRules.LastStage * StageScore.MaxPoints + qualityPoints);

    /// <summary>The score that these points deserve.</summary>
    internal static int ScoreOf(int points) => points / PointsPerMark;

    /// <summary>The points that a degree of fit brings on average. An unknown one counts half.</summary>
    internal static int LikelyFitOf(int degree) => degree switch
    {
        1 => MaxFit,
        2 => 15,
        3 => 4,
        _ => MaxFit / 2,
    };

    /// <summary>The points that a game of this size gets for its quality.</summary>
    public static int QualityPointsFor(double quality, GameSize size) =>
        quality >= size.GreatQuality ? GreatQualityPoints : quality >= size.GoodQuality ? GoodQualityPoints : LeastQualityPoints;

    /// <summary>The score that the game deserves, if it has no bugs.</summary>
    public int Score => ScoreOf(Points);

    /// <summary>The points from which the game would deserve the next mark.</summary>
    public int PointsForNextMark => (Score + 1) * PointsPerMark;

    public int Points => Fit + Stages.Sum(stage => stage.Points) + QualityPoints;

    /// <summary>
    /// What would improve the next game most. Quality grows over years, so it comes only after what the player can choose better
    /// next time.
    /// </summary>
    public ScorePart Weakness
    {
        get
        {
            if (Bugs > 0) return ScorePart.Bugs;
            var (lostPoints, part) = new[]
            {
                (MaxFit - Fit, ScorePart.Fit),
                (Stages.Sum(stage => stage.HasFocus ? 0 : StageScore.FocusPoints), ScorePart.Focus),
                (Stages.Sum(stage => StageScore.MaxPeople - stage.People), ScorePart.People),
            }.MaxBy(loss => loss.Item1);
            if (lostPoints > 0) return part;
            return QualityPoints < GreatQualityPoints ? ScorePart.Quality : ScorePart.None;
        }
    }
}

/// <summary>A part of a game's score.</summary>
public enum ScorePart { None, Bugs, Fit, Focus, People, Quality }

/// <summary>The points of one stage.</summary>
/// <param name="People">2, 4 or 6, by how many of the wanted jobs were at work.</param>
/// <param name="HasFocus">Whether the stage's most important point got enough attention.</param>
public sealed record StageScore(int People, bool HasFocus)
{
    public const int MaxPoints = MaxPeople + FocusPoints;
    public const int MaxPeople = 6;
    public const int FocusPoints = 4;

    public int Points => People + (HasFocus ? FocusPoints : 0);
}
