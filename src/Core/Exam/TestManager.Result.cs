namespace LanternStreet.Core.Exam;

// The steps after the last question. Each sets and returns the station that comes next, and the caller saves the life there.
// A step that is called again gives nothing twice.
public sealed partial class TestManager
{
    /// <summary>The lowest score that leads to the university years and a degree.</summary>
    public const int MinScoreForUniversity = 500;

    // The lowest start money of a poor and of a rich family.
    const int poorMoney = 3000;
    const int richMoney = 4000;

    /// <summary>The talent points for a score too low to earn one, and so for a skipped exam.</summary>
    public const int DefaultTalentPoints = 50;

    /// <summary>The score that earns as many talent points as skipping the exam.</summary>
    public const int ScoreWorthSkipping = DefaultTalentPoints * ScorePerTalentPoint;

    /// <summary>A university accepts scores from its own up to this much higher.</summary>
    const int UniversityScoreRange = 49;

    // From this score on the major is not random: it is the second one of this type.
    const int MinScoreForBestMajor = 600;

    /// <summary>The talent points for the current score.</summary>
    public int TalentPoints => TalentPointsFor(Player.examScore);

    /// <summary>The start money for the current score.</summary>
    public int StartMoney => StartMoneyFor(Player.mode, Player.examScore);

    /// <summary>The score that is still missing for the university years, or 0.</summary>
    public int ScoreMissingForUniversity => Math.Max(0, MinScoreForUniversity - Player.examScore);

    /// <summary>The talent points for a score. A skipped exam has the score 0.</summary>
    public static int TalentPointsFor(int score) =>
        score >= ScorePerTalentPoint ? score / ScorePerTalentPoint : DefaultTalentPoints;

    /// <summary>The start money that a family gives for a score. A skipped exam has the score 0.</summary>
    public static int StartMoneyFor(Mode family, int score) => family == Mode.富人
        ? Math.Max(score * RichMoneyPerScore, richMoney)
        : Math.Max(score * PoorMoneyPerScore, poorMoney);

    /// <summary>Discards the result and returns to the exam choice, which draws new questions.</summary>
    public BirthStation reStartExam()
    {
        if (Player.station != BirthStation.Retake) return Player.station;
        life.ReSetPlayerPoint();
        Player.universities = [];
        Player.professions = [];
        Player.examProgress = [];
        Player.examScore = 0;
        Player.examTimeLeft = 0;
        Player.testNum = 0;
        Player.reExam = true;
        return SetStation(BirthStation.Choice);
    }

    /// <summary>Accepts the result and grants its talent points. A perfect score is celebrated before the admission.</summary>
    public BirthStation End()
    {
        if (Player.station != BirthStation.Retake) return Player.station;
        life.changePlayerPoint(TalentPoints);
        Player.startMoney = StartMoney;
        if (Player.examScore < MaxScore) return EndTest();
        Player.examScore = MaxScore;
        return SetStation(BirthStation.Champion);
    }

    /// <summary>Grants the certificates, a university and a major. Does nothing if the player has a university.</summary>
    public BirthStation EndTest()
    {
        if (Player.universities.Count > 0) return Player.station;
        var isAdmitted = Player.examScore >= MinScoreForUniversity;
        life.GetCerById(CertificateId.School);
        if (isAdmitted) life.GetCerById(CertificateId.UniversityDegree);
        Player.testResult = isAdmitted ? ExamResult.Admitted : ExamResult.Finished;
        return ShowOffer(Player.examScore);
    }

    /// <summary>Leads to the admission letter without an exam. The talent points follow in <see cref="dialogueEnd"/>.</summary>
    public BirthStation SkipExam()
    {
        Player.startMoney = StartMoney;
        EndTest();

        // Also for a player who had a university before: a skipped exam has no scene to stay in.
        return SetStation(BirthStation.Offer);
    }

    /// <summary>Ends the talk with the parents: pays the start money, and the talent points if there are none yet.</summary>
    public BirthStation dialogueEnd()
    {
        if (Player.station != BirthStation.Parents) return Player.station;
        if (Player.point <= 0) life.changePlayerPoint(TalentPoints);
        Player.startMoney = StartMoney;

        // Booked, so that it counts against the room that everybody rents on the first day.
        life.OpenCashFlow();
        life.Earn(Player.startMoney, Booking.Windfall);
        return SetStation(BirthStation.StartMoney);
    }

    /// <summary>Picks the university and the major that the admission letter names.</summary>
    BirthStation ShowOffer(int score)
    {
        var candidates = life.GameData.AllUniversities
            .Where(row => row.score <= score && score <= row.score + UniversityScoreRange)
            .ToList();
        Player.universities.Add(candidates[life.Random.Next(candidates.Count)]);
        Player.professions.Add(PickMajor(score));
        life.Shell.TrackEvent("#AdmissionNotice");
        return SetStation(BirthStation.Offer);
    }

    Profession PickMajor(int score)
    {
        var majors = life.GameData.AllProfessions;
        return score >= MinScoreForBestMajor && majors.FirstOrDefault(row => row.isForTopScore) is { } best
            ? best
            : majors[life.Random.Next(majors.Count)];
    }

    BirthStation SetStation(BirthStation station)
    {
        Player.station = station;
        return station;
    }
}
