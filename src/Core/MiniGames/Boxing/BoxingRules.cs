namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>The way into the ring behind the travel club, and what a bout costs and brings. A refused entry costs nothing.</summary>
public sealed class BoxingRules(DataManager life)
{
    /// <summary>The price of the way in, in coins.</summary>
    public const int EntrancePrice = 50;

    /// <summary>The price of a bout, in diamonds.</summary>
    public const int BoutPrice = 2;

    /// <summary>How long a player who goes away without a bout folds towels.</summary>
    public const int HoursWithoutBout = 8;

    const int OpeningHour = 6;
    const int ClosingHour = 16;
    const int PressureByBout = 10;

    // What a guided task can ask for, besides a win against one opponent.
    public const int AnyBout = 0;
    public const int AnyWin = -1;

    PlayerData Player => life.PlayerData;

    /// <summary>The opponents of the ladder, weakest first.</summary>
    public IReadOnlyList<Boxer> Opponents => life.GameData.AllBoxers;

    /// <summary>The most boxing points with which an opponent still fights, or null if there is no limit.</summary>
    public static int? HighestPoints(Boxer boxer) => boxer.pointRange is [_, var highest] ? highest : null;

    /// <summary>Why the player cannot go in, or null.</summary>
    public Refusal? RefusalOfEntrance() => Player switch
    {
        { hour: < OpeningHour or >= ClosingHour } => Refusal.Of(Txt.Closed),
        { money: < EntrancePrice } => Refusal.NoMoney,
        // Inside, a player without diamonds could only turn back.
        { Diamonds: < BoutPrice } => Refusal.NoDiamonds,
        _ => null,
    };

    /// <summary>Pays for the way in. Does nothing if it is refused.</summary>
    public void PayEntrance()
    {
        if (RefusalOfEntrance() != null) return;
        life.Pay(EntrancePrice, Booking.Gym);
        if (Player.UnlockTravelClub == UnlockState.FirstVisit) Player.UnlockTravelClub = UnlockState.Open;
    }

    /// <summary>Goes away without a bout.</summary>
    public void Leave() => life.ChangeDate(0, 0, 0, HoursWithoutBout, 0);

    /// <summary>Why an opponent does not fight the player, or null.</summary>
    public Refusal? RefusalOfBout(Boxer boxer)
    {
        if (Player.boxingPoints < boxer.pointRange[0]) return Refusal.Of(boxer.belowID);
        if (Player.boxingPoints > HighestPoints(boxer)) return Refusal.Of(boxer.higherID);
        return Player.Diamonds < BoutPrice ? Refusal.NoDiamonds : null;
    }

    /// <summary>Pays for a bout and starts it. Returns null if it is refused. A bout that is left brings and costs nothing more.</summary>
    public BoxingBout? EnterLogic(Boxer boxer)
    {
        if (RefusalOfBout(boxer) != null) return null;
        life.changeDiamonds(-BoutPrice);
        life.SyncMyTaskDailyById(TaskId.Daily.Box);
        life.AutoSave();
        return new BoxingBout(boxer, new BoxingMatch(
            FighterTemplate.Of(Player), FighterTemplate.Of(boxer), life.Random, isFirst: Player.boxingPoints == 0));
    }

    /// <summary>What a finished bout pays and changes, before any limit.</summary>
    public static StatChange EffectOf(Boxer boxer, bool isWon) => isWon
        ? new StatChange(boxer.awardMoney, Pressure: -PressureByBout, Attributes: AttributesOf(boxer.winAttrs))
        : new StatChange(-boxer.costMoney, Pressure: PressureByBout, Attributes: AttributesOf(boxer.loseAttrs));

    /// <summary>Books a finished bout: money, attributes, boxing points, tasks and time. Does nothing the second time.</summary>
    public void Settle(BoxingBout bout) => life.SaveAfter(() =>
    {
        if (bout.IsSettled || !bout.Match.IsOver) return;
        bout.IsSettled = true;
        var boxer = bout.Boxer;
        var isWon = bout.Match.IsWon;
        bout.Effect = Apply(EffectOf(boxer, isWon));
        bout.Points = Math.Max(isWon ? boxer.awardPoint : -boxer.costPoint, -Player.boxingPoints);
        Player.boxingPoints += bout.Points;
        if (isWon) ReportWin(boxer);
        if (Player.UnlockNetBar == UnlockState.Locked) Player.UnlockNetBar = UnlockState.JustUnlocked;
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Box, AnyBout);
        life.ChangeDate(0, 0, 0, boxer.costTime, 0);
        life.AutoSave();
    });

    /// <summary>Pays the money and the attributes of a win once more, after a sponsor's clip. Does nothing the second time.</summary>
    public void Double(BoxingBout bout)
    {
        if (!bout.IsSettled || bout.IsDoubled || !bout.Match.IsWon) return;
        bout.IsDoubled = true;
        bout.Effect += Apply(EffectOf(bout.Boxer, isWon: true) with { Pressure = 0 });
    }

    void ReportWin(Boxer boxer)
    {
        Player.boxingWins++;
        life.SyncMyWeekTaskById(TaskId.Week.WinBout, 1);
        life.SyncJobTask(TaskId.Promotion.BoutsWon, 0);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Box, AnyWin);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Box, boxer.id);
    }

    StatChange Apply(StatChange effect) => life.ApplyEventEffect(effect, loss: Booking.Gym, gain: Booking.GameWinnings);

    static Attributes AttributesOf(int[] column) => new(Foresight: column[0], Passion: column[1], Iq: column[2]);

    static class Txt
    {
        public const int Closed = 15155;
    }
}
