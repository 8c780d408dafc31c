using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>What a planned game will cost and bring, as far as it is known.</summary>
sealed class PlanFigures : Column
{
    const int BestFit = 1;
    const int MaxHearts = 3;
    const float HeartSize = 24;
    const string Unknown = "???";

    static readonly SKColor[] FitColors = [Theme.Good, Theme.Info, Theme.Bad];

    public PlanFigures(GameStage game, GamePlan plan) : base(Gap.Tiny)
    {
        var forecast = game.DataManager.GamePlans.Preview(plan);
        AddFigure(PlanFigure.CostIcon, GameCommonTxt.Cost, forecast == null ? Unknown : WalletView.FormatMoney(game, forecast.TotalCost));
        AddFigure(PlanFigure.DaysIcon, GameCommonTxt.Days, forecast == null ? Unknown : PlanFigure.DaysText(game, forecast));
        AddFigure(PlanFigure.PriceIcon, GameCommonTxt.Price, forecast == null ? Unknown : PlanFigure.PriceText(forecast));
        if (forecast == null) return;
        var marks = new Flow(Gap.Tight)
        {
            forecast.KnownFit == 0 ? new Chip(game.Text(Txt.UnknownFit), Theme.Soft, "help") : ChipOfFit(game, forecast.KnownFit),
            forecast.IsPopular ? new Chip(game.Text(Txt.Popular), Theme.Info, "up") : null,
            forecast.IsPopular && game.DataManager.IndustryNews.DaysLeftOfFashion is { } days
                ? new Chip(string.Format(game.Text(SharedTxt.DaysLeft), days), Theme.Bad, PlanFigure.DaysIcon)
                : null,
            forecast.SuitsPlatform ? PlatformChip(game) : null,
        };
        Add(marks.Padding(new Padding(0, Gap.Tight, 0, 0)));
        if (!plan.IsContract) Add(FanNote(game, plan));
        Add(new Label(string.Format(game.Text(Txt.MoodNote), StudioDayRules.MoodPercent), TextStyle.Tiny, Theme.Soft));

        void AddFigure(string icon, int caption, string value) => Add(new Row(Gap.Tight)
        {
            new Icon(icon, 24, Theme.Soft),
            new Label(game.StudioText(caption), TextStyle.Note, Theme.Soft).ShrinkToFit().Grow(),
            new Label(value, TextStyle.Body.Strong) { CanShrink = false },
        }.FixedHeight(38));
    }

    /// <summary>Warns of a kind of game that the fans have had too often. Null if they want it.</summary>
    static Label? FanNote(GameStage game, GamePlan plan)
    {
        var taste = game.DataManager.FanTaste;
        var projectId = game.DataManager.GamePlans.FindProject(plan.TypeId, plan.ContentId)?.id ?? 0;
        return taste.IsTiredOf(projectId)
            ? new Label(string.Format(game.Text(Txt.FansAreTired), taste.YearOfForgetting), TextStyle.Tiny, Theme.Bad)
            : null;
    }

    public static GameCover CoverOf(GamePlan plan) => new(plan.Name, plan.TypeId, plan.ContentId, plan.Style?.nameId ?? 0);

    /// <summary>Says how well a type and a content fit, from 1 (best) to 3.</summary>
    public static Chip ChipOfFit(GameStage game, int fit) =>
        new(game.StudioText(GameCommonTxt.Fits[fit - BestFit]), FitColors[fit - BestFit], fit == BestFit ? "heart" : null);

    /// <summary>The same in hearts, for a small space.</summary>
    public static Rating HeartsOfFit(int fit) => new("heart", MaxHearts + BestFit - fit, MaxHearts, Theme.BrightBad, HeartSize);

    public static Chip PlatformChip(GameStage game) => new(game.Text(Txt.SuitsPlatform), Theme.Good, "like");

    static class Txt
    {
        public const int Popular = 765104;
        public const int UnknownFit = 765108;
        public const int SuitsPlatform = 765109;
        public const int FansAreTired = 769700;
        public const int MoodNote = 769728;
    }

    static class GameCommonTxt
    {
        public const int Cost = 43005;
        public static readonly TextRange Fits = new(43041, 3);
        public const int Price = 43121;
        public const int Days = 43122;
    }
}
