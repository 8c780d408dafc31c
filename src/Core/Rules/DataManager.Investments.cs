namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>Gives the role an investment, once. An amount above 0 is what it was bought for.</summary>
    public void AddInvest(int investId, int m)
    {
        if (checkMyInvest(investId) || GameData.AllInvests.Find(investId) is not { } row) return;
        var invest = NewInvest(row);
        if (m > 0) invest.cost = m;
        PlayerData.myInvests.Add(invest);
        AddInvestEvent();
    }

    /// <summary>Takes an investment away.</summary>
    public void RemoveInvestById(int investId)
    {
        var place = PlayerData.myInvests.FindLastIndex(invest => invest.id == investId);
        if (place >= 0) PlayerData.myInvests.RemoveAt(place);
    }

    /// <summary>Whether the role owns it.</summary>
    public bool checkMyInvest(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId);

    /// <summary>Whether the role owns it and could sell it today.</summary>
    public bool checkMyInvest2(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId && invest.state == 0);

    /// <summary>A copy, for the other list of offers.</summary>
    public MyInvest InitInvest(MyInvest mi) =>
        new() { id = mi.id, state = mi.state, rewardDayTemp = mi.rewardDayTemp, cost = mi.cost, sellDays = mi.sellDays };

    public News? GetNewsById(int id) => GameData.AllNews.Find(id);

    /// <summary>What the newspaper suggests to invest: most of what the role has, in a round sum.</summary>
    public int GetInvestAmount()
    {
        var most = (long)(0.8f * MathF.Round(PlayerData.money + PlayerData.bankAccount));
        return (int)(most switch
        {
            < 500 => 500,
            < 1_000 => most / 100 * 100,
            < 10_000 => most / 1_000 * 1_000,
            < 50_000 => most / 10_000 * 10_000,
            _ => 50_000,
        });
    }
}
