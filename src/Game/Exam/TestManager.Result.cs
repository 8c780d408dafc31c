namespace LanternStreet.Game.Exam;

/// <summary>What comes of the exam. Each step changes the life completely and names the station that shows it.</summary>
public sealed partial class TestManager
{
    /// <summary>The result that opens the gates of a university.</summary>
    public const int UniversityFrom = 500;

    const int poorMoney = 3000;
    const int richMoney = 4000;
    const int BestMajorFrom = 600;
    const int Band = 49;
    // testResult
    const int Finished = 2;
    const int Admitted = 3;
    const int SchoolCer = 13;
    const int AdmissionCer = 14;
    const int NewMajors = 2; // type of a profession

    /// <summary>The free points and the start money that the present result brings.</summary>
    public int Points => Player.examScore > 4 ? Player.examScore / 5 : 50;

    public int Money => Math.Max(Player.examScore * CoinsForEach, LeastMoney);

    /// <summary>Another exam instead of this one. The next choice draws new questions.</summary>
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
        return Player.station = BirthStation.Choice;
    }

    /// <summary>The result stands. Full marks are celebrated before anything else.</summary>
    public BirthStation End()
    {
        if (Player.station != BirthStation.Retake) return Player.station;
        life.changePlayerPoint(Points);
        Player.startMoney = Money;
        if (Player.examScore < FullMarks) return EndTest();
        Player.examScore = FullMarks;
        return Player.station = BirthStation.Champion;
    }

    /// <summary>Certificates, and the letter of a university.</summary>
    public BirthStation EndTest()
    {
        if (Player.universities.Count > 0) return Player.station;
        life.GetCerById(SchoolCer);
        if (Player.examScore >= UniversityFrom) life.GetCerById(AdmissionCer);
        Player.testResult = Player.examScore >= UniversityFrom ? Admitted : Finished;
        return ShowOffer(Player.examScore);
    }

    /// <summary>The letter for a life that did not sit the exam. Its free points come with the start money.</summary>
    public BirthStation SkipExam()
    {
        Player.startMoney = Money;
        return EndTest();
    }

    BirthStation ShowOffer(int score)
    {
        var open = life.GameData.AllUniversities.Where(row => row.score <= score && score <= row.score + Band).ToList();
        Player.universities.Add(open[life.Random.Next(open.Count)]);
        Player.professions.Add(PickMajor(score));
        life.Shell.TrackEvent("#AdmissionNotice");
        return Player.station = BirthStation.Offer;
    }

    Profession PickMajor(int score)
    {
        var majors = life.GameData.AllProfessions;
        return score >= BestMajorFrom
            ? majors.Where(row => row.type == NewMajors).ElementAt(1)
            : majors[life.Random.Next(majors.Count)];
    }

    int LeastMoney => Player.mode == Mode.富人 ? richMoney : poorMoney;
}
