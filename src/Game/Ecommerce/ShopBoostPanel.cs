using LanternStreet.Game.Companies;

namespace LanternStreet.Game.Ecommerce;

/// <summary>What the boss can do for the shop with attributes to spare.</summary>
public sealed class ShopBoostPanel : OfficeSheet
{
    static readonly (ShopBoost Boost, int TextId)[] Effects =
    [
        (ShopBoost.Orders, Txt.MoreOrders),
        (ShopBoost.Complaints, Txt.FewerComplaints),
        (ShopBoost.Parcels, Txt.MoreParcels),
        (ShopBoost.App, Txt.FasterApp),
    ];

    public ShopBoostPanel(GameStage game) : base(game, "crown", Colors.Rgb(0xb97a0e), game.Text(Txt.Title)) => FitsContents = true;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Label(string.Format(Game.Text(Txt.Explanation), BossBoostRules.Cost), TextStyle.Body);
        foreach (var (boost, textId) in Effects)
        {
            var refusal = Life.ShopBoosts.RefusalOf(boost);
            var daysLeft = Life.ShopBoosts.WorkdaysIn(Life.ShopBoosts.DaysLeftOf(boost));
            var effect = string.Format(Game.Text(textId), Life.ShopBoosts.WorkdaysIn(Life.DaysLeftInWeek));
            yield return new BossBoostCard(
                Game, ShopBoostRules.AttributeOf(boost), effect, daysLeft, refusal, $"boost.{boost}",
                () => Ask(boost), daysLeft > 0 ? Game.ShopText(BusinessCommonTxt.Working[(int)boost]) : "");
        }
        yield return new BossBoostCard(Game, AttributeKind.Leader, Game.Text(Txt.LeaderEffect));
    }

    void Ask(ShopBoost boost)
    {
        if (boost == ShopBoost.App && Life.ShopBoosts.MaxAppHelps > 1) AskHowOften();
        else Game.GlobalTip.ShowTipsAddEvent(Game.ShopText(BusinessCommonTxt.Questions[(int)boost]), () => Buy(boost));
    }

    void AskHowOften()
    {
        AmountQuestion.Ask(Game, Game.Text(Txt.HowOften), Life.ShopBoosts.MaxAppHelps, Describe, times => Buy(ShopBoost.App, times));

        string Describe(int helps) => string.Format(
            Game.Text(Txt.DaysAfterHelp), helps * BossBoostRules.Cost, Life.ShopApp.DaysToRelease, Life.ShopBoosts.DaysToReleaseAfter(helps));
    }

    void Buy(ShopBoost boost, int times = 1)
    {
        for (var i = 0; i < times; i++) Life.ShopBoosts.Buy(boost);
        Game.Sound.Play(Sfx.TaskDone);
        Refresh();
    }

    static class Txt
    {
        public const int Title = 766180;
        public const int Explanation = 766181;
        public const int LeaderEffect = 766185;
        public const int MoreOrders = 770120;
        public const int FewerComplaints = 770121;
        public const int MoreParcels = 770122;
        public const int FasterApp = 770123;
        public const int HowOften = 774909;
        public const int DaysAfterHelp = 774910;
    }

    static class BusinessCommonTxt
    {
        // In the order of ShopBoost. The help for the app works at once.
        public static readonly TextRange Questions = new(20028, 4);
        public static readonly TextRange Working = new(20032, 3);
    }
}
