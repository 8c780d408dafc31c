namespace LanternStreet.Core.Companies;

/// <summary>The employees of the player's company: hiring them, and their health, mood and loyalty.</summary>
public sealed class StaffRules(DataManager life)
{
    const int MaxHp = 100;
    const int MaxMp = 150;
    const int MaxLoyalty = 100;
    const int MinMpWhenHired = 85;
    const int MaxMpWhenHired = 94;

    /// <summary>The rank of a star employee, whose loyalty never changes.</summary>
    const int StarRank = 4;

    PlayerData Player => life.PlayerData;

    /// <summary>Hires an employee for the first free desk. Returns false if there is no such desk, row or company.</summary>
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

    static void changeLoyalty(GameCompanyStaff staff, int change)
    {
        if (staff.rank != StarRank) staff.loyalty = Math.Clamp(staff.loyalty + change, 0, MaxLoyalty);
    }

    static void changeHp(GameCompanyStaff staff, int change) => staff.hp = Math.Clamp(staff.hp + change, 0, MaxHp);

    static void changeMp(GameCompanyStaff staff, int change) => staff.mp = Math.Clamp(staff.mp + change, 0, MaxMp);

    bool HireForGameCompany(Staff? row)
    {
        var company = Player.gameCompanyBase;
        if (row is null || TakeDesk(company.stationList) is not { } desk) return false;
        company.staffs.Add(new GameCompanyStaff
        {
            Id = row.id,
            jobId = row.jobId,
            rank = row.rank,
            ability = row.ability,
            diligence = row.diligence,
            salary = row.baseSalary,
            baseSalary = row.baseSalary,
            hp = MaxHp,
            mp = life.Random.Next(MinMpWhenHired, MaxMpWhenHired + 1),
            stationId = desk,
        });
        return true;
    }

    bool HireForOnlineShop(BusinessStaff? row)
    {
        var company = Player.businessCompanyBase;
        if (row is null || TakeDesk(company.stationList) is not { } desk) return false;
        company.staffs.Add(new BusinessCompanyStaff
        {
            Id = row.id,
            jobId = row.jobId,
            ability = row.ability,
            abilityLimit = row.abilityLimit,
            salary = row.baseSalary,
            baseSalary = row.baseSalary,
            salaryRate = row.salaryRate,
            num = 1,
            stationId = desk,
        });
        return true;
    }

    static int? TakeDesk(List<int> freeDesks)
    {
        if (freeDesks is not [var desk, ..]) return null;
        freeDesks.RemoveAt(0);
        return desk;
    }
}
