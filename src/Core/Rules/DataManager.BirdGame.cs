namespace LanternStreet.Core.Rules;

/// <summary>The sparrow game of the internet café.</summary>
public sealed partial class DataManager
{
    /// <summary>Coins for every chimney, and what an afternoon at the screen does to somebody.</summary>
    public const int BirdGamePay = 10;
    public const int BirdGameForesight = 10;
    public const int BirdGameEnergy = 30;
    public const int BirdGameHours = 3;

    // Who asks for a good run, and for how many chimneys.
    const int AskedByJob = 10015;
    const int AskedByBetterJob = 10012;
    const int AskedByWeek = 37;

    /// <summary>Pays a run that has ended, and lets the time pass that it took.</summary>
    public void SettleBirdGame(int count)
    {
        // The jobs ask only those who play on the street.
        if (IsOnMap && count >= 5) SyncJobTask(AskedByJob, 0);
        if (IsOnMap && count >= 8) SyncJobTask(AskedByBetterJob, 0);
        if (count >= 18) SyncMyWeekTaskById(AskedByWeek, 1);

        // Booked before the clock moves: the run belongs to the day on which it was played.
        var money = count * BirdGamePay;
        Book(money, static (flow, earned) => flow.game += earned);
        ChangePlayerPro(money, healthy: 0, foresight: BirdGameForesight, energy: -BirdGameEnergy);
        ChangeDate(0, 0, 0, BirdGameHours, 0);
    }
}
