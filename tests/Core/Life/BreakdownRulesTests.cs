using LanternStreet.Core.Save;
using static LanternStreet.Tests.Core.TestLife;
using Txt = LanternStreet.Core.Life.BreakdownRules.Txt;

namespace LanternStreet.Tests.Core.Life;

public class BreakdownRulesTests
{
    [Fact]
    public void High_pressure_gives_one_warning_until_it_has_fallen_again()
    {
        var life = CreateLife();
        life.PlayerData.healthy = 0;
        var warnings = new[] { 84, 85, 99, 84, 90 }.Select(press =>
        {
            life.PlayerData.press = press;
            return life.Breakdowns.MustWarnOfPressure();
        });
        Assert.Equal([false, true, false, false, true], warnings);
    }

    [Fact]
    public void The_third_breakdown_of_a_company_owner_is_severe_and_earlier_ones_do_not_count()
    {
        var life = CreateLife();
        Assert.Equal([Txt.Breakdown, Txt.Breakdown], [life.Breakdowns.BreakDown().TextId, life.Breakdowns.BreakDown().TextId]);
        life.PlayerData.myCompanyType = CompanyType.OnlineShop;
        Assert.Equal(
            [Txt.BreakdownInMeeting, Txt.BreakdownInMeeting, Txt.ThirdBreakdown, Txt.BreakdownInMeeting],
            Enumerable.Range(0, 4).Select(_ => life.Breakdowns.BreakDown().TextId));
    }

    [Theory]
    [InlineData(true, false, 9, true)]
    [InlineData(false, true, 2, true)]
    [InlineData(false, true, 3, false)]
    [InlineData(false, false, 0, false)]
    public void An_exhausted_tenant_is_taken_home_unless_the_rent_is_three_days_late(
        bool ownsHome, bool rentsHome, int daysOverdue, bool isTakenHome)
    {
        var life = CreateLife();
        (life.PlayerData.hasHome, life.PlayerData.rentHome, life.PlayerData.delayDay) = (ownsHome, rentsHome, daysOverdue);
        Assert.Equal(isTakenHome, life.Breakdowns.IsTakenHome);
    }

    [Theory]
    [InlineData(22, 9)]
    [InlineData(2, 5)]
    [InlineData(6, 1)]
    [InlineData(7, 24)]
    public void A_night_ends_at_seven_and_is_saved_with_its_effects(int hour, int hours)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            var slots = new SaveSlots(folder, new MemorySettings());
            var life = DataManager.NewLife(CreateLife().GameData, new SilentShell(), new StoppedClock(), new Random(1), slots);
            life.PlayerData.SetDate(2, 1);
            life.saveNum = 1;
            life.PlayerData.hour = hour;
            life.PlayerData.energy = 3;
            life.Sleep.SleepUntilMorning(slept =>
            {
                Assert.Equal(hours, slept);
                life.Breakdowns.RestoreEnergy();
            });
            Assert.Equal((7, life.MaxEnergy), (slots.Read(1)!.hour, slots.Read(1)!.energy));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_collapse_restores_the_energy_before_the_night_in_which_an_illness_drains_it()
    {
        var life = CreateLifeWith(null, ("Sick", """{"id":1,"energyByHour":2}"""));
        (life.PlayerData.hasHome, life.PlayerData.isSick, life.PlayerData.sick) = (true, true, life.GameData.AllSicks[0]);
        (life.PlayerData.hour, life.PlayerData.energy) = (22, 0);
        life.Breakdowns.Collapse(PlaceId.Home);
        Assert.Equal((7, life.MaxEnergy - 9 * 2), (life.PlayerData.hour, life.PlayerData.energy));
    }

    [Fact]
    public void Ten_free_points_at_a_time_go_into_an_attribute()
    {
        var life = CreateLife();
        life.PlayerData.point = 13;
        life.ChangePro(AttributeKind.Iq);
        life.ChangePro(AttributeKind.Iq);
        life.ChangePro(AttributeKind.Iq);
        Assert.Equal((113, 100, 0), (life.PlayerData.iq, life.PlayerData.social, life.PlayerData.point));
    }
}
