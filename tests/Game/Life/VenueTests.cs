using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Life;

/// <summary>The panels of the gym and the hospital.</summary>
public class VenueTests
{
    const int SavingsAdviserJob = 3;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public VenueTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = 300;
        Player.hour = 10;
        Player.energy = 90;
        foreach (var host in new[] { ContactId.Coach, ContactId.Doctor }) game.DataManager.changNpcSayHello(host);
    }

    [Theory]
    [InlineData(0, null, null)] // the lesson has other uses
    [InlineData(2, "Stress −2", "Stress −2")]
    [InlineData(20, "Stress −6", "Stress −6")]
    public void A_card_promises_only_what_still_fits_under_the_limits(int aboveMinimum, string? preview, string? result)
    {
        game.SetLanguage(Language.English);
        Player.press = game.DataManager.MinPressure + aboveMinimum;
        Enter(new GymPanel(game));
        Assert.Equal(preview != null, game.Front().Texts().Any(text => text == (preview ?? "Stress already lowest")));

        game.Press($"service.{ServiceId.DanceLesson}", thenWait: 3);

        Assert.Equal(result, game.Front().Texts().SingleOrDefault(text => text.StartsWith("Stress")));
    }

    [Fact]
    public void Escape_leaves_the_question_about_the_gym_card_without_buying_it()
    {
        Player.money = GymRules.CardPrice;
        Enter(new GymPanel(game));
        game.Press("gym.card");
        Assert.IsType<ConfirmDialog>(game.Popups.Top);

        game.PressKey(Key.Escape);
        Assert.Equal((false, GymRules.CardPrice), (Player.hasGymCard, Player.money));

        game.Press("gym.card");
        game.Press("gym.card.buy");
        Assert.True(Player.hasGymCard);
    }

    [Theory]
    [InlineData(23, 2, false)]
    [InlineData(23, 1, true)]
    [InlineData(22, 1, true)] // on the way home
    public void A_card_warns_of_a_midnight_at_which_a_pet_leaves(int hour, int heartsOfHungryPet, bool warns)
    {
        game.SetLanguage(Language.English);
        (Player.hour, Player.minute) = (hour, 30);
        Player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = heartsOfHungryPet, status = PetStatus.Hungry };

        Enter(new GymPanel(game));

        Assert.Equal(warns, game.Front().Texts().Contains("A pet will leave"));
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

        // During the animation, Escape skips it and does not close the venue.
        if (isWatched) game.Advance(6);
        else game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(1);
        game.Press("gym.certificate");

        Assert.True(game.DataManager.CheckCerById(CertificateId.Dance));
        Assert.Equal((240, 1), (Player.money, game.DataManager.GetNpcById(ContactId.Coach)!.close));
    }

    [Fact]
    public void An_energy_refill_removes_the_too_tired_note_from_the_cards()
    {
        var dance = game.GameData.AllServices.Find(ServiceId.DanceLesson)!;
        var tooTired = string.Format(game.Text(ServiceTxt.NeedsEnergy), 1 - dance.energy);
        Player.energy = -dance.energy;
        Enter(new GymPanel(game));
        Assert.Contains(game.Root.Subtree().OfType<Label>(), label => label.Text == tooTired);

        game.Press($"service.{ServiceId.DanceLesson}");
        game.Click(game.Popups.Top!.Subtree().OfType<Button>().Last());
        game.Advance(1);

        Assert.DoesNotContain(game.Root.Subtree().OfType<Label>(), label => label.Text == tooTired);
    }

    [Fact]
    public void An_ill_player_registers_is_asked_before_leaving_and_is_cured()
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

    [Theory]
    [InlineData(10, 30, true)]
    [InlineData(10, 300, false)]
    [InlineData(22, 30, false)] // the treatment is paid tomorrow
    public void The_reception_says_that_the_treatment_will_overspend_the_day(int hour, int surplus, bool warns)
    {
        Player.hour = hour;
        Player.isSick = true;
        Player.sick = game.GameData.AllSicks[0];
        Player.dayCashFlow.income = game.DataManager.LivingCosts.CostsAtMidnight().Min + surplus;
        Enter(new HospitalPanel(game));

        var warning = string.Format(game.Text(SharedTxt.TipsDay), SleepRules.PressureForOverspending);
        var queueCard = game.Front().Find("hospital.register.0")!.Parent!.Parent!;
        Assert.Equal(warns, queueCard.Texts().Contains(warning));
    }

    [Theory]
    [InlineData(false, 300, HospitalRules.Queue)]
    [InlineData(true, 300, HospitalRules.SkipQueue)]
    [InlineData(true, 100, HospitalRules.Queue)] // less than for jumping the queue and a cure
    [InlineData(true, 30, HospitalRules.Queue)]
    public void The_hint_points_at_what_costs_least_together_with_the_lost_pay(bool hasShift, int money, int type)
    {
        if (hasShift) game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(SavingsAdviserJob)!);
        Player.money = money;
        Player.isSick = true;
        Player.sick = game.GameData.AllSicks[0];
        Enter(new HospitalPanel(game));
        game.Advance(1);

        Assert.Equal($"hospital.register.{type}", game.Notices.All<Pointer>().Single().Target.Name);
    }

    /// <summary>As after quitting in the waiting room.</summary>
    [Fact]
    public void A_patient_who_has_paid_before_can_choose_a_cure_at_once()
    {
        Player.isSick = true;
        Player.sick = game.GameData.AllSicks[0];
        game.DataManager.Hospital.Register(HospitalRules.Queue);

        Enter(new HospitalPanel(game));
        game.Press("hospital.cure.0");

        Assert.Equal((false, 220), (Player.isSick, Player.money));
    }

    void Enter(VenuePanel venue)
    {
        venue.Open();
        game.Advance(1.5);
    }
}
