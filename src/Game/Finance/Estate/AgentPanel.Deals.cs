namespace LanternStreet.Game.Finance.Estate;

// What can be done about the home that is shown.
public sealed partial class AgentPanel
{
    const int ForRent = 1;
    const int HouseTicket = 8;
    const float AskWidth = 480;
    const float AskHeight = 270;

    string NameOf(House house) => Game.DataManager.GetHouseNameById(house.id);

    string Comma => Game.GameData.Pick("，", "，", ", ");

    /// <summary>What there is to say about the home, and the button that gets it.</summary>
    (string Remark, Button? Deal) Offer()
    {
        if (IsMine) return Game.DataManager.Homes.OwesRent ? RentDue() : (Game.Text(Game.PlayerData.hasHome ? 68353 : 15024), null);
        var price = Game.DataManager.Homes.PriceOf(shown);
        var missing = price - Game.PlayerData.money;
        var can = Game.DataManager.Homes.CanMoveTo(shown);
        var deal = new Button(Game.Text(shown.type == ForRent ? 11123 : 18226))
        {
            Price = $"{price:#,0}",
            Pressed = () => Confirm(Money()),
        };
        if (!can || missing > 0) deal.Kind = ButtonKind.Locked;
        return (!can ? WhyNot() : missing > 0 ? string.Format(Game.Text(68352), $"{missing:#,0}") : "", deal);
    }

    /// <summary>Whoever has a house ticket can use it instead.</summary>
    Button? TicketOffer()
    {
        var life = Game.DataManager;
        if (shown.type == ForRent || !life.Homes.CanMoveTo(shown) || life.getProp2NumById(HouseTicket) == 0) return null;
        return Ticket(() => Confirm(Ticket(UseTicket)));
    }

    (string, Button) RentDue()
    {
        var late = Game.PlayerData.delayDay;
        var pay = new Button(Game.Text(11139)) { Price = $"{shown.price:#,0}", Pressed = PayRent };
        return (late == 0 ? Game.Text(68351) : string.Format(Game.Text(68350), late), pay);
    }

    string WhyNot()
    {
        if (shown.type == ForRent) return Game.Text(15021);
        return Game.DataManager.Homes.NextHome is { } next
            ? Game.Text(15047) + Game.DataManager.GetHouseNameById(next.id)
            : Game.Text(15048);
    }

    Button Ticket(Action pressed) => new(Game.Text(14030)) { Kind = ButtonKind.Good, Icon = "ticket", Pressed = pressed };

    Button Money() => new(Game.Text(shown.type == ForRent ? 11123 : 11409))
    {
        Price = $"{Game.DataManager.Homes.PriceOf(shown):#,0}",
        Pressed = shown.type == ForRent ? Rent : Buy,
    };

    void Confirm(Button yes)
    {
        var old = shown.type == ForRent || yes.Price == null ? 0 : Game.DataManager.Homes.TradeIn;
        new ConfirmDialog(HomeView.Room(Game, shown, AskWidth, AskHeight, Corner.Card), NameOf(shown), Terms(),
            old == 0 ? null : new Chip($"{Game.Text(14143)}{old:#,0}", Theme.Good, "key"),
            new Button(Game.Text(14200)) { Kind = ButtonKind.Secondary }, yes).Open(Game);
    }

    string Terms()
    {
        var coins = Game.Text(15014);
        var fee = $"{Game.Text(11126)}{shown.servicePrice:#,0}{coins}{Comma}";
        return shown.type == ForRent
            ? $"{fee}{Game.Text(11127)}{shown.price:#,0}{coins}{Comma}{Game.Text(11128)}"
            : $"{Game.Text(11129)}{shown.price:#,0}{coins}{Game.GameData.Pick("，", "，", ". ")}{fee}{Game.Text(11130)}";
    }

    void Rent()
    {
        if (Game.DataManager.Homes.dealRent(shown)) Celebrate();
        else Say(Game.Text(11134));
    }

    void Buy()
    {
        var old = Game.DataManager.Homes.TradeIn;
        var paid = Game.DataManager.Homes.PriceOf(shown);
        if (!Game.DataManager.Homes.useMoney(shown))
        {
            Say(Game.Text(11134));
            return;
        }
        var bill = old == 0
            ? $"{Game.Text(11136)}{paid:#,0}"
            : $"{Game.Text(14142)}{paid + old:#,0}{Comma}{Game.Text(14143)}{old:#,0}\n{Game.Text(14144)}{paid:#,0}";
        Moved(bill, old == 0 ? 2 : 2.6);
    }

    void UseTicket()
    {
        if (Game.DataManager.Homes.useTicket(shown)) Moved($"{Game.Text(11136)} {Game.Text(14030)}", 2);
    }

    void Moved(string bill, double seconds)
    {
        Celebrate();
        Game.GlobalTip.showTips($"{Game.Text(11135)}{NameOf(shown)}\n{bill}", seconds);
    }

    void PayRent()
    {
        if (!Game.DataManager.Homes.PayRent()) return;
        Refresh();
        Host?.Play("happy", 1);
    }

    void Celebrate()
    {
        Refresh();
        Host?.Play("happy", 2);
        Say(Game.Text(11133));
        Game.Sound.Play("knock");
        Game.Shower(ParticleStyle.Confetti, 1.5f);
    }
}
