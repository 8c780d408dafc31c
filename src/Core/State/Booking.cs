namespace LanternStreet.Core.State;

/// <summary>A line of the cash flow (<see cref="MoneyFlu"/>) under which an amount is booked.</summary>
public enum Booking
{
    // Income.
    Wages,
    InvestmentSale,
    InvestmentPayout,
    Interest,
    Stocks,
    GameWinnings,
    Writing,
    Typing,
    Loan,
    Stall,
    TaskReward,

    /// <summary>Money from a story, an event card or a friend.</summary>
    Windfall,

    // Expenses.
    Rent,
    Living,
    Internet,
    Phone,
    PayBack,
    Investment,

    /// <summary>Shares that are bought, and the account for them.</summary>
    SharePurchase,
    Food,
    Study,
    Library,
    Cinema,

    /// <summary>The gym, and the boxing ring behind the travel club.</summary>
    Gym,
    NetCafe,
    Travel,
    Cafe,
    Shop,
    Hospital,
    Bar,
    Newspaper,

    /// <summary>Treats, dates, and the stakes of games with friends.</summary>
    Friends,

    /// <summary>Money that a story or an event card takes.</summary>
    Mishap,
}
