using LanternStreet.Game.Career.Study;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The college and the library.</summary>
sealed class StudyPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("college", stage => College(stage, lessons: -1)),
        new("college-lesson", stage => College(stage, lessons: 1)),
        new("college-lesson-end", stage => College(stage, lessons: 2),
            stage => new PipeOutEnd(stage, PipeOutType.Certificate, 1, 10, isLast: true)),
        new("college-diploma", stage => College(stage, lessons: -1), stage => Diploma(stage, course: 2)),
        new("college-university", stage => College(stage, lessons: -1), stage => Diploma(stage, course: 17, university: true)),
        new("library", Library),
        new("library-reading", Reading),
    ];

    static MapScene College(GameStage stage, int lessons)
    {
        var life = stage.DataManager;
        stage.PlayerData.gameStatus = 0;
        stage.PlayerData.money = 20_000;
        foreach (var id in (int[])[13, 1, 7, 8, 10, 31, 50]) life.GetCerById(id);
        life.Hiring.Employ(stage.GameData.AllJobs.Find(3)!);
        if (lessons >= 0)
        {
            life.Courses.Enrol(stage.GameData.AllCertificates.Find(2)!);
            stage.PlayerData.cer!.levels = lessons;
        }
        new CollegePanel(stage).Open();
        return new MapScene(stage);
    }

    static DiplomaPaper Diploma(GameStage stage, int course, bool university = false) => new(stage, new CourseAward(
        stage.GameData.AllCertificates.Find(course)!, university ? stage.GameData.AllUniversities[3] : null));

    static MapScene Library(GameStage stage)
    {
        stage.PlayerData.gameStatus = 0;
        new LibraryPanel(stage).Open();
        return new MapScene(stage);
    }

    static MapScene Reading(GameStage stage)
    {
        stage.PlayerData.hour = 16;
        var street = Library(stage);
        street.After(.1f, () => ((Button)stage.Popups.Top!.Find("library.read")!).Pressed!());
        return street;
    }
}
