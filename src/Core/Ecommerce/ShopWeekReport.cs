namespace LanternStreet.Core.Ecommerce;

/// <summary>A number of the week's report, and the one of the week before.</summary>
public readonly record struct WeekFigure(long Value, long LastWeek)
{
    public long Change => Value - LastWeek;

    /// <summary>A cost as a part of the funds' change.</summary>
    public static WeekFigure operator -(WeekFigure cost) => new(-cost.Value, -cost.LastWeek);
}

/// <summary>The figures of a week in the online shop.</summary>
public sealed record ShopWeekReport
{
    public long Parcels { get; init; }
    public long WaitingOrders { get; init; }
    public int Complaints { get; init; }
    public WeekFigure Postage { get; init; }
    public WeekFigure Stock { get; init; }
    public WeekFigure Fans { get; init; }
    public WeekFigure Sales { get; init; }
    public WeekFigure Funds { get; init; }

    /// <summary>What goods have cost.</summary>
    public long Purchases { get; init; }

    public long Salaries { get; init; }
    public long Rent { get; init; }

    /// <summary>What stakes in other companies have cost.</summary>
    public long StartUps { get; init; }

    /// <summary>The capital of new investors.</summary>
    public long Investors { get; init; }

    /// <summary>What else came in that is no trade: rewards, presents and sold stakes.</summary>
    public long Extras { get; init; }

    /// <summary>What the shop has earned or lost by its trade, before salaries, rent and start-ups, which are not paid every week.</summary>
    public long TradeResult => Funds.Change - Investors - Extras + Salaries + Rent + StartUps;

    /// <summary>What else the trade has cost, as a change of the funds: adverts, servers, taxes.</summary>
    public long OtherChange => TradeResult - Sales.Value + Postage.Value + Purchases;
}
