using System.Globalization;

namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>
    /// Fills the gaps that a writer left in a line. Its <c>textReplaceID</c> says with what: 0 a number, 1 the role's
    /// name, 2 its job, 3 last year's books of the game company, 4 and 5 a tenth and ten times that company's money,
    /// 6 what the online shop pays for a parcel. Any other line stays as it is.
    /// </summary>
    public string ReplaceTextLogic(int id, string str, int nums) => id switch
    {
        0 => str.Replace("XXX", Digits(nums)),
        1 => str.Replace("XXX", PlayerData.name),
        2 => str.Replace("XXX", PlayerData.job is { } job ? GetJobName(job) : GetCommonContentById(11173)),
        3 => FillGameCompanyYear(str),
        4 => str.Replace("XXX", (PlayerData.gameCompanyBase.funds * 0.1m).ToString("0.#", CultureInfo.InvariantCulture)),
        5 => str.Replace("XXX", Digits(PlayerData.gameCompanyBase.funds * 10)),
        6 => FillParcelPrices(str),
        _ => str,
    };

    /// <summary>Fills in two numbers.</summary>
    public string ReplaceTextLogic2(string str, int num1, int num2) =>
        str.Replace("XXX", Digits(num1)).Replace("YYY", Digits(num2));

    string FillGameCompanyYear(string str)
    {
        string[] gaps = ["AAA", "BBB", "CCC", "DDD", "EEE"];
        foreach (var (gap, value) in gaps.Zip(PlayerData.gameCompanyBase.agedInfo)) str = str.Replace(gap, Digits(value));
        return str;
    }

    // The price now, the orders a day that lower it, and the price then. At the best price both stay as they are.
    string FillParcelPrices(string str)
    {
        var company = PlayerData.businessCompanyBase;
        var level = company.ExpressOrders.Count(orders => company.LastDailyOrderCompleted >= orders);
        var next = Math.Min(level + 1, company.ExpressPrices.Length - 1);
        return str.Replace("XXX", Digits(company.ExpressPrices[level]))
            .Replace("YYY", Digits(company.ExpressOrders[next - 1]))
            .Replace("ZZZ", Digits(company.ExpressPrices[next]));
    }

    static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
}
