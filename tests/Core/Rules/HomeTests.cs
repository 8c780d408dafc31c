/*
 * Checks what having, renting or lacking a home does to the player as days pass, and what happens
 * to an unfed dog. The rent and rest tests hand a setup action to Days and look at the player it
 * returns. The other two build the life themselves, because they need a fixed starting date or
 * must step through the hours. In both ways the state is set before time moves, since the rules
 * act while the date changes.
 */
using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class HomeTests
{
    [Theory]
    [InlineData(6, 1, false)]
    [InlineData(7, 0, false)] // on the seventh day the key no longer fits
    [InlineData(9, 1, true)] // who owns a home stays in it
    public void Rent_unpaid_for_a_week_costs_the_home(int days, int house, bool owner)
    {
        // payRent is left alone here, so the rent counts as unpaid.
        var player = Days(days, life =>
        {
            life.PlayerData.myHouse = new MyHouse { id = 1 };
            life.PlayerData.rentHome = true;
            life.PlayerData.hasHome = owner;
        });

        Assert.Equal(house, player.myHouse.id);
    }

    /// <summary>
    /// After 7 days nothing is booked yet. After 21 days the rent of 400 is in the books and credit
    /// has grown from 50 to 55.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 50)]
    [InlineData(21, 400, 55)]
    public void Rent_paid_stands_in_the_books_of_the_third_week_of_a_month(int days, int rent, int credit)
    {
        var player = Days(days, life =>
        {
            life.PlayerData.myHouse = new MyHouse { id = 1 };
            life.PlayerData.rentHome = true;
            life.PlayerData.payRent = true;
            life.PlayerData.credit = 50;
        });

        // The rent is read from the entry before the last one, so the list must hold at least two
        // entries in both cases.
        Assert.Equal(rent, player.moneyFluList[^2].rent);
        Assert.Equal(credit, player.credit);
    }

    /// <summary>
    /// Four nights on the street add 20 to the pressure of 10, which is 5 a night on average. With
    /// a home and no days passing it stays at 10.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 30)] // on the street, every night weighs
    [InlineData(1, 0, 10)]
    public void Nobody_rests_without_a_home(int house, int days, int press)
    {
        var player = Days(days, life =>
        {
            life.PlayerData.press = 10;
            life.PlayerData.myHouse = new MyHouse { id = house };
            life.PlayerData.rentHome = house != 0;
        });

        Assert.Equal(press, player.press);
    }

    [Theory]
    [InlineData(1, 3, 78)] // a damp room
    [InlineData(2, 4, 82)] // a bright one, twice
    public void A_home_does_its_good_or_harm_every_few_days(int house, int days, int healthy)
    {
        // Health is not set here, so both expected numbers depend on the value CreateLife starts
        // with.
        var life = CreateLife();
        life.PlayerData.SetDate(2, 1);
        life.PlayerData.myHouse = new MyHouse { id = house };
        life.PlayerData.hasHome = true;
        life.PlayerData.isSick = true;
        life.PlayerData.sick = new Sick(); // harmless, and keeps other illnesses away

        life.ChangeDate(0, 0, days, 0, 0);

        Assert.Equal(healthy, life.PlayerData.healthy);
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 0, 0)]
    public void A_dog_that_nobody_feeds_is_gone_one_day(int nights, int dogs, int things)
    {
        const int Dog = 70;
        var life = CreateLife();
        life.PlayerData.SetDate(2, 1, hour: 6);
        life.PlayerData.pet_dog = new MyPet { id = Dog, status = 1, hp = 2 };
        // The dog is also a thing with the same id, and both must vanish together.
        life.AddProp2(Dog, 1);

        for (; nights > 0; nights--)
        {
            life.ChangeDate(0, 0, 0, 1, 0); // seven o'clock: breakfast
            // 23 hours lead from seven to six the next morning, so each round passes breakfast
            // exactly once and the next one starts from the same hour.
            life.ChangeDate(0, 0, 0, 23, 0);
        }

        Assert.Equal((dogs, things), (life.PlayerData.pet_dog is null ? 0 : 1, life.getProp2NumById(Dog)));
    }
}
