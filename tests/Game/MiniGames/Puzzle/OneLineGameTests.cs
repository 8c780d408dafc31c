using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Game.MiniGames.Puzzle.OneLine;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class OneLineGameTests
{
    const int StartAgain = 777502;

    readonly GameStage game = TestGame.Create();
    readonly IReadOnlyList<SolutionStep> solution = OneLineLevel.Load(ContentFolder.PathOf(OneLineLevel.Folder), 1).Solution;

    OneLineBoardView Board => game.Root.All<OneLineBoardView>().Last();

    public OneLineGameTests()
    {
        new OneLineGame(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.5);
    }

    [Fact]
    public void A_figure_can_be_drawn_by_clicks_and_leads_to_the_next()
    {
        Click(solution[0].From);
        foreach (var step in solution) Click(step.To);
        game.Advance(2);

        Assert.Equal((2, DataManager.gameMoney), (game.PlayerData.OneLineLevel, game.DataManager.gameGetMoney));
        game.Press("puzzle.next");
        Assert.False(Board.IsSolved);
    }

    [Fact]
    public void A_figure_can_be_drawn_in_one_drag_and_a_wrong_turn_taken_back()
    {
        var wrong = solution[^1];
        Click(wrong.To);
        Click(wrong.From);
        game.PressKey(Key.Z);
        game.PressKey(Key.Z);

        game.PointerPressed(PointOf(solution[0].From));
        foreach (var step in solution) game.PointerMoved(PointOf(step.To));
        game.PointerReleased(PointOf(solution[^1].To));

        Assert.True(Board.IsSolved);
    }

    [Fact]
    public void A_hint_numbers_the_first_steps_until_the_end_and_without_hints_a_clip_is_offered()
    {
        game.PlayerData.OneLineTips = 1;

        game.Press("puzzle.hint", thenWait: 4);
        game.PressButton(StartAgain);
        Assert.Contains("2", Board.Texts());
        Assert.Equal(0, game.PlayerData.OneLineTips);
        game.Press("puzzle.hint");
        game.PressClipButton(thenWait: 20);

        Assert.Equal(2, game.PlayerData.OneLineTips);
    }

    void Click(int dot)
    {
        game.PointerPressed(PointOf(dot));
        game.PointerReleased(PointOf(dot));
        game.Advance(.5);
    }

    SKPoint PointOf(int dot) => Board.ToStage(Board.PositionOf(dot));
}
