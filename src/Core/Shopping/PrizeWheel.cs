namespace LanternStreet.Core.Shopping;

/// <summary>One level of a <see cref="PrizeWheel"/>.</summary>
/// <param name="Chances">How many of <see cref="PrizeWheel.SectorCount"/> spins win.</param>
/// <param name="PrizeSectors">The sectors that show the prize. They do not decide the chance.</param>
/// <param name="LastLosingSector">A lost spin stops on a sector from 1 to this one.</param>
public sealed record PrizeWheelLevel(int Chances, int[] PrizeSectors, int LastLosingSector);

/// <summary>
/// One visit to a wheel with a single prize. Each lost spin leads to the next level, and the last level always wins. The level
/// is not saved: the next visit starts at the first.
/// </summary>
public abstract class PrizeWheel(DataManager life)
{
    public const int SectorCount = 12;
    public const int DiamondsPerSpin = 3;

    const int WinningSector = 0;

    public static readonly IReadOnlyList<PrizeWheelLevel> Levels =
    [
        new(Chances: 1, [0], LastLosingSector: 11),
        new(Chances: 1, [0, 6], LastLosingSector: 5),
        new(Chances: 1, [0, 4, 8], LastLosingSector: 3),
        new(Chances: 2, [0, 4, 6, 8, 10], LastLosingSector: 1),
        new(Chances: SectorCount, [.. Enumerable.Range(0, SectorCount)], LastLosingSector: 0),
    ];

    /// <summary>The index in <see cref="Levels"/> of the next spin.</summary>
    public int ProLevel { get; private set; }

    public bool IsWon { get; private set; }

    protected DataManager Life => life;

    /// <summary>Why the player cannot pay for a spin, or null.</summary>
    public Refusal? RefusalOfSpin() => life.PlayerData.Diamonds < DiamondsPerSpin ? Refusal.NoDiamonds : null;

    /// <summary>Pays for a spin, gives the prize if it wins, and saves the life. Returns the sector to stop on, or null without a spin.</summary>
    public int? Spin()
    {
        if (IsWon || RefusalOfSpin() != null) return null;
        life.changeDiamonds(-DiamondsPerSpin);
        var level = Levels[ProLevel];
        IsWon = life.Random.Next(SectorCount) < level.Chances;
        if (IsWon) GivePrize();
        else ProLevel++;
        life.AutoSave();
        return IsWon ? WinningSector : life.Random.Next(1, level.LastLosingSector + 1);
    }

    protected abstract void GivePrize();
}

/// <summary>The wheel at the daily sign-in. Its prize guarantees a rich family in a later life.</summary>
public sealed class RichCardWheel(DataManager life, ISettings settings) : PrizeWheel(life)
{
    /// <summary>The setting that holds the number of rich cards. They belong to the machine, not to one life.</summary>
    public const string RichCardsKey = "RichCards";

    public int CardsHeld => Math.Max(0, (int)settings.GetNumber(RichCardsKey));

    protected override void GivePrize() => settings.SetNumber(RichCardsKey, CardsHeld + 1);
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
