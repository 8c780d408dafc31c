using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>
/// The money of one day or week. Every booking adds to the running day and to the running week;
/// a line is a share of its total, not a second payment.
/// </summary>
public sealed class MoneyFlu
{
    public string date = ""; // the caption, in the language that was set when the record began
    public int month; // with weekOfMonth, gives the caption in any language; 0 in older saves
    public int weekOfMonth;
    public long income;
    public long outlay;

    // Income.
    public int pay;
    public int investIncome;
    public int investBonus;
    public long bankRest; // interest
    public int stock;
    public int game;
    public int write;
    public int typing;
    public int borrow;
    public int stall;
    public long taskReward;
    public long windfall;

    // Expenses.
    public int rent;
    public int lifeCost;
    public int internetCost;
    public int phoneCost;
    public int payBack;
    public int investCost;
    public int foodCost;
    public int studyCost;
    public int libraryCost;
    public int cinemaCost;
    public int gymCost;
    public int netBarCost;
    public int travelCost;
    public int coffeeCost;
    public int shopCost;
    public int hospitalCost;
    public int barCost;
    public int newspaperCost;
    public long friendCost;
    public long mishapCost;

    // Assets and debts at the end of the week.
    public long bankSave;
    public long stockSave;
    public int investSave;
    public int estate;
    public long company;
    public int bankBorrow;
    public int classmateBorrow;
    [Unread] public int companyBorrow;

    /// <summary>Adds an amount to one line. The totals do not change.</summary>
    internal void Add(Booking line, long amount)
    {
        switch (line)
        {
            case Booking.Wages: pay += (int)amount; break;
            case Booking.InvestmentSale: investIncome += (int)amount; break;
            case Booking.InvestmentPayout: investBonus += (int)amount; break;
            case Booking.Interest: bankRest += amount; break;
            case Booking.Stocks: stock += (int)amount; break;
            case Booking.GameWinnings: game += (int)amount; break;
            case Booking.Writing: write += (int)amount; break;
            case Booking.Typing: typing += (int)amount; break;
            case Booking.Loan: borrow += (int)amount; break;
            case Booking.Stall: stall += (int)amount; break;
            case Booking.TaskReward: taskReward += amount; break;
            case Booking.Windfall: windfall += amount; break;
            case Booking.Rent: rent += (int)amount; break;
            case Booking.Living: lifeCost += (int)amount; break;
            case Booking.Internet: internetCost += (int)amount; break;
            case Booking.Phone: phoneCost += (int)amount; break;
            case Booking.PayBack: payBack += (int)amount; break;
            case Booking.Investment: investCost += (int)amount; break;
            case Booking.Food: foodCost += (int)amount; break;
            case Booking.Study: studyCost += (int)amount; break;
            case Booking.Library: libraryCost += (int)amount; break;
            case Booking.Cinema: cinemaCost += (int)amount; break;
            case Booking.Gym: gymCost += (int)amount; break;
            case Booking.NetCafe: netBarCost += (int)amount; break;
            case Booking.Travel: travelCost += (int)amount; break;
            case Booking.Cafe: coffeeCost += (int)amount; break;
            case Booking.Shop: shopCost += (int)amount; break;
            case Booking.Hospital: hospitalCost += (int)amount; break;
            case Booking.Bar: barCost += (int)amount; break;
            case Booking.Newspaper: newspaperCost += (int)amount; break;
            case Booking.Friends: friendCost += amount; break;
            case Booking.Mishap: mishapCost += amount; break;
            default: throw new ArgumentOutOfRangeException(nameof(line), line, null);
        }
    }
}
