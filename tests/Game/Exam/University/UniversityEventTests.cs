using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Exam.University;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.Exam.University;

public sealed class UniversityEventTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public UniversityEventTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.DataManager.SaveAtStation(BirthStation.University);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_solved_puzzle_counts_if_the_window_closes_during_its_animation()
    {
        game.DataManager.University.ChooseBranch(2);
        game.ShowScene(() => new UniversityEvent(game));
        game.Advance(.1);
        game.Click(game.Screen.All<Button>().Last());
        game.Advance(.5);
        var board = game.Popups.Top!.All<PipeBoardView>().First(board => board.Cells.Count > 3);
        foreach (var cell in board.Cells)
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        game.PlayerData.PipeOutTips = 7;
        game.SaveProgress();

        var saved = game.DataManager.Slots!.Read(SaveSlots.BirthSlot)!;
        Assert.Equal((1, 2, 7, 10), (saved.universityWins, saved.PipeOutLevel, saved.PipeOutTips, saved.point));
    }

    [Fact]
    public void All_days_can_be_played_with_the_mouse_and_every_puzzle_given_up()
    {
        game.PlayerData.universities = [game.GameData.AllUniversities[0]];
        game.PlayerData.professions = [game.GameData.AllProfessions[0]];
        game.ShowScene(() => new UniversityEvent(game));
        game.Click(game.Screen.All<Button>().Last());
        game.Press("door 3", thenWait: 0);
        for (var clicks = 0; clicks < 20 && game.PlayerData.station == BirthStation.University; clicks++)
        {
            game.Advance(1);
            game.Click(game.Screen.All<Button>().Last());
            game.Advance(.4);
            if (game.Popups.Top is not PipeOutGame pipes) continue;
            game.KeyPressed(new KeyPress(Key.Escape));
            Assert.True(pipes.OnStage, "Escape must not give up the puzzle and its pay raise.");
            game.PressKey(Key.Escape);
            game.PressButton(MiniGameScreenTxt.Leave);
            Assert.True(pipes.OnStage, "Leaving must ask first.");
            game.PressButton(UniversityEvent.Txt.GiveUp);
        }
        Assert.Equal((BirthStation.Classroom, 1.0), (game.PlayerData.station, game.PlayerData.payRatio));
    }

    [Fact]
    public void Skipping_asks_first_and_is_offered_only_before_the_first_day()
    {
        game.ShowScene(() => new UniversityEvent(game));
        game.PressButton(UniversityEvent.Txt.Skip);
        Assert.Equal(BirthStation.University, game.PlayerData.station);
        game.PressButton(UniversityEvent.Txt.Skip, thenWait: 2);
        Assert.Equal((BirthStation.Classroom, 1.0), (game.PlayerData.station, game.PlayerData.payRatio));

        game.DataManager.University.ChooseBranch(1);
        game.ShowScene(() => new UniversityEvent(game));
        Assert.DoesNotContain(game.Text(UniversityEvent.Txt.Skip), game.Screen.Texts());
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void Every_event_passes_the_audit(Language language)
    {
        game.SetLanguage(language);
        foreach (var row in TestGame.Tables.AllCommonEvents.Where(row => row.mode == UniversityRules.EventMode))
        {
            // About the event's day, which decides the light.
            game.PlayerData.universityProgress = row.id / 10 % 100;
            game.PlayerData.universityEvent = row.id;
            game.ShowScene(() => new UniversityEvent(game));
            game.Advance(.1);
            Assert.Empty(StageAudit.FindProblems(game));
        }
    }
}
