namespace LanternStreet.Core.Ids;

/// <summary>The names of the rewards that sponsors' clips bring.</summary>
public static class ClipReward
{
    // Help for a player who is stuck, in a test or at work.
    public const string Revival = "AD_Relive";
    public const string Phone = "AD_Phone";
    public const string ExamAgain = "AD_ExamAgain";
    public const string JobTestAgain = "AD_JobTestAgain";
    public const string StallGoods = "AD_StallNoDell";
    public const string GameScore = "AD_GameMark";
    public const string DevelopmentTime = "AD_HaltTime";

    // Help in a mini-game.
    public const string NumberPuzzle = "AD_NumGame";
    public const string Match3Boost = "AD_Match3Buy";
    public const string Match3Continue = "AD_Match3Continue";

    // Gifts that come once each real day.
    public const string SignIn = "AD_Sign";
    public const string DailyMoney = "AD_Money2000";

    // Money, points and diamonds.
    public const string Diamonds = "AD_Diamond10";
    public const string CoinShopDiamonds = "AD_Diamonds";
    public const string LevelReward = "AD_DiamondReward";
    public const string LeisureGame = "AD_MiniGame";
    public const string Bout = "AD_Boxing";
    public const string Novel = "AD_WritingSettle";
    public const string Shift = "AD_WorkSettle";
    public const string WeekTask = "AD_TaskReward";

    // A tripled sale.
    public const string InvestmentSale = "AD_InvestSell";
    public const string CompanyInvestmentSale = "AD_CompanyInvestSell";
}
