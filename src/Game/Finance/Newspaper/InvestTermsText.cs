using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>Says what an investment would cost, earn and risk, before the player pays for it.</summary>
static class InvestTermsText
{
    /// <summary>What the player would own after accepting today's offer.</summary>
    public static MyInvest OfToday(GameStage game, Core.Data.Invest offer) =>
        new() { id = offer.id, cost = game.DataManager.Newspaper.OfferAmount };

    /// <summary>The earnings and the risk of what the player would own, in short sentences.</summary>
    public static string InShort(GameStage game, MyInvest invest)
    {
        var sale = new PersonalSale(game.DataManager, invest);
        var average = Average(sale);
        var worst = WorstOf(game, sale);
        return game.DataManager.Investments.DividendOf(invest) is { } dividend
            ? string.Format(game.Text(Txt.ShortWithDividend), sale.Row.rewardDay, dividend, average, worst)
            : string.Format(game.Text(Txt.ShortWithoutDividend), average, worst);
    }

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

    /// <summary>How the investment in today's newspaper earns money.</summary>
    public static string Earnings(GameStage game, MyInvest offer) => game.DataManager.Investments.DividendOf(offer) is { } dividend
        ? string.Format(game.Text(Txt.TermsWithDividend), game.DataManager.Investments.RowOf(offer).rewardDay, $"{dividend:#,0}")
        : game.Text(Txt.TermsWithoutDividend);

    /// <summary>What a later sale brings at best and on average, and what it costs at worst.</summary>
    public static string Risk(GameStage game, MyInvest invest)
    {
        var sale = new PersonalSale(game.DataManager, invest);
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

    static string Average(PersonalSale sale) => $"{sale.LaterAverageGain:+#,0;−#,0;0}";

    static class Txt
    {
        public const int NeedsTip = 15079;
        public const int NeedsTipOnce = 15080;
        public const int ReadyInDays = 15081;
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
