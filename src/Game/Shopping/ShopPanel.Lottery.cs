using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shopping.Lottery;

namespace LanternStreet.Game.Shopping;

// The lottery tab: the prize draw, and beside it the lottery ticket that earns the draw tickets.
public sealed partial class ShopPanel
{
    IEnumerable<Element?> LotteryPage()
    {
        selectedCard = null;
        var ticket = CreateWare(Life.Lottery.TicketGood);
        var buyButton = new Button(Game.Text(SharedTxt.Buy))
        {
            Name = "shop.buy",
            Kind = ticket.RefusalText == "" ? ButtonKind.Main : ButtonKind.Locked,
            Price = ticket.Price,
            Pressed = ticket.Buy,
        };
        var prizeDraw = new ShopLotteryPanel(Game) { Started = OnDrawStarted, Ended = ShopLotteryOver };
        yield return tabs;
        var note = ticket.RefusalText == "" ? OverspendingWarning.LabelOf(Game, ticket.Cost)
            : new Label(ticket.RefusalText, TextStyle.Note, Theme.Soft).Centered();
        yield return new Row(Gap.Block) { prizeDraw, TicketCard(ticket, buyButton, note).Grow() }.Grow();

        void OnDrawStarted()
        {
            buyButton.Kind = ButtonKind.Locked;
            Host?.Play("point", 2);
        }
    }

    static Column TicketCard(ShelfItem ticket, Button buyButton, Label? note) => new Column(Gap.Inner)
    {
        new ItemPicture(ticket.PicturePath, ItemPicture.CardSize).AlignSelf(Alignment.Center),
        new Label(ticket.Name, TextStyle.Head).Centered(),
        new Badge(ticket.StockText, Theme.Soft).AlignSelf(Alignment.Center),
        new Label(ticket.Description, TextStyle.Note, Theme.Soft).Centered(),
        new Label(ticket.Purpose, TextStyle.Note.Strong).Centered(),
        buyButton,
        note,
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Edge));

    void BuyLotteryTicket()
    {
        if (Life.Lottery.BuyTicket() is not { } ticket) return;
        Game.Sound.Play(Sfx.Buy);
        Refresh();
        new lotteryPanel(Game, ticket) { Closed = Refresh, LeftShop = Close }.Open();
    }

    void ShopLotteryOver(ShopLottery prize)
    {
        var isWon = PrizeDraw.GivesSomething(prize);
        ShowHostLine(Game.Text(isWon ? Txt.PrizeRemark : Txt.NoPrizeRemark));
        Host?.Play(isWon ? "cheer" : "shy", 2);
        Refresh();
    }
}
