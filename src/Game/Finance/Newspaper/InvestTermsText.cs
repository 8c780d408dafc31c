using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>Says what today's offer would cost, earn and risk.</summary>
static class InvestTermsText
{
    /// <summary>The earnings and the risk in two short sentences, for the newspaper.</summary>
    public static string InShort(GameStage game, Core.Data.Invest offer)
    {
        var sale = SaleOf(game, offer);
        return DividendOf(game, offer) is { } dividend
            ? string.Format(game.Text(Txt.ShortWithDividend), offer.rewardDay, dividend, Average(sale), WorstOf(game, sale))
            : string.Format(game.Text(Txt.ShortWithoutDividend), Average(sale), WorstOf(game, sale));
    }

    /// <summary>How the investment earns money.</summary>
    public static string Earnings(GameStage game, Core.Data.Invest offer) => DividendOf(game, offer) is { } dividend
        ? string.Format(game.Text(Txt.TermsWithDividend), offer.rewardDay, $"{dividend:#,0}")
        : game.Text(Txt.TermsWithoutDividend);

    /// <summary>What a sale brings at best and on average, and what it costs at worst.</summary>
    public static string Risk(GameStage game, Core.Data.Invest offer)
    {
        var sale = SaleOf(game, offer);
        return string.Format(game.Text(Txt.Risks), Average(sale), WorstOf(game, sale));
    }

    /// <summary>What a spin of the roulette costs at worst. The same sentence wherever the player buys or sells.</summary>
    public static string WorstOf(GameStage game, PersonalSale sale) =>
        string.Format(game.Text(Txt.Worst), $"{sale.Cost:#,0}", $"{InvestmentSale.LargeLossAmount:#,0}");

    /// <summary>The time and the energy that a visit takes, whatever the player decides.</summary>
    public static Chip[] CostsOfVisit(GameStage game, Core.Data.Invest offer) =>
        Costs(game, NewspaperRules.HoursOfDeal, offer.costEnergy);

    public static Chip[] Costs(GameStage game, int hours, int energy, int pressure = 0) =>
    [
        DurationText.HoursChip(game, hours),
        .. EffectCaption.ForVitals(game, -energy, health: 0, pressure).Select(caption => caption.ToChip()),
    ];

    static string Average(PersonalSale sale) => $"{sale.AverageGain:+#,0;−#,0;0}";

    static int? DividendOf(GameStage game, Core.Data.Invest offer) => game.DataManager.Investments.DividendOf(SampleOf(game, offer));

    static PersonalSale SaleOf(GameStage game, Core.Data.Invest offer) => new(game.DataManager, SampleOf(game, offer));

    static MyInvest SampleOf(GameStage game, Core.Data.Invest offer) =>
        new() { id = offer.id, cost = game.DataManager.Newspaper.OfferAmount };

    static class Txt
    {
        public const int TermsWithDividend = 752012;
        public const int TermsWithoutDividend = 752013;

        /// <summary>{0} is what a spin brings on average, and {1} is <see cref="Worst"/>.</summary>
        public const int Risks = 752019;

        /// <summary>{0} is the amount invested, and {1} the highest damages.</summary>
        public const int Worst = 752023;

        /// <summary>{0} is the number of days between two dividends, {1} a dividend, and {2} and {3} are like {0} and {1} of the other.</summary>
        public const int ShortWithDividend = 754830;
        public const int ShortWithoutDividend = 754831;
    }
}
