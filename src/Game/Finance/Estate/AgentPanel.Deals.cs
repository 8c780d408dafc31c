namespace LanternStreet.Game.Finance.Estate;

// Renting and buying the selected home, and paying its rent.
public sealed partial class AgentPanel
{
    const float DialogPictureWidth = 480;
    const float DialogPictureHeight = 270;
    const double BillSeconds = 2;
    const double TradeInBillSeconds = 2.6;

    string SelectedName => Life.GetHouseNameById(selected.id);

    string Comma => Game.GameData.Pick("，", "，", ", ");

    /// <summary>The remark on the selected home, and the button that rents it, buys it or pays its rent.</summary>
    (string Remark, Button? DealButton) Offer()
    {
        if (!LivesInSelected) return OfferToMove();
        if (Life.Homes.OwesRent) return OfferToPayRent();
        return (Game.Text(Player.hasHome ? Txt.YourHome : HomeRules.Txt.AlreadyPaid), null);
    }

    (string Remark, Button DealButton) OfferToMove()
    {
        var price = Life.Homes.PriceOf(selected);
        var missing = price - Player.money;
        var button = new Button(Game.Text(selected.IsForRent ? Txt.Rent : SharedTxt.Buy))
        {
            Price = $"{price:#,0}",
            Pressed = ConfirmPayment,
        };
        var canMove = Life.Homes.CanMoveTo(selected);
        if (canMove && missing <= 0) return ("", button);

        button.Kind = ButtonKind.Locked;
        return (canMove ? string.Format(Game.Text(SharedTxt.CoinsMissing), $"{missing:#,0}") : WhyUnavailable(), button);
    }

    (string Remark, Button DealButton) OfferToPayRent()
    {
        var daysLate = Player.delayDay;
        var remark = daysLate == 0 ? Game.Text(Txt.RentIsDue) : string.Format(Game.Text(Txt.RentDaysLate), daysLate);
        return (remark, new Button(Game.Text(Txt.PayRent)) { Price = $"{selected.price:#,0}", Pressed = PayRent });
    }

    string WhyUnavailable()
    {
        if (selected.IsForRent) return Game.Text(HomeRules.Txt.OwnsHome);
        return Life.Homes.NextHome is { } next
            ? Game.Text(Txt.NextHomeIs) + Life.GetHouseNameById(next.id)
            : Game.Text(Txt.OwnsBestHome);
    }

    Button TicketButton(Action pressed) =>
        new(Game.Text(Txt.OneTicket)) { Kind = ButtonKind.Good, Icon = "ticket", Pressed = pressed };

    void ConfirmTicket() => Confirm(TicketButton(BuyWithTicket), tradeIn: 0);

    void ConfirmPayment()
    {
        var payButton = new Button(Game.Text(selected.IsForRent ? Txt.Rent : Txt.Pay))
        {
            Price = $"{Life.Homes.PriceOf(selected):#,0}",
            Pressed = selected.IsForRent ? Rent : Buy,
        };
        Confirm(payButton, tradeIn: selected.IsForRent ? 0 : Life.Homes.TradeIn);
    }

    void Confirm(Button confirmButton, int tradeIn)
    {
        var picture = HomePreview.RoomPicture(Game, selected, DialogPictureWidth, DialogPictureHeight, Corner.Card);
        var tradeInChip = tradeIn == 0 ? null : new Chip($"{Game.Text(Txt.TradeIn)}{tradeIn:#,0}", Theme.Good, "key");
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog(picture, SelectedName, Terms(), tradeInChip, cancelButton, confirmButton).Open(Game);
    }

    string Terms()
    {
        var coins = Game.Text(SharedTxt.Coins);
        var fee = $"{Game.Text(Txt.FeeIs)}{selected.servicePrice:#,0}{coins}{Comma}";
        var price = $"{selected.price:#,0}{coins}";
        if (selected.IsForRent) return $"{fee}{Game.Text(Txt.RentIs)}{price}{Comma}{Game.Text(Txt.AskToRent)}";

        var separator = Game.GameData.Pick("，", "，", ". ");
        return $"{Game.Text(Txt.PriceIs)}{price}{separator}{fee}{Game.Text(Txt.AskToBuy)}";
    }

    void Rent()
    {
        if (Life.Homes.dealRent(selected)) Celebrate();
        else ShowHostLine(Game.Text(Txt.CannotAfford));
    }

    void Buy()
    {
        // Read before the purchase, which changes both.
        var tradeIn = Life.Homes.TradeIn;
        var paid = Life.Homes.PriceOf(selected);

        if (!Life.Homes.useMoney(selected)) ShowHostLine(Game.Text(Txt.CannotAfford));
        else if (tradeIn == 0) ShowPurchase($"{Game.Text(Txt.Cost)}{paid:#,0}", BillSeconds);
        else ShowPurchase(TradeInBill(paid, tradeIn), TradeInBillSeconds);
    }

    string TradeInBill(int paid, int tradeIn) =>
        $"{Game.Text(Txt.FullPrice)}{paid + tradeIn:#,0}{Comma}{Game.Text(Txt.TradeIn)}{tradeIn:#,0}\n"
        + $"{Game.Text(Txt.AmountPaid)}{paid:#,0}";

    void BuyWithTicket()
    {
        if (Life.Homes.useTicket(selected)) ShowPurchase($"{Game.Text(Txt.Cost)} {Game.Text(Txt.OneTicket)}", BillSeconds);
    }

    void ShowPurchase(string bill, double seconds)
    {
        Celebrate();
        Game.GlobalTip.showTips($"{Game.Text(Txt.MovedInto)}{SelectedName}\n{bill}", seconds);
    }

    void PayRent()
    {
        if (!Life.Homes.PayRent()) return;
        Refresh();
        Host?.Play("happy", 1);
    }

    void Celebrate()
    {
        Refresh();
        Host?.Play("happy", 2);
        ShowHostLine(Game.Text(Txt.DealClosed));
        Game.Sound.Play(Sfx.Knock);
        Game.Shower(ParticleStyle.Confetti, 1.5f);
    }
}
