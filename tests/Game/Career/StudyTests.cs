using LanternStreet.Game.Career.Study;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Career;

public class StudyTests
{
    const int CounterBasics = 1;
    const int SchoolCertificate = 13;

    readonly GameStage game = TestGame.Create();

    [Fact]
    public void The_last_lesson_earns_the_certificate_whoever_quits_before_the_ceremony()
    {
        game.DataManager.GetCerById(SchoolCertificate);
        game.PlayerData.money = 1000;
        new CollegePanel(game).Open();
        game.Advance(1);
        game.Press("college.enrol");
        Assert.Equal((600, CounterBasics), (game.PlayerData.money, game.PlayerData.cer!.id));
        game.PlayerData.cer.levels = 2;

        Solve();
        Assert.True(game.DataManager.CheckCerById(CounterBasics));

        game.Advance(8);
        game.Press("lesson.end");
        game.Press("diploma.hang");
        Assert.IsType<CollegePanel>(game.Popups.Top);
        Assert.Null(game.PlayerData.cer);
    }

    [Fact]
    public void A_course_goes_on_where_it_was_left()
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(CounterBasics)! with { levels = 1 };
        new CollegePanel(game).Open();
        game.Advance(1);

        game.Press("college.lesson");

        Assert.IsType<PipeOutGame>(game.Popups.Top);
    }

    [Fact]
    public void An_hour_passes_with_each_page_until_the_library_closes()
    {
        game.PlayerData.hour = 19;
        new LibraryPanel(game).Open();
        game.Advance(1);
        game.Press("library.read");
        Assert.Equal((20, 92), (game.PlayerData.hour, game.PlayerData.energy));

        // A double click is one hour.
        game.Click(game.Get("library.on"));
        game.Click(game.Get("library.on"));
        game.Advance(1);
        Assert.Equal(21, game.PlayerData.hour);

        game.Press("library.on");
        game.Click(game.Get("library.on")); // disabled by now
        game.Advance(1);
        Assert.Equal((22, 3), (game.PlayerData.hour, game.PlayerData.libraryHour));
        game.Press("library.leave");
        game.Click(game.Get("library.read"));
        game.Advance(1);
        Assert.Equal(22, game.PlayerData.hour);
    }

    void Solve()
    {
        var board = game.Popups.Top!.Subtree().OfType<PipeBoard>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
    }
}
