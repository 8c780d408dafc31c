namespace LanternStreet.Core.Ids;

/// <summary>A reward that a sponsor's clip brings. A clip can be shown only for one of these.</summary>
public sealed class ClipReward
{
    // Help for a player who is stuck, in a test or at work.
    public static readonly ClipReward Revival = new("AD_Relive");
    public static readonly ClipReward Phone = new("AD_Phone");
    public static readonly ClipReward ExamAgain = new("AD_ExamAgain");
    public static readonly ClipReward JobTestAgain = new("AD_JobTestAgain");
    public static readonly ClipReward StallGoods = new("AD_StallNoDell");
    public static readonly ClipReward GameScore = new("AD_GameMark");
    public static readonly ClipReward DevelopmentTime = new("AD_HaltTime");

    // Help in a mini-game.
    public static readonly ClipReward NumberPuzzle = new("AD_NumGame");
    public static readonly ClipReward OneLineHints = new("AD_OneLineTip");
    public static readonly ClipReward PolygonHints = new("AD_PolyPuzzleTip");
    public static readonly ClipReward PipeHints = new("AD_PipeOutTip");
    public static readonly ClipReward SudokuHints = new("AD_SudokuTip");
    public static readonly ClipReward StarColumn = new("AD_PopStar_CleanAColumn");
    public static readonly ClipReward StarBomb = new("AD_PopStar_Bomb");
    public static readonly ClipReward StarChange = new("AD_PopStar_Change");
    public static readonly ClipReward StarRefresh = new("AD_PopStar_Refresh");
    public static readonly ClipReward Match3Boost = new("AD_Match3Buy");
    public static readonly ClipReward Match3Continue = new("AD_Match3Continue");

    // Boosters of match-3, from the coin shop.
    public static readonly ClipReward MulticolorCandy = new("AD_MulticolorCandy");
    public static readonly ClipReward Marmalade = new("AD_Marmalade");
    public static readonly ClipReward ExplodeArea = new("AD_ExplodeArea");
    public static readonly ClipReward Bomb = new("AD_Bomb");
    public static readonly ClipReward ExtraMoves = new("AD_ExtraMoves");
    public static readonly ClipReward Stripes = new("AD_Stripes");

    // Money, points and diamonds. The first two come once each real day at most.
    public static readonly ClipReward SignIn = new("AD_Sign", ClipSupply.EachWeek);
    public static readonly ClipReward DailyMoney = new("AD_Money2000", ClipSupply.EachWeek);
    public static readonly ClipReward Diamonds = new("AD_Diamond10", ClipSupply.EachWeek);
    public static readonly ClipReward CoinShopDiamonds = new("AD_Diamonds", ClipSupply.EachWeek);
    public static readonly ClipReward LevelReward = new("AD_DiamondReward", ClipSupply.EachWeek);
    public static readonly ClipReward LeisureGame = new("AD_MiniGame", ClipSupply.EachWeek);
    public static readonly ClipReward Bout = new("AD_Boxing", ClipSupply.EachWeek);
    public static readonly ClipReward Novel = new("AD_WritingSettle", ClipSupply.EachWeek);
    public static readonly ClipReward Shift = new("AD_WorkSettle", ClipSupply.EachWeek);
    public static readonly ClipReward WeekTask = new("AD_TaskReward", ClipSupply.EachWeek);

    // A tripled sale.
    public static readonly ClipReward InvestmentSale = new("AD_InvestSell", ClipSupply.EachSeason);
    public static readonly ClipReward CompanyInvestmentSale = new("AD_CompanyInvestSell", ClipSupply.EachSeason);

    ClipReward(string name, ClipSupply supply = ClipSupply.Always) => (Name, Supply) = (name, supply);

    /// <summary>The name under which a saved life notes when the reward was last taken.</summary>
    public string Name { get; }

    /// <summary>How often new clips come for the reward.</summary>
    public ClipSupply Supply { get; }
}
