using System.Diagnostics;

namespace LanternStreet.Core.Rules;

// The two tables that events use: a reward is what an event gives or takes, a condition is a test on which it branches.
public sealed partial class DataManager
{
    /// <summary>The <see cref="Reward.raise"/> of a contact who declines to invest.</summary>
    const int DeclinesToInvest = 3;

    /// <summary>The icon of a reward of money. See <see cref="GetRewardIcon"/>.</summary>
    public const string MoneyIcon = "icon_money";

    public Reward? GetRewardDataById(int id) => GameData.AllRewards.Find(id);

    /// <summary>Applies all effects of a reward. An id without a row does nothing.</summary>
    public void GetReward(int id)
    {
        if (GetRewardDataById(id) is not { } reward) return;
        GivePledge(reward);
        GiveCloseness(reward);
        if (reward.buyInvestId > 0) AddInvest(reward.buyInvestId, 0);
        if (reward.sellInvestId > 0) RemoveInvestById(reward.sellInvestId);
        if (reward.money > 0) Earn(reward.money, reward.sellInvestId > 0 ? Booking.InvestmentSale : Booking.Windfall);
        if (reward.money < 0) Pay(-reward.money, reward.buyInvestId > 0 ? Booking.Investment : Booking.Mishap);
        setCreditValue(reward.creditValue);
        GiveStats(reward);
        if (reward.props is [var goodsId, var count]) GiveGoods(goodsId, count);
        if (reward.ratio > 0) PlayerData.payRatio += reward.ratio;
        if (reward.professionId > 0) changeProfession(reward.professionId);
        if (reward.funds != 0) CompanyAccount.ApplyReward(reward.funds);
        if (reward.cerId > 0) GetCerById(reward.cerId);
        if (reward.houseId > 0) GiveHome(reward.houseId);
    }

    /// <summary>Whether a reward gives a possession that the player already has. Any phone or computer counts.</summary>
    public bool CheckOwnReward(int id)
    {
        if (GetRewardDataById(id)?.props is not [var goodsId, _]) return false;
        return GetGoodsDataById(goodsId) switch
        {
            { inInventory: not 0 } => false,
            { shopType: GoodsKind.Phone } => checkPhone(),
            { shopType: GoodsKind.Computer } => checkComputer(),
            _ => checkProp2(goodsId),
        };
    }

    /// <summary>The icon of a reward's good or money; empty if it has neither.</summary>
    public string GetRewardIcon(int id) => GetRewardDataById(id) switch
    {
        { props: [var goodsId, _] } => GetGoodsDataById(goodsId)?.sprite ?? "",
        { money: not 0 } => MoneyIcon,
        _ => "",
    };

    /// <summary>
    /// The description of a reward as it would be given now; empty if it has none. It says how much stress the player can lose, and
    /// how much energy the player can gain.
    /// </summary>
    public string GetRewardDes(int id)
    {
        if (GetRewardDataById(id) is not { desID: not 0 } reward) return "";
        var text = GetCommonContentById(reward.desID);
        if (reward.pressEnergy is not [var pressure, var energy]) return text;
        var ownsCompany = PlayerData.myCompanyType != CompanyType.None;
        var change = WithinLimits(new StatChange(Pressure: ownsCompany ? 0 : pressure, Energy: energy));
        text = string.Format(text, -(change.Pressure < 0 ? change.Pressure : pressure), change.Energy > 0 ? change.Energy : energy);
        if (energy > 0 && change.Energy == 0) text = string.Format(GetCommonContentById(SharedTxt.AtMaximum), text);
        if (pressure >= 0 || change.Pressure < 0) return text;

        var note = ownsCompany ? Txt.OwnersKeepStress : SharedTxt.AtMinimum;
        return string.Format(GetCommonContentById(note), text);
    }

    /// <summary>The row of a condition. The id 0 means no condition.</summary>
    public Condition? GetConditionData(int id) => id == 0 ? null : GameData.AllConditions.Find(id);

    /// <summary>Tests a condition. Returns 1 if it holds, otherwise 0.</summary>
    /// <param name="condition">The condition.</param>
    /// <param name="task">The task whose progress some conditions test. Without one the progress is 0.</param>
    public int GetConditionResult(Condition condition, MyTask? task = null)
    {
        var progress = task?.currValue ?? 0;
        var subject = condition.para1;
        var required = condition.para2;
        var holds = condition.type switch
        {
            ConditionType.MiniGame => subject == ConditionSubject.MiniGame.PlaneGame && progress >= required,
            ConditionType.Goods => checkProp2(subject) || checkPropNumById(subject, (int)required),
            ConditionType.Certificate => CheckCerById(subject),
            ConditionType.Activity => MeetsActivityCondition(subject, required, progress),
            ConditionType.Attribute => TestedAttribute(subject) is { } kind && PlayerData.Attributes[kind] >= required,
            ConditionType.Wealth => MeetsWealthCondition(subject, required),
            ConditionType.Life => MeetsLifeCondition(condition, progress),
            ConditionType.TaskProgress => progress >= condition.para1,
            _ => false,
        };
        return holds ? 1 : 0;
    }

    /// <summary>Whether a reward names a contact. If not, writes the effect that needs one to the debug log.</summary>
    static bool RequireContact(Reward reward, string effect)
    {
        Debug.WriteLineIf(reward.npcID < 1, $"npcID无效_{effect}");
        return reward.npcID > 0;
    }

    static AttributeKind? TestedAttribute(int subject) => subject switch
    {
        ConditionSubject.Attribute.Leader => AttributeKind.Leader,
        ConditionSubject.Attribute.Passion => AttributeKind.Passion,
        ConditionSubject.Attribute.Foresight => AttributeKind.Foresight,
        ConditionSubject.Attribute.Social => AttributeKind.Social,
        ConditionSubject.Attribute.Iq => AttributeKind.Iq,
        _ => null,
    };

    void GivePledge(Reward reward)
    {
        if (reward.raise < 0 || !RequireContact(reward, "募资状态")) return;

        // A contact who has answered is skipped, because a new amount would not change the share.
        if (GetNpcById(reward.npcID) is not { toRaise: PledgeState.NotAsked } npc) return;
        var declines = reward.raise == DeclinesToInvest;
        if (!declines) npc.raiseNum = reward.raise;
        raiseByNpc(npc.id, declines ? PledgeState.Declined : PledgeState.Invests);
    }

    void GiveCloseness(Reward reward)
    {
        if (reward.closeLevel >= 0 && RequireContact(reward, "解锁"))
        {
            changNpcSayHello(reward.npcID);
            if (reward.closeLevel > 0) setNpcLevel(reward.npcID, reward.closeLevel);
        }
        if (reward.closeValue > 0 && RequireContact(reward, "好感度改变")) changeNpcCloseById(reward.npcID, reward.closeValue);
    }

    void GiveStats(Reward reward)
    {
        if (reward.health != 0) ChangePlayerPro(0, reward.health);
        if (reward.pressEnergy is [var pressure, var energy])
        {
            var ownsCompany = PlayerData.myCompanyType != CompanyType.None;
            ChangePlayerPro(0, 0, press: ownsCompany ? 0 : pressure, energy: energy);
        }
        if (reward.Gains is { } gains) ChangePlayerPro(new StatChange(Attributes: gains));
    }

    void GiveHome(int houseId)
    {
        PlayerData.delayDay = 0;
        PlayerData.rentHome = false;
        PlayerData.hasHome = true;
        if (GameData.AllHouses.Find(houseId) is not null) PlayerData.myHouse = new MyHouse { id = houseId };
    }

    bool MeetsActivityCondition(int subject, long required, int progress) => subject switch
    {
        >= ConditionSubject.Activity.FirstCounted and <= ConditionSubject.Activity.LastCounted => progress >= required,
        ConditionSubject.Activity.CurrentPlace => senceNow.id == required,
        _ => false,
    };

    bool MeetsWealthCondition(int subject, long required) => subject switch
    {
        ConditionSubject.Wealth.CashAndSavings => PlayerData.money + PlayerData.bankAccount >= required,
        ConditionSubject.Wealth.Cash => PlayerData.money >= required,
        ConditionSubject.Wealth.CompanyFundsInThousands =>
            PlayerData.myCompanyType != CompanyType.None && CompanyAccount.Funds >= required * 1000,
        _ => false,
    };

    bool MeetsLifeCondition(Condition condition, int progress)
    {
        var required = condition.para2;
        return condition.para1 switch
        {
            ConditionSubject.Life.Home => PlayerData.myHouse.id >= required,
            ConditionSubject.Life.TaskProgress => progress >= required,
            ConditionSubject.Life.Investments => MeetsInvestmentCondition(condition.para4, required),
            ConditionSubject.Life.ContactInvests => GetNpcRaiseStatusById((int)required),
            ConditionSubject.Life.StoryTold => PlayerData.triggeredStoryEventIDList.Contains((int)required),
            ConditionSubject.Life.JobLevel => CheckWorkLevel((int)required),
            ConditionSubject.Life.DailyOrders => PlayerData.businessCompanyBase.LastDailyOrderCompleted >= required,
            ConditionSubject.Life.Computer => checkComputer(),
            ConditionSubject.Life.Flowerpot => PlayerData.flowerpot1_id != 0 || PlayerData.flowerpot2_id != 0,
            ConditionSubject.Life.Cat => PlayerData.pet_cat is not null && GetProp2ByType(GoodsKind.Cat) > 0,
            ConditionSubject.Life.Dog => PlayerData.pet_dog is not null && GetProp2ByType(GoodsKind.Dog) > 0,
            _ => false,
        };
    }

    bool MeetsInvestmentCondition(int subject, long required) => subject switch
    {
        ConditionSubject.Investments.Count => PlayerData.myInvests.Count >= required,
        ConditionSubject.Investments.PayoutYesterday => PlayerData.previousDayCashFlow.investBonus >= required,
        _ => false,
    };

    static partial class Txt
    {
        public const int OwnersKeepStress = 759700;
    }
}
