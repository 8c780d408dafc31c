namespace LanternStreet.Core.Life;

/// <summary>
/// Days off at weekends. A player with a job may stay away from any shift, and loses only its pay. A day without any income also adds
/// the pressure for overspending. At the weekend the screens say so, and what the free day could be used for.
/// </summary>
public sealed class DayOffRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Whether today is a day of the weekend with a shift that the player can still work, and can afford to leave out.</summary>
    public bool IsOffered => Player.week >= WeekdayId.Saturday && !life.Work.IsDismissed && !LostPay.IsNone && Player.money >= DueSoon;

    /// <summary>The instalment and the rent that must be paid by tomorrow. After tomorrow's shift, the bank and the agent are closed.</summary>
    long DueSoon =>
        (life.Bank.MissesInstalmentIn(days: 2) ? life.Bank.LoanDue : 0)
        + (life.Homes.IsLostIn(days: 2) ? life.Homes.PriceOfCurrentHome : 0);

    /// <summary>The pay that the day off costs: that of the hours which the player could still work.</summary>
    public PayLoss LostPay => life.Work.PayMissedIn(DataManager.HoursPerDay);

    /// <summary>The pressure that the day off adds, because without the pay the day ends with more outlay than income.</summary>
    public int Pressure => life.Sleep.Forecast().WillOverspend ? SleepRules.PressureForOverspending : 0;

    /// <summary>Of these contacts, the friend who lacks the least closeness for the next heart, or null if none is near it.</summary>
    public Npc? FriendNearHeart(IEnumerable<int> contactIds) => Player.npcs
        .Where(npc => npc is { sayHello: true, Interacted: false, Level: < ClosenessRules.MaxHearts } && contactIds.Contains(npc.id))
        .Where(npc => life.NpcActions.CanBefriend(npc.id) && !NpcActionRules.HasTurnedAway(npc))
        .Where(life.Closeness.IsHeartNearlyFull)
        .MinBy(life.Closeness.MissingForHeart);

    /// <summary>The dearest trip that the player can pay for and that is over by Monday, or null.</summary>
    public Travel? WeekendTrip => life.BuildingLocks.IsLocked(PlaceId.TravelClub) || !life.Trips.WouldGetIn(PlaceId.TravelClub)
        ? null
        : life.GameData.AllTravels
            .Where(travel => travel.costDays <= DataManager.DaysPerWeek + 1 - Player.week && life.TravelClub.RefusalOfMoney(travel) == null)
            .MaxBy(travel => travel.costMoney);
}
