using LanternStreet.Game.Exam.University;

namespace LanternStreet.Game.DevTools;

/// <summary>The campus, and the first and the last day at university.</summary>
sealed class UniversityPages : IGalleryPageSet
{
    const int PuzzleEvent = 1010;
    const int DressingRoomEvent = 2042;
    const int LastDayEvent = 2080;
    const int GreatHallEvent = 3072;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("university", Campus),
        new("university-skip", GalleryClick.OnText(UniversityEvent.Txt.Skip, Campus)),
        new("university-doors", GalleryClick.OnText(UniversityEvent.Txt.Enrol, Campus)),
        new("university-puzzle", game => Day(game, day: 1, PuzzleEvent, wins: 0)),
        new("university-mirror", game => Day(game, day: 4, DressingRoomEvent, wins: 1)),
        new("university-hall", game => Day(game, UniversityRules.DayCount - 1, GreatHallEvent, wins: 2)),
        new("university-day", game => Day(game, UniversityRules.DayCount, LastDayEvent, wins: 2)),
    ];

    static Node Campus(GameStage game) => Day(game, day: 0, eventId: 0, wins: 0);

    static UniversityEvent Day(GameStage game, int day, int eventId, int wins)
    {
        game.PlayerData.universities = [game.GameData.AllUniversities.MaxBy(university => university.name_eng.Length)!];
        game.PlayerData.universityProgress = day;
        game.PlayerData.universityEvent = eventId;
        game.PlayerData.universityWins = wins;
        return new UniversityEvent(game);
    }
}
