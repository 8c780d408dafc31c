using LanternStreet.Game.Finance.Invest;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>What an investment costs, pays and can be sold for. The same lines stand wherever the player can buy one.</summary>
sealed class InvestTermsView : Column
{
    /// <param name="game">The stage.</param>
    /// <param name="invest">What the player would own.</param>
    /// <param name="otherCosts">What the purchase costs besides its price.</param>
    public InvestTermsView(GameStage game, MyInvest invest, params IEnumerable<Chip> otherCosts) : base(Gap.Tight)
    {
        var sale = new PersonalSale(game.DataManager, invest);
        var priceLine = AddChild(LineOf([PriceChip(game, sale.Cost), .. otherCosts]));
        if (sale.IsTripleOfferFreeTomorrow)
        {
            var price = string.Format(game.Text(Txt.SoldTomorrow), sale.PriceOf(SaleOutcome.TripleOffer));
            Add(LineOf([new Badge(game.Text(Txt.BeginnersLuck), Theme.Gold), new Chip(price, Theme.Good, "coin")]));
            return;
        }
        var dividend = game.DataManager.Investments.DividendOf(invest);
        if (dividend != null)
            priceLine.Add(new Chip(string.Format(game.Text(Txt.Dividend), dividend, sale.Row.rewardDay), Theme.Good, "coin"));

        // Nobody has to sell what pays and needs no buyer. Its sale is explained when it can begin.
        var isForKeeping = dividend != null && sale.IsFailureFinal;
        if (isForKeeping) Add(new Label(game.Text(Txt.PaysWhileKept), TextStyle.Note));
        else Add(new SaleEndingsView(game, sale, InvestmentSale.FullLossOf(SaleOutcome.LargeLoss)));
        Add(new Label(InvestTermsText.WhenForSale(game, sale.Row.sellType, sale.Row.sellDay), TextStyle.Note));
    }

    /// <summary>A price, beside the cash that the player has.</summary>
    public static Chip PriceChip(GameStage game, long price) =>
        new(string.Format(game.Text(Txt.Price), price, game.PlayerData.money), Theme.Price, "coin");

    /// <summary>What a sale can bring and cost today.</summary>
    public static Element OfSale(GameStage game, PersonalSale sale) => sale.IsTripleOfferFree
        ? LineOf([new Chip($"+{sale.PriceOf(SaleOutcome.TripleOffer):#,0}", Theme.Good, "coin")])
        : new SaleEndingsView(game, sale, sale.LossOf(SaleOutcome.LargeLoss));

    static Flow LineOf(IEnumerable<Element> marks) => new Flow(Gap.Tight).WithChildren(marks);

    static class Txt
    {
        /// <summary>{0} is the price, and {1} the player's cash.</summary>
        public const int Price = 754896;

        /// <summary>{0} is a dividend, and {1} the number of days between two.</summary>
        public const int Dividend = 754897;

        public const int SoldTomorrow = 754901;
        public const int BeginnersLuck = 754945;
        public const int PaysWhileKept = 754946;
    }
}
