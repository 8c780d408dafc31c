namespace LanternStreet.Core.Life;

/// <summary>The computers of the internet café and the player's own, and when a game can start on them.</summary>
public sealed class ComputerRules(DataManager life)
{
    /// <summary>The energy that the player needs to start any game. Each game charges its own cost.</summary>
    public const int MinEnergyForGame = 30;

    internal static readonly Refusal TooLateForGame = Refusal.Of(Txt.TooLateForGame);

    const int LastHourForGames = 21;

    /// <summary>From the best to the simplest.</summary>
    static readonly int[] Models = [GoodsId.TowerComputer, GoodsId.QuietComputer, GoodsId.BeigeComputer];

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a good is a computer. <see cref="GoodsKind.Computer"/> holds other equipment too.</summary>
    public static bool IsComputer(int goodsId) => Models.Contains(goodsId);

    /// <summary>The goods id of the best computer that the player owns, or 0.</summary>
    public int computerId => Array.Find(Models, life.checkProp2);

    /// <summary>Whether the café is closed. A game can last beyond midnight, so the opening time counts too.</summary>
    public bool IsCafeClosed => life.GameData.AllSences.Find(PlaceId.NetCafe) is not { } cafe
        || life.gameTime < cafe.senceStartTime
        || life.gameTime >= cafe.senceEndTime;

    /// <summary>Whether a building is the café, and starts no more games when a player who sets out now gets there.</summary>
    public bool IsTooLateToPlayAt(Sence place) => place.id == PlaceId.NetCafe
        && Player.hour + (Player.minute + life.Trips.CostOfRide.Minutes) / DataManager.MinutesPerHour > LastHourForGames;

    /// <summary>Whether a game must start within this hour, or not at all today.</summary>
    public bool IsLastHourForGames => Player.hour == LastHourForGames;

    /// <summary>Whether the café should point at its computers, because the player has not used them yet.</summary>
    public bool IsCafeHintDue => Player.UnlockNetBar == UnlockState.FirstVisit;

    /// <summary>Why the computer at home cannot be switched on now, or null.</summary>
    public Refusal? RefusalOfOpening() => Player.energy > 0 ? null : Refusal.TooTired;

    /// <summary>Why no game can start now, or null.</summary>
    public Refusal? RefusalOfGame(ComputerPlace place)
    {
        if (place == ComputerPlace.NetCafe && IsCafeClosed) return Refusal.ClosingTime;
        if (Player.hour > LastHourForGames) return TooLateForGame;
        return Player.energy < MinEnergyForGame ? Refusal.TooTired.With(MinEnergyForGame) : null;
    }

    /// <summary>
    /// Reports a game in the café to the tasks. Call it when the game has been paid for: one that is only looked at is free.
    /// </summary>
    /// <param name="guidedAction">The game's <see cref="TaskId.Guided"/> action, or 0.</param>
    /// <param name="dailyTask">The game's <see cref="TaskId.Daily"/> task, or 0.</param>
    public void FinishCafeGame(int guidedAction, int dailyTask)
    {
        if (guidedAction != 0) life.DoneMyTaskFollow_Repeat(guidedAction, 0);
        if (dailyTask != 0) life.SyncMyTaskDailyById(dailyTask);
    }

    /// <summary>The closeness to the café's owner that a game would bring now.</summary>
    /// <param name="value">The closeness that the game earns.</param>
    public int PreviewClose(int value) =>
        life.GetNpcById(ContactId.NetCafeOwner) is { } owner
            ? life.Closeness.GainOf(owner, life.Closeness.ByService(owner, value))
            : 0;

    /// <summary>Adds closeness to the café's owner. Returns null if the owner cannot come closer.</summary>
    public CloseChange? addNpcClose(int value) => life.Closeness.ServedBy(ContactId.NetCafeOwner, value, CloseSource.Internet);

    /// <summary>Notes that the player has seen all owned computers at home. Returns true if one of them was new.</summary>
    public bool MarkAsSeen() => Array.FindAll(Models, life.Furniture.MarkAsSeen).Length > 0;

    /// <summary>Ends the hint at the café when the player has found its computers.</summary>
    public void EndCafeHint()
    {
        if (IsCafeHintDue) Player.UnlockNetBar = UnlockState.Open;
    }

    public static class Txt
    {
        public const int TooLateForGame = 15283;
    }
}
