namespace LanternStreet.Core.Ecommerce;

/// <summary>The shop's financing rounds. Each is won on a wheel, on which every failed try adds winning cells.</summary>
public sealed class ShopFinancingRules(DataManager life)
{
    public const int WheelCells = 30;

    /// <summary>The unit of <see cref="BusinessCompanyBase.FinancingDailyOrders"/>.</summary>
    const int OrdersUnit = 10_000;

    /// <summary>The winning cells at each level.</summary>
    static readonly int[][] WinningCells =
    [
        [0],
        [0, 10, 20],
        [0, 5, 10, 15, 20],
        [0, 4, 9, 13, 18, 22, 26],
        [0, 3, 6, 9, 13, 16, 19, 23, 26],
        [0, 3, 6, 8, 11, 13, 16, 18, 21, 24, 27],
        [0, 2, 5, 7, 9, 12, 14, 17, 19, 22, 24, 26, 28],
    ];

    /// <summary>The cells between which a lost spin stops, at each level.</summary>
    static readonly (int First, int Last)[] LosingStops = [(1, 5), (1, 5), (1, 4), (1, 3), (10, 12), (1, 2), (3, 4)];

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The next round, or null if all are won.</summary>
    public FinancingRound? Next => FinancingRound.All.ElementAtOrDefault(Shop.FinancingProgress);

    /// <summary>The failed tries since the last round that was won. More do not count.</summary>
    public int Level => Shop.FinancingProLevel;

    /// <summary>Whether another failed try would add no winning cells.</summary>
    public bool IsChanceHighest => Level == WinningCells.Length - 1;

    /// <summary>Whether the next round is won, and the player can accept the money or decline.</summary>
    public bool HasOffer => Shop.hasInvestorOffer;

    /// <summary>The cells that win now. The chance of a spin is their part of <see cref="WheelCells"/>.</summary>
    public IReadOnlyList<int> CellsToWin => WinningCells[Level];

    /// <summary>The orders in a day that the next investor wants to have seen yesterday.</summary>
    public long RequiredOrders => Next == null ? 0 : (long)Shop.FinancingDailyOrders[Shop.FinancingProgress] * OrdersUnit;

    /// <summary>Whether the player can try the next round, or answer its investor.</summary>
    public bool CanMeetInvestor => HasOffer || (Next != null && HasEnoughOrders);

    /// <summary>
    /// The next round, if it can be tried now, but perhaps not after the next working day. The first round asks for no orders, so it
    /// can always wait.
    /// </summary>
    public FinancingRound? UrgentRound => !HasOffer && RequiredOrders > 0 && HasEnoughOrders ? Next : null;

    /// <summary>Whether an investor waits for an answer, or waits and the player does not know it yet.</summary>
    public bool HasNewInvestor => HasOffer || (CanMeetInvestor && Shop.visitedRound != Next!.Number);

    bool HasEnoughOrders => Shop.DailyOrders >= RequiredOrders;

    /// <summary>The BusinessCommon text that says why no round can be tried, or null.</summary>
    public string? RefusalOfRound()
    {
        if (Next == null) return life.GetBusinessContentById(BusinessCommonTxt.AllRoundsWon);
        if (HasEnoughOrders) return null;
        return ReplaceTextLogic_Financing(BusinessCommonTxt.TooFewOrders, Next.Number, RequiredOrders);
    }

    /// <summary>Remembers that the player knows of an investor who waits.</summary>
    public void VisitInvestor()
    {
        if (CanMeetInvestor) Shop.visitedRound = Next!.Number;
    }

    /// <summary>Turns the wheel. A win is an offer, which <see cref="Accept"/> or <see cref="Decline"/> answers.</summary>
    /// <returns>The cell on which the wheel stops.</returns>
    public int Spin()
    {
        if (RefusalOfRound() != null || HasOffer) return 0;
        var (first, last) = LosingStops[Level];
        Shop.hasInvestorOffer = life.Random.Next(WheelCells) < CellsToWin.Count;
        if (!HasOffer) Shop.FinancingProLevel = Math.Min(Level + 1, WinningCells.Length - 1);
        life.AutoSave();
        return HasOffer ? 0 : life.Random.Next(first, last + 1);
    }

    /// <summary>Takes the investor's money, for a part of the shop.</summary>
    public void Accept()
    {
        if (!HasOffer || Next is not { } round) return;
        Shop.hasInvestorOffer = false;
        Shop.FinancingProLevel = 0;
        Shop.FinancingProgress++;
        life.Shareholders.DilutedSharesLogicBase(round.InvestorId, round.Share);
        life.ShopAccount.Earn(round.Funds, account: null, report => ref report.financingIncome);
    }

    /// <summary>Sends the investor away. The round can be tried again.</summary>
    public void Decline() => Shop.hasInvestorOffer = false;

    string ReplaceTextLogic_Financing(int textId, int round, long orders) => life.GetBusinessContentById(textId)
        .Replace("XXX", $"{round}")
        .Replace("YYY", $"{orders:#,0}");

    static class BusinessCommonTxt
    {
        public const int TooFewOrders = 30001;
        public const int AllRoundsWon = 30007;
    }
}
