using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class DailyHomeRulesTests
{
    const int NoHome = 0;

    [Theory]
    [InlineData(6, HouseId.BoxRoom, false)]
    [InlineData(7, NoHome, false)]
    [InlineData(9, HouseId.BoxRoom, true)]
    public void Rent_unpaid_for_a_week_costs_the_home(int days, int houseAfter, bool isOwner)
    {
        var player = PlayerAfterDays(days, life =>
        {
            life.PlayerData.myHouse = new MyHouse { id = HouseId.BoxRoom };
            life.PlayerData.rentHome = true;
            life.PlayerData.hasHome = isOwner;
        });

        Assert.Equal(houseAfter, player.myHouse.id);
    }

    [Theory]
    [InlineData(7, false, 50)]
    [InlineData(21, false, 55)]
    [InlineData(21, true, 55)] // an owner, who has not paid the last rent of the room before
    public void Paid_rent_raises_the_credit_once_a_month_and_is_not_booked_again(int days, bool isOwner, int credit)
    {
        var player = PlayerAfterDays(days, life =>
        {
            life.PlayerData.myHouse = new MyHouse { id = HouseId.BoxRoom };
            life.PlayerData.hasHome = isOwner;
            life.PlayerData.rentHome = !isOwner;
            life.PlayerData.payRent = !isOwner;
            life.PlayerData.credit = 50;
        });

        Assert.All(player.moneyFluList, week => Assert.Equal(0, week.rent));
        Assert.Equal(credit, player.credit);
    }

    [Theory]
    [InlineData(NoHome, 4, 30)]
    [InlineData(HouseId.BoxRoom, 0, 10)]
    public void Each_day_without_a_home_adds_pressure(int house, int days, int pressure)
    {
        var player = PlayerAfterDays(days, life =>
        {
            life.PlayerData.press = 10;
            life.PlayerData.myHouse = new MyHouse { id = house };
            life.PlayerData.rentHome = house != NoHome;
        });

        Assert.Equal(pressure, player.press);
    }

    [Theory]
    [InlineData(HouseId.BoxRoom, 3, 78)] // -2 every three days
    [InlineData(HouseId.RoomWithYard, 4, 82)] // +1 every two days
    public void A_home_changes_the_health_every_few_days(int house, int days, int health)
    {
        var life = CreateLife();
        life.PlayerData.SetDate(month: 2, day: 1);
        life.PlayerData.myHouse = new MyHouse { id = house };
        life.PlayerData.hasHome = true;
        life.PlayerData.isSick = true;
        life.PlayerData.sick = new Sick(); // has no effects, and prevents a random illness

        life.ChangeDate(0, 0, days, 0, 0);

        Assert.Equal(health, life.PlayerData.healthy);
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 0, 0)]
    public void An_unfed_dog_is_lost_when_its_health_is_used_up(int nights, int dogs, int possessions)
    {
        const int Dog = 70;
        var life = CreateLife();
        life.PlayerData.SetDate(month: 2, day: 1, hour: 6);
        life.PlayerData.pet_dog = new MyPet { id = Dog, status = PetStatus.Fed, hp = 2 };
        life.AddProp2(Dog, 1);

        for (var night = 0; night < nights; night++)
        {
            life.ChangeDate(0, 0, 0, 1, 0); // to 7:00, when the dog gets hungry
            life.ChangeDate(0, 0, 0, 23, 0);
        }

        Assert.Equal((dogs, possessions), (life.PlayerData.pet_dog is null ? 0 : 1, life.getProp2NumById(Dog)));
    }
}
