namespace LanternStreet.Core.Ecommerce;

/// <summary>The people of the online shop. Each kind of work has one record with a head count.</summary>
public sealed class ShopStaffRules(DataManager life)
{
    const int AbilityPerRaise = 10;
    const int SalaryPerRaise = 1;
    const int DaysOfZeal = 2;
    const double BoostedParcels = 1.2;
    const int KindsInAnyOffice = 2;
    const int KindsPerOfficeLevel = 2;

    /// <summary>The unit of <see cref="BusinessCompanyStaff.salary"/>.</summary>
    public const int SalaryUnit = 1000;

    // What marketing people add to the visitors and to the orders.
    const double MoreVisitors = .5;
    const double MoreOrders = .2;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The kinds of people that an office of this size has room for: the first ones of the table.</summary>
    public IEnumerable<BusinessStaff> OpenKinds =>
        life.GameData.AllBusinessStaffs.Take(KindsInAnyOffice + KindsPerOfficeLevel * Shop.officeLevel);

    /// <summary>Whether some of the people whom the office needs are missing, and the shop waits for them.</summary>
    public bool MustHire => Shop.RecruitTip && MissingKinds.Any();

    /// <summary>The kinds that can be hired and that nobody belongs to yet.</summary>
    public IEnumerable<BusinessStaff> MissingKinds => OpenKinds.Where(kind => GetStaffNum(kind.id) == 0 && RefusalOfHiring(kind) == null);

    /// <summary>The coins that all people cost each month.</summary>
    public long MonthlyPay => Shop.staffs.Sum(staff => (long)staff.salary * staff.num * SalaryUnit);

    /// <summary>The people who send parcels. A larger office has more kinds of them.</summary>
    public IEnumerable<BusinessCompanyStaff> Packers => Shop.staffs.Where(staff => staff.jobId == ShopJob.Packer);

    public bool CanHirePackers => OpenKinds.Any(kind => kind.jobId == ShopJob.Packer && RefusalOfHiring(kind) == null);

    public bool CanRaisePackers => Packers.Any(packers => RefusalOfRaise(packers) == null);

    /// <summary>Whether hiring packers, or raising their pay, brings more than it costs.</summary>
    public bool DoPackersPay => OpenKinds.Any(kind => kind.jobId == ShopJob.Packer && MissingPackers(kind) > 0) || Packers.Any(packers => MissingRaises(packers) > 0);

    public BusinessCompanyStaff? RecordOf(int kindId) => Shop.staffs.Find(staff => staff.Id == kindId);

    public int GetStaffNum(int kindId) => RecordOf(kindId)?.num ?? 0;

    /// <summary>Whether people of this kind can be hired. The others come in a story.</summary>
    public static bool IsHireable(BusinessStaff kind) => kind.introductionId != 0;

    /// <summary>How people of a kind that can be hired introduce themselves; null for the others.</summary>
    public string? IntroductionOf(BusinessStaff kind) =>
        kind.introductionId == 0 ? null : life.GetBusinessContentById(kind.introductionId);

    /// <summary>The parcels that the packers can send on the next working day.</summary>
    public long GetDailyCostOrders()
    {
        var parcels = Packers.Sum(staff => (long)staff.ability * staff.num);
        return life.ShopBoosts.Works(ShopBoost.Parcels) ? (long)(parcels * BoostedParcels) : parcels;
    }

    /// <summary>As <see cref="GetDailyCostOrders"/>, with all the packers who can still be hired.</summary>
    internal long MostDailyParcels => GetDailyCostOrders() + OpenKinds.Where(kind => kind.jobId == ShopJob.Packer)
        .Sum(kind => (long)MaxHiresOf(kind) * (RecordOf(kind.id)?.ability ?? kind.ability));

    /// <summary>The part by which marketing people raise the visitors, or the orders.</summary>
    public double GetMarketingEffect(bool forOrders)
    {
        if (!Shop.staffs.Exists(staff => staff.jobId == ShopJob.Marketing)) return 0;
        return forOrders ? MoreOrders : MoreVisitors;
    }

    /// <summary>The reason why nobody of this kind can be hired, or null.</summary>
    public Refusal? RefusalOfHiring(BusinessStaff kind)
    {
        if (!OpenKinds.Contains(kind)) return Refusal.Of(Txt.OfficeTooSmall);
        if (!IsHireable(kind)) return Refusal.Of(Txt.ComesWithOffice);
        if (RecordOf(kind.id) == null && Shop.stationList.Count == 0) return Refusal.Of(Txt.OfficeTooSmall);
        return GetStaffNum(kind.id) >= kind.numLimit ? Refusal.Of(Txt.NoMoreNeeded) : null;
    }

    /// <summary>How many people of this kind can still be hired.</summary>
    public int MaxHiresOf(BusinessStaff kind) => RefusalOfHiring(kind) == null ? kind.numLimit - GetStaffNum(kind.id) : 0;

    /// <summary>How many more packers of a kind are needed to send this week's orders, as far as these earn more than the packers cost.</summary>
    public int MissingPackers(BusinessStaff kind) => RecordOf(kind.id) is { } record
        ? UnitsToSendAll(record.ability, record.salary * SalaryUnit, MaxHiresOf(kind))
        : UnitsToSendAll(kind.ability, kind.baseSalary * SalaryUnit, MaxHiresOf(kind));

    /// <summary>How many raises of these packers are needed to send this week's orders, as far as these earn more than the raises cost.</summary>
    public int MissingRaises(BusinessCompanyStaff packers) =>
        UnitsToSendAll(packers.num * RaiseGain, packers.num * RaiseCost, MaxRaisesOf(packers));

    /// <summary>Hires people. The first salary is due at the beginning of the next month.</summary>
    public void Hire(BusinessStaff kind, int count = 1)
    {
        if (RefusalOfHiring(kind) != null) return;
        var newPeople = Math.Clamp(count, 1, MaxHiresOf(kind));
        for (var i = 0; i < newPeople; i++) life.Staff.AddStaffById(kind.id);
        if (!MissingKinds.Any()) Shop.RecruitTip = false;
    }

    /// <summary>The reason why a raise would not help, or null.</summary>
    public static Refusal? RefusalOfRaise(BusinessCompanyStaff staff) =>
        MaxRaisesOf(staff) == 0 ? Refusal.OfShop(BusinessCommonTxt.AtLimit) : null;

    /// <summary>Whether people of a kind work faster for a raise. The other packers always send the same.</summary>
    public static bool TakesRaises(int kindId) => kindId == BusinessStaffId.Packer;

    /// <summary>How many raises help until the limit is reached. The last one can lead beyond it.</summary>
    public static int MaxRaisesOf(BusinessCompanyStaff staff) => TakesRaises(staff.Id)
        ? Math.Max((staff.abilityLimit - staff.ability + AbilityPerRaise - 1) / AbilityPerRaise, 0)
        : 0;

    /// <summary>Raises the salary of everybody in a record, who then work faster.</summary>
    public static void Raise(BusinessCompanyStaff staff, int times = 1)
    {
        if (RefusalOfRaise(staff) != null) return;
        var raises = Math.Clamp(times, 1, MaxRaisesOf(staff));
        staff.salary += raises * SalaryPerRaise;
        staff.ability += raises * AbilityPerRaise;
        staff.updays = DaysOfZeal;
    }

    /// <summary>Takes over from its row what a kind of people earns and can do. The raises are added to it.</summary>
    internal static void ReadRow(BusinessCompanyStaff staff, BusinessStaff row)
    {
        var raises = (staff.salary - staff.baseSalary) / SalaryPerRaise;
        staff.jobId = row.jobId;
        staff.baseSalary = row.baseSalary;
        staff.salaryRate = row.salaryRate;
        staff.salary = row.baseSalary + raises * SalaryPerRaise;
        staff.ability = row.ability + raises * AbilityPerRaise;
        staff.abilityLimit = row.abilityLimit;
    }

    /// <summary>Removes a kind of people, whose desk is free again.</summary>
    internal void Remove(BusinessCompanyStaff staff)
    {
        Shop.staffs.Remove(staff);
        Shop.stationList.Add(staff.stationId);
        Shop.stationList.Sort();
    }

    /// <summary>What a raise costs for each person and month.</summary>
    public const int RaiseCost = SalaryPerRaise * SalaryUnit;

    /// <summary>The parcels that each packer sends more in a day after a raise.</summary>
    public const int RaiseGain = AbilityPerRaise;

    /// <summary>Daily: counts down how long a raise shows.</summary>
    internal void BusinessCompanyStaffUpLogic()
    {
        foreach (var staff in Shop.staffs.Where(staff => staff.updays > 0)) staff.updays--;
    }

    /// <summary>How often this many more parcels a day are needed to send this week's orders that earn more than their wages, up to a limit.</summary>
    int UnitsToSendAll(int parcels, int monthlyPay, int limit)
    {
        if (limit == 0) return 0;
        var missing = Math.Max(life.ShopDays.ParcelsWorth((double)monthlyPay / Math.Max(parcels, 1)) - GetDailyCostOrders(), 0);
        return (int)Math.Min((missing + parcels - 1) / Math.Max(parcels, 1), limit);
    }

    /// <summary>Monthly: pays everybody.</summary>
    internal void BusinessCompanyStaffSalaryLogic()
    {
        life.Staff.ShowSalaries(MonthlyPay);
        life.ShopAccount.Pay(MonthlyPay, account => ref account.staffCost, report => ref report.staffCost);
    }

    static class Txt
    {
        public const int OfficeTooSmall = 770000;
        public const int ComesWithOffice = 770001;
        public const int NoMoreNeeded = 770002;
    }

    static class BusinessCommonTxt
    {
        public const int AtLimit = 20027;
    }
}
