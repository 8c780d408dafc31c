namespace LanternStreet.Core.Finance;

/// <summary>What the player's personal investments are worth, what they pay, and when they can be sold.</summary>
public sealed class InvestmentRules(DataManager life)
{
    /// <summary>The <see cref="Invest.type"/> of the investments that pay a dividend every few days.</summary>
    const int PaysRegularly = 1;

    /// <summary>The share of its cost with which an investment counts among a week's assets.</summary>
    const float BookValueShare = .9f;

    PlayerData Player => life.PlayerData;

    /// <summary>The investments to list. One that is sold from the list is left out after its sale has failed.</summary>
    public IEnumerable<MyInvest> Listed => Player.myInvests
        .Where(invest => invest.state != InvestState.SaleFailed || RowOf(invest).sellType != InvestSellType.FromList);

    /// <summary>What the player has paid for all investments.</summary>
    public long TotalCost => Player.myInvests.Sum(invest => (long)invest.cost);

    /// <summary>The value of all investments in the weekly account book.</summary>
    public long BookValue => Player.myInvests.Sum(invest => (long)(invest.cost * BookValueShare));

    /// <summary>The table row of an investment; an empty row if the table has none.</summary>
    public Invest RowOf(MyInvest invest) => life.GameData.AllInvests.Find(invest.id) ?? new Invest();

    /// <summary>The amount of each dividend of an investment; null if it pays none.</summary>
    public int? DividendOf(MyInvest invest) =>
        RowOf(invest) is { type: PaysRegularly } row ? (int)((float)row.per * invest.cost) : null;

    public SaleStatus SaleStatusOf(MyInvest invest) => RowOf(invest).sellType switch
    {
        InvestSellType.NewspaperOnce when invest.state == InvestState.SaleFailed => SaleStatus.NoBuyer,
        InvestSellType.Newspaper or InvestSellType.NewspaperOnce => SaleStatus.WaitsForTip,
        _ => invest.sellDays > 0 ? SaleStatus.Maturing : SaleStatus.Ready,
    };

    /// <summary>Ends the guide to the first investment.</summary>
    public void EndGuide() => Player.FirstNewsInvest = 0;
}
