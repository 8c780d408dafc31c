using LanternStreet.Game.Finance.Mirror;

namespace LanternStreet.Tests.Finance;

public class MirrorTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void Whoever_closes_the_mirror_on_the_first_day_goes_on()
    {
        game.PlayerData.gameStatus = FirstDayStep.SeeAttributes;
        new RadarPanel(game).Open(game);
        game.Advance(1);

        game.Press("radar.close", thenWait: 0);

        Assert.Equal(FirstDayStep.SeeTasks, game.PlayerData.gameStatus);
    }

    [Fact]
    public void Points_go_where_the_player_puts_them_until_none_are_left()
    {
        const int Social = 1;
        game.PlayerData.point = 14;
        new RadarPanel(game).Open(game);
        game.Advance(1);

        game.Press(Growths[Social]);
        game.Press(Growths[Social]);

        Assert.Equal((0, 114, 100), (game.PlayerData.point, game.PlayerData.social, game.PlayerData.iq));
        Assert.Empty(Growths);
    }

    Card[] Growths => [.. game.Popups.Top!.Subtree().OfType<Card>()];
}
