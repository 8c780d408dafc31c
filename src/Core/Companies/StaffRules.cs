namespace LanternStreet.Core.Companies;

/// <summary>The employees of the player's company: hiring them, and their health, mood and loyalty.</summary>
public sealed class StaffRules(DataManager life)
{
    public const int MaxHp = 100;
    public const int MaxMp = 150;
    public const int MaxLoyalty = 100;
    const double SalaryTipSeconds = 1.5;
    const float SalaryFactorAfterLeaving = 1.5f;
    const int MinMpWhenHired = 85;
    const int MaxMpWhenHired = 94;

    /// <summary>What a day costs each employee's health while the company makes no game, for example during research.</summary>
    internal const int HealthCostOfOtherWork = 16;

    // At the start of a working day, the mood is either average or depends on the diligence.
    const int TopDiligence = 261;
    const int MoodFromDiligence = 20;

    // The health of somebody whose leave ends in the office; elsewhere it is full.
    const int MinHpAfterLeave = 80;

    /// <summary>From this mood on, people work faster.</summary>
    public const int HighMood = 80;

    /// <summary>Up to this mood, people work more slowly.</summary>
    public const int LowMood = 30;

    /// <summary>The rank of a star employee, whose loyalty never changes.</summary>
    public const int StarRank = 4;

    PlayerData Player => life.PlayerData;

    /// <summary>The name of a row of the table Staff, in the player's language.</summary>
    public string getStaffName(int staffId) =>
        life.GameData.AllStaffs.Find(staffId) is { } row ? life.GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>An applicant's base salary, raised once for each time the applicant has left this company. A new one starts afresh.</summary>
    public int GetAskedSalary(int staffId)
    {
        var salary = life.GameData.AllStaffs.Find(staffId)?.baseSalary ?? 0;
        foreach (var formerId in Player.gameCompanyBase.leftStaff)
        {
            if (formerId == staffId) salary = (int)Math.Min(salary * SalaryFactorAfterLeaving, Total.Max);
        }
        return salary;
    }

    /// <summary>Records that an employee has left, which raises <see cref="GetAskedSalary"/>.</summary>
    public void baseSalaryUp(int staffId) => Player.gameCompanyBase.leftStaff.Add(staffId);

    /// <summary>Tells the owner in the office what the month's salaries cost.</summary>
    internal void ShowSalaries(long total)
    {
        if (life.CompanyAccount.IsInOwnOffice && total > 0)
            life.Shell.showTips(life.GetGameCommonById(GameCommonTxt.SalariesPaid) + $"{total:N0}", SalaryTipSeconds);
    }

    /// <summary>
    /// Hires an employee for the first free desk, or for that of the colleagues in an online shop. Returns false if there is no such
    /// desk, row or company.
    /// </summary>
    public bool AddStaffById(int staffId) => Player.myCompanyType switch
    {
        CompanyType.GameCompany => HireForGameCompany(life.GameData.AllStaffs.Find(staffId)),
        CompanyType.OnlineShop => HireForOnlineShop(life.GameData.AllBusinessStaffs.Find(staffId)),
        _ => false,
    };

    /// <summary>Changes the values of all employees of the game company who are at work.</summary>
    public void ChangeStaffLogic(int loyalty, int hp, int mp)
    {
        foreach (var staff in Player.gameCompanyBase.staffs.Where(staff => staff.onWork))
        {
            changeLoyalty(staff, loyalty);
            changeHp(staff, hp);
            changeMp(staff, mp);
        }
    }

    /// <summary>Gives everybody at work full health and a new mood, if the current schedule works today.</summary>
    public void BeginWorkingDay()
    {
        if (!life.Studio.IsWorkingDay) return;
        foreach (var staff in Player.gameCompanyBase.staffs.Where(staff => staff.onWork))
        {
            staff.hp = MaxHp;
            staff.mp = Math.Min(DrawMood(staff.diligence) + staff.mpTemp, MaxMp);
        }
    }

    /// <summary>Sends an employee of the game company on leave.</summary>
    internal static void leaveLogic(GameCompanyStaff staff, int days)
    {
        staff.leaveDays = days;
        staff.onWork = days <= 0;
    }

    /// <summary>Brings an employee back from leave.</summary>
    internal void EndLeave(GameCompanyStaff staff)
    {
        staff.onWork = true;
        staff.hp = life.senceNow.id == PlaceId.GameCompany ? life.Random.Next(MinHpAfterLeave, MaxHp + 1) : MaxHp;
    }

    /// <summary>Removes an employee from the game company. The desk is free again, and coming back will cost more.</summary>
    internal void Resign(GameCompanyStaff staff)
    {
        var company = Player.gameCompanyBase;
        if (!company.staffs.Remove(staff)) return;
        company.stationList.Add(staff.stationId);
        company.stationList.Sort();
        baseSalaryUp(staff.Id);
    }

    int DrawMood(int diligence)
    {
        if (life.Random.Next(10) >= 4) return life.Random.Next(40, 61);
        return diligence <= TopDiligence ? diligence / 2 + MoodFromDiligence : MaxMp;
    }

    internal static void changeLoyalty(GameCompanyStaff staff, int change)
    {
        if (staff.rank != StarRank) staff.loyalty = Math.Clamp(staff.loyalty + change, 0, MaxLoyalty);
    }

    internal static void changeHp(GameCompanyStaff staff, int change) => staff.hp = Math.Clamp(staff.hp + change, 0, MaxHp);

    internal static void changeMp(GameCompanyStaff staff, int change) => staff.mp = Math.Clamp(staff.mp + change, 0, MaxMp);

    bool HireForGameCompany(Staff? row)
    {
        var company = Player.gameCompanyBase;
        if (row is null || TakeDesk(company.stationList) is not { } desk) return false;
        var salary = GetAskedSalary(row.id);
        company.staffs.Add(new GameCompanyStaff
        {
            Id = row.id,
            jobId = row.jobId,
            rank = row.rank,
            ability = row.ability,
            diligence = row.diligence,
            salary = salary,
            baseSalary = salary,
            hp = MaxHp,
            mp = life.Random.Next(MinMpWhenHired, MaxMpWhenHired + 1),
            stationId = desk,
        });
        return true;
    }

    bool HireForOnlineShop(BusinessStaff? row)
    {
        var company = Player.businessCompanyBase;
        if (row is null) return false;
        if (life.ShopStaff.RecordOf(row.id) is { } colleagues)
        {
            colleagues.num++;
            return true;
        }
        if (TakeDesk(company.stationList) is not { } desk) return false;
        var staff = new BusinessCompanyStaff { Id = row.id, num = 1, stationId = desk };
        ShopStaffRules.ReadRow(staff, row);
        company.staffs.Add(staff);
        return true;
    }

    static int? TakeDesk(List<int> freeDesks)
    {
        if (freeDesks is not [var desk, ..]) return null;
        freeDesks.RemoveAt(0);
        return desk;
    }

    static class GameCommonTxt
    {
        public const int SalariesPaid = 50043;
    }
}
