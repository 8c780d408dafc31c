using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Homes and money.</summary>
sealed class FinancePages : IGalleryPageSet
{
    const int HouseTicket = 8;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("agent-first", stage => Visit(stage, FirstDayStep.FindRoom, home: 0)),
        new("agent", stage => Visit(stage, FirstDayStep.Over, home: 2)),
        new("radar-first", stage => Street(stage, FirstDayStep.SeeAttributes), stage => new RadarPanel(stage)),
        new("radar", stage => Street(stage, FirstDayStep.Over), stage => new RadarPanel(stage, company: 2)),
        new("account-book", stage => Street(stage, FirstDayStep.Over), stage => new WeekCashFlowPanel(stage, Week(stage))),
        new("bank", stage => Bank(stage, saved: 12_400, weeks: 0)),
        new("bank-loan", stage => Bank(stage, saved: 860, weeks: 6)),
        new("bank-first", stage => Bank(stage, saved: 0, weeks: 0, credit: 45)),
        new("tower", stage => Tower(stage, floor: 1, worksThere: true)),
        new("tower-kites", stage => Tower(stage, floor: 5, worksThere: false)),
        new("tower-machine", stage => Tower(stage, floor: 1, worksThere: false), stage => new CompanyMarket(stage)),
        new("investments", stage => Street(stage, FirstDayStep.Over), Investments),
        new("investments-none", stage => Street(stage, FirstDayStep.Over), NoInvestments),
    ];

    static InvestPanel Investments(GameStage stage)
    {
        stage.PlayerData.myInvests.Clear();
        foreach (var id in new[] { 10001, 10002, 10008, 10003, 20001, 30001 }) stage.DataManager.AddInvest(id, 0);
        stage.PlayerData.myInvests[^1].sellDays = 0;
        return new InvestPanel(stage);
    }

    static InvestPanel NoInvestments(GameStage stage)
    {
        stage.PlayerData.myInvests.Clear();
        return new InvestPanel(stage);
    }

    static MoneyFlu Week(GameStage stage)
    {
        var life = stage.PlayerData;
        life.bankAccount = 12_400;
        life.bankLoan = 3_000;
        MoneyFlu week = new()
        {
            date = stage.DataManager.SetMoneyFluDate(life.month),
            income = 2_480,
            pay = 1_500,
            investBonus = 240,
            game = 460,
            stall = 180,
            outlay = 1_652,
            rent = 600,
            lifeCost = 58,
            foodCost = 210,
            coffeeCost = 84,
            studyCost = 300,
            shopCost = 190,
        };
        life.moneyFluList = [new MoneyFlu { date = week.date, outlay = 300, rent = 300 }, week];
        return week;
    }

    static MapScene Tower(GameStage stage, int floor, bool worksThere)
    {
        const int express = 27;
        var life = stage.PlayerData;
        life.money = 860;
        life.isEmployee = worksThere;
        life.job = worksThere ? stage.GameData.AllJobs.Find(express) : null;
        var street = Street(stage, FirstDayStep.Over);
        new CompanyPanel(stage, floor).Open();
        return street;
    }

    static MapScene Bank(GameStage stage, long saved, int weeks, int credit = 85)
    {
        var life = stage.PlayerData;
        life.money = 3_260;
        life.bankAccount = saved;
        life.credit = credit;
        life.isEmployee = true;
        life.job = stage.GameData.AllJobs[0];
        if (weeks > 0)
        {
            var term = LoanTurn.All[1];
            life.bankLoan = 6_000;
            life.bankLoanTurn = weeks;
            life.bankLoanEachTurn = term.EachTurn(6_000);
            life.bankLoanDelayTimes = 1;
        }
        var street = Street(stage, FirstDayStep.Over);
        new BankPanel(stage).Open();
        return street;
    }

    static MapScene Visit(GameStage stage, FirstDayStep step, int home)
    {
        var life = stage.PlayerData;
        life.money = step == 0 ? 260_000 : 2_000;
        life.hasHome = home > 1;
        life.rentHome = home == 1;
        life.myHouse.id = home;
        var street = Street(stage, step);
        stage.DataManager.AddProp2(HouseTicket, 1 - stage.DataManager.getProp2NumById(HouseTicket));
        new AgentPanel(stage).Open();
        return street;
    }

    static MapScene Street(GameStage stage, FirstDayStep step)
    {
        var life = stage.PlayerData;
        life.gameStatus = step;
        life.point = 60;
        (life.leader, life.social, life.foresight, life.passion, life.iq) =
            step == 0 ? (430, 610, 380, 520, 900) : (104, 132, 110, 118, 126);
        return new MapScene(stage);
    }
}
