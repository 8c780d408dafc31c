using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Events;

/// <summary>The terms of an investment or an insurance, the player's cash, and a field for a free amount.</summary>
sealed class EventOfferView : Column
{
    const float IconSize = 56;
    const float FieldWidth = 620;

    readonly GameStage game;
    readonly EventOffer offer;
    readonly Label terms = new("", TextStyle.Body);

    /// <summary>Whether the player chooses the price.</summary>
    public bool HasChoice => offer.MinPrice < offer.MaxPrice;

    /// <summary>The price that the player has chosen.</summary>
    public int Amount { get; private set; }

    /// <summary>Called when the player has chosen another price.</summary>
    public Action? Changed { get; set; }

    /// <param name="game">The stage.</param>
    /// <param name="offer">What is for sale.</param>
    /// <param name="isNarrow">Puts the field below the terms, to fit a phone.</param>
    public EventOfferView(GameStage game, EventOffer offer, bool isNarrow) : base(Gap.Tight)
    {
        this.game = game;
        this.offer = offer;
        this.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

        // A click beside the field must not count as a click on the dialogue.
        Touchable = true;
        var name = offer.IsInsurance ? game.Text(Txt.Insurance) : game.DataManager.GetInvestName(offer.InvestId);
        var row = AddChild(new Row(Gap.Block)
        {
            isNarrow ? null : new IconTile(offer.IsInsurance ? "shield" : "plant", IconSize, Theme.Good),
            new Column { new Label(name, TextStyle.Body.Strong), terms }.Grow(),
        });
        SetAmount(SuggestedPrice());
        if (!HasChoice) return;

        var field = new AmountField(Amount, offer.MinPrice, offer.MaxPrice, EventOffer.PriceStep)
        {
            Name = "event.amount",
            HasOnlyWholeSteps = true,
            Changed = SetAmount,
        };
        if (isNarrow) Add(field);
        else row.Add(field.FixedWidth(FieldWidth));
    }

    void SetAmount(int amount)
    {
        Amount = offer.PriceOf(amount);
        var cash = game.PlayerData.money;
        var price = string.Format(game.Text(cash >= Amount ? Txt.Price : Txt.PriceTooHigh), Amount, cash, Amount - cash);
        terms.Text = string.Join('\n', new[] { Gain(), price, OverspendingWarning.Of(game, Amount) }.Where(line => line != null));
        Changed?.Invoke();
    }

    MyInvest InvestFor(int price) => new() { id = offer.InvestId, cost = price };

    /// <summary>The lowest price with which selling pays on average, if the player has the cash. Otherwise the lowest one.</summary>
    int SuggestedPrice()
    {
        if (offer.IsInsurance) return offer.MinPrice;
        for (var price = offer.MinPrice; price <= Math.Min(offer.MaxPrice, game.PlayerData.money); price += EventOffer.PriceStep)
        {
            if (new PersonalSale(game.DataManager, InvestFor(price)).LaterAverageGain > 0) return price;
        }
        return offer.MinPrice;
    }

    string Gain()
    {
        if (offer.IsInsurance)
            return string.Format(game.Text(Txt.Cover), EventOffer.InsuranceDays, Amount * EventOffer.InsurancePayoutFactor);
        var invest = InvestFor(Amount);
        var row = game.DataManager.Investments.RowOf(invest);
        return $"{InvestTermsText.WhenForSale(game, row.sellType, row.sellDay)}\n{InvestTermsText.InShort(game, invest)}";
    }

    static class Txt
    {
        public const int Insurance = 11237;
        public const int Price = 755010;
        public const int PriceTooHigh = 755011;
        public const int Cover = 755012;
    }
}
