using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Life;

public class VenueTests
{
    const int Coach = 26;
    const int Doctor = 25;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public VenueTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = 300;
        Player.hour = 10;
        Player.energy = 90;
        foreach (var host in new[] { Coach, Doctor }) game.DataManager.changNpcSayHello(host);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_training_counts_at_once_and_can_be_watched_or_not(bool isWatched)
    {
        Player.learndance = 2;
        Enter(new GymPanel(game));
        game.Press($"service.{ServiceId.DanceLesson}");
        Assert.Equal((240, 11, 3), (Player.money, Player.hour, Player.learndance));

        // Whoever leaves the building by key only leaves the lesson.
        if (isWatched) game.Advance(6);
        else game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(1);
        game.Press("gym.certificate");

        Assert.True(game.DataManager.CheckCerById(47));
        Assert.Equal((240, 1), (Player.money, game.DataManager.GetNpcById(Coach)!.close));
    }

    [Fact]
    public void Whoever_gets_their_energy_back_on_the_spot_is_no_longer_told_how_tired_they_are()
    {
        const int TooTired = 69250;
        Player.energy = 5;
        Enter(new GymPanel(game));
        Assert.Contains(game.Root.Subtree().OfType<Label>(), label => label.Text == game.Text(TooTired));

        game.Press($"service.{ServiceId.DanceLesson}");
        game.Click(game.Popups.Top!.Subtree().OfType<Button>().Last());
        game.Advance(1);

        Assert.DoesNotContain(game.Root.Subtree().OfType<Label>(), label => label.Text == game.Text(TooTired));
    }

    [Fact]
    public void Who_is_ill_registers_is_asked_before_they_go_and_gets_well()
    {
        Player.isSick = true;
        Player.sick = game.GameData.AllSicks[0];
        Enter(new HospitalPanel(game));
        game.Press("hospital.register.0");
        game.Press("moment.end");
        game.Press("leave");
        Assert.IsType<ConfirmDialog>(game.Popups.Top);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(1);

        game.Press("hospital.cure.0");
        game.Press("moment.end");

        Assert.Equal((false, 220), (Player.isSick, Player.money));
        game.Press("leave");
        Assert.Null(game.Popups.Top);
    }

    void Enter(VenuePanel place)
    {
        place.Open();
        game.Advance(1.5);
    }
}
