namespace LanternStreet.Core.Finance;

/// <summary>The sale of an investment of the player's company. It pays into the funds; losses are the player's own.</summary>
public sealed class CompanySale(DataManager life, MyCompanyInvestData invest, SaleAttempt attempt) : InvestmentSale(life, attempt)
{
    const int PressureOfRuin = 5;

    public CompanySale(DataManager life, MyCompanyInvestData invest)
        : this(life, invest, new SaleAttempt { investId = invest.id, isOfCompany = true, spinsLeft = SpinsPerSale })
    {
    }

    public override SaleRoulette Roulette => SaleRoulette.Company;
    public override string Name => Life.CompanyInvests.NameOf(invest);
    public override long Cost => Row.cost * CompanyEventEffects.StartUpCostUnit;

    protected override bool IsHeld => Life.CompanyInvests.MyCompanyInvests.Contains(invest);

    MyCompanyInvest Row => Life.GameData.AllMyCompanyInvests.Find(invest.id) ?? new MyCompanyInvest();

    protected override void Sell(SaleOutcome offer)
    {
        var price = PriceOf(offer);
        Life.CompanyInvests.MyCompanyInvests.Remove(invest);
        if (Life.PlayerData.myCompanyType == CompanyType.GameCompany)
        {
            Life.StudioAccount.ThisMonth().investIncome += price;
        }
        else
        {
            Life.ShopAccount.Book(price, account => ref account.investIncome, report => ref report.otherIncome);
        }
        Life.CompanyAccount.RefreshFunds(price);
    }

    protected override void Lose()
    {
        Life.CompanyInvests.MyCompanyInvests.Remove(invest);
        Life.ChangePlayerPro(new StatChange(Pressure: PressureOfRuin));
    }

    protected override void MarkFailed(bool paidCash)
    {
        invest.status = InvestState.SaleFailed;
        IsOver = !paidCash;
    }

    protected override void GiveUp() => invest.status = InvestState.SaleFailed;
}
