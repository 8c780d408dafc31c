using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>One employee of the game company.</summary>
public sealed class GameCompanyStaff
{
    /// <summary>More than any training brings.</summary>
    const int MaxSkill = 1_000_000;

    public int Id;
    [Unread] public int level = 1;
    public int rank; // 4: a star employee, whose loyalty never changes
    [Range(0, StaffRules.MaxHp)] public int hp;
    [Range(0, StaffRules.MaxMp)] public int mp;
    public int mpTemp; // temporary bonus from the boss, like abilityTemp
    public bool onWork = true;
    public int jobId;
    [Range(0, MaxSkill)] public int ability;
    [Range(0, MaxSkill)] public int abilityTemp;
    [Range(0, MaxSkill)] public int diligence;
    [Range(0, StaffRules.MaxLoyalty)] public int loyalty = 100;
    [Range(0, Total.Max)] public int salary; // per month
    public int baseSalary;
    public int stationId;
    [Unread] public int[] feature = new int[5];
    public int leaveDays;
    public int devDays; // days of training left
    public int devId;
    public int abilityPlus; // gained when the training ends
    public int diligencePlus;
    public int bubbleNormalDays;
    public int bubbleWarnDays;
    public bool isTriggerEvent;
    public int costHp; // per working day
    public List<int> devedIDList = []; // trainings done

    /// <summary>The ability without what the boss adds until the end of the week.</summary>
    internal int LastingAbility => ability - abilityTemp;
}
