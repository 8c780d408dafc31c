namespace LanternStreet.Core.Ecommerce;

/// <summary>What a working day has brought. Everything in it has already been applied.</summary>
public sealed record ShopDay
{
    public long Visitors { get; init; }
    public int NewFans { get; init; }

    /// <summary>Whether an advert has run.</summary>
    public bool HadAdvert { get; init; }

    /// <summary>The fans who have left because of too many complaints.</summary>
    public int LostFans { get; init; }

    public long Orders { get; init; }
    public long Parcels { get; init; }
    public int NewComplaints { get; init; }

    /// <summary>Whether there were more visitors than the servers can take.</summary>
    public bool IsOverloaded { get; init; }

    /// <summary>Whether the servers were nearly overloaded, for the first time this week.</summary>
    public bool IsNearlyOverloaded { get; init; }

    /// <summary>Whether the day ended with nothing to send.</summary>
    public bool HadNothingToSend { get; init; }

    /// <summary>The goods on sale whose last unit was sent.</summary>
    public IReadOnlyList<int> SoldOut { get; init; } = [];
}
