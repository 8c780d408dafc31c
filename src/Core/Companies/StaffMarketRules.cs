namespace LanternStreet.Core.Companies;

/// <summary>Hiring for the game company at the talent market. A former employee can be hired again, for a higher salary.</summary>
public sealed class StaffMarketRules(DataManager life)
{
    /// <summary>The most people whom the market supplies, whatever the office.</summary>
    public const int MaxOrdinaryStaff = 4;

    const int MaxApplicants = 6;
    const int LastWorkday = 5;

    static readonly Refusal Weekend = Refusal.Of(Txt.Weekend);

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => Player.gameCompanyBase;

    /// <summary>The people who can be hired now: the first rows of the table Staff that are free.</summary>
    public IEnumerable<Staff> Applicants => life.GameData.AllStaffs
        .Where(row => row.rank != StaffRules.StarRank && !Company.staffs.Exists(staff => staff.Id == row.id))
        .Take(MaxApplicants);

    /// <summary>The employees who were hired at the market, and who count for its limit.</summary>
    public int OrdinaryStaff => Company.staffs.Count(staff => staff.rank != StaffRules.StarRank);

    /// <summary>Whether the office has no use before somebody was hired here, which is possible today.</summary>
    public bool ComesFirst => life.Studio is { IsOpen: true, Work: StudioWork.None } && life.Studio.RefusalOfStaff() != null
        && RefusalOfRecruiting() == null && RefusalOfHiring() == null;

    /// <summary>Whether the company has a desk for somebody from the market, but nobody can be hired before Monday.</summary>
    public bool IsClosedForWeekend => RefusalOfRecruiting() == Weekend && RefusalOfHiring() == null;

    /// <summary>The reason why the market shows no applicants, or null.</summary>
    public Refusal? RefusalOfRecruiting()
    {
        if (!life.Studio.IsOpen) return Refusal.Of(Txt.NoCompany);
        if (Company.funds <= 0) return StudioAccountRules.NotEnoughFunds;
        return Player.week > LastWorkday ? Weekend : null;
    }

    /// <summary>The reason why nobody can be hired, or null. Events can fill the desks that are left.</summary>
    public Refusal? RefusalOfHiring()
    {
        if (Company.stationList.Count == 0) return Refusal.Of(Txt.OfficeFull);
        var desks = DesksOf(Company.officeLevel);
        if (Company.officeLevel == 1) return Company.staffs.Count >= desks ? Refusal.Of(Txt.OfficeFull) : null;
        if (OrdinaryStaff < MaxOrdinaryStaff) return null;
        return Refusal.Of(Company.staffs.Count < desks ? Txt.OnlyStarsLeft : Txt.OfficeFull);
    }

    /// <summary>Whether hiring somebody would leave no place for a job that the company still misses.</summary>
    public bool BlocksMissingJob(Staff applicant)
    {
        var placesLeft = MaxOrdinaryStaff - OrdinaryStaff - 1;
        return life.Studio.MissingJobs.Count(job => job != applicant.jobId) > placesLeft;
    }

    /// <summary>The number of desks in an office of this level.</summary>
    public static int DesksOf(int officeLevel) => 2 * officeLevel + 2;

    /// <summary>Hires an applicant for the first free desk. The first salary is due at the beginning of the next month.</summary>
    public void GetStaff(Staff applicant)
    {
        if (RefusalOfRecruiting() != null || RefusalOfHiring() != null || !Applicants.Contains(applicant)) return;
        life.Staff.AddStaffById(applicant.id);
    }

    static class Txt
    {
        public const int NoCompany = 15066;
        public const int OfficeFull = 15222;
        public const int Weekend = 15223;
        public const int OnlyStarsLeft = 15224;
    }
}
