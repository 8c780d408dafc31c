namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>One line of the books: the text of its name, its icon, and what a record holds of it.</summary>
public sealed record CashLine(int Name, string Icon, Func<MoneyFlu, long> Of)
{
    const int Other = 11263;

    public static readonly CashLine[] Income =
    [
        new(11253, "case", flow => flow.pay),
        new(11254, "percent", flow => flow.investBonus),
        new(11255, "rise", flow => flow.investIncome),
        new(11256, "piggy", flow => flow.bankRest),
        new(11257, "chart", flow => flow.stock),
        new(11258, "pad", flow => flow.game),
        new(11259, "pen", flow => flow.write),
        new(11260, "laptop", flow => flow.typing),
        new(11261, "bank", flow => flow.borrow),
        new(11262, "lantern", flow => flow.stall),
    ];

    public static readonly CashLine[] Outlay =
    [
        new(11264, "home", flow => flow.rent),
        new(11265, "bus", flow => flow.lifeCost),
        new(11266, "noodles", flow => flow.foodCost),
        new(11267, "globe", flow => flow.internetCost),
        new(11268, "phone", flow => flow.phoneCost),
        new(11269, "bank", flow => flow.payBack),
        new(11270, "rise", flow => flow.investCost),
        new(11271, "cap", flow => flow.studyCost),
        new(11272, "book", flow => flow.libraryCost),
        new(11273, "film", flow => flow.cinemaCost),
        new(11274, "dumb", flow => flow.gymCost),
        new(11275, "screen", flow => flow.netBarCost),
        new(11276, "plane", flow => flow.travelCost),
        new(11277, "mug", flow => flow.coffeeCost),
        new(11278, "bag", flow => flow.shopCost),
        new(11279, "cross", flow => flow.hospitalCost),
        new(11280, "soda", flow => flow.barCost),
    ];

    /// <summary>The largest amounts, largest first. Whatever else the total holds stands in one last line.</summary>
    public static IEnumerable<(CashLine Line, long Amount)> Largest(CashLine[] lines, MoneyFlu flow, long total, int most)
    {
        var amounts = lines.Select(line => (Line: line, Amount: line.Of(flow))).Where(each => each.Amount > 0)
            .OrderByDescending(each => each.Amount).Take(most).ToList();
        var rest = total - amounts.Sum(each => each.Amount);
        if (rest > 0) amounts.Add((new CashLine(Other, "coin", _ => rest), rest));
        return amounts;
    }
}
