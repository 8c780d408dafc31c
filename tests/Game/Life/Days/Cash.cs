namespace LanternStreet.Tests.Life.Days;

/// <summary>Counts the coins after each touch: what came and went must stand in the books.</summary>
sealed class Cash(PlayerData life)
{
    readonly Dictionary<MoneyFlu, long> weeks = [];
    List<MoneyFlu>? books;
    long before;

    /// <summary>What has come or gone without being booked since the last time.</summary>
    public long Unbooked()
    {
        var now = life.money + life.bankAccount;
        var booked = 0L;
        foreach (var week in life.moneyFluList)
        {
            booked += week.income - week.outlay - weeks.GetValueOrDefault(week);
            weeks[week] = week.income - week.outlay;
        }
        var lost = now - before - booked;
        before = now;
        // Another life has other books.
        if (books == life.moneyFluList) return lost;
        books = life.moneyFluList;
        return 0;
    }
}
