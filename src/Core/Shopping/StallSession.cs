namespace LanternStreet.Core.Shopping;

/// <summary>Pieces of one good that were sold from a slot of the stall.</summary>
public sealed record StallSale(int GoodsId, int Slot, int Pieces, int Coins);

/// <summary>What a stop of the lights has brought. The sales are already paid.</summary>
public sealed record StallResult(StallOutcome Outcome, params IReadOnlyList<StallSale> Sales)
{
    public int Coins => Sales.Sum(sale => sale.Coins);
}

/// <summary>One visit to the night stall: choosing goods and a price, then selling in rounds of two hours.</summary>
public sealed class StallSession
{
    public const int SlotCount = 4;
    public const int HoursPerRound = 2;
    public const int EnergyPerRound = 10;
    public const int PressureRelief = 5;
    const int ClosingHour = 22;

    readonly DataManager life;
    readonly List<Prop> goods = [];
    bool isSpinning;

    internal StallSession(DataManager life) => this.life = life;

    /// <summary>The goods on the stall, by slot. They are the backpack's own entries.</summary>
    public IReadOnlyList<Prop> onSaleList => goods;

    /// <summary>The multiplier of all shop prices, in tenths.</summary>
    public decimal priceTimes { get; private set; } = StallRules.LowestPriceTimes;

    public int RoundsPlayed { get; private set; }
    public int Takings { get; private set; }
    public int PiecesSold { get; private set; }

    /// <summary>What the sold pieces cost in the shop.</summary>
    public int CostOfSales { get; private set; }

    /// <summary>What the pieces that the rain has ruined cost in the shop.</summary>
    public int RainLoss { get; private set; }

    /// <summary>The result of the visit so far. It is negative after a large loss to rain.</summary>
    public int Profit => Takings - CostOfSales - RainLoss;

    /// <summary>Whether the visit has earned as much as the same hours at work, without any bonus.</summary>
    public bool IsWorthCelebrating => Profit > 0 && Profit >= WageOfSameHours;

    /// <summary>Whether the player has yet to choose between <see cref="SaveGoods"/> and <see cref="delAllLogic"/>.</summary>
    public bool IsRaining => life.PlayerData.goodsInRain.Count > 0;

    /// <summary>How many rounds can still start before closing time.</summary>
    public int RoundsLeft => Math.Max(0, (ClosingHour - life.PlayerData.hour + HoursPerRound - 1) / HoursPerRound);

    /// <summary>What the goods on the stall cost in the shop.</summary>
    public int StockCost => goods.Sum(good => good.stallPrice * good.stallNum);

    /// <summary>What the goods on the stall bring if all are sold.</summary>
    int StockValue => goods.Sum(good => PriceOf(good) * good.stallNum);

    /// <summary>What the goods on the stall earn above their price in the shop if all are sold.</summary>
    public int StockProfit => StockValue - StockCost;

    int WageOfSameHours => life.PlayerData.job is { } job ? ShiftPay.SalaryOf(job, RoundsPlayed * HoursPerRound) : 0;

    public int PriceOf(Prop good) => (int)Math.Round(priceTimes * good.stallPrice, MidpointRounding.ToEven);

    /// <summary>What one piece earns above its price in the shop.</summary>
    public int ProfitOf(Prop good) => PriceOf(good) - good.stallPrice;

    /// <summary>What a good earns above its price in the shop if a stop sells all its pieces.</summary>
    public int SellOutProfitOf(Prop good) => ProfitOf(good) * good.stallNum;

    public bool checkOnSale(int goodsId) => goods.Exists(good => good.propId == goodsId);

    /// <summary>Why no further good can be picked, or null.</summary>
    public Refusal? RefusalOfPick() => goods.Count >= SlotCount ? Refusal.Of(Txt.StallFull) : null;

    /// <summary>Puts all pieces of a good from the backpack on the stall, unless it is there or the stall is full.</summary>
    public void clickPend(Prop good)
    {
        if (RefusalOfPick() != null || checkOnSale(good.propId)) return;
        good.stallPrice = life.GetGoodsDataById(good.propId)!.shopPrice;
        good.stallNum = good.propHeld;
        goods.Add(good);
    }

    /// <summary>Takes a good off the stall. An empty stall returns to the lowest price.</summary>
    public void delRightData(int goodsId)
    {
        goods.RemoveAll(good => good.propId == goodsId);
        if (goods.Count == 0) priceTimes = StallRules.LowestPriceTimes;
    }

    /// <summary>Sets how many pieces of a good are on the stall. The others stay in the backpack, safe from rain.</summary>
    public void SetPieces(Prop good, int pieces)
    {
        if (goods.Contains(good)) good.stallNum = Math.Clamp(pieces, 1, good.propHeld);
    }

    public void ChangePrice(decimal times) =>
        priceTimes = Math.Clamp(Math.Round(times, 1), StallRules.LowestPriceTimes, StallRules.HighestPriceTimes);

    /// <summary>Why the lights cannot be started, or null.</summary>
    public Refusal? RefusalOfSpin()
    {
        if (RoundsLeft == 0) return Refusal.Of(Txt.ClosingTime);
        if (goods.Count > 0) return null;
        return Refusal.Of(RoundsPlayed == 0 ? Txt.NothingPicked : Txt.NothingLeft);
    }

    /// <summary>Starts the lights. It costs nothing until they are stopped.</summary>
    public bool StartSpin()
    {
        if (isSpinning || IsRaining || RefusalOfSpin() != null) return false;
        isSpinning = true;
        life.PlayerData.SetStall = true;
        return true;
    }

    /// <summary>Charges the round, applies the outcome of two cells and saves the life. Returns null if the lights are not running.</summary>
    public StallResult? stopLogic(int yellow, int blue)
    {
        if (!isSpinning) return null;
        isSpinning = false;
        // Counted here and not on opening, which is free and could be repeated without limit.
        if (RoundsPlayed == 0) CountOpening();
        RoundsPlayed++;
        var result = ApplyOutcome(StallRing.OutcomeOf(yellow, blue), StallRing.SlotOf(yellow));
        goods.RemoveAll(good => good.stallNum == 0);
        Collect(result.Coins);
        life.ChangePlayerPro(0, 0, energy: -EnergyPerRound);
        life.ChangeDate(0, 0, 0, HoursPerRound, 0);
        life.AutoSave();
        return result;
    }

    /// <summary>Ends the rain without a loss. It is the reward of a sponsor's clip.</summary>
    public void SaveGoods() => life.PlayerData.goodsInRain.Clear();

    /// <summary>Gives up the goods on the stall if it is raining. Leaving the stall calls it too, and stops the lights.</summary>
    public void delAllLogic()
    {
        isSpinning = false;
        if (!IsRaining) return;
        RainLoss += StockCost;
        goods.Clear();
        life.Stall.LoseGoodsInRain();
    }

    void CountOpening()
    {
        life.ChangePlayerPro(0, 0, press: -PressureRelief);
        life.SyncJobTask(TaskId.Promotion.StallOpenings, 0);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.OpenStall, 0);
        life.SyncMyWeekTaskById(TaskId.Week.OpenStall, 1);
    }

    StallResult ApplyOutcome(StallOutcome outcome, int slot)
    {
        switch (outcome)
        {
            case StallOutcome.OnePiece when slot < goods.Count:
                return new(outcome, Sell(slot, pieces: 1));
            case StallOutcome.OneGood:
                return new(outcome, SellOut(life.Random.Next(goods.Count)));
            case StallOutcome.Everything:
                return new(outcome, [.. Enumerable.Range(0, goods.Count).Select(SellOut)]);
            case StallOutcome.Rain:
                life.PlayerData.goodsInRain.AddRange(goods.SelectMany(good => Enumerable.Repeat(good.propId, good.stallNum)));
                return new(outcome);
            default:
                return new(StallOutcome.NoSale);
        }
    }

    StallSale SellOut(int slot) => Sell(slot, goods[slot].stallNum);

    StallSale Sell(int slot, int pieces)
    {
        var good = goods[slot];
        var coins = PriceOf(good) * pieces;
        PiecesSold += pieces;
        CostOfSales += good.stallPrice * pieces;
        RemovePieces(good, pieces);
        return new StallSale(good.propId, slot, pieces, coins);
    }

    void Collect(int coins)
    {
        life.OpenCashFlow();
        life.ChangePlayerPro(coins);
        life.Book(coins, Booking.Stall);
        Takings += coins;
    }

    void RemovePieces(Prop good, int pieces)
    {
        good.stallNum -= pieces;
        for (var i = 0; i < pieces; i++) life.removePropById(good.propId);
    }

    public static class Txt
    {
        public const int NothingPicked = 15115;
        public const int StallFull = 15176;
        public const int NothingLeft = 15183;
        public const int ClosingTime = 15184;
    }
}
