namespace LanternStreet.Core.Rules;

// The player's personal investments, and the newspaper that offers them.
public sealed partial class DataManager
{
    // The amount that the newspaper suggests to invest.
    const float SuggestedShareOfWealth = 0.8f;
    const int MinSuggestedAmount = 500;
    const int MaxSuggestedAmount = 50_000;

    /// <summary>Gives the player an investment, unless the player has it.</summary>
    /// <param name="investId">The row of the table Invest.</param>
    /// <param name="cost">The amount invested; 0 for the amount in the table. The caller pays it.</param>
    public void AddInvest(int investId, int cost)
    {
        if (checkMyInvest(investId) || GameData.AllInvests.Find(investId) is not { } row) return;
        var invest = InvestmentRules.CreateInvest(row);
        if (cost > 0) invest.cost = cost;
        PlayerData.myInvests.Add(invest);
        AddInvestEvent();
    }

    /// <summary>Removes an investment without paying for it.</summary>
    public void RemoveInvestById(int investId)
    {
        var index = PlayerData.myInvests.FindLastIndex(invest => invest.id == investId);
        if (index >= 0) PlayerData.myInvests.RemoveAt(index);
    }

    /// <summary>Whether the player owns an investment.</summary>
    public bool checkMyInvest(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId);

    /// <summary>Whether the player owns an investment and can try to sell it today.</summary>
    public bool checkMyInvest2(int investId) =>
        PlayerData.myInvests.Exists(invest => invest.id == investId && invest.state == InvestState.Held);

    /// <summary>The amount that the newspaper suggests to invest: a share of cash and savings, cut to its first digit.</summary>
    public int GetInvestAmount()
    {
        var amount = (long)(SuggestedShareOfWealth * MathF.Round(PlayerData.money + PlayerData.bankAccount));
        return (int)(amount switch
        {
            < MinSuggestedAmount => MinSuggestedAmount,
            < 1_000 => amount / 100 * 100,
            < 10_000 => amount / 1_000 * 1_000,
            < MaxSuggestedAmount => amount / 10_000 * 10_000,
            _ => MaxSuggestedAmount,
        });
    }

    public News? GetNewsById(int id) => GameData.AllNews.Find(id);

    /// <summary>Pays for a newspaper and draws its three articles.</summary>
    public void ResetNews() => NewspaperArticles.ResetNews();
}
