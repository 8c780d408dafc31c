using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

/// <summary>Renting and buying homes. The table has one home to rent and three to buy in order.</summary>
public class HomeRulesTests
{
    readonly DataManager life = CreateLifeWith(null, ("House", """
        {"id":1,"type":1,"price":400,"servicePrice":100,"costTime":1}
        {"id":2,"type":2,"price":9000,"servicePrice":100}
        {"id":3,"type":2,"price":20000,"servicePrice":200,"preID":2}
        {"id":4,"type":2,"price":50000,"servicePrice":300,"preID":3}
        """), ("WeekTask", """{"id":10,"limit":1}"""));

    PlayerData Player => life.PlayerData;

    public HomeRulesTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = 100_000;
        Player.credit = 50;
    }

    [Theory]
    [InlineData(0, 2, true)]
    [InlineData(0, 3, false)]
    [InlineData(2, 3, true)]
    [InlineData(2, 4, false)] // no home can be skipped
    [InlineData(3, 3, false)]
    [InlineData(3, 2, false)]
    [InlineData(4, 2, false)] // the last home has no successor
    [InlineData(2, 1, false)] // an owner cannot rent
    public void Only_the_next_home_in_order_can_be_bought(int owned, int wanted, bool offered)
    {
        Player.hasHome = owned != 0;
        Player.myHouse.id = owned;

        Assert.Equal(offered, life.Homes.CanMoveTo(life.GameData.AllHouses.Find(wanted)!));
    }

    [Theory]
    [InlineData(false, 20_200)]
    [InlineData(true, 13_000)] // the old home is traded in for 80 % of its price
    public void Buying_a_home_needs_the_whole_price(bool isOwner, int cost)
    {
        Player.hasHome = isOwner;
        Player.rentHome = !isOwner;
        Player.myHouse.id = 2;
        var house = life.GameData.AllHouses.Find(3)!;
        Player.money = cost - 1;
        Assert.False(life.Homes.useMoney(house));
        Assert.Equal((2, cost - 1L), (Player.myHouse.id, Player.money));

        Player.money = cost;
        Assert.True(life.Homes.useMoney(house));
        Assert.Equal((3, 0L, true, false), (Player.myHouse.id, Player.money, Player.hasHome, Player.rentHome));
        Assert.Equal((cost, (long)cost), (Player.moneyFluList[^1].rent, Player.moneyFluList[^1].outlay));
    }

    [Fact]
    public void A_ticket_buys_one_home_and_costs_nothing_else()
    {
        life.AddProp2(GoodsId.HouseTicket, 1);
        var house = life.GameData.AllHouses.Find(2)!;

        Assert.True(life.Homes.useTicket(house));
        var ticketsLeft = life.getProp2NumById(GoodsId.HouseTicket);
        Assert.Equal((2, 100_000L, 65, 0), (Player.myHouse.id, Player.money, Player.credit, ticketsLeft));
        Assert.False(life.Homes.useTicket(house));
    }

    [Theory]
    [InlineData(3, false, 1000, true)]
    [InlineData(3, false, 399, false)]
    [InlineData(0, true, 1000, false)] // already paid
    [InlineData(7, false, 1000, false)] // too late: the home is lost
    public void Rent_is_paid_once_and_in_time(int daysLate, bool paid, long money, bool pays)
    {
        Player.rentHome = true;
        Player.payRent = paid;
        Player.delayDay = daysLate;
        Player.money = money;
        Player.myHouse.id = daysLate > 6 ? 0 : 1;

        Assert.Equal(pays, life.Homes.PayRent());
        Assert.Equal(pays ? money - 400 : money, Player.money);
        Assert.Equal(pays ? 0 : daysLate, Player.delayDay);
    }

    [Fact]
    public void A_home_rented_just_before_midnight_is_not_lost_for_earlier_overdue_rent()
    {
        Player.rentHome = true;
        Player.delayDay = 6;
        Player.hour = 23;
        Player.minute = 30;

        Assert.True(life.Homes.dealRent(life.GameData.AllHouses[0]));

        Assert.Equal((1, true, 0), (Player.myHouse.id, Player.payRent, Player.delayDay));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Overdue_rent_blinks_even_if_the_player_is_in_a_building_at_midnight(bool isPaid, bool blinks)
    {
        var shell = new RecordingShell();
        var tenant = CreateLife(shell: shell);
        tenant.PlayerData.rentHome = true;
        tenant.PlayerData.payRent = isPaid;
        tenant.senceNow = new Sence { id = PlaceId.NetCafe };

        tenant.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(blinks, shell.RemindersBlink);
    }
}
