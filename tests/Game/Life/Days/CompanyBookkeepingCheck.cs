namespace LanternStreet.Tests.Life.Days;

/// <summary>Compares changes of the game company's funds with its monthly accounts.</summary>
sealed class CompanyBookkeepingCheck(GameStage game)
{
    readonly Dictionary<GameCompanyFundFlu, long> months = [];
    GameCompanyBase? company;
    long fundsBefore;

    /// <summary>Money gained or lost since the last call that no account shows.</summary>
    public long UnbookedAmount()
    {
        var current = game.PlayerData.gameCompanyBase;
        var isOpen = game.PlayerData.myCompanyType == CompanyType.GameCompany;
        var booked = 0L;
        foreach (var month in current.FundFlus.Concat(current.agedFundFlus))
        {
            booked += BalanceOf(month) - months.GetValueOrDefault(month);
            months[month] = BalanceOf(month);
        }
        var lost = current.funds - fundsBefore - booked;
        fundsBefore = current.funds;

        // A different record means that another company was founded or loaded. A closed one has lost its funds.
        if (isOpen && company == current) return lost;
        company = isOpen ? current : null;
        return 0;
    }

    static long BalanceOf(GameCompanyFundFlu month) =>
        month.gameIncome + month.investIncome + month.adIncome + month.awardIncome + month.otherIncome
        - month.staffCost - month.devCost - month.techCost - month.adCost - month.investCost - month.rentCost - month.otherCost;
}
