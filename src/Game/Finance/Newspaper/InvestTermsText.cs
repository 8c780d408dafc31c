using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>Says when an investment can be sold, and what the way to one costs.</summary>
static class InvestTermsText
{
    /// <summary>What the player would own after accepting today's offer.</summary>
    public static MyInvest OfToday(GameStage game, Core.Data.Invest offer) =>
        new() { id = offer.id, cost = game.DataManager.Newspaper.OfferAmount };

    /// <summary>When an investment can be sold.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="sellType">See <see cref="InvestSellType"/>.</param>
    /// <param name="days">The days that are left if it needs no buyer in the newspaper.</param>
    public static string WhenForSale(GameStage game, int sellType, int days) => sellType switch
    {
        InvestSellType.Newspaper => game.Text(Txt.NeedsTip),
        InvestSellType.NewspaperOnce => game.Text(Txt.NeedsTipOnce),
        _ => string.Format(game.Text(Txt.ReadyInDays), days),
    };

    /// <summary>The time and the energy that a visit takes, whatever the player decides.</summary>
    public static Chip[] CostsOfVisit(GameStage game, Core.Data.Invest offer) =>
        Costs(game, NewspaperRules.HoursOfDeal, offer.costEnergy);

    public static Chip[] Costs(GameStage game, int hours, int energy, int pressure = 0) =>
    [
        DurationText.HoursChip(game, hours),
        .. EffectCaption.ForVitals(game, -energy, health: 0, pressure).Select(caption => caption.ToChip()),
    ];

    static class Txt
    {
        public const int NeedsTip = 15079;
        public const int NeedsTipOnce = 15080;
        public const int ReadyInDays = 15081;
    }
}
