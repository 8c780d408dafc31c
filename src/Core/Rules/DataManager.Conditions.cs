namespace LanternStreet.Core.Rules;

/// <summary>A row of the condition table is a question about the role that is answered with yes or no.</summary>
public sealed partial class DataManager
{
    public Condition? GetConditionData(int id) => id == 0 ? null : GameData.AllConditions.Find(id);

    /// <summary>
    /// The answer: 1 yes, 0 no. Some conditions ask for the progress of a task; without one there is none.
    /// </summary>
    public int GetConditionResult(Condition condition, MyTask? task = null)
    {
        var progress = task?.currValue ?? 0;
        var kind = condition.para1;
        var wanted = condition.para2;
        var holds = condition.type switch
        {
            1 => kind == 3 && progress >= wanted,
            2 => checkProp2(kind) || checkPropNumById(kind, (int)wanted),
            3 => CheckCerById(kind),
            4 when kind == 14 => senceNow.id == wanted,
            4 => kind is >= 1 and <= 13 && progress >= wanted,
            5 => AttributeOfKind(kind) >= wanted,
            6 => IsWealthy(kind, wanted),
            7 => IsTrueOfLife(condition, progress),
            8 => progress >= kind,
            _ => false,
        };
        return holds ? 1 : 0;
    }

    int? AttributeOfKind(int kind) => kind switch
    {
        1 => PlayerData.leader,
        2 => PlayerData.passion,
        3 => PlayerData.foresight,
        4 => PlayerData.social,
        5 => PlayerData.iq,
        _ => null,
    };

    // A company's money is asked for in thousands.
    bool IsWealthy(int kind, long wanted) => kind switch
    {
        1 => PlayerData.money + PlayerData.bankAccount >= wanted,
        2 => PlayerData.money >= wanted,
        3 => PlayerData.myCompanyType != 0 && CompanyFunds >= wanted * 1000,
        _ => false,
    };

    bool IsTrueOfLife(Condition condition, int progress)
    {
        var wanted = condition.para2;
        return condition.para1 switch
        {
            1 => PlayerData.myHouse.id >= wanted,
            2 => progress >= wanted,
            3 when condition.para4 == 1 => PlayerData.myInvests.Count >= wanted,
            3 when condition.para4 == 2 => PlayerData.previousDayCashFlow.investBonus >= wanted,
            5 => GetNpcRaiseStatusById((int)wanted),
            6 => PlayerData.triggeredStoryEventIDList.Contains((int)wanted),
            7 => CheckWorkLevel((int)wanted),
            8 => PlayerData.businessCompanyBase.LastDailyOrderCompleted >= wanted,
            9 => checkComputer(),
            10 => PlayerData.flowerpot1_id != 0 || PlayerData.flowerpot2_id != 0,
            11 => PlayerData.pet_cat is not null && GetProp2ByType(GoodsKind.Cat) > 0,
            12 => PlayerData.pet_dog is not null && GetProp2ByType(GoodsKind.Dog) > 0,
            _ => false,
        };
    }
}
