namespace LanternStreet.Core.Life;

/// <summary>Where the player uses a computer.</summary>
public enum ComputerPlace
{
    NetCafe,
    Home,
}

/// <summary>What the player reads on the internet.</summary>
public enum BrowsingKind
{
    Web = 1,
    Social = 2,
}

/// <summary>Browsing, hour by hour, in the internet café or at home.</summary>
public sealed class BrowsingRules(DataManager life)
{
    public const int PricePerHour = 10;
    public const int EnergyPerHour = 1;

    const int ClosenessPerHour = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>The most that an hour can give. Each of the two points is gained with a chance of one half.</summary>
    public static Attributes MaxGainsOf(BrowsingKind kind) =>
        kind == BrowsingKind.Web ? new Attributes { Leader = 1, Foresight = 1 } : new Attributes { Social = 1, Iq = 1 };

    /// <summary>Why the player cannot browse now, or null. Missing cash is no reason.</summary>
    public Refusal? RefusalOf(ComputerPlace place) =>
        place == ComputerPlace.NetCafe && life.Computers.IsCafeClosed ? Refusal.ClosingTime : null;

    /// <summary>Whether another hour follows the one that has just ended.</summary>
    public bool CanContinue(ComputerPlace place) => Player.energy > 0 && RefusalOf(place) == null;

    /// <summary>Browses for an hour, without any check. A player with too little cash pays what is left.</summary>
    public ServiceResult Turn(ComputerPlace place, BrowsingKind kind)
    {
        var maxGains = MaxGainsOf(kind);
        var gains = Attributes.From(attribute => maxGains[attribute] > 0 ? life.Random.Next(2) : 0);
        var effect = default(StatChange);
        CloseChange? closeness = null;
        life.SaveAfter(() =>
        {
            life.OpenCashFlow();
            effect = life.ChangePlayerPro(new StatChange(Money: -PricePerHour, Attributes: gains, Energy: -EnergyPerHour));
            life.Book(-effect.Money, place == ComputerPlace.NetCafe ? Booking.NetCafe : Booking.Internet);
            if (place == ComputerPlace.NetCafe)
            {
                life.Computers.EndCafeHint();
                life.SyncMyWeekTaskById(TaskId.Week.BrowseAtNetCafe, 1);
                closeness = life.Computers.addNpcClose(ClosenessPerHour);
            }
            life.ChangeDate(0, 0, 0, 1, 0);
            life.AutoSave();
        });
        return new ServiceResult(effect, closeness);
    }
}
