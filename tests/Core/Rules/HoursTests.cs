/*
 * Checks the same hourly rules as HourlyRulesTests, but through the helpers of SmallStreet and
 * with plain numbers for the states. Each test starts one hour early, lets ChangeDate carry the
 * clock over the full hour and reads the player or the lines collected by the TalkingShell. A
 * change to one of these rules has to be followed in both classes.
 */
using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class HoursTests
{
    [Fact]
    public void At_seven_the_dog_is_hungry_once()
    {
        var life = CreateLife();
        // Status 1 is the state before the meal is missed and 2 is hungry.
        var dog = life.PlayerData.pet_dog = new MyPet { id = 5, status = 1, hp = 2 };
        life.PlayerData.SetDate(2, 1, 6);

        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(2, dog.status);

        dog.status = 1;
        // The hour stays 7, so the status put back to 1 must survive.
        life.ChangeDate(0, 0, 0, 0, 30);
        Assert.Equal(1, dog.status);
    }

    /// <summary>
    /// The call comes when 7 turns to 8 and the loan has run for a multiple of seven days: 14
    /// rings, 15 does not. A busy player hears it on the map but not at home.
    /// </summary>
    [Theory]
    [InlineData(7, 0, Map, true, true)]
    [InlineData(7, 0, Home, false, true)]
    [InlineData(7, 0, Home, true, false)] // asleep: let it ring
    [InlineData(6, 0, Map, false, false)]
    [InlineData(7, 1, Map, false, false)] // not on the seventh day
    public void At_eight_friends_ask_for_their_money(int hour, int moreDays, int place, bool busy, bool rings)
    {
        var shell = new TalkingShell { RoleIsBusy = busy };
        var life = CreateLife(shell: shell);
        life.senceNow = new() { id = place };
        life.PlayerData.SetDate(2, 1, hour);
        foreach (var npc in life.PlayerData.npcs)
        {
            npc.loanStatus = 1;
            npc.loanDays = 14 + moreDays;
        }

        life.ChangeDate(0, 0, 0, 1, 0);

        Assert.Equal(rings ? ["phone 1"] : [], shell.Said);
    }

    [Fact]
    public void Prices_move_once_at_noon()
    {
        var life = CreateLife();
        var stock = new ListedStock { id = 1, PriceRealTime = 100, PriceFloor = 1, PriceCap = 1000 };
        life.PlayerData.SetDate(2, 1, 11);
        life.PlayerData.stockAccount = true;
        life.PlayerData.ListedStocks.Add(stock);
        life.PlayerData.stockFluxTimes = [12, 16];

        life.ChangeDate(0, 0, 0, 1, 0);
        // From 12:00 to 12:30 no new hour begins, and 12 has already left the list, so the price
        // history keeps its single entry.
        life.ChangeDate(0, 0, 0, 0, 30);

        Assert.Single(stock.PriceFluxs);
        Assert.Equal([16], life.PlayerData.stockFluxTimes);
    }

    /// <summary>
    /// On the 14th the hour must reach 3 before it goes dark; reaching 2 is too early. On the 15th
    /// three o'clock passes quietly and 23 brings the notice.
    /// </summary>
    [Theory]
    [InlineData(14, 2, Map, "dark 1")]
    [InlineData(14, 1, Map, "")]
    [InlineData(14, 2, Home, "")]
    [InlineData(15, 2, Map, "")]
    [InlineData(15, 22, Map, "notice")]
    [InlineData(15, 22, Home, "")]
    public void The_night_is_no_place_to_stay(int day, int hour, int place, string said)
    {
        var shell = new TalkingShell();
        var life = CreateLife(shell: shell);
        life.senceNow = new() { id = place };
        life.PlayerData.SetDate(1, day, hour, year: 1999);

        life.ChangeDate(0, 0, 0, 1, 0);

        Assert.Equal(said, string.Join(' ', shell.Said));
    }
}
