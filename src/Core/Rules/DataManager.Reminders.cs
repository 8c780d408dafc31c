namespace LanternStreet.Core.Rules;

// The player's reminders. Every night empties the list.
public sealed partial class DataManager
{
    /// <summary>The reminders that still hold. What they are about may have changed since they were set.</summary>
    public IEnumerable<Remind> CurrentReminders => PlayerData.remindList.Where(StillHolds);

    /// <summary>Sets the reminder to go to work. It mentions a missed shift, or that the player's own company is open today.</summary>
    public void ResetWorkRemind() => ReplaceReminder(
        RemindType.Work, WorkWeek.IsWorkday ? Txt.OwnersShiftReminder : PlayerData.missedShift ? Txt.MissedShiftReminder : Txt.ShiftReminder);

    /// <summary>Sets the reminder that a promotion is possible.</summary>
    public void ResetUpRemind() => ReplaceReminder(RemindType.Promotion, SharedTxt.CanBePromoted);

    /// <summary>Sets the reminder of the selling tip in today's newspaper.</summary>
    public void ResetSellinvestRemind() => ReplaceReminder(RemindType.SellingTip, Txt.SellingTipReminder);

    /// <summary>Sets the reminder of an illness.</summary>
    public void ResetSickRemind() => ReplaceReminder(RemindType.Illness, Txt.IllnessReminder);

    /// <summary>Sets the reminder of low energy.</summary>
    public void ResetEnergyRemind() => ReplaceReminder(RemindType.Energy, Txt.EnergyReminder);

    /// <summary>Adds a hint of the guide to the reminders. Earlier hints stay.</summary>
    public void GuideRemind(int textId) => PlayerData.remindList.Add(new Remind { type = RemindType.Guide, infoID = textId });

    /// <summary>Removes the reminders of a <see cref="RemindType"/>.</summary>
    public void RemoveRemindByType(int type) => PlayerData.remindList.RemoveAll(remind => remind.type == type);

    /// <summary>Appends a reminder and removes the earlier ones of its type.</summary>
    internal void ReplaceReminder(int type, int textId)
    {
        RemoveRemindByType(type);
        PlayerData.remindList.Add(new Remind { type = type, infoID = textId });
        if (IsAtHome || IsOnMap) shell.StartRemindBlink();
    }

    bool StillHolds(Remind remind) => remind.type switch
    {
        RemindType.Work => Work.HasShiftToday,
        RemindType.SellingTip => Newspaper.HasBuyer,
        RemindType.Illness => Hospital.Illness != null,
        RemindType.Energy => PlayerData.energy < RemindBelowEnergy,
        RemindType.Company => WorkWeek.HasDaysLeftAtWeekend,
        RemindType.Salaries => ShopReports.AreSalariesAtRisk,
        RemindType.Loan => Bank.IsPaymentUrgent,
        RemindType.AnnualMeeting => AnnualMeeting.IsDue && Trips.WouldGetIn(PlaceId.GameCompany),
        RemindType.OfficeRent => StudioCalendar.IsRentAtRisk,
        RemindType.Partner => PlayerData.npcs.Exists(ClosenessRules.IsNeglected),
        RemindType.Pet => Pets.All.Any(PetRules.IsAboutToLeave),
        RemindType.Festival => StoryEvents.FestivalToday != null,
        _ => true,
    };

    static partial class Txt
    {
        public const int ShiftReminder = 11496;
        public const int MissedShiftReminder = 734135;
        public const int OwnersShiftReminder = 730140;
        public const int SellingTipReminder = 15330;
        public const int IllnessReminder = 15332;
        public const int EnergyReminder = 15337;

        /// <summary>One for each season.</summary>
        public static readonly TextRange Festivals = new(729872, 4);
    }
}
