using LanternStreet.Engine.Audit;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Career;

/// <summary>The screens of the college, the library and reading at home.</summary>
public class StudyTests
{
    const int FirstBankCourse = 1;
    const int AdultCourse = 17;
    const int AdultMajor = 3;

    readonly GameStage game = TestGame.Create();

    [Fact]
    public void A_course_can_begin_with_its_test_and_is_paid_for_after_its_terms_are_read()
    {
        game.DataManager.GetCerById(CertificateId.School);
        game.PlayerData.money = 1000;
        new CollegePanel(game).Open();
        game.Advance(1);
        game.Press("college.enrol");
        game.Press("college.enrol.test");
        Assert.Equal((1000, null), (game.PlayerData.money, game.PlayerData.cer));

        game.Press("college.test.start");
        Assert.Equal((600, FirstBankCourse), (game.PlayerData.money, game.PlayerData.cer!.id));
        Assert.IsType<CollegeTestPanel>(game.Popups.Top);
    }

    [Fact]
    public void The_last_lesson_grants_the_certificate_before_it_is_shown()
    {
        game.DataManager.GetCerById(CertificateId.School);
        game.PlayerData.money = 1000;
        new CollegePanel(game).Open();
        game.Advance(1);
        game.Press("college.enrol");
        game.Press("college.enrol.confirm");
        Assert.Equal((600, FirstBankCourse), (game.PlayerData.money, game.PlayerData.cer!.id));
        game.PlayerData.cer.levels = 2;

        SolvePipePuzzle();
        Assert.True(game.DataManager.CheckCerById(FirstBankCourse));

        game.Advance(8);
        game.Press("lesson.end");
        game.Press("diploma.keep");
        Assert.IsType<CollegePanel>(game.Popups.Top);
        Assert.Null(game.PlayerData.cer);
    }

    [Fact]
    public void A_running_course_offers_its_next_lesson()
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(FirstBankCourse)! with { levels = 1 };
        new CollegePanel(game).Open();
        game.Advance(1);

        game.Press("college.lesson");

        Assert.IsType<PipeOutGame>(game.Popups.Top);
    }

    [Fact]
    public void A_course_can_be_finished_although_a_story_has_granted_its_certificate()
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(CertificateId.GameCompanyLicence)! with { levels = 2 };
        game.DataManager.GetCerById(CertificateId.GameCompanyLicence);
        new CollegePanel(game).Open();
        game.Advance(1);

        game.Press("college.lesson");
        SolvePipePuzzle();

        Assert.Null(game.PlayerData.cer);
    }

    [Fact]
    public void A_student_pays_diamonds_and_an_hour_for_a_lesson()
    {
        game.PlayerData.isStudent = true;
        game.PlayerData.Diamonds = 2;
        game.PlayerData.hour = 21;
        OpenCollegeWith(FirstBankCourse);

        game.Press("college.lesson");
        Assert.Equal(0, game.PlayerData.Diamonds);
        SolvePipePuzzle();
        game.Advance(8);
        game.PressButton(MiniGamesTxt.NextLevel);

        Assert.IsType<CollegePanel>(game.Popups.Top);
        Assert.Equal((22, 1), (game.PlayerData.hour, game.PlayerData.cer!.levels));
    }

    [Fact]
    public void Passing_the_university_test_grants_the_major_of_the_course()
    {
        OpenCollegeWith(AdultCourse);
        game.Press("college.test");
        game.Press("college.test.start");
        var test = Assert.IsType<CollegeTestPanel>(game.Popups.Top);

        // The first question is answered with the keyboard, and retried after a wrong answer.
        var question = game.PlayerData.testArray[0];
        var isFirstOptionRight = question.Option(0) == question.itemAnswer;
        game.PressKey(isFirstOptionRight ? Key.B : Key.A);
        game.PressClipButton();
        game.WaitUntil(() => game.Popups.Top == test, timeout: 30);
        for (var index = 0; index < game.PlayerData.testArray.Count; index++)
        {
            test.OtherGameNext(test.All<QuestionPage>().Single(), test.GetScore(index));
            game.Advance(1);
        }

        Assert.True(game.DataManager.checkProfessionById(AdultMajor));
        Assert.Contains(game.Front().Texts(), text => text.Contains("100"));
        game.Press("diploma.keep");
        Assert.IsType<CollegePanel>(game.Popups.Top);
    }

    [Fact]
    public void A_test_is_failed_when_its_time_is_up()
    {
        OpenCollegeWith(FirstBankCourse);
        game.Press("college.test");
        game.Press("college.test.start");

        game.WaitUntil(() => game.PlayerData.cer == null, timeout: 301);
        game.Advance(1);
        game.Press("college.test.failed");

        Assert.IsType<CollegePanel>(game.Popups.Top);
        Assert.False(game.DataManager.CheckCerById(FirstBankCourse));
    }

    [Theory]
    [InlineData("time")]
    [InlineData("hand in")]
    [InlineData("quit")]
    public void A_solved_jigsaw_passes_even_if_the_test_ends_during_its_animation(string ending)
    {
        OpenCollegeWith(FirstBankCourse);
        game.Press("college.test");
        game.Press("college.test.start", thenWait: ending == "time" ? 290 : 1);
        var test = Assert.IsType<CollegeTestPanel>(game.Popups.Top);
        game.SolveJigsaw();

        if (ending == "hand in") game.Press("test.hand-in");
        if (ending == "quit") test.SettleOnQuit();
        if (ending == "time") game.Advance(6);

        Assert.True(game.DataManager.CheckCerById(FirstBankCourse));
    }

    [Fact]
    public void A_book_from_the_shop_is_read_at_home_late_at_night()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.hour = 22;
        game.DataManager.buyBookById(game.GameData.AllBooks[0].id);
        game.LoadScene(SceneName.Home);
        game.Advance(2);

        game.Press("home.books", thenWait: 3);
        game.Press("reading.buffs");
        Assert.Contains(game.Text(ReadingBuffRules.Txt.NeedsPromotion), game.Toasts());
        var headerButton = game.Get("reading.buffs").StageCenter;
        game.Press("reading.read");
        Assert.Equal(headerButton, game.Get("reading.buffs").StageCenter);
        Assert.Equal((23, 1), (game.PlayerData.hour, game.PlayerData.libraryHour));

        // A lender's call rings for somebody who reads.
        Assert.False(game.Screen.All<HomeScene>().Single().RoleIsBusy);
    }

    [Fact]
    public void A_roll_in_the_library_is_paid_once_and_kept_if_its_animation_is_left()
    {
        game.PlayerData.money = 50_000;
        game.PlayerData.ReadingBuffPro = [100, 10, 10, 10, 10];
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("reading.buffs");
        game.Press("buff.Leader");

        game.DoubleClick(game.Get("buff.roll").StageCenter);
        game.PressKey(Key.Escape);

        Assert.Equal((49_000, 1), (game.PlayerData.money, game.PlayerData.ReadingBonus.Leader));
    }

    [Fact]
    public void Each_press_reads_one_hour_until_the_library_closes()
    {
        game.PlayerData.hour = 19;
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("reading.read");
        Assert.Equal((20, 92), (game.PlayerData.hour, game.PlayerData.energy));

        // A double click reads only one hour.
        game.DoubleClick(game.Get("reading.on").StageCenter);
        game.Advance(1);
        Assert.Equal(21, game.PlayerData.hour);

        game.Press("reading.on");
        game.Click(game.Get("reading.on")); // locked, because the library has closed
        game.Advance(1);
        Assert.Equal((22, 3), (game.PlayerData.hour, game.PlayerData.libraryHour));
        game.Press("reading.leave");
        game.Click(game.Get("reading.read"));
        game.Advance(1);
        Assert.Equal(22, game.PlayerData.hour);
    }

    [Fact]
    public void Reading_another_hour_keeps_its_place_when_it_costs_no_pay_any_more()
    {
        var job = game.GameData.AllJobs[0];
        game.DataManager.Hiring.Employ(job);
        game.PlayerData.hour = job.EndWorkHour - 2;
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("reading.read");
        var place = game.Get("reading.on").StageBounds;

        game.Press("reading.on");

        Assert.True(game.Get("reading.hours").Visible);
        Assert.Equal(place, game.Get("reading.on").StageBounds);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_library_book_fits_its_card(Language language)
    {
        game.SetLanguage(language);
        var library = new LibraryPanel(game);
        library.Open();
        game.Advance(1);
        var height = library.All<SelectionCard>().Single().Height;

        // The reading buffs give every book a chip for each attribute.
        game.PlayerData.ReadingBuffs = [1, 1, 1, 1, 1];
        foreach (var hour in new[] { 12, ReadingRules.LibraryClosingHour })
        {
            game.PlayerData.hour = hour;
            for (var index = 0; index < game.DataManager.Reading.LibraryBooks.Count(); index++)
            {
                library.All<Grid>().SelectMany(shelf => shelf.All<Pressable>()).ElementAt(index).Pressed!();
                game.Advance(.1);
                var card = library.All<SelectionCard>().Single();
                Assert.Equal(height, card.Height);
                Assert.All(card.AllVisible<Label>(), label =>
                    Assert.True(card.StageBounds.Contains(label.StageBounds), $"Book {index} at {hour}:00: {label.Text}"));
                Assert.Empty(StageAudit.FindProblems(game));
            }
        }
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_passage_fits_the_open_book(Language language)
    {
        game.SetLanguage(language);
        game.PlayerData.ReadingBuffs = [1, 1, 1, 1, 1];
        var library = new LibraryPanel(game);
        library.Open();
        game.Advance(1);
        foreach (var (index, book) in game.DataManager.Reading.LibraryBooks.Index().ToArray())
        {
            library.All<Grid>().SelectMany(shelf => shelf.All<Pressable>()).ElementAt(index).Pressed!();
            foreach (var _ in book.textList)
            {
                // The last hour before closing time, so that the reason for the refusal stands below the book.
                (game.PlayerData.hour, game.PlayerData.energy) = (ReadingRules.LibraryClosingHour - 1, 100);
                ((Button)(library.Find("reading.on") ?? library.Find("reading.read"))!).Pressed!();
                game.Advance(.1);
                var openBook = library.Find("reading.book")!;
                var parts = openBook.AllVisible<Label>().Select(label => label.StageBounds).ToArray();
                Assert.All(parts, part => Assert.True(openBook.StageBounds.Contains(part), $"{book.name_eng}: {part}"));
                Assert.DoesNotContain(parts, part => parts.Any(other => other != part && other.IntersectsWith(part)));
            }
            ((Button)library.Find("reading.leave")!).Pressed!();
            game.Advance(.1);
        }
    }

    [Fact]
    public void A_third_shelf_of_books_leaves_room_for_the_card()
    {
        const int MoreBooks = 16;
        var books = this.game.DataManager.Reading.LibraryBooks.Count();
        var tables = ContentFixture.RealTablesWith(nameof(Book), rows =>
            [.. Enumerable.Range(1000, MoreBooks).Select(id => $$"""{"id":{{id}},{{rows[0][(rows[0].IndexOf(',') + 1)..]}}"""), .. rows]);
        var game = TestGame.Create(tables: tables);
        var library = new LibraryPanel(game);
        library.Open();
        game.Advance(1);

        Assert.Equal(books + MoreBooks, game.DataManager.Reading.LibraryBooks.Count());
        Assert.Empty(StageAudit.FindProblems(game));
    }

    [Fact]
    public void The_longest_page_fits_the_open_book_in_the_library()
    {
        game.SetLanguage(Language.English);
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("reading.read", thenWait: 3);
        var buttonBounds = game.Get("reading.on").StageBounds;
        var pages = game.GameData.AllBooks[0].textEngList;
        var passage = game.Front().All<Label>().Single(label => pages.Contains(label.Text));

        passage.Text = game.GameData.AllBooks.SelectMany(book => book.textEngList).MaxBy(page => page.Length)!;
        game.Advance(1);

        Assert.Equal(buttonBounds, game.Get("reading.on").StageBounds);
        Assert.Empty(StageAudit.FindProblems(game));
    }

    void OpenCollegeWith(int courseId)
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(courseId)! with { };
        new CollegePanel(game).Open();
        game.Advance(1);
    }

    void SolvePipePuzzle()
    {
        var board = game.Popups.Top!.All<PipeBoardView>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
        {
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        }
    }
}
