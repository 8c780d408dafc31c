namespace LanternStreet.Core.GameCompany;

/// <summary>An annual meeting that has been held.</summary>
/// <param name="Dividend">The coins that the player got. Negative after a loss, which the player has covered.</param>
/// <param name="Cost">What the meeting has cost the company.</param>
/// <param name="InvestorIds">The contacts who own shares and came.</param>
/// <param name="HardestWorker">The id of the employee with the first award, or 0 without awards.</param>
/// <param name="KindestColleague">The id of the employee with the second award, or 0.</param>
public sealed record AnnualMeeting(
    long Dividend, long Cost, IReadOnlyList<int> InvestorIds, int HardestWorker, int KindestColleague) : CompanyCeremony;

/// <summary>The game company's annual meeting, which ends at 21:00. The owners share a part of last year's profit.</summary>
public sealed class AnnualMeetingRules(DataManager life)
{
    public const int Cost = 200_000;
    public const int EndHour = 21;
    const int MinStaffForAwards = 2;

    /// <summary>The part of the profit that is paid out, in percent, if there are investors.</summary>
    const int SharedPercent = 20;

    /// <summary>The part of the profit that a player without investors takes, in percent.</summary>
    const int SoleOwnerPercent = 10;

    /// <summary>The index of the profit in <see cref="GameCompanyBase.agedInfo"/>.</summary>
    const int ProfitIndex = 2;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the meeting begins when the owner next comes to the office.</summary>
    public bool IsDue => life.CompanyEventQueue.IsWaiting(BaseEventId.AnnualMeeting);

    /// <summary>The player's part of last year's profit. After a loss, the company gets it back.</summary>
    long ShareOfProfit => (long)(Company.agedInfo[ProfitIndex] * OwnerPercent * .01);

    /// <summary>What the company pays for the meeting and to its owners.</summary>
    internal long TotalCost => ShareOfProfit + Cost;

    /// <summary>What the company has to pay as soon as its owner comes in: the meeting, and the tax.</summary>
    public long DueOnArrival => (IsDue ? TotalCost : 0)
        + (life.CompanyEventQueue.IsWaiting(BaseEventId.YearlyTax) ? life.CompanyTax.Due : 0);

    /// <summary>Whether the company closes as soon as its owner comes in. In debt it does so before a meeting that would help it.</summary>
    public bool ClosesOnArrival => life.Studio.IsOpen && Company.funds < Math.Max(DueOnArrival, 0);

    /// <summary>What the player gets at the meeting. After a loss the player pays, up to all cash.</summary>
    public long Dividend => Math.Max(ShareOfProfit, -life.PlayerData.money);

    /// <summary>Whether the next meeting is about last year's accounts. After it, this year's count.</summary>
    public bool IsNextAboutLastYear => IsDue || (life.PlayerData.month == 1 && life.CompanyTax.HasFullYear);

    /// <summary>
    /// The player's part at the next meeting, as the accounts stand now. Negative if the player will have to cover a loss.
    /// </summary>
    public long NextShare => IsDue
        ? Dividend
        : (long)(CompanyTaxRules.ProfitOf(IsNextAboutLastYear ? Company.agedFundFlus : Company.FundFlus) * OwnerPercent * .01);

    /// <summary>The player's part of a year's profit, in percent.</summary>
    public double OwnerPercent => life.Shareholders.Investors.Count > 0
        ? SharedPercent * life.Shareholders.OwnShare * .01
        : SoleOwnerPercent;

    /// <summary>The same after a new investor has got a share.</summary>
    public double OwnerPercentAfter(int newShare) => SharedPercent * life.Shareholders.OwnShareAfter(newShare) * .01;

    /// <summary>Holds the meeting. Its cost can close the company.</summary>
    public AnnualMeeting Hold()
    {
        var investors = life.Shareholders.Investors.Select(holder => holder.npcId).ToList();
        var hasAwards = Company.staffs.Count >= MinStaffForAwards;
        var meeting = new AnnualMeeting(Dividend, Cost, investors, hasAwards ? DrawStaff() : 0, hasAwards ? DrawStaff() : 0);

        life.Book(Math.Abs(meeting.Dividend), meeting.Dividend < 0 ? Booking.Mishap : Booking.InvestmentPayout);
        life.ChangePlayerPro(meeting.Dividend);
        life.CompanyAccount.PayOther(TotalCost);
        life.ChangeDate(0, 0, 0, HoursFrom(life.PlayerData.hour), 0);
        return meeting;
    }

    /// <summary>How long a meeting lasts that begins in this hour.</summary>
    public static int HoursFrom(int hour) => hour < EndHour ? EndHour - hour : EndHour + DataManager.HoursPerDay - hour;

    /// <summary>Daily: reminds the owner of a meeting that is due on a working day.</summary>
    internal void Remind()
    {
        if (IsDue && life.WorkWeek.IsWorkday) life.ReplaceReminder(RemindType.AnnualMeeting, Txt.HeldToday);
    }

    int DrawStaff() => Company.staffs[life.Random.Next(Company.staffs.Count)].Id;

    public static class Txt
    {
        /// <summary>{0} is the hour of the end, and {1} what the company pays for the meeting.</summary>
        public const int HeldToday = 714107;
    }
}
