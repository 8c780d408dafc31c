using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>Says what an investment would cost, earn and risk, before the player pays for it.</summary>
static class InvestTermsText
{
    /// <summary>What the player would own after accepting today's offer.</summary>
    public static MyInvest OfToday(GameStage game, Core.Data.Invest offer) =>
        new() { id = offer.id, cost = game.DataManager.Newspaper.OfferAmount };

    /// <summary>The earnings and the risk in two short sentences.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="invest">What the player would own.</param>
    /// <param name="isLater">Whether it can only be sold on a later day, when the player may carry more cash.</param>
    public static string InShort(GameStage game, MyInvest invest, bool isLater = false)
    {
        var sale = new PersonalSale(game.DataManager, invest);
        var average = Average(sale, isLater);
        return game.DataManager.Investments.DividendOf(invest) is { } dividend
            ? string.Format(game.Text(Txt.ShortWithDividend), sale.Row.rewardDay, dividend, average, WorstOf(game, sale))
            : string.Format(game.Text(Txt.ShortWithoutDividend), average, WorstOf(game, sale));
    }

    /// <summary>How the investment in today's newspaper earns money.</summary>
    public static string Earnings(GameStage game, MyInvest offer) => game.DataManager.Investments.DividendOf(offer) is { } dividend
        ? string.Format(game.Text(Txt.TermsWithDividend), game.DataManager.Investments.RowOf(offer).rewardDay, $"{dividend:#,0}")
        : game.Text(Txt.TermsWithoutDividend);

    /// <summary>What a sale brings at best and on average, and what it costs at worst.</summary>
    /// <inheritdoc cref="InShort"/>
    public static string Risk(GameStage game, MyInvest invest, bool isLater = false)
    {
        var sale = new PersonalSale(game.DataManager, invest);
        return string.Format(game.Text(Txt.Risks), Average(sale, isLater), WorstOf(game, sale));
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

    static string Average(PersonalSale sale, bool isLater) =>
        $"{(isLater ? sale.LaterAverageGain : sale.AverageGain):+#,0;−#,0;0}";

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
