using LanternStreet.Game.Exam.University;

namespace LanternStreet.Game.DevTools;

/// <summary>The first and the last evening at university.</summary>
sealed class UniversityPages : IGalleryPageSet
{
    const int HorseTakesTwoBows = 2080;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("university", FirstDay),
        new("university-day", LastDay),
    ];

    static Node FirstDay(GameStage stage) => On(stage, day: 0, memory: 0);

    static Node LastDay(GameStage stage) => On(stage, UniversityYears.Days, HorseTakesTwoBows);

    static UniversityEvent On(GameStage stage, int day, int memory)
    {
        stage.PlayerData.universityProgress = day;
        stage.PlayerData.universityEvent = memory;
        return new UniversityEvent(stage);
    }
}
