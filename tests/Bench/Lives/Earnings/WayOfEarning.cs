using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Earnings;

/// <summary>One way to earn money, pursued every day for as long as the rules and the energy allow.</summary>
/// <param name="PlayDay">Plays from the morning on. Returns the hours that the activity took, without rides and waiting.</param>
/// <param name="Weeks">The length of a measurement. Luck needs a long one.</param>
sealed record WayOfEarning(string Name, Func<DataManager, int> PlayDay, int Weeks = 4)
{
    const int LongestSessionUnits = 5;

    public static readonly WayOfEarning QuietShift = new("quiet shift", life => Work(life, levels: 0));
    public static readonly WayOfEarning StarShift = new("shift with stars", life => Work(life, PopStarRules.LevelsPerDay));
    public static readonly WayOfEarning PipeShift = new("shift with pipes", life => Work(life, ShiftGame.Pipes));
    public static readonly WayOfEarning BallShift = new("shift with the ball", life => Work(life, ShiftGame.Ball));

    static readonly decimal[] StallPrices = [StallRing.HighestSlowPrice, StallRing.HighestFastPrice, StallRules.HighestPriceTimes];

    public static readonly IReadOnlyList<WayOfEarning> All =
    [
        QuietShift,
        StarShift,
        PipeShift,
        BallShift,
        .. StallPrices.Select(price =>
            new WayOfEarning($"stall after work, one bagful, ×{price}", life => SellAfterWork(life, price), Weeks: 32)),
        new("stall, blind, at the highest slow price", life => SellAtStall(life, StallBot.Blind, StallRing.HighestSlowPrice), Weeks: 8),
        .. StallBot.All.Select(bot =>
            new WayOfEarning($"stall, {bot.Name}", life => SellAtStall(life, bot, StallRing.HighestFastPrice), Weeks: 8)),
        new("novels, casual", life => Write(life, TileBot.Casual, replays: false)),
        new("novels, attentive, replays", life => Write(life, TileBot.Attentive, replays: true)),
        new("bird game, 12 chimneys", life => PlayBirdGame(life, chimneys: 12), Weeks: 1),
        new("colour reflex, average", life => PlayColourReflex(life, new ReflexBot()), Weeks: 8),
        new("colour reflex, quick", life => PlayColourReflex(life, new ReflexBot(.3, .04)), Weeks: 8),
        new("newspaper investments, blind", life => TradeInvestments(life, LampAim.Blind), Weeks: 32),
        new("newspaper investments, aims to 60 ms", life => TradeInvestments(life, LampAim.Practised), Weeks: 32),
        new("newspaper investments, perfect timing", life => TradeInvestments(life, LampAim.Perfect), Weeks: 32),
        new("shares, far from floor and cap", TradeShares, Weeks: 200),
        new("shares of the own company, bought at the floor", HoldOwnShares, Weeks: 16),
        new("lottery, all tickets", PlayLottery, Weeks: 200),
    ];

    static int Work(DataManager life, int levels) =>
        WorkActions.Work(life, levels, PlayStyle.Careful.ScorePerLevel, answer: _ => 0) ? life.workTimes : 0;

    /// <summary>Works a shift in which every level of a game is won.</summary>
    static int Work(DataManager life, ShiftGame game) => WorkActions.Work(life, game, answer: _ => 0) ? life.workTimes : 0;

    /// <summary>Fills the bag once and sells in the two rounds that are left after a shift.</summary>
    static int SellAfterWork(DataManager life, decimal priceTimes)
    {
        const int EndOfShift = 17;
        life.PlayerData.UnlockStall = UnlockState.FirstVisit;
        life.PlayerData.hour = EndOfShift;
        StallActions.Restock(life, life.getInventoryMax());
        return StallActions.Sell(life, StallBot.Typical, priceTimes) * StallSession.HoursPerRound;
    }

    /// <summary>Buying stock counts as work too: it takes a ride to the shop and one to the stall.</summary>
    static int SellAtStall(DataManager life, StallBot bot, decimal priceTimes)
    {
        const int HoursOfRestocking = 1;
        life.PlayerData.UnlockStall = UnlockState.FirstVisit;
        life.PlayerData.hour = StallActions.OpeningHour(life);
        for (var hours = 0; ;)
        {
            if (StallActions.Restock(life, life.getInventoryMax())) hours += HoursOfRestocking;
            var rounds = StallActions.Sell(life, bot, priceTimes);
            if (rounds == 0) return hours;
            hours += rounds * StallSession.HoursPerRound;
        }
    }

    static int Write(DataManager life, TileBot bot, bool replays)
    {
        life.Manuscripts.TakeCommission(NovelKind.Game);
        var session = WritingActions.Write(life, LongestSessionUnits, bot, replays);
        life.Manuscripts.HandIn();
        return session?.Hours ?? 0;
    }

    static int PlayBirdGame(DataManager life, int chimneys)
    {
        life.PlayerData.hour = life.GameData.AllSences.Find(PlaceId.NetCafe)!.senceStartTime / 100;
        var hours = 0;
        while (PastimeActions.PlayBirdGame(life, chimneys)) hours += BirdGameRules.Hours;
        return hours;
    }

    static int PlayColourReflex(DataManager life, ReflexBot bot)
    {
        // A later run would end after midnight, and include the costs of the next day.
        const int LastHour = 20;
        life.PlayerData.hour = life.GameData.AllSences.Find(PlaceId.NetCafe)!.senceStartTime / 100;
        var hours = 0;
        while (life.PlayerData.hour <= LastHour && PastimeActions.PlayColourReflex(life, bot.Play(life.Random)))
            hours += LeisureVisit.Hours;
        return hours;
    }

    static int TradeInvestments(DataManager life, LampAim aim)
    {
        var paper = life.Newspaper;
        if (paper.Wanted.Count > 0 && paper.RefusalOfSale() == null)
        {
            InvestmentSeller.Sell(life, paper.VisitBuyer()[0], aim, wantsToPay: _ => false);
            return NewspaperRules.HoursOfDeal;
        }
        return paper.buyInvestSuccess() ? NewspaperRules.HoursOfDeal : 0;
    }

    // Trading takes no time. The price of the account is left out.
    static int TradeShares(DataManager life)
    {
        var stocks = life.Stocks;
        life.PlayerData.stockAccount = true;
        stocks.MyStockClean();
        stocks.OpenMarket();
        foreach (var stock in life.PlayerData.ListedStocks)
        {
            var isSafe = stock.PriceRealTime > 2 * stock.PriceFloor && stock.PriceRealTime < stock.PriceCap / 2;
            if (isSafe) stocks.BuyLogic(stock.id, stocks.BlocksAffordable(stock.id));
            else stocks.SellLogic(stock.id, stocks.BlocksHeld(stock.id));
        }
        return 0;
    }

    // The price starts at the floor, from which it can only rise. The account and the company are left out.
    static int HoldOwnShares(DataManager life)
    {
        life.PlayerData.stockAccount = true;
        if (life.Stocks.GetListedStockById(StockId.OwnCompany) == null)
        {
            life.PlayerData.ListedStocks.Add(new ListedStock
            {
                id = StockId.OwnCompany,
                PriceRealTime = ListingRules.MinPrice,
                PriceFloor = ListingRules.MinPrice,
                PriceCap = ListingRules.MaxPrice,
            });
        }
        life.Stocks.BuyLogic(StockId.OwnCompany, life.Stocks.BlocksAffordable(StockId.OwnCompany));
        return 0;
    }

    static int PlayLottery(DataManager life)
    {
        while (PastimeActions.PlayLottery(life)) life.PlayerData.propList.Clear();
        return 0;
    }
}
