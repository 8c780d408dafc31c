using System.Diagnostics;

namespace LanternStreet.Core.Rules;

// Rows of the reward and condition tables.
public sealed partial class DataManager
{
    // A row of the reward table is everything that an event gives or takes at once.

    const int DeclinesToInvest = 3; // Reward.raise

    public Reward? GetRewardDataById(int id) => GameData.AllRewards.Find(id);

    /// <summary>Gives a reward.</summary>
    public void GetReward(int id)
    {
        if (GetRewardDataById(id) is not { } reward) return;
        RewardWithPledge(reward);
        RewardWithFriend(reward);
        if (reward.buyInvestId > 0) AddInvest(reward.buyInvestId, 0);
        if (reward.sellInvestId > 0) RemoveInvestById(reward.sellInvestId);
        if (reward.money != 0) ChangePlayerPro(reward.money);
        setCreditValue(reward.creditValue);
        RewardRole(reward);
        if (reward.props is [var good, var num]) RewardWithGoods(good, num);
        if (reward.ratio > 0) PlayerData.payRatio += reward.ratio;
        if (reward.professionId > 0) changeProfession(reward.professionId);
        if (reward.funds != 0) RewardCompany(reward.funds);
        if (reward.cerId > 0) GetCerById(reward.cerId);
        if (reward.houseId > 0) RewardWithHome(reward.houseId);
    }

    // Who has already answered keeps their word: a larger sum now would be money without a part of the company.
    void RewardWithPledge(Reward reward)
    {
        if (reward.raise < 0 || !NamesSomebody(reward, "募资状态")) return;
        if (GetNpcById(reward.npcID) is not { toRaise: NotAsked } npc) return;
        if (reward.raise != DeclinesToInvest) npc.raiseNum = reward.raise;
        raiseByNpc(npc.id, reward.raise == DeclinesToInvest ? Declined : Invests);
    }

    void RewardWithFriend(Reward reward)
    {
        if (reward.closeLevel >= 0 && NamesSomebody(reward, "解锁"))
        {
            changNpcSayHello(reward.npcID);
            if (reward.closeLevel > 0) setNpcLevel(reward.npcID, reward.closeLevel);
        }
        if (reward.closeValue > 0 && NamesSomebody(reward, "好感度改变")) changeNpcCloseById(reward.npcID, reward.closeValue);
    }

    static bool NamesSomebody(Reward reward, string purpose)
    {
        Debug.WriteLineIf(reward.npcID < 1, $"npcID无效_{purpose}");
        return reward.npcID > 0;
    }

    void RewardRole(Reward reward)
    {
        if (reward.health != 0) ChangePlayerPro(0, reward.health);
        if (reward.pressEnergy is [var press, var energy])
        {
            // A boss has other worries.
            ChangePlayerPro(0, 0, press: PlayerData.myCompanyType == 0 ? press : 0, energy: energy);
        }
        if (reward.Gains is { } gains) ChangePlayerPro(new StatChange(Attributes: gains));
    }

    void RewardWithGoods(int good, int num)
    {
        if (GetGoodsDataById(good) is not { } row) return;
        if (row.inInventory != 0) AddProp(good, num);
        else AddProp2(good, num);
    }

    void RewardWithHome(int houseId)
    {
        PlayerData.delayDay = 0;
        PlayerData.rentHome = false;
        PlayerData.hasHome = true;
        if (GameData.AllHouses.Find(houseId) is not null) PlayerData.myHouse = new MyHouse { id = houseId };
    }

    // How a reward is shown before and after it is given.

    /// <summary>Whether the role already owns what a reward would give. Another phone is no use to anybody.</summary>
    public bool CheckOwnReward(int id)
    {
        if (GetRewardDataById(id)?.props is not [var good, _]) return false;
        return GetGoodsDataById(good) switch
        {
            { inInventory: not 0 } => false,
            { shopType: GoodsKind.Phone } => checkPhone(),
            { shopType: GoodsKind.Computer } => checkComputer(),
            _ => checkProp2(good),
        };
    }

    /// <summary>The picture of a reward: its good, or the money.</summary>
    public string GetRewardIcon(int id) => GetRewardDataById(id) switch
    {
        { props: [var good, _] } => GetGoodsDataById(good)?.sprite ?? "",
        { money: not 0 } => "icon_money",
        _ => "",
    };

    /// <summary>What a reward says about itself.</summary>
    public string GetRewardDes(int id) =>
        GetRewardDataById(id) is { desID: not 0 } reward ? GetCommonContentById(reward.desID) : "";

    // A row of the condition table is a question about the role that is answered with yes or no.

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
