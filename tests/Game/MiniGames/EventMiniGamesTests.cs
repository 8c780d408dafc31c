using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Bill;
using LanternStreet.Game.MiniGames.Arcade.Kite;

namespace LanternStreet.Tests.MiniGames;

public class EventMiniGamesTests
{
    readonly GameStage game = TestGame.Create();
    readonly List<int> results = [];

    [Theory]
    [InlineData(ConditionSubject.MiniGame.PipeOutGame)]
    [InlineData(ConditionSubject.MiniGame.PlaneGame)]
    [InlineData(ConditionSubject.MiniGame.JigsawGame)]
    public void Quitting_reports_nothing_and_leaving_asks_and_reports_a_loss(int id)
    {
        Open(id);
        game.SaveProgress();
        game.PressKey(Key.Escape);
        Assert.Empty(results);

        game.Press("game.leave.confirm");
        Assert.Equal([0], results);
        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(7)]
    public void An_id_without_a_game_goes_on_with_the_first_branch(int id)
    {
        Open(id);
        Assert.Equal([0], results);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void The_turntable_takes_its_chance_from_the_parameter()
    {
        Open(ConditionSubject.MiniGame.TurntableGame, parameter: 100);
        game.PressButton(SharedTxt.Spin, thenWait: 10);
        Assert.Equal([1], results);
    }

    [Fact]
    public void Quitting_reports_a_turntable_only_after_its_spin_has_started()
    {
        Open(ConditionSubject.MiniGame.TurntableGame, parameter: 0);
        game.SaveProgress();
        Assert.Empty(results);

        game.PressButton(SharedTxt.Spin, thenWait: 1);
        game.SaveProgress();
        Assert.Equal([0], results);
        game.Advance(10);
        Assert.Single(results);
    }

    [Fact]
    public void A_jigsaw_that_is_dragged_together_is_won_even_if_the_player_quits_at_once()
    {
        Open(ConditionSubject.MiniGame.JigsawGame);
        game.SolveJigsaw();
        game.SaveProgress();
        game.Advance(3);
        Assert.Equal([1], results);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void The_kite_waits_for_a_click_follows_pointer_and_keys_and_reports_when_it_is_down()
    {
        Open(ConditionSubject.MiniGame.PlaneGame);
        var flight = game.Root.All<PlaneGame>().Single().Flight;
        game.Advance(KiteFlight.Seconds);
        Assert.Equal(KiteFlight.Seconds, flight.SecondsLeft);

        game.PointerPressed(new SKPoint(900, 260));
        game.PointerReleased(new SKPoint(900, 260));
        game.Advance(.1);
        game.PointerMoved(new SKPoint(1200, 260));
        game.Advance(.5);
        Assert.Equal((12, 5), (MathF.Round(flight.Kite.X), MathF.Round(flight.Kite.Y)));
        game.KeyPressed(new KeyPress(Key.A));
        game.Advance(KiteFlight.Seconds);
        Assert.Equal(KiteFlight.MinKitePosition.X, flight.Kite.X);

        game.PressButton(SharedTxt.Continue);
        Assert.Equal([0], results);
    }

    [Theory]
    [InlineData("click", 1)]
    [InlineData("space", 1)]
    [InlineData("nothing", 0)]
    public void The_bill_goes_to_the_player_who_keeps_it_in_the_middle(string input, int result)
    {
        var bill = new PayBillGame(game) { SuccessAction = () => results.Add(1), FailAction = () => results.Add(0) };
        bill.ShowsRulesAtFirstPlay = false;
        bill.Open();
        while (bill.Match.isMove)
        {
            game.Advance(.1);
            if (bill.Match.Position > 0) continue;
            if (input == "space") game.PressKey(Key.Space, thenWait: 0);
            if (input != "click") continue;
            game.PointerPressed(bill.StageCenter);
            game.PointerReleased(bill.StageCenter);
        }
        game.PressButton(SharedTxt.Continue);
        Assert.Equal([result], results);
    }

    void Open(int id, int parameter = 0)
    {
        game.GetMiniGame(id, parameter, results.Add);
        game.Advance(.5);
        if (game.Root.Find("rules.close") != null) game.Press("rules.close");
    }
}
