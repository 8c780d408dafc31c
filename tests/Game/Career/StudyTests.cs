using LanternStreet.Game.Career.Study;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Career;

public class StudyTests
{
    const int CounterBasics = 1;
    const int SchoolCertificate = 13;

    readonly GameStage game = new(GameData.Load(ContentFolder.PathOf("DataAssets")), new Settings());

    [Fact]
    public void The_last_lesson_earns_the_certificate_whoever_quits_before_the_ceremony()
    {
        game.DataManager.GetCerById(SchoolCertificate);
        game.PlayerData.money = 1000;
        new CollegePanel(game).Open();
        game.Advance(1);
        Touch("college.enrol");
        Assert.Equal((600, CounterBasics), (game.PlayerData.money, game.PlayerData.cer!.id));
        game.PlayerData.cer.levels = 2;

        Solve();
        Assert.True(game.DataManager.CheckCerById(CounterBasics));

        game.Advance(8);
        Touch("lesson.end");
        Touch("diploma.hang");
        Assert.IsType<CollegePanel>(game.Popups.Top);
        Assert.Null(game.PlayerData.cer);
    }

    [Fact]
    public void A_course_goes_on_where_it_was_left()
    {
        game.PlayerData.cer = game.GameData.AllCertificates.Find(CounterBasics)! with { levels = 1 };
        new CollegePanel(game).Open();
        game.Advance(1);

        Touch("college.lesson");

        Assert.IsType<PipeOutGame>(game.Popups.Top);
    }

    [Fact]
    public void An_hour_passes_with_each_page_until_the_library_closes()
    {
        game.PlayerData.hour = 19;
        new LibraryPanel(game).Open();
        game.Advance(1);
        Touch("library.read");
        Assert.Equal((20, 92), (game.PlayerData.hour, game.PlayerData.energy));

        // A double click is one hour.
        game.Click(game.Popups.Top!.Find("library.on")!);
        Touch("library.on");
        Assert.Equal(21, game.PlayerData.hour);

        Touch("library.on");
        Touch("library.on");
        Assert.Equal((22, 3), (game.PlayerData.hour, game.PlayerData.libraryHour));
        Touch("library.leave");
        Touch("library.read");
        Assert.Equal(22, game.PlayerData.hour);
    }

    void Solve()
    {
        var board = game.Popups.Top!.Tree().OfType<PipeBoard>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
    }

    void Touch(string name)
    {
        game.Click(game.Popups.Top!.Find(name)!);
        game.Advance(1);
    }
}
