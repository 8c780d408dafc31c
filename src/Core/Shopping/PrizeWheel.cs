namespace LanternStreet.Core.Shopping;

/// <summary>
/// One visit to a wheel with a single prize. Each lost spin leads to the next level, and the last level always wins. The level
/// is not saved: the next visit starts at the first.
/// </summary>
public abstract class PrizeWheel(DataManager life)
{
    public const int SectorCount = 12;
    public const int DiamondsPerSpin = 3;

    /// <summary>How many of the sectors win, at each spin of a visit.</summary>
    public static readonly IReadOnlyList<int> Chances = [1, 1, 1, 2, SectorCount];

    /// <summary>The index in <see cref="Chances"/> of the next spin.</summary>
    public int ProLevel { get; private set; }

    public bool IsWon { get; private set; }

    protected DataManager Life => life;

    /// <summary>Whether a sector wins at the next spin. The winning ones are spread evenly, the first at the top.</summary>
    public bool IsPrize(int sector) => sector % (SectorCount / Chances[ProLevel]) == 0;

    /// <summary>Why the player cannot pay for a spin, or null.</summary>
    public Refusal? RefusalOfSpin() => life.PlayerData.Diamonds < DiamondsPerSpin ? Refusal.NoDiamonds : null;

    /// <summary>Pays for a spin, gives the prize if it wins, and saves the life. Returns the sector to stop on, or null without a spin.</summary>
    public int? Spin()
    {
        if (IsWon || RefusalOfSpin() != null) return null;
        life.changeDiamonds(-DiamondsPerSpin);
        var sector = life.Random.Next(SectorCount);
        IsWon = IsPrize(sector);
        if (IsWon) GivePrize();
        else ProLevel++;
        life.AutoSave();
        return sector;
    }

    protected abstract void GivePrize();
}

/// <summary>The wheel at the daily sign-in. Its prize guarantees a rich family in a later life.</summary>
public sealed class RichCardWheel(DataManager life, ISettings settings) : PrizeWheel(life)
{
    /// <summary>The setting that holds the number of rich cards. They belong to the machine, not to one life.</summary>
    public const string RichCardsKey = "RichCards";

    public int CardsHeld => Math.Max(0, (int)settings.GetNumber(RichCardsKey));

    protected override void GivePrize()
    {
        settings.SetNumber(RichCardsKey, CardsHeld + 1);
        Life.PlayerData.diamondsForRichCards += (ProLevel + 1) * DiamondsPerSpin;
    }
}

/// <summary>The estate agent's wheel. A story makes it available, until its house ticket has been won.</summary>
public sealed class HouseTicketWheel(DataManager life) : PrizeWheel(life)
{
    /// <summary>The value of <see cref="PlayerData.AgentHouseTicket"/> while the estate agent offers the wheel.</summary>
    public const int Offered = 1;

    const int Won = 2;

    public static bool IsOfferedTo(PlayerData player) => player.AgentHouseTicket == Offered;

    public static bool IsWonBy(PlayerData player) => player.AgentHouseTicket == Won;

    protected override void GivePrize()
    {
        Life.PlayerData.AgentHouseTicket = Won;
        Life.GiveGoods(GoodsId.HouseTicket, 1);
    }
}
