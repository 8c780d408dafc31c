using LanternStreet.Engine.Audit;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Career;

/// <summary>The screens of the college and the library.</summary>
public class StudyTests
{
    const int FirstBankCourse = 1;

    readonly GameStage game = TestGame.Create();

    [Fact]
    public void The_last_lesson_grants_the_certificate_before_it_is_shown()
    {
        game.DataManager.GetCerById(CertificateId.School);
        game.PlayerData.money = 1000;
        new CollegePanel(game).Open();
        game.Advance(1);
        game.Press("college.enrol");
        Assert.Equal((600, FirstBankCourse), (game.PlayerData.money, game.PlayerData.cer!.id));
        game.PlayerData.cer.levels = 2;

        SolvePipePuzzle();
        Assert.True(game.DataManager.CheckCerById(FirstBankCourse));

        game.Advance(8);
        game.Press("lesson.end");
        game.Press("diploma.hang");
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
    public void Each_press_reads_one_hour_until_the_library_closes()
    {
        game.PlayerData.hour = 19;
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("library.read");
        Assert.Equal((20, 92), (game.PlayerData.hour, game.PlayerData.energy));

        // A double click reads only one hour.
        game.DoubleClick(game.Get("library.on").StageCenter);
        game.Advance(1);
        Assert.Equal(21, game.PlayerData.hour);

        game.Press("library.on");
        game.Click(game.Get("library.on")); // locked, because the library has closed
        game.Advance(1);
        Assert.Equal((22, 3), (game.PlayerData.hour, game.PlayerData.libraryHour));
        game.Press("library.leave");
        game.Click(game.Get("library.read"));
        game.Advance(1);
        Assert.Equal(22, game.PlayerData.hour);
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

    void SolvePipePuzzle()
    {
        var board = game.Popups.Top!.All<PipeBoardView>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
        {
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        }
    }
}
