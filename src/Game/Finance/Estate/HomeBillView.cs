using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>The bill for renting or buying a home: its items, the total, and the time that the deal takes.</summary>
sealed class HomeBillView : Column
{
    const float BillWidth = 640;

    public HomeBillView(GameStage game, House house) : base(Gap.Inner)
    {
        var homes = game.DataManager.Homes;
        var coversSeason = house.IsForRent && homes.IsSeasonRentFree;
        var priceName = game.Text(coversSeason ? Txt.RentOfSpring : house.IsForRent ? Txt.Rent : Txt.Price);
        var ledger = new Ledger
        {
            { string.Format(priceName, HomeRules.RentPeriodDays), $"{house.price:#,0}" },
            { game.Text(Txt.Fee), $"{house.servicePrice:#,0}" },
        };
        if (homes.TradeInFor(house) is > 0 and var tradeIn) ledger.Add(game.Text(Txt.TradeIn), $"−{tradeIn:#,0}", Theme.Good);

        FixedWidth = BillWidth;
        Add(ledger.WithTotal(game.Text(Txt.ToPayNow), $"{homes.PriceOf(house):#,0}"));
        var (nextMonth, nextDay) = homes.NextRentDay;
        var nextRent = coversSeason
            ? string.Format(game.Text(Txt.RentFromSummer), HomeRules.RentPeriodDays)
            : string.Format(game.Text(Txt.NextRent), nextDay, game.DataManager.getMonth(nextMonth));
        if (house.IsForRent) Add(new Ledger { { nextRent, $"{house.price:#,0}" } });
        if (OverspendingWarning.LabelOf(game, homes.PriceOf(house)) is { } warning) Add(warning);
        Add(DurationText.FreeTimeRow(game, HomeRules.HoursOfDeal(house)));
    }

    static class Txt
    {
        public const int Fee = 11126;
        public const int Rent = 11127;
        public const int Price = 11129;
        public const int TradeIn = 14143;
        public const int ToPayNow = 14144;
        public const int RentOfSpring = 754502;
        public const int RentFromSummer = 754936;
        public const int NextRent = 754937;
    }
}
