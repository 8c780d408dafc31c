namespace LanternStreet.Core.Events;

/// <summary>What a step asks of the player at its last line.</summary>
public abstract record EventPrompt;

/// <summary>A choice, made with <see cref="EventPlayer.Answer"/>.</summary>
/// <param name="TextIds">The text of each answer.</param>
public sealed record AnswerPrompt(IReadOnlyList<int> TextIds) : EventPrompt
{
    /// <summary>Whether the texts are rows of GameCommon instead of CommonContent.</summary>
    internal bool UsesGameCommon { get; init; }

    /// <summary>What the first answer buys, or null.</summary>
    public EventOffer? Offer { get; init; }

    /// <summary>
    /// The funds with which the next larger office is offered if this one is declined, or 0 if none is. Null if no office is offered.
    /// </summary>
    public long? FundsForNextOffice { get; init; }

    /// <summary>Whether an answer would leave the online shop too little for the salaries that are due.</summary>
    public bool CostsSalaries { get; init; }

    /// <summary>The days for which the player stays away from home if the first answer is given, or 0.</summary>
    public int DaysAway { get; init; }

    /// <summary>The most hours that an answer takes, or 0.</summary>
    public int Hours { get; init; }

    /// <summary>The share of the game company that the first answer sells, in percent, or 0.</summary>
    public int ShareForSale { get; init; }

    /// <summary>The colleagues whom the answers bring into the game company, as rows of the table Staff.</summary>
    public IReadOnlyList<Staff> NewStaff { get; init; } = [];

    /// <summary>The index of the answer that needs a sponsor's clip, or null.</summary>
    public int? ClipAnswer { get; init; }

    /// <summary>The texts of the answers in the player's language.</summary>
    public IEnumerable<string> CaptionsFrom(DataManager life) =>
        TextIds.Select(id => UsesGameCommon ? life.GetGameCommonById(id) : life.GetCommonContentById(id));
}

/// <summary>The name of the player's future company, given with <see cref="EventPlayer.EnterName"/>.</summary>
public sealed record NamePrompt : EventPrompt;

/// <summary>A mini-game, whose result goes to <see cref="EventPlayer.FinishGame"/>.</summary>
/// <param name="Condition">Names the game in <c>para1</c>, and its difficulty in <c>para2</c>.</param>
public sealed record GamePrompt(Condition Condition) : EventPrompt;

/// <summary>The contest for the bill. Its result goes to <see cref="EventPlayer.FinishGame"/>: 1 won, 0 lost.</summary>
public sealed record BillPrompt : EventPrompt;

/// <summary>An order for the office fridge, placed with <see cref="EventPlayer.Order"/>. <see cref="FridgeRules"/> has its limits.</summary>
public sealed record OrderPrompt : EventPrompt;

/// <summary>An investment or an insurance for sale. The player chooses the price, unless both limits are equal.</summary>
/// <param name="InvestId">The row of the table Invest; 0 for the insurance.</param>
/// <param name="MinPrice">The lowest price.</param>
/// <param name="MaxPrice">The highest price.</param>
public sealed record EventOffer(int InvestId, int MinPrice, int MaxPrice)
{
    public const int PriceStep = 100;
    public const int InsuranceDays = 14;
    public const int InsurancePayoutFactor = 10;

    public bool IsInsurance => InvestId == 0;

    /// <summary>The price that is charged when the player has chosen an amount.</summary>
    public int PriceOf(int amount) => Math.Clamp(amount / PriceStep * PriceStep, MinPrice, MaxPrice);
}
