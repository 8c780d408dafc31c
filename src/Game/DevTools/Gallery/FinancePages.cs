using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The estate agent, the bank, the office tower, investments and the attribute chart.</summary>
sealed class FinancePages : IGalleryPageSet
{
    // Rows of the table Invest.
    static readonly int[] SampleInvestments = [10001, 10002, 10008, 10003, 20001, 30001];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("agent-first", game => EstateAgent(game, FirstDayStep.FindRoom, home: 0)),
        new("agent", game => EstateAgent(game, FirstDayStep.Over, home: 2)),
        new("agent-rented", game => EstateAgent(game, FirstDayStep.Over, home: 1)),
        new("agent-next", AgentWithNextHome),
        new("agent-deal", AgentDeal),
        new("radar-first", game => Street(game, FirstDayStep.SeeAttributes), game => new RadarPanel(game)),
        new("radar", game => Street(game, FirstDayStep.Over), game => new RadarPanel(game, company: 2)),
        new("radar-promotion", game => Street(game, FirstDayStep.Over), game =>
        {
            game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
            return new RadarPanel(game);
        }),
        new("account-book", game => Street(game, FirstDayStep.Over), game => new WeekCashFlowPanel(game, SampleWeek(game))),
        new("day-report", game => Street(game, FirstDayStep.Over), DayReport),
        new("day-report-shop-owner", game => Street(game, FirstDayStep.Over), game =>
        {
            game.PlayerData.myCompanyType = CompanyType.OnlineShop;
            return DayReport(game);
        }),
        new("bank", game => Bank(game, saved: 12_400, weeks: 0)),
        new("bank-loan", game => Bank(game, saved: 860, weeks: 6)),
        new("bank-loan-poor", game => Bank(game, saved: 0, weeks: 12, money: 40)),
        new("bank-first", game => Bank(game, saved: 0, weeks: 0, credit: 45)),
        new("tower", game => Tower(game, worksThere: true)),
        new("tower-kites", game => Tower(game, worksThere: true, inSecondRoom: true)),
        new("tower-machine", game => Tower(game, worksThere: false), game => new CompanyMarket(game)),
        new("investments", game => Street(game, FirstDayStep.Over), Investments),
        new("investments-tip", game => Street(game, FirstDayStep.Over), InvestmentsWithBuyer),
        new("investments-tip-question", game => Street(game, FirstDayStep.Over), game =>
        {
            var panel = InvestmentsWithBuyer(game);
            panel.After(0, () => ((Button)panel.Find("invest.sell")!).Pressed!());
            return panel;
        }),
        new("investments-buyer", game => Street(game, FirstDayStep.Over), BuyerOfOne),
        new("investments-none", game => Street(game, FirstDayStep.Over), NoInvestments),
    ];

    static InvestPanel Investments(GameStage game)
    {
        game.PlayerData.myInvests.Clear();
        foreach (var id in SampleInvestments) game.DataManager.AddInvest(id, 0);
        game.PlayerData.myInvests[^1].sellDays = 0;
        return new InvestPanel(game);
    }

    /// <summary>The list for a buyer from the newspaper who wants one investment.</summary>
    static InvestPanel BuyerOfOne(GameStage game)
    {
        game.PlayerData.myInvests.Clear();
        game.DataManager.AddInvest(SampleInvestments[0], 0);
        return new InvestPanel(game, [SampleInvestments[0]]);
    }

    /// <summary>A day on which the newspaper names a buyer for one of them.</summary>
    static InvestPanel InvestmentsWithBuyer(GameStage game)
    {
        game.PlayerData.newsIds = [game.GameData.AllNews.First(news => news.InvestIdArray.Contains(InvestId.NoodleCart)
            && news.newsType == NewsType.SellingTip).newsId];
        return Investments(game);
    }

    static InvestPanel NoInvestments(GameStage game)
    {
        game.PlayerData.myInvests.Clear();
        return new InvestPanel(game);
    }

    static DayCashFlowPanel DayReport(GameStage game)
    {
        game.PlayerData.previousDayCashFlow = new MoneyFlu
        {
            income = 340,
            pay = 240,
            taskReward = 100,
            outlay = 551,
            lifeCost = 51,
            studyCost = 400,
            shopCost = 60,
            mishapCost = 40,
        };
        return new DayCashFlowPanel(game);
    }

    static MoneyFlu SampleWeek(GameStage game)
    {
        var player = game.PlayerData;
        player.bankAccount = 12_400;
        player.bankLoan = 3_000;
        player.hasHome = true;
        player.myHouse = new MyHouse { id = HouseId.RoomWithYard };
        player.ListedStocks = [new ListedStock { id = 1, PriceRealTime = 28 }];
        player.myStocks = [new MyStock { id = 1, holdings = 300 }];
        MoneyFlu week = new()
        {
            date = game.DataManager.SetMoneyFluDate(player.month),
            income = 2_480,
            pay = 1_500,
            investBonus = 240,
            game = 460,
            stall = 180,
            taskReward = 100,
            outlay = 1_652,
            rent = 600,
            lifeCost = 58,
            gymCost = 90,
            cinemaCost = 60,
            hospitalCost = 200,
            phoneCost = 70,
            coffeeCost = 84,
            studyCost = 300,
            shopCost = 190,
        };
        player.moneyFluList = [new MoneyFlu { date = week.date, outlay = 300, rent = 300 }, week];
        return week;
    }

    static MapScene Tower(GameStage game, bool worksThere, bool inSecondRoom = false)
    {
        var player = game.PlayerData;
        player.money = 860;
        player.isEmployee = worksThere;
        player.job = worksThere ? game.GameData.AllJobs.First(job => job.jobType == JobLine.GameStudio) with { } : null;
        var street = Street(game, FirstDayStep.Over);
        var panel = inSecondRoom ? new CompanyPanel(game, TowerFloor.All[0], ContactId.Recruiter) : new CompanyPanel(game);
        panel.Open();
        return street;
    }

    static MapScene Bank(GameStage game, long saved, int weeks, int credit = 85, int money = 3_260)
    {
        var player = game.PlayerData;
        player.money = money;
        player.bankAccount = saved;
        player.credit = credit;
        player.isEmployee = true;
        player.job = game.GameData.AllJobs[0] with { };
        if (weeks > 0)
        {
            var term = LoanTurn.All[1];
            player.bankLoan = 6_000;
            player.bankLoanTurn = weeks;
            player.bankLoanEachTurn = term.EachTurn(6_000);
            player.bankLoanDelayTimes = 1;
        }
        var street = Street(game, FirstDayStep.Over);
        new BankPanel(game).Open();
        return street;
    }

    static MapScene EstateAgent(GameStage game, FirstDayStep step, int home)
    {
        var player = game.PlayerData;
        player.money = step == FirstDayStep.Over ? 260_000 : 2_000;
        player.hasHome = home > 1;
        player.rentHome = home == 1;
        player.myHouse.id = home;
        var street = Street(game, step);
        game.DataManager.AddProp2(GoodsId.HouseTicket, 1 - game.DataManager.getProp2NumById(GoodsId.HouseTicket));
        new AgentPanel(game).Open();
        return street;
    }

    static MapScene AgentWithNextHome(GameStage game)
    {
        const int NextHomeCard = 2;
        var street = EstateAgent(game, FirstDayStep.Over, home: 2);
        game.Popups.Top!.Subtree().OfType<HomeCard>().ElementAt(NextHomeCard).Pressed!();
        return street;
    }

    static MapScene AgentDeal(GameStage game)
    {
        // So that the bill warns of spending more than was earned.
        game.PlayerData.dayCashFlow.income = 200;
        var street = AgentWithNextHome(game);
        game.Popups.Top!.Subtree().OfType<Button>().Single(button => button.Name == "agent.deal").Pressed!();
        return street;
    }

    static MapScene Street(GameStage game, FirstDayStep step)
    {
        var player = game.PlayerData;
        player.gameStatus = step;
        player.point = 60;
        var isFirstDay = step != FirstDayStep.Over;
        player.leader = isFirstDay ? 104 : 430;
        player.social = isFirstDay ? 132 : 610;
        player.foresight = isFirstDay ? 110 : 380;
        player.passion = isFirstDay ? 118 : 520;
        player.iq = isFirstDay ? 126 : 900;
        return new MapScene(game);
    }
}
