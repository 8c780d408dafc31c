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

    /// <summary>What else the funds have gained or lost: goods, adverts, salaries, investors.</summary>
    public long OtherChange => Funds.Change - Sales.Value + Postage.Value;
}
