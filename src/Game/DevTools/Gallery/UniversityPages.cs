using LanternStreet.Game.Exam.University;

namespace LanternStreet.Game.DevTools;

/// <summary>The first and the last evening at university.</summary>
sealed class UniversityPages : IGalleryPageSet
{
    const int LastDayEvent = 2080;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("university", FirstDay),
        new("university-day", LastDay),
    ];

    static Node FirstDay(GameStage game) => Evening(game, day: 0, memory: 0);

    static Node LastDay(GameStage game) => Evening(game, UniversityRules.DayCount, LastDayEvent);

    static UniversityEvent Evening(GameStage game, int day, int memory)
    {
        game.PlayerData.universityProgress = day;
        game.PlayerData.universityEvent = memory;
        return new UniversityEvent(game);
    }
}
