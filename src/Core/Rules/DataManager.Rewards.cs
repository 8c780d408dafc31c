using System.Diagnostics;

namespace LanternStreet.Core.Rules;

/// <summary>A row of the reward table is everything that an event gives or takes at once.</summary>
public sealed partial class DataManager
{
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
        if (reward.attr is [var leader, var passion, var foresight, var social, var iq])
            ChangePlayerPro(0, 0, leader: leader, passion: passion, foresight: foresight, social: social, iq: iq);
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
}
