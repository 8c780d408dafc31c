using LanternStreet.Game.Career.Study;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The college and the library.</summary>
sealed class StudyPages : IGalleryPageSet
{
    const int NotEnrolled = -1;
    const int SavingsAdviserJob = 3;
    const int LendingCourse = 2;
    const int AdultUniversityCourse = 17;

    /// <summary>The index of a page in the library's best book about foresight.</summary>
    const int LongestPassage = 5;

    static readonly int[] SampleCertificates = [CertificateId.School, 1, 7, 8, 10, 31, 50];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("college", game => College(game, NotEnrolled)),
        new("college-overspending", game =>
        {
            game.PlayerData.dayCashFlow.income = 60;
            return College(game, NotEnrolled);
        }),
        new("college-enrol", game =>
        {
            var street = College(game, NotEnrolled);
            ((Button)game.Popups.Top!.Find("college.enrol")!).Pressed!();
            return street;
        }),
        new("college-enrol-test", game =>
        {
            var street = College(game, NotEnrolled);
            foreach (var name in (string[])["college.enrol", "college.enrol.test"]) ((Button)game.Popups.Top!.Find(name)!).Pressed!();
            return street;
        }),
        new("college-lesson", game => College(game, lessons: 1)),
        new("college-lesson-end", LastLesson),
        new("college-refused", RefusedCourse),
        new("college-diploma", game => College(game, NotEnrolled), game => Diploma(game, LendingCourse)),
        new("college-university", game => College(game, NotEnrolled),
            game => Diploma(game, AdultUniversityCourse, university: true)),
        new("college-test-offer", game => Test(game, LendingCourse, "college.test")),
        new("college-test-offer-university", game => Test(game, AdultUniversityCourse, "college.test")),
        new("college-test", game => Test(game, LendingCourse, "college.test", "college.test.start")),
        new("college-test-university", game => Test(game, AdultUniversityCourse, "college.test", "college.test.start")),
        new("college-test-hand-in", game => Test(game, LendingCourse, "college.test", "college.test.start", "test.hand-in")),
        new("college-test-failed", game =>
            Test(game, LendingCourse, "college.test", "college.test.start", "test.hand-in", "test.hand-in.confirm")),
        new("college-test-passed", game => College(game, NotEnrolled), PassedTest),
        new("library", Library),
        new("library-proposal", LibraryWithProposal),
        new("library-ill", game =>
        {
            (game.PlayerData.isSick, game.PlayerData.sick) = (true, game.GameData.AllSicks[^1]);
            return LibraryDuringShift(game);
        }),
        new("library-shift", LibraryDuringShift),
        new("library-last-book", LastBook),
        new("library-reading", game => Reading(game, hour: 16)),
        new("library-reading-ill", ReadingWhileIll),
        new("library-closing", game => Reading(game, ReadingRules.LibraryClosingHour - 1)),
    ];

    static MapScene College(GameStage game, int lessons)
    {
        var life = game.DataManager;
        game.PlayerData.money = 20_000;
        foreach (var id in SampleCertificates) life.GetCerById(id);
        life.Hiring.Employ(game.GameData.AllJobs.Find(SavingsAdviserJob)!);
        if (lessons != NotEnrolled)
        {
            life.Courses.Enrol(game.GameData.AllCertificates.Find(LendingCourse)!);
            game.PlayerData.cer!.levels = lessons;
        }
        new CollegePanel(game).Open();
        return new MapScene(game);
    }

    static MapScene LastLesson(GameStage game)
    {
        var street = College(game, lessons: 2);
        ((Button)game.Popups.Top!.Find("college.lesson")!).Pressed!();
        // The college clears the course when its last lesson is won.
        game.PlayerData.cer = null;
        ((PipeOutGame)game.Popups.Top!).ShowLevelResult();
        return street;
    }

    static MapScene RefusedCourse(GameStage game)
    {
        var street = College(game, lessons: 1);
        game.Popups.Top!.Subtree().OfType<CertificateTile>().Last().Pressed!();
        return street;
    }

    /// <summary>Opens the college with a running course, and presses buttons one after another.</summary>
    static MapScene Test(GameStage game, int course, params string[] buttonNames)
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(course)! with { };
        new CollegePanel(game).Open();
        foreach (var name in buttonNames) ((Button)game.Popups.Top!.Find(name)!).Pressed!();
        return new MapScene(game);
    }

    static CertificatePaper PassedTest(GameStage game)
    {
        var award = new CourseAward(game.GameData.AllCertificates.Find(AdultUniversityCourse)!, game.GameData.AllUniversities[3]);
        return new CertificatePaper(game, award, new JobTestResult(Score: 80, Bonus: 10, Points: 24, award, IsTimeUp: false));
    }

    static CertificatePaper Diploma(GameStage game, int course, bool university = false) => new(game, new CourseAward(
        game.GameData.AllCertificates.Find(course)!, university ? game.GameData.AllUniversities[3] : null));

    static MapScene Library(GameStage game)
    {
        game.DataManager.changePlayerPoint(20);
        new LibraryPanel(game).Open();
        return new MapScene(game);
    }

    /// <summary>The widest buttons on both sides of the room's upper edge.</summary>
    static MapScene LibraryWithProposal(GameStage game)
    {
        game.DataManager.changePlayerPoint(800);
        game.PlayerData.money = 20_000;
        game.DataManager.GetNpcById(ContactId.Librarian)!.Level = ProposalRules.HeartsForFirst;
        return Library(game);
    }

    static MapScene LibraryDuringShift(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return Library(game);
    }

    static MapScene LastBook(GameStage game)
    {
        var street = Library(game);
        game.Popups.Top!.Subtree().OfType<BookSpineView>().Last().Pressed!();
        return street;
    }

    /// <summary>The longest passage and the most gains, with the costs of another hour or, in the last one, the reason why there is none.</summary>
    static MapScene Reading(GameStage game, int hour)
    {
        var player = game.PlayerData;
        player.hour = hour;
        player.minute = 30;
        player.libraryHour = LongestPassage - 1;
        player.ReadingBuffs = [1, 1, 1, 1, 1];
        game.DataManager.Reading.Goal = AttributeKind.Foresight;
        var street = Library(game);
        street.After(.1f, () => ((Button)game.Popups.Top!.Find("reading.read")!).Pressed!());
        return street;
    }

    /// <summary>A long title, above costs that take the most lines.</summary>
    static MapScene ReadingWhileIll(GameStage game)
    {
        (game.PlayerData.isSick, game.PlayerData.sick, game.PlayerData.energy) = (true, game.GameData.AllSicks[^1], 48);
        var street = LastBook(game);
        street.After(.1f, () => ((Button)game.Popups.Top!.Find("reading.read")!).Pressed!());
        return street;
    }
}
