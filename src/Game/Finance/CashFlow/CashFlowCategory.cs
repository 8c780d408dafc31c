namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>A category of income or outlay in the account book.</summary>
/// <param name="NameId">The id of the text with its name.</param>
/// <param name="Icon">The name of its icon.</param>
/// <param name="AmountIn">Reads its amount from the record of a day or a week.</param>
public sealed record CashFlowCategory(int NameId, string Icon, Func<MoneyFlu, long> AmountIn)
{
    public static readonly CashFlowCategory[] Income =
    [
        new(Txt.Wages, "case", flow => flow.pay),
        new(Txt.Dividends, "percent", flow => flow.investBonus),
        new(Txt.InvestmentsSold, "rise", flow => flow.investIncome),
        new(Txt.BankInterest, "piggy", flow => flow.bankRest),
        new(Txt.Shares, "chart", flow => flow.stock),
        new(Txt.Games, "pad", flow => flow.game),
        new(Txt.Writing, "pen", flow => flow.write),
        new(Txt.Typing, "laptop", flow => flow.typing),
        new(Txt.Loans, "bank", flow => flow.borrow),
        new(Txt.Stall, "lantern", flow => flow.stall),
        new(Txt.TaskRewards, "check", flow => flow.taskReward),
        new(Txt.Windfalls, "gift", flow => flow.windfall),
    ];

    public static readonly CashFlowCategory[] Outlay =
    [
        new(Txt.Housing, "home", flow => flow.rent),
        new(Txt.Living, "bus", flow => flow.lifeCost),
        new(Txt.Food, "noodles", flow => flow.foodCost),
        new(Txt.Internet, "globe", flow => flow.internetCost),
        new(Txt.Phone, "phone", flow => flow.phoneCost),
        new(Txt.Repayments, "bank", flow => flow.payBack),
        new(Txt.Investments, "rise", flow => flow.investCost),
        new(Txt.Shares, "chart", flow => flow.stockCost),
        new(Txt.Studies, "cap", flow => flow.studyCost),
        new(Txt.Library, "book", flow => flow.libraryCost),
        new(Txt.Cinema, "film", flow => flow.cinemaCost),
        new(Txt.Gym, "dumb", flow => flow.gymCost),
        new(Txt.NetCafe, "screen", flow => flow.netBarCost),
        new(Txt.Travel, "plane", flow => flow.travelCost),
        new(Txt.Cafe, "mug", flow => flow.coffeeCost),
        new(Txt.Shopping, "bag", flow => flow.shopCost),
        new(Txt.Hospital, "cross", flow => flow.hospitalCost),
        new(Txt.Bar, "soda", flow => flow.barCost),
        new(Txt.Newspaper, "news", flow => flow.newspaperCost),
        new(Txt.Friends, "heart", flow => flow.friendCost),
        new(Txt.Mishaps, "warn", flow => flow.mishapCost),
    ];

    public static List<CashFlowLine> IncomeLines(MoneyFlu flow) => LinesOf(Income, flow, flow.income);

    public static List<CashFlowLine> OutlayLines(MoneyFlu flow) => LinesOf(Outlay, flow, flow.outlay);

    /// <summary>The categories that are not 0, largest first. Any rest of the total follows in a line "Other".</summary>
    static List<CashFlowLine> LinesOf(CashFlowCategory[] categories, MoneyFlu flow, long total)
    {
        var lines = categories
            .Select(category => new CashFlowLine(category, category.AmountIn(flow)))
            .Where(line => line.Amount > 0)
            .OrderByDescending(line => line.Amount)
            .ToList();
        var rest = total - lines.Sum(line => line.Amount);
        if (rest > 0) lines.Add(new CashFlowLine(new CashFlowCategory(Txt.Other, "coin", _ => rest), rest));
        return lines;
    }

    static class Txt
    {
        public const int Wages = 11253;
        public const int Dividends = 11254;
        public const int InvestmentsSold = 11255;
        public const int BankInterest = 11256;
        public const int Shares = 11257;
        public const int Games = 11258;
        public const int Writing = 11259;
        public const int Typing = 11260;
        public const int Loans = 11261;
        public const int Stall = 11262;
        public const int Other = 11263;
        public const int Housing = 11264;
        public const int Living = 11265;
        public const int Food = 11266;
        public const int Internet = 11267;
        public const int Phone = 11268;
        public const int Repayments = 11269;
        public const int Investments = 11270;
        public const int Studies = 11271;
        public const int Library = 11272;
        public const int Cinema = 11273;
        public const int Gym = 11274;
        public const int NetCafe = 11275;
        public const int Travel = 11276;
        public const int Cafe = 11277;
        public const int Shopping = 11278;
        public const int Hospital = 11279;
        public const int Bar = 11280;
        public const int Friends = 742000;
        public const int TaskRewards = 750000;
        public const int Windfalls = 750001;
        public const int Mishaps = 750002;
        public const int Newspaper = 750007;
    }
}

/// <summary>The amount of one category in a day or a week.</summary>
public sealed record CashFlowLine(CashFlowCategory Category, long Amount);
