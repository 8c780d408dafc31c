using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Events;

/// <summary>The terms of an investment or an insurance, and a field for a free amount.</summary>
sealed class EventOfferView : Column
{
    const float IconSize = 56;
    const float FieldWidth = 620;

    readonly GameStage game;
    readonly EventOffer offer;
    readonly Column terms = new();

    /// <summary>Whether the player chooses the price.</summary>
    bool HasChoice => offer.MinPrice < offer.MaxPrice;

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
        var heading = new Column(Gap.Tight) { new Label(name, TextStyle.Body.Strong) };
        var row = AddChild(new Row(Gap.Block)
        {
            isNarrow ? null : new IconTile(offer.IsInsurance ? "shield" : "plant", IconSize, Theme.Good),
            heading,
        });
        SetAmount(offer.MinPrice);
        if (HasChoice && !isNarrow)
        {
            // The field is below the answer that pays the amount, so that the arrow keys lead from one to the other.
            heading.WithChildren([CreateField()]).FixedWidth(FieldWidth);
            row.Add(terms.Grow());
            return;
        }
        heading.WithChildren([terms]).Grow();
        if (HasChoice) Add(CreateField());
    }

    AmountField CreateField() => new(Amount, offer.MinPrice, offer.MaxPrice, EventOffer.PriceStep)
    {
        Name = "event.amount",
        HasOnlyWholeSteps = true,
        Changed = SetAmount,
    };

    void SetAmount(int amount)
    {
        Amount = offer.PriceOf(amount);
        terms.Clear();
        var warning = OverspendingWarning.ChipsOf(game, Amount);
        terms.Add(offer.IsInsurance ? InsuranceTerms(warning) : new InvestTermsView(game, InvestFor(Amount), warning));
        Changed?.Invoke();
    }

    MyInvest InvestFor(int price) => new() { id = offer.InvestId, cost = price };

    Column InsuranceTerms(IEnumerable<Chip> warning)
    {
        var cover = string.Format(game.Text(Txt.Cover), EventOffer.InsuranceDays, Amount * EventOffer.InsurancePayoutFactor);
        return new Column(Gap.Tight)
        {
            new Flow(Gap.Tight).WithChildren([InvestTermsView.PriceChip(game, Amount), .. warning]),
            new Label(cover, TextStyle.Note),
        };
    }

    static class Txt
    {
        public const int Insurance = 11237;
        public const int Cover = 755012;
    }
}
