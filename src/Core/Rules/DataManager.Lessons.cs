namespace LanternStreet.Core.Rules;

/// <summary>Lessons at the gym are counted. Whoever keeps coming earns a certificate.</summary>
public sealed partial class DataManager
{
    // Services.id
    public const int DanceLesson = 2001;
    public const int Burpees = 2003;
    public const int KungFuLesson = 2004;

    const int MostDanceLessons = 99_999;
    const int MostKungFuLessons = 50;
    const int FirstStance = 44;

    static readonly (int Service, int Lessons, int Certificate)[] Diplomas =
        [(DanceLesson, 3, 47), (KungFuLesson, 2, FirstStance), (KungFuLesson, 5, 45), (KungFuLesson, 10, 46)];

    /// <summary>How many lessons the role has taken.</summary>
    public int LessonsIn(int service) => service switch
    {
        DanceLesson => PlayerData.learndance,
        KungFuLesson => PlayerData.learnkongfu,
        _ => 0,
    };

    /// <summary>How many lessons the next certificate of a training takes in all; 0 when there is none left to earn.</summary>
    public int LessonsForNext(int service) =>
        Diplomas.FirstOrDefault(diploma => diploma.Service == service && diploma.Lessons > LessonsIn(service)).Lessons;

    /// <summary>A certificate that the role has earned and not been given yet; 0 for none.</summary>
    public int CertificateToCollect =>
        Diplomas.FirstOrDefault(diploma => diploma.Lessons <= LessonsIn(diploma.Service) && !CheckCerById(diploma.Certificate))
            .Certificate;

    /// <summary>The coach hands over a certificate. Whoever can stand still may travel.</summary>
    public void CollectCertificate(int cerId)
    {
        GetCerById(cerId);
        if (cerId != FirstStance || PlayerData.UnlockTravelClub != 0) return;
        PlayerData.UnlockTravelClub = 1;
        shell.Refresh();
    }

    void CountLesson(int service)
    {
        if (service == DanceLesson) PlayerData.learndance = Math.Min(PlayerData.learndance + 1, MostDanceLessons);
        if (service == KungFuLesson) PlayerData.learnkongfu = Math.Min(PlayerData.learnkongfu + 1, MostKungFuLessons);
    }
}
