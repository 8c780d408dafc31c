namespace LanternStreet.Core.State;

/// <summary>
/// The money of one day or week. Every booking adds to the running day and to the running week;
/// a line is a share of its total, not a second payment.
/// </summary>
public sealed class MoneyFlu
{
    public string date = "";
    public long income;
    public long outlay;

    // Where it came from.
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

    // Where it went.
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

    // What was there when the week closed.
    public long bankSave;
    public int stockSave;
    public int investSave;
    public int estate;
    public int company;
    public int bankBorrow;
    public int classmateBorrow;
    public int companyBorrow;
}
