using LanternStreet.Core.Save;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

public class HospitalRulesTests
{
    const int Broth = 0;
    const int Injection = 1;

    readonly DataManager life = CreateLifeWith(null,
        ("Sick", """{"id":1,"costMoney":[60,120],"costTime":[4,1],"energyByHour":2}"""),
        ("NpcRelationBuff", """{"Id":1,"type":3,"values":[-6]}"""));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(HospitalRules.Queue, 20, 0, 12)]
    [InlineData(HospitalRules.SkipQueue, 100, 20, 10)]
    [InlineData(HospitalRules.SkipQueue, 79, 79, 9)] // refused: neither money nor time is spent
    public void Registering_takes_money_or_time(int type, long money, long left, int hour)
    {
        FallIll(money);
        Assert.Equal(left != money, life.Hospital.Register(type));
        Assert.Equal((left, hour, true), (Player.money, Player.hour, Player.isSick));
        Assert.Equal(money - left, Player.dayCashFlow.hospitalCost);
    }

    [Theory]
    [InlineData(Broth, 13, false)]
    [InlineData(Injection, 10, false)]
    [InlineData(Broth, 9, true)] // a buff shortens the cure to 0 hours at most
    public void A_cure_ends_the_illness_and_tells_the_insurer(int cure, int hour, bool hasFriend)
    {
        FallIll(money: 120);
        Player.isRegisteredAtHospital = true;
        if (hasFriend) Player.MyNpcRelationBuffs = [new MyNpcRelationBuff { Id = 1, status = RelationBuffStatus.Active }];
        Player.myInsurance = new Insurance { days = 1 };
        life.ResetSickRemind();

        Assert.True(life.Hospital.Treat(cure));
        Assert.Equal((false, hour, true), (Player.isSick, Player.hour, Player.myInsurance.triggerDialogue));
        Assert.Equal(cure == Broth ? 60 : 0, Player.money);
        Assert.Empty(Player.remindList);
    }

    [Fact]
    public void The_insurance_pays_for_a_cure_that_began_on_its_last_day()
    {
        FallIll(money: 120);
        Player.hour = 22;
        Player.isRegisteredAtHospital = true;
        Player.myInsurance = new Insurance { days = 1 };
        life.Hospital.Treat(Broth);
        Assert.Equal((0, true), (Player.myInsurance.days, Player.myInsurance.triggerDialogue));
    }

    /// <summary>The game saves at midnight, which here falls into the wait for the doctor.</summary>
    [Fact]
    public void A_registration_survives_quitting_and_is_paid_once()
    {
        var (money, saved) = PlayAtMidnight(life => life.Hospital.Register(HospitalRules.Queue));
        Assert.Equal(money, saved.money);

        Player.CopyFrom(saved);

        Assert.False(life.Hospital.Register(HospitalRules.Queue));
        Assert.True(life.Hospital.Treat(Broth));
        Assert.Equal(money - 60, Player.money);
    }

    [Fact]
    public void Whoever_gives_up_or_was_cured_must_register_again()
    {
        FallIll(money: 300);
        Assert.False(life.Hospital.Treat(Injection));

        life.Hospital.Register(HospitalRules.Queue);
        life.Hospital.GiveUp();
        Assert.False(life.Hospital.Treat(Injection));

        Assert.True(life.Hospital.Register(HospitalRules.Queue) && life.Hospital.Treat(Injection));
        FallIll(money: 300);
        Assert.False(life.Hospital.Treat(Injection));
    }

    [Fact]
    public void A_cure_over_midnight_is_saved_as_finished()
    {
        var (money, saved) = PlayAtMidnight(life =>
        {
            life.PlayerData.isRegisteredAtHospital = true;
            life.Hospital.Treat(Broth);
        });
        Assert.Equal((false, money), (saved.isSick, saved.money));
    }

    [Theory]
    [InlineData(0, 30, 0)]
    [InlineData(30, 30, 2)] // passes the hour
    [InlineData(30, 90, 4)]
    public void The_announced_energy_of_an_illness_is_what_it_takes(int clockMinute, int minutes, int drain)
    {
        FallIll(money: 0);
        Player.minute = clockMinute;

        Assert.Equal(drain, life.Hospital.EnergyDrainIn(hours: 0, minutes));
        life.ChangeDate(0, 0, 0, 0, minutes);
        Assert.Equal(90 - drain, Player.energy);
    }

    /// <summary>Lets an ill player do something at 22:00. Returns the money that is left, and what the game has saved by itself.</summary>
    (long Money, PlayerData Saved) PlayAtMidnight(Action<DataManager> action)
    {
        var folder = Directory.CreateTempSubdirectory("street").FullName;
        var slots = new SaveSlots(folder, new MemorySettings());
        var life = DataManager.NewLife(this.life.GameData, new SilentShell(), new StoppedClock(), new Random(1), slots);
        life.PlayerData.SetDate(2, 1, hour: 22);
        life.saveNum = 1;
        life.PlayerData.money = 200;
        life.PlayerData.isSick = true;
        life.PlayerData.sick = life.GameData.AllSicks[0];

        action(life);

        var saved = slots.Read(1)!;
        Directory.Delete(folder, recursive: true);
        return (life.PlayerData.money, saved);
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, WeekdayId.Sunday, true)]
    [InlineData(CompanyType.OnlineShop, WeekdayId.Sunday, true)]
    [InlineData(CompanyType.OnlineShop, WeekdayId.Monday, false)] // the door says so
    [InlineData(CompanyType.None, WeekdayId.Sunday, false)]
    public void An_ill_owner_is_reminded_at_the_weekend_that_the_company_waits_for_the_cure(int companyType, int weekday, bool isReminded)
    {
        FallIll(money: 100);
        life.PlayerData.myCompanyType = companyType;
        life.PlayerData.SetDate(month: 2, day: weekday + 6);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal((weekday, isReminded), (life.PlayerData.week, life.WorkWeek.WaitsForCure));
        Assert.Equal(isReminded, life.CurrentReminders.Any(remind => remind.type == RemindType.Illness));
    }

    void FallIll(long money)
    {
        Player.hour = 9;
        Player.money = money;
        Player.energy = 90;
        Player.isSick = true;
        Player.sick = life.GameData.AllSicks[0];
    }
}
