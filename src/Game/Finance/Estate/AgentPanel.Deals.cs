using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Estate;

// Renting and buying the selected home, and paying its rent.
public sealed partial class AgentPanel
{
    const float DialogPictureWidth = 480;
    const float DialogPictureHeight = 270;
    const double TipSeconds = 2;

    string SelectedName => Life.GetHouseNameById(selected.id);

    /// <summary>The remark above the button, and the button that rents it, buys it or pays its rent.</summary>
    (string Remark, Button? DealButton) Offer()
    {
        if (!LivesInSelected) return OfferToMove();
        if (Life.Homes.OwesRent) return OfferToPayRent();
        return (Game.Text(Player.hasHome ? Txt.YourHome : HomeRules.Txt.AlreadyPaid), null);
    }

    (string Remark, Button DealButton) OfferToMove()
    {
        var canMove = Life.Homes.CanMoveTo(selected);
        var price = Life.Homes.PriceOf(selected);
        var missing = price - Player.money;
        var button = new Button(Game.Text(selected.IsForRent ? Txt.Rent : SharedTxt.Buy))
        {
            Name = "agent.deal",
            Kind = canMove && missing <= 0 ? ButtonKind.Main : ButtonKind.Locked,
            Price = canMove ? $"{price:#,0}" : null,
            Pressed = ConfirmPayment,
        };
        if (!canMove) return (WhyUnavailable(), button);

        var remark = missing > 0
            ? string.Format(Game.Text(SharedTxt.CoinsMissing), $"{missing:#,0}")
            : string.Format(Game.Text(Txt.IncludesFee), selected.servicePrice);
        if (Life.Homes.TradeInFor(selected) is not (> 0 and var tradeIn)) return (remark, button);

        // Explains why the button asks for less than the home's card.
        return ($"{remark} · {string.Format(Game.Text(Txt.LessTradeIn), tradeIn)}", button);
    }

    (string Remark, Button DealButton) OfferToPayRent()
    {
        var daysLate = Player.delayDay;
        var textId = daysLate == 0 ? Txt.RentIsDue : Txt.RentDaysLate;
        var remark = string.Format(Game.Text(textId), daysLate, HomeRules.MaxDaysOverdue);
        if (OverspendingWarning.Of(Game, selected.price) is { } warning) remark = $"{remark}\n{warning}";
        return (remark, new Button(Game.Text(Txt.PayRent)) { Price = $"{selected.price:#,0}", Pressed = PayRent });
    }

    string WhyUnavailable()
    {
        if (selected.IsForRent) return Game.Text(HomeRules.Txt.OwnsHome);
        return Life.Homes.NextHome is { } next
            ? string.Format(Game.Text(Txt.NextHomeIs), Life.GetHouseNameById(next.id))
            : Game.Text(Txt.OwnsBestHome);
    }

    Button TicketButton(Action pressed) =>
        new(Game.Text(Txt.UseTicket)) { Kind = ButtonKind.Good, Icon = "ticket", Pressed = pressed };

    void ConfirmTicket() =>
        Confirm(Txt.AskToUseTicket, DurationText.FreeTimeRow(Game, HomeRules.HoursOfDeal(selected)), TicketButton(BuyWithTicket));

    void ConfirmPayment()
    {
        var payButton = new Button(Game.Text(selected.IsForRent ? Txt.Rent : Txt.Pay))
        {
            Price = $"{Life.Homes.PriceOf(selected):#,0}",
            Pressed = selected.IsForRent ? Rent : Buy,
        };
        Confirm(selected.IsForRent ? Txt.AskToRent : Txt.AskToBuy, new HomeBillView(Game, selected), payButton);
    }

    void Confirm(int questionId, Element terms, Button confirmButton)
    {
        var picture = HomePreview.PictureOf(Game, selected, DialogPictureWidth, DialogPictureHeight, Corner.Card);
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog(picture, SelectedName, Game.Text(questionId), terms, cancelButton, confirmButton).Open(Game);
    }

    void Rent()
    {
        if (Life.Homes.dealRent(selected)) Celebrate();
        else ShowHostLine(Game.Text(Txt.CannotAfford));
    }

    void Buy()
    {
        if (Life.Homes.useMoney(selected)) ShowPurchase();
        else ShowHostLine(Game.Text(Txt.CannotAfford));
    }

    void BuyWithTicket()
    {
        if (Life.Homes.useTicket(selected)) ShowPurchase();
    }

    void ShowPurchase()
    {
        Celebrate();
        Game.GlobalTip.showTips(string.Format(Game.Text(Txt.MovedInto), SelectedName), TipSeconds);
    }

    void PayRent()
    {
        if (!Life.Homes.PayRent()) return;
        Game.Sound.Play(Sfx.Buy);
        Refresh();
        Host?.Play("happy", 1);
    }

    void Celebrate()
    {
        Refresh();
        Host?.Play("happy", 2);
        ShowHostLine(Game.TextInTurn(Txt.DealsClosed));
        Game.Sound.Play(Sfx.Success);
        Game.Shower(ParticleStyle.Confetti, 1.5f);
    }
}
