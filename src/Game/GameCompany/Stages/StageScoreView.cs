using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>The points that a stage will earn in the reviews: for its people, for the key focus, and for the quality so far.</summary>
sealed class StageScoreView : Column
{
    const float IconSize = 28;

    readonly GameStage game;
    readonly StageSetup setup;
    readonly QualityScale? scale;
    readonly Column lines = new(Gap.Tiny);

    public StageScoreView(GameStage game, StageSetup setup) : base(Gap.Tiny)
    {
        this.game = game;
        this.setup = setup;
        Add(lines);
        if (setup.Stage == 1) return;
        scale = new QualityScale(game, GameSize.Find(game.PlayerData.gameCompanyBase.myGameProject.name_size), 0);
        Add(scale);
    }

    public void Refresh(StageForecast forecast)
    {
        lines.Clear();
        AddLine("people", string.Format(game.Text(Txt.People), forecast.JobPoints, StageScore.MaxPeople), forecast.JobPoints == StageScore.MaxPeople);
        var focus = game.DataManager.DevelopmentStages.KnownFocusOf(setup.Stage);
        var hasFocus = focus > 0 && setup.Points[(focus - 1) % StageSetup.Stations] >= DevelopmentStageRules.PointsForFocus;
        AddLine("target", DescribeFocus(focus), hasFocus);
        if (scale == null) return;
        AddLine("star", string.Format(game.Text(Txt.Quality), $"{forecast.TotalQuality:#,0}"), isDone: false);
        scale.Show(forecast.TotalQuality);
    }

    /// <summary>Says which point matters most in this stage, as far as the company knows.</summary>
    string DescribeFocus(int focus)
    {
        var stages = game.DataManager.DevelopmentStages;
        if (focus > 0) return Format(Txt.KnownFocus, NameOf(focus));
        if (stages.FindRelatedFocus(setup.Stage) is { } related) return Format(Txt.RelatedFocus, NameOf(related.Focus));
        var missed = stages.FindMissedPoints(setup.Stage).Select(NameOf).ToList();
        return missed.Count > 0 ? Format(Txt.MissedFocus, string.Join(game.Text(Txt.Or), missed)) : Format(Txt.UnknownFocus);

        string NameOf(int index) => game.StudioText(FocusStyle.Of(index - 1).NameId);

        string Format(int text, string name = "") => string.Format(
            game.Text(text), DevelopmentStageRules.PointsForFocus, StageScore.FocusPoints, name,
            game.DataManager.IndustryNews.NameOfTech(stages.FocusTopicOf(setup.Stage)));
    }

    void AddLine(string icon, string text, bool isDone) => lines.Add(new Row(Gap.Tight)
    {
        new Icon(isDone ? "check" : icon, IconSize, isDone ? Theme.Good : Theme.Soft),
        new Label(text, TextStyle.Note, isDone ? Theme.Good : Theme.Text).Grow(),
    });

    static class Txt
    {
        public const int People = 765152;
        public const int UnknownFocus = 765153;
        public const int KnownFocus = 765154;
        public const int Quality = 765155;
        public const int RelatedFocus = 765156;
        public const int MissedFocus = 765008;
        public const int Or = 765009;
    }
}
