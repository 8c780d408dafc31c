namespace LanternStreet.Core.Career;

/// <summary>
/// The reading buffs, one for each attribute. Each level adds a point of its attribute to every hour of reading. The player
/// pays for a roll that may raise the level; each failure makes the next roll more likely to succeed.
/// </summary>
public sealed class ReadingBuffRules(DataManager life)
{
    public const int MaxLevel = 6;

    const int FirstCost = 1000;
    const int CostFactor = 10;
    const int FirstChance = 10;
    const int ChanceStep = 10;
    const int Certain = 100;
    const int MinJobLevelAtHome = 2;

    /// <summary>The order of <see cref="PlayerData.ReadingBuffs"/> and <see cref="PlayerData.ReadingBuffPro"/>.</summary>
    static readonly AttributeKind[] SavedOrder =
        [AttributeKind.Leader, AttributeKind.Foresight, AttributeKind.Passion, AttributeKind.Social, AttributeKind.Iq];

    PlayerData Player => life.PlayerData;

    public int LevelOf(AttributeKind kind) => Player.ReadingBuffs[IndexOf(kind)];

    /// <summary>The chance in percent that the next roll succeeds.</summary>
    public int ChanceOf(AttributeKind kind) => Player.ReadingBuffPro[IndexOf(kind)];

    /// <summary>The price of one roll.</summary>
    public int GetCost(AttributeKind kind) => FirstCost * (int)Math.Pow(CostFactor, LevelOf(kind));

    /// <summary>The reason why no rolls are sold at home, or null. The library always sells them.</summary>
    public Refusal? RefusalAtHome() => Player.TopJobLevel < MinJobLevelAtHome ? Refusal.Of(Txt.NeedsPromotion) : null;

    /// <summary>The reason why the player cannot buy a roll, or null.</summary>
    public Refusal? RefusalOfRoll(AttributeKind kind)
    {
        if (LevelOf(kind) >= MaxLevel) return Refusal.Of(Txt.AtMaxLevel);
        return Player.money < GetCost(kind) ? Refusal.NoMoney : null;
    }

    /// <summary>Pays for a roll and saves the life, unless the roll is refused. Returns whether the level rose.</summary>
    public bool Roll(AttributeKind kind)
    {
        if (RefusalOfRoll(kind) != null) return false;
        var cost = GetCost(kind);
        var index = IndexOf(kind);
        var succeeds = life.Random.Next(Certain) < ChanceOf(kind);
        if (succeeds) Player.ReadingBuffs[index]++;
        Player.ReadingBuffPro[index] = succeeds ? FirstChance : Math.Min(ChanceOf(kind) + ChanceStep, Certain);
        life.Pay(cost, Booking.Study);
        life.AutoSave();
        return succeeds;
    }

    static int IndexOf(AttributeKind kind) => Array.IndexOf(SavedOrder, kind);

    public static class Txt
    {
        public const int NeedsPromotion = 15323;
        public const int AtMaxLevel = 15327;
    }
}
