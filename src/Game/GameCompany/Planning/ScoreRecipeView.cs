namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>Explains how the reviewers will count. While a game is planned, it also shows what is known about it.</summary>
sealed class ScoreRecipeView : Column
{
    const float IconSize = 44;

    public ScoreRecipeView(GameStage game, GamePlan? plan = null) : base(Gap.Inner)
    {
        this.WithSurface(Surfaces.Warm, Gap.Block);
        var fit = plan == null ? 0 : game.DataManager.GamePlans.Preview(plan)?.KnownFit ?? 0;
        if (plan != null)
        {
            Add(new Row(Gap.Inner)
            {
                new Label(game.Text(Txt.Title), TextStyle.Lead).Grow(),
                new Chip(string.Format(game.Text(Txt.InReach), game.DataManager.GamePlans.BestScoreOf(plan)), Theme.Info, "star"),
            });
        }
        AddPart("heart", Theme.BrightBad, Txt.Fit, ScoreSheet.MaxFit, fit == 0 ? null : PlanFigures.HeartsOfFit(fit));
        AddPart("people", Theme.BrightInfo, Txt.Stages, StudioRules.LastStage * StageScore.MaxPoints);
        AddPart("star", Theme.Gold, Txt.Quality, ScoreSheet.GreatQualityPoints);
        if (plan is { Size: { } size })
            Add(new QualityScale(game, GameSize.Find(size.nameId), game.DataManager.DevelopmentStages.EstimateQuality(plan.Engine)));
        Add(new Label(game.Text(Txt.Sum), TextStyle.Note, Theme.Soft));

        void AddPart(string icon, SKColor color, int text, int points, Element? mark = null) => Add(new Row(Gap.Inner)
        {
            new IconTile(icon, IconSize, color, round: true),
            new Label(game.Text(text), TextStyle.Note).Grow(),
            mark,
            new Label(string.Format(game.Text(Txt.UpTo), points), TextStyle.Note.Strong) { CanShrink = false },
        });
    }

    static class Txt
    {
        public const int Title = 765130;
        public const int Fit = 765131;
        public const int Stages = 765132;
        public const int Quality = 765133;
        public const int UpTo = 765134;
        public const int Sum = 765135;
        public const int InReach = 769739;
    }
}
