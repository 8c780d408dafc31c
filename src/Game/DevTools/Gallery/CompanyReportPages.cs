using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.GameCompany;

namespace LanternStreet.Game.DevTools;

/// <summary>The tasks and the reports of the player's company.</summary>
sealed class CompanyReportPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("company-tasks", Office, game => new CompanyTaskPanel(game)),
        new("company-finance", Office, game => new ReportPanel(game)),
        new("company-owners", Office, game => new ReportPanel(game) { Page = 1 }),
        new("company-owners-listed", ListedOffice, game => new ReportPanel(game) { Page = 1 }),
        new("company-games", Office, ShowGames),
        new("company-investments", Office, game => new ReportPanel(game) { Page = 2 }),
        new("company-sale", Office, SellInvestment),
    ];

    static InvestSellPanel SellInvestment(GameStage game) =>
        new(game, new CompanySale(game.DataManager, game.DataManager.CompanyInvests.Held[0]));

    static ReportPanel ShowGames(GameStage game)
    {
        var report = StudioScene.CreateReport(game);
        report.Page = 2;
        return report;
    }

    static StudioScene Office(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        var life = game.DataManager;
        life.InitCompanyTask();
        life.PlayerData.myCompanyTasks[0].status = CompanyTaskStatus.Claimed;
        AddAccounts(life, company);
        company.shareHoldings = SampleOwners.Create();
        company.MyCompanyInvests =
            [new() { id = 10002, daysLimit = 12 }, new() { id = 10005 }, new() { id = 10003, status = InvestState.SaleFailed }];
        return new StudioScene(game);
    }

    static StudioScene ListedOffice(GameStage game)
    {
        game.PlayerData.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceFluxs = [12, 15], PriceRealTime = 21 });
        game.PlayerData.myStocks.Add(new MyStock { id = StockId.OwnCompany, holdings = 300 });
        return Office(game);
    }

    static void AddAccounts(DataManager life, GameCompanyBase company)
    {
        life.StudioAccount.InitGameCompanyFundFlus();
        company.agedFundFlus = [new() { gameIncome = 9_400_000, staffCost = 3_100_000 }];
        (company.FundFlus[0].gameIncome, company.FundFlus[1].gameIncome) = (5_218_400, 7_904_650);
        (company.FundFlus[0].staffCost, company.FundFlus[1].staffCost) = (812_000, 812_000);
        (company.FundFlus[0].devCost, company.FundFlus[1].devCost) = (640_000, 220_000);
        (company.FundFlus[0].adCost, company.FundFlus[0].rentCost) = (150_000, 480_000);
        (company.FundFlus[1].awardIncome, company.FundFlus[1].investIncome) = (50_000, 1_200_000);
        company.FundFlus[1].otherIncome = company.FundFlus[1].investorFunds = 2_500_000;
    }
}
