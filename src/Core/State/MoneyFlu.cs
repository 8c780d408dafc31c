using System.Text.Json.Serialization;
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
    public int stockCost;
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

    /// <summary>What was spent on investments and shares. The player still owns something for it.</summary>
    [JsonIgnore]
    public long Invested => (long)investCost + stockCost;

    /// <summary>Adds an amount to one line. The totals do not change.</summary>
    internal void Add(Booking line, long amount)
    {
        switch (line)
        {
            case Booking.Wages: Total.Add(ref pay, amount); break;
            case Booking.InvestmentSale: Total.Add(ref investIncome, amount); break;
            case Booking.InvestmentPayout: Total.Add(ref investBonus, amount); break;
            case Booking.Interest: bankRest += amount; break;
            case Booking.Stocks: Total.Add(ref stock, amount); break;
            case Booking.GameWinnings: Total.Add(ref game, amount); break;
            case Booking.Writing: Total.Add(ref write, amount); break;
            case Booking.Typing: Total.Add(ref typing, amount); break;
            case Booking.Loan: Total.Add(ref borrow, amount); break;
            case Booking.Stall: Total.Add(ref stall, amount); break;
            case Booking.TaskReward: taskReward += amount; break;
            case Booking.Windfall: windfall += amount; break;
            case Booking.Rent: Total.Add(ref rent, amount); break;
            case Booking.Living: Total.Add(ref lifeCost, amount); break;
            case Booking.Internet: Total.Add(ref internetCost, amount); break;
            case Booking.Phone: Total.Add(ref phoneCost, amount); break;
            case Booking.PayBack: Total.Add(ref payBack, amount); break;
            case Booking.Investment: Total.Add(ref investCost, amount); break;
            case Booking.SharePurchase: Total.Add(ref stockCost, amount); break;
            case Booking.Food: Total.Add(ref foodCost, amount); break;
            case Booking.Study: Total.Add(ref studyCost, amount); break;
            case Booking.Library: Total.Add(ref libraryCost, amount); break;
            case Booking.Cinema: Total.Add(ref cinemaCost, amount); break;
            case Booking.Gym: Total.Add(ref gymCost, amount); break;
            case Booking.NetCafe: Total.Add(ref netBarCost, amount); break;
            case Booking.Travel: Total.Add(ref travelCost, amount); break;
            case Booking.Cafe: Total.Add(ref coffeeCost, amount); break;
            case Booking.Shop: Total.Add(ref shopCost, amount); break;
            case Booking.Hospital: Total.Add(ref hospitalCost, amount); break;
            case Booking.Bar: Total.Add(ref barCost, amount); break;
            case Booking.Newspaper: Total.Add(ref newspaperCost, amount); break;
            case Booking.Friends: friendCost += amount; break;
            case Booking.Mishap: mishapCost += amount; break;
            default: throw new ArgumentOutOfRangeException(nameof(line), line, null);
        }
    }
}
