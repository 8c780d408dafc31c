/*
 * Checks what the reflex game costs in hours and energy, and when it tells its opener that it has
 * ended. The constructor opens the game at 12 o'clock with 50 energy, and PlayARun presses Space
 * until another popup lies on top. A run is settled when the player restarts or leaves, so the
 * tests read the player's values after that press.
 */
using LanternStreet.Game.MiniGames.Puzzle.Reflex;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class ZeroGamePanelTests
{
    readonly GameStage game = TestGame.Create();
    int timesEnded;

    PlayerData Player => game.PlayerData;

    public ZeroGamePanelTests()
    {
        (Player.hour, Player.energy, Player.money) = (12, 50, 100);
        new ZeroGamePanel(game) { ShowsRulesAtFirstPlay = false, gameOverAction = () => timesEnded++ }.Open();
        game.Advance(1);
    }

    [Fact]
    public void Leaving_before_the_first_run_costs_nothing()
    {
        game.Press("game.leave");

        // No run has begun, so the end action isn't called either.
        Assert.Equal((12, 50, 0), (Player.hour, Player.energy, timesEnded));
    }

    [Fact]
    public void Each_run_takes_time_and_energy_and_is_paid_before_the_next()
    {
        PlayARun();
        game.Press("reflex.restart");
        // One run takes 2 hours and 10 energy. The end action waits until the player leaves for
        // good, hence the 0 here and the 1 below.
        Assert.Equal((14, 40, 0), (Player.hour, Player.energy, timesEnded));

        PlayARun();
        game.Press("reflex.leave");
        Assert.Equal((16, 30, 1), (Player.hour, Player.energy, timesEnded));
    }

    [Fact]
    public void Who_asks_for_another_run_with_the_last_energy_has_still_played()
    {
        (Player.energy, Player.rentHome, Player.gameStatus) = (10, true, FirstDayStep.Over);
        // Loads the map, where the player can fall asleep, and then opens a new game on it. The
        // player has energy for just one run.
        game.LoadScene(SceneName.Map);
        new ZeroGamePanel(game) { ShowsRulesAtFirstPlay = false, gameOverAction = () => timesEnded++ }.Open();
        game.Advance(1);
        PlayARun();
        game.Press("reflex.restart");
        Assert.IsType<ConfirmDialog>(game.Popups.Top); // an energy refill
        game.PressKey(Key.Escape);
        game.Press("game.leave");
        // The run has used the last energy and the refill was declined, so leaving sends the
        // player to sleep until the morning.
        game.WaitUntil(() => Player.hour == SleepRules.WakeUpHour);

        Assert.Equal(1, timesEnded);
    }

    [Fact]
    public void Who_collapses_in_the_game_and_gets_up_with_new_energy_is_not_sold_any()
    {
        (Player.energy, Player.rentHome, Player.gameStatus) = (10, false, FirstDayStep.Over);
        game.LoadScene(SceneName.Map);
        new ZeroGamePanel(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(1);
        PlayARun();
        game.Press("reflex.restart");
        // Unlike in the test above, the player has no rented home. The energy falls to 0 and the
        // dark panel comes up at once, so no refill may be offered.
        Assert.True(game.DarkPanel.isShow);
        Assert.Empty(game.Popups.All<ConfirmDialog>());
    }

    [Fact]
    public void No_other_run_is_offered_when_it_would_begin_at_closing_time()
    {
        // The game is already open, but the hour counts only when a run is settled: 20 + 2 = 22,
        // too late for another.
        Player.hour = 20;
        PlayARun();
        Assert.Null(game.Root.Find("reflex.restart"));

        game.Press("reflex.leave");

        Assert.Equal((22, 40, 1), (Player.hour, Player.energy, timesEnded));
    }

    [Fact]
    public void A_run_that_is_interrupted_by_leaving_is_settled()
    {
        // Space starts the run and only .1 seconds pass, so it is still going on when the player
        // leaves. It costs as much as a finished one.
        game.PressKey(Key.Space, thenWait: .1);

        game.Press("game.leave");
        game.Press("game.leave.confirm");

        Assert.Equal((14, 40, 1), (Player.hour, Player.energy, timesEnded));
    }

    /// <summary>Clicks until a wrong colour has ended the run.</summary>
    void PlayARun()
    {
        while (game.Popups.Top is ZeroGamePanel) game.PressKey(Key.Space, thenWait: .2);
        // Lets the result settle before a test presses its buttons.
        game.Advance(1);
    }
}
