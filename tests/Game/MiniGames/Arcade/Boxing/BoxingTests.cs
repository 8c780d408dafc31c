using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Life.Travel;
using LanternStreet.Game.MiniGames.Arcade.Boxing;

namespace LanternStreet.Tests.MiniGames.Arcade.Boxing;

/// <summary>The way from the travel club through the ring to the home, with the real tables.</summary>
public class BoxingTests
{
    const int Bouts = 200;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public BoxingTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = 1000;
        game.DataManager.Homes.dealRent(game.GameData.AllHouses[0]);
        Player.money = 1000;
        Player.Diamonds = 4;
        Player.healthy = 100;
        Player.hour = 10;
        game.DataManager.changNpcSayHello(ContactId.TravelGuide);
        game.LoadScene(SceneName.Map);
        new TravelClubPanel(game).Open();
    }

    // A simple bot beats the first opponent in most bouts and the last almost never, but about every other time after all lessons.
    [Theory]
    [InlineData(1, 0, .75, 1)]
    [InlineData(6, 0, 0, .08)]
    [InlineData(6, GymRules.MaxKungFuLessons, .35, .7)]
    public void The_ladder_is_as_hard_as_planned(int opponentId, int lessons, double lowest, double highest)
    {
        var share = ShareOfWins(opponentId, lessons, (match, random) => new BoxingBot(match, reactionSeconds: .25f, random).Act);

        Assert.InRange(share, lowest, highest);
    }

    // With so many lessons, a player who watches the opponent wins most bouts, or half of those against the last.
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 10)]
    [InlineData(3, 10)]
    [InlineData(4, 20)]
    [InlineData(5, GymRules.MaxKungFuLessons)]
    [InlineData(6, GymRules.MaxKungFuLessons)]
    public void Punching_without_a_pause_loses_most_bouts(int opponentId, int lessons)
    {
        var punch = new FighterInput(PunchesRight: true);
        var standing = ShareOfWins(opponentId, lessons, (_, _) => () => punch);
        var following = ShareOfWins(opponentId, lessons, (match, _) => () =>
        {
            var way = match.Opponent.Position - match.Player.Position;
            return way.Length() < 3.4f ? punch : new FighterInput(Math.Sign((int)(2 * way.X)), Math.Sign((int)(2 * way.Y)));
        });

        Assert.InRange(standing, 0, .45);
        Assert.InRange(following, 0, .45);
    }

    double ShareOfWins(int opponentId, int lessons, Func<BoxingMatch, Random, Func<FighterInput>> createPlayer)
    {
        var opponent = FighterTemplate.Of(game.GameData.AllBoxers.Find(opponentId)!);
        var player = FighterTemplate.Of(new PlayerData { learnkongfu = lessons });
        var wins = Enumerable.Range(1, Bouts).Count(seed =>
        {
            var match = new BoxingMatch(player, opponent, new Random(seed));
            var act = createPlayer(match, new Random(seed));
            while (!match.IsOver) match.Step(act());
            return match.IsWon;
        });
        return (double)wins / Bouts;
    }

    [Fact]
    public void A_bout_is_fought_with_keys_and_pad_paid_once_and_ends_at_home()
    {
        var match = EnterRing();
        game.WaitUntil(() => match.State == BoxingGameStates.Fight);
        var start = match.Player.Position;
        game.KeyPressed(new KeyPress(Key.Up));
        game.Advance(.3);
        game.KeyReleased(Key.Up);
        Assert.True(match.Player.Position.Y > start.Y);

        // The pointer slides from the left arm of the cross to its right arm.
        var pad = game.Get("boxing.pad").StageBounds;
        var before = match.Player.Position.X;
        game.PointerPressed(new SKPoint(pad.Left + 20, pad.MidY));
        game.Advance(.1);
        var left = match.Player.Position.X;
        game.PointerMoved(new SKPoint(pad.Left + 190, pad.MidY));
        game.Advance(.1);
        Assert.True(left < before && match.Player.Position.X > left);
        game.PointerReleased(new SKPoint(pad.Left + 190, pad.MidY));
        game.PressKey(Key.S, thenWait: .1);
        Assert.Equal(CombatStates.ChargingRight, match.Player.State);

        var bot = new BoxingBot(match, reactionSeconds: .2f, new Random(1));
        while (!match.IsOver) match.Step(bot.Act());
        game.Advance(.1);
        var paid = Player.money;
        Assert.Equal(match.IsWon, paid > 1000);
        game.Press("boxing.done");
        Assert.Equal((paid, 12), (Player.money, Player.hour));

        ReadOnUntil(() => game.Curtain.IsDown);
        game.WaitUntil(() => game.Screen.Children.OfType<HomeScene>().Any() && !game.Curtain.IsDown);
    }

    [Fact]
    public void Leaving_the_ring_early_costs_only_what_was_paid_before()
    {
        EnterRing();
        Assert.Equal(0, game.Sound.MusicNumber);
        game.PressKey(Key.Escape);
        game.Press("game.leave.confirm");

        Assert.Equal(MusicId.Street, game.Sound.MusicNumber);
        Assert.Equal((1000 - BoxingRules.EntrancePrice, 4 - BoxingRules.BoutPrice, 10), (Player.money, Player.Diamonds, Player.hour));
        Assert.Equal(1, game.Root.TimeScale);
    }

    [Fact]
    public void Going_away_without_a_bout_takes_the_hours_that_were_announced()
    {
        game.Press("travel.boxing");
        game.Press("travel.boxing.confirm", thenWait: 2);
        ReadOnUntil(() => game.Front() is BoxingReadyPanel);
        game.Press("boxing.leave");
        game.Press("boxing.leave.confirm");

        Assert.Equal((10 + BoxingRules.HoursWithoutBout, 4), (Player.hour, Player.Diamonds));
    }

    void ReadOnUntil(Func<bool> isReached)
    {
        for (var press = 0; press < 3 && !isReached(); press++) game.PressKey(Key.Enter, thenWait: .2);
        Assert.True(isReached());
    }

    BoxingMatch EnterRing()
    {
        game.Press("travel.boxing");
        game.Press("travel.boxing.confirm", thenWait: 2);
        ReadOnUntil(() => game.Front() is BoxingReadyPanel);
        game.Press("boxing.fight", thenWait: 2);
        game.Press("rules.close");
        return game.Root.All<BoxingGameBehaviour>().Single().Match;
    }
}
