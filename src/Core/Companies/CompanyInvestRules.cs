namespace LanternStreet.Core.Companies;

/// <summary>
/// The start-ups that the player's company has invested in through its events. They are locked for some weeks. A
/// <see cref="CompanySale"/> then tries to sell one.
/// </summary>
public sealed class CompanyInvestRules(DataManager life)
{
    const double TipSeconds = 4;

    public IReadOnlyList<MyCompanyInvestData> Held => MyCompanyInvests;

    internal List<MyCompanyInvestData> MyCompanyInvests => life.PlayerData.myCompanyType switch
    {
        CompanyType.OnlineShop => life.PlayerData.businessCompanyBase.MyCompanyInvests,
        CompanyType.GameCompany => life.PlayerData.gameCompanyBase.MyCompanyInvests,
        _ => [],
    };

    /// <summary>Whether the lock is over and no sale has failed today.</summary>
    public static bool CanSell(MyCompanyInvestData invest) => invest is { daysLimit: < 1, status: InvestState.Held };

    public int SellableCount => Held.Count(CanSell);

    public string NameOf(MyCompanyInvestData invest) =>
        life.GameData.AllMyCompanyInvests.Find(invest.id) is { } row ? life.GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>Daily: counts down the locks, then allows one try a day.</summary>
    internal void CompanyInvestDayLimitLogic()
    {
        foreach (var invest in MyCompanyInvests)
        {
            if (invest.daysLimit >= 1)
            {
                invest.daysLimit--;
                if (invest.daysLimit == 0) TellThatLockIsOver(invest);
            }
            else if (invest.status > InvestState.Held) invest.status = InvestState.Held;
        }
    }

    void TellThatLockIsOver(MyCompanyInvestData invest) =>
        life.Shell.showTips(string.Format(life.GetCommonContentById(Txt.CanBeSold), NameOf(invest)), TipSeconds);

    static class Txt
    {
        public const int CanBeSold = 764800;
    }
}
