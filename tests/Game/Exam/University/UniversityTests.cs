using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Exam.University;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Exam.University;

public sealed class UniversityTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public UniversityTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.DataManager.MoveTo(BirthStation.University);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Whoever_closes_the_window_during_the_fireworks_has_solved_the_pipes()
    {
        game.DataManager.University.ChooseBranch(2);
        game.Show(() => new UniversityEvent(game));
        game.Advance(.1);
        game.Click(game.Screen.Subtree().OfType<Button>().Last());
        game.Advance(.5);
        var board = game.Popups.Top!.Subtree().OfType<PipeBoard>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells)
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        game.PlayerData.PipeOutTips = 7;
        game.KeepLife();

        var later = game.DataManager.Slots!.Read(SaveSlots.BirthSlot)!;
        Assert.Equal((1, 2, 7, 10), (later.universityWins, later.PipeOutLevel, later.PipeOutTips, later.point));
    }

    [Fact]
    public void The_years_are_walked_through_with_the_mouse()
    {
        game.Show(() => new UniversityEvent(game));
        game.Click(game.Screen.Subtree().OfType<Button>().Last());
        game.Press("door 3", thenWait: 0);
        for (var clicks = 0; clicks < 20 && game.PlayerData.station == BirthStation.University; clicks++)
        {
            game.Advance(1);
            game.Click(game.Screen.Subtree().OfType<Button>().Last());
            game.Advance(.5);
            if (game.Popups.Top is not PipeOutGame pipes) continue;
            game.KeyPressed(new KeyPress(Key.Escape));
            Assert.True(pipes.OnStage, "One key must not cost a raise for life.");
            game.Click(pipes.Subtree().OfType<Button>().Last());
        }
        Assert.Equal((BirthStation.Classroom, 1.0), (game.PlayerData.station, game.PlayerData.payRatio));
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void Every_memory_is_fit_to_be_seen(Language language)
    {
        var stage = TestGame.Create();
        stage.Speak(language);
        foreach (var memory in TestGame.Tables.AllCommonEvents.Where(row => row.mode == 1))
        {
            var life = stage.PlayerData;
            life.universityProgress = memory.id / 10 % 100;
            life.universityEvent = memory.id;
            stage.Show(() => new UniversityEvent(stage));
            stage.Advance(.1);
            Assert.Empty(StageAudit.FindProblems(stage));
        }
    }
}
