using LanternStreet.Game.Career.Mirror;

namespace LanternStreet.Tests.Career;

public class RadarPanelTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void Closing_the_panel_completes_its_step_of_the_first_day()
    {
        game.PlayerData.gameStatus = FirstDayStep.SeeAttributes;
        new RadarPanel(game).Open(game);
        game.Advance(1);

        game.Press("radar.close", thenWait: 0);

        Assert.Equal(FirstDayStep.SeeTasks, game.PlayerData.gameStatus);
    }

    [Fact]
    public void Talent_points_raise_the_chosen_attribute_until_none_are_left()
    {
        game.PlayerData.point = 14;
        new RadarPanel(game).Open(game);
        game.Advance(1);

        game.Press("radar.spend.Social");
        game.Press("radar.spend.Social");

        Assert.Equal((0, 114, 100), (game.PlayerData.point, game.PlayerData.social, game.PlayerData.iq));
        Assert.Null(game.Root.Find("radar.spend.Social"));
    }

    [Fact]
    public void The_button_for_a_few_points_keeps_its_place_when_the_other_disappears()
    {
        game.PlayerData.point = 62;
        new RadarPanel(game).Open(game);
        game.Advance(1);
        var position = game.Get("radar.spend.Social").StageCenter;

        for (var click = 0; click < 3; click++)
        {
            game.Click(position);
            game.Advance(1);
        }

        Assert.Equal((32, 130), (game.PlayerData.point, game.PlayerData.social));
        Assert.Equal(position, game.Get("radar.spend.Social").StageCenter);
    }

    [Fact]
    public void Whoever_has_moved_to_an_attribute_raises_it_with_every_Enter()
    {
        game.PlayerData.point = 30;
        new RadarPanel(game).Open(game);
        game.Advance(1);
        while (game.Focus?.Name != "radar.spend.Social") game.PressKey(Key.Tab, thenWait: 0);

        for (var press = 0; press < 3; press++) game.PressKey(Key.Enter);

        Assert.Equal((0, 130), (game.PlayerData.point, game.PlayerData.social));
    }

    [Fact]
    public void All_points_can_be_spent_at_once()
    {
        game.PlayerData.point = 62;
        new RadarPanel(game).Open(game);
        game.Advance(1);

        game.Press("radar.spend.Social.many");
        game.Press("points.even");

        Assert.Equal(new Attributes(Leader: 103, Passion: 102, Foresight: 102, Social: 153, Iq: 102), game.PlayerData.Attributes);
        Assert.Equal(0, game.PlayerData.point);
    }
}
