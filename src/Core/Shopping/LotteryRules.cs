namespace LanternStreet.Core.Shopping;

/// <summary>The shop's two lotteries. Each lottery ticket also gives a draw ticket; three of those buy a prize draw.</summary>
public sealed class LotteryRules(DataManager life)
{
    public const int TicketsPerDraw = 3;

    /// <summary>A count of draw tickets from which the next purchase starts again at 1.</summary>
    const int MaxTickets = 600_000_000;

    /// <summary>The rows of the table ShopLottery on the ring: for the first draw, the second, and every later one.</summary>
    static readonly int[][] PrizeIdsByStage =
    [
        [1, 7, 10, 5, 8, 2, 14, 15, 4, 11],
        [1, 8, 9, 5, 13, 2, 15, 16, 4, 7],
        [1, 14, 3, 4, 23, 2, 5, 12, 6, 17],
    ];

    PlayerData Player => life.PlayerData;

    /// <summary>The good that is the lottery ticket.</summary>
    public Shop TicketGood => life.GameData.AllGoods.First(good => good.shopType == GoodsKind.LotteryTicket);

    /// <summary>Puts the price of a lottery ticket in the place of {0}, in the description of a task.</summary>
    public string WithTicketPrice(string description) => string.Format(description, TicketGood.shopPrice);

    /// <summary>The prizes of the next draw, by cell. All are equally likely.</summary>
    public IReadOnlyList<ShopLottery> Prizes
    {
        get
        {
            var ids = PrizeIdsByStage.ElementAtOrDefault(Player.ShopLottery) ?? PrizeIdsByStage[^1];
            return [.. ids.Select(id => life.GameData.AllShopLotteries.Find(id) ?? new ShopLottery())];
        }
    }

    /// <summary>Buys a lottery ticket, draws its numbers and saves the life. Returns null if the purchase is refused.</summary>
    public LotteryTicket? BuyTicket()
    {
        if (!life.Purchases.Buy(TicketGood)) return null;
        var ticket = new LotteryTicket(life, isFirst: !Player.BuyLottery);
        Player.BuyLottery = true;
        life.AutoSave();
        return ticket;
    }

    /// <summary>Why no draw is possible now, or null.</summary>
    public Refusal? RefusalOfDraw() => Player.lotteries < TicketsPerDraw ? Refusal.Of(Txt.TooFewTickets) : null;

    /// <summary>Pays three draw tickets, draws a prize and saves the life. Returns null if that is refused.</summary>
    public PrizeDraw? Draw()
    {
        if (RefusalOfDraw() != null) return null;
        life.Shell.TrackEvent("#Lottery");
        var prizes = Prizes;
        var cell = life.Random.Next(prizes.Count);
        Player.lotteries -= TicketsPerDraw;
        if (Player.ShopLottery < PrizeIdsByStage.Length - 1) Player.ShopLottery++;
        Player.unseenDrawPrize = prizes[cell].id;
        life.AutoSave();
        return new PrizeDraw(life, cell, prizes[cell]);
    }

    /// <summary>After loading: gives the prizes whose draw was being shown when the program was closed.</summary>
    internal void GiveUnseenPrizes()
    {
        var coins = Player.unseenTicketPrize;
        Player.unseenTicketPrize = 0;
        if (coins > 0) life.Progress.RecordQuitSettlement(LotteryTicket.Txt.WonWhileAway, () => life.Earn(coins, Booking.GameWinnings));
        if (life.GameData.AllShopLotteries.Find(Player.unseenDrawPrize) is not { } prize) return;
        var draw = new PrizeDraw(life, cell: 0, prize);
        life.Progress.RecordQuitSettlement(draw.QuitNoticeTextId, draw.Collect);
    }

    /// <summary>Counts a bought lottery ticket for the tasks and for the prize draw.</summary>
    internal void CountPurchase()
    {
        Player.lotteries = Player.lotteries >= MaxTickets ? 1 : Player.lotteries + 1;
        life.SyncMyWeekTaskById(TaskId.Week.BuyLotteryTicket, 1);
        life.SyncMyTaskDailyById(TaskId.Daily.BuyLotteryTicket);
    }

    static class Txt
    {
        public const int TooFewTickets = 15131;
    }
}
