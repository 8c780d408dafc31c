namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    const int InternetCost = 15;
    const int PhoneCost = 10;
    const int PlainLife = 20;

    void PayPhoneAndComputer()
    {
        if (checkComputer()) Pay(InternetCost, static (flow, cost) => flow.internetCost += cost);
        if (checkPhone()) Pay(PhoneCost, static (flow, cost) => flow.phoneCost += cost);
    }

    /// <summary>What the savings bring each day.</summary>
    public long InterestADay => (long)(interest * PlayerData.bankAccount);

    void PayInterest()
    {
        var rest = InterestADay;
        PlayerData.bankAccount += rest;
        Book(rest, static (flow, amount) =>
        {
            flow.bankRest += amount;
            flow.income += amount;
        });
    }

    // A better job wants better shirts. The role itself is looked at, too: who is still tired is reminded of it every day.
    void PayLivingCost()
    {
        var standard = PlayerData.job is { } job ? (int)((1 + random.NextSingle() / 2) * job.dailyCost) : 0;
        ChangePlayerPro(-(standard + PlainLife), healthy: 0);
    }

    void CountDownInsurance()
    {
        if (PlayerData.myInsurance is not { } insurance) return;
        if (insurance.days >= 1) insurance.days--;
        else PlayerData.myInsurance = new Insurance();
    }

    void PayInvestments()
    {
        foreach (var invest in PlayerData.myInvests)
        {
            // A sale given up yesterday can be tried again today.
            var sellType = GameData.AllInvests.Find(invest.id)?.sellType ?? 0;
            if (invest.state == 2 || invest.state == 1 && sellType == 0) invest.state = 0;
            if (invest.state == 0) PayInvestment(invest);
        }
    }

    void PayInvestment(MyInvest invest)
    {
        if (invest.sellDays > 0) invest.sellDays--;
        if (GameData.AllInvests.Find(invest.id) is not { type: 1 } row) return;
        if (--invest.rewardDayTemp > 0) return;
        invest.rewardDayTemp = row.rewardDay;
        var bonus = (int)((float)row.per * invest.cost);
        ChangePlayerPro(bonus);
        Book(bonus, static (flow, amount) => flow.investBonus += amount);
    }
}
