namespace LanternStreet.Tests.Bench.Lives.Earnings;

/// <summary>What a player typically has at some time of a life, as far as it changes what can be earned.</summary>
/// <param name="Capital">Cash, stock, shares and investments together.</param>
sealed record LifeStage(string Name, int JobLevel, int BackpackLevel, int ReadingHours, int EditorHearts, int Capital)
{
    const int RestedHealth = 80;
    const int RestedEnergy = 100;

    public static readonly IReadOnlyList<LifeStage> All =
    [
        new("early", JobLevel: 1, BackpackLevel: 1, ReadingHours: 10, EditorHearts: 1, Capital: 5_000),
        new("middle", JobLevel: 3, BackpackLevel: 3, ReadingHours: 60, EditorHearts: 2, Capital: 30_000),
        new("late", JobLevel: 5, BackpackLevel: 5, ReadingHours: 300, EditorHearts: 5, Capital: 300_000),
    ];

    /// <summary>Puts a life into this stage on a rested morning. Gains of the days before are taken away.</summary>
    public void StartDay(DataManager life, long worthOfHoldings)
    {
        var player = life.PlayerData;
        player.InventoryLevel = BackpackLevel;
        player.libraryHour = ReadingHours;
        player.money = Math.Max(0, Capital - worthOfHoldings);
        player.isSick = false;
        player.payRent = true;
        player.press = 0;
        player.healthy = RestedHealth;
        player.energy = RestedEnergy;
        life.setNpcLevel(ContactId.Librarian, EditorHearts);
        life.GetNpcById(ContactId.Librarian)!.close = 0;
    }
}
