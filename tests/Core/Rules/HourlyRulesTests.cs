/*
 * Checks the rules that fire when the clock reaches a certain hour: hungry pets, calls about
 * loans, stock prices and the night. Each test sets the date to the hour before, moves time on by
 * one hour with ChangeDate and looks at the player or at what the RecordingShell was asked to
 * show. Two tests then add 30 minutes within the same hour, to prove that a rule runs on the
 * change of hour and not on each change of time.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class HourlyRulesTests
{
    [Fact]
    public void At_seven_a_pet_gets_hungry_only_once()
    {
        var life = CreateLife();
        var dog = new MyPet { id = 5, status = PetStatus.Fed, hp = 2 };
        life.PlayerData.pet_dog = dog;
        life.PlayerData.SetDate(month: 2, day: 1, hour: 6);

        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(PetStatus.Hungry, dog.status);

        // Feeding the dog again makes a second run of the rule visible: at 7:30 it would turn
        // hungry once more.
        dog.status = PetStatus.Fed;
        life.ChangeDate(0, 0, 0, 0, 30);
        Assert.Equal(PetStatus.Fed, dog.status);
    }

    /// <summary>
    /// Being busy silences the phone just at home; on the street it rings all the same. 14 days are
    /// two full weeks of a loan, 15 are not.
    /// </summary>
    [Theory]
    [InlineData(7, 0, PlaceId.Street, true, true)]
    [InlineData(7, 0, PlaceId.Home, false, true)]
    [InlineData(7, 0, PlaceId.Home, true, false)] // busy at home
    [InlineData(6, 0, PlaceId.Street, false, false)]
    [InlineData(7, 1, PlaceId.Street, false, false)] // only on every seventh day of a loan
    public void At_eight_contacts_call_about_their_loans(int hour, int moreDays, int place, bool isBusy, bool rings)
    {
        var shell = new RecordingShell { PlayerIsBusy = isBusy };
        var life = CreateLife(shell: shell);
        life.senceNow = new() { id = place };
        life.PlayerData.SetDate(month: 2, day: 1, hour);
        // Every contact owes money, so whoever is chosen qualifies, and still a single call is
        // expected.
        foreach (var npc in life.PlayerData.npcs)
        {
            npc.loanStatus = FriendLoanStatus.Owed;
            npc.loanDays = 14 + moreDays;
        }

        life.ChangeDate(0, 0, 0, 1, 0);

        Assert.Equal(rings ? ["phone 1"] : [], shell.Shown);
    }

    [Fact]
    public void Stock_prices_move_once_at_noon()
    {
        var life = CreateLife();
        var stock = new ListedStock { id = 1, PriceRealTime = 100, PriceFloor = 1, PriceCap = 1000 };
        life.PlayerData.SetDate(month: 2, day: 1, hour: 11);
        life.PlayerData.stockAccount = true;
        life.PlayerData.ListedStocks.Add(stock);
        // A time is taken off this list once it has been used, which is why 12:30 brings no second
        // move and 16 is left.
        life.PlayerData.stockFluxTimes = [12, 16];

        life.ChangeDate(0, 0, 0, 1, 0);
        life.ChangeDate(0, 0, 0, 0, 30);

        Assert.Single(stock.PriceFluxs);
        Assert.Equal([16], life.PlayerData.stockFluxTimes);
    }

    /// <summary>
    /// The hour given is the one before the rule: 2 becomes 3, when the 14th brings the black-out,
    /// and 22 becomes 23, when the 15th brings the notice. At home neither appears.
    /// </summary>
    [Theory]
    [InlineData(14, 2, PlaceId.Street, "black-out 1")]
    [InlineData(14, 1, PlaceId.Street, "")]
    [InlineData(14, 2, PlaceId.Home, "")]
    [InlineData(15, 2, PlaceId.Street, "")]
    [InlineData(15, 22, PlaceId.Street, "notice")]
    [InlineData(15, 22, PlaceId.Home, "")]
    public void A_player_who_is_outside_at_night_is_warned_or_sent_home(int day, int hour, int place, string shown)
    {
        var shell = new RecordingShell();
        var life = CreateLife(shell: shell);
        life.senceNow = new() { id = place };
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.PlayerData.SetDate(month: 1, day, hour, year: 1999);

        life.ChangeDate(0, 0, 0, 1, 0);

        // Joining turns an empty list into an empty text, so a quiet night can be written as "" in
        // the cases.
        Assert.Equal(shown, string.Join(' ', shell.Shown));
    }
}
