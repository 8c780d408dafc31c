using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>One employee of the game company.</summary>
public sealed class GameCompanyStaff
{
    public int Id;
    [Unread] public int level = 1;
    public int rank; // 4: a star employee, whose loyalty never changes
    public int hp; // 0 to 100
    public int mp; // 0 to 150
    public int mpTemp; // temporary bonus from the boss, like abilityTemp
    public bool onWork = true;
    public int jobId;
    public int ability; // 0 to 1000
    public int abilityTemp;
    public int diligence; // 0 to 300
    public int loyalty = 100;
    public int salary; // per month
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
}
