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
        if (focus > 0)
        {
            var name = game.StudioText(FocusStyle.Of(focus - 1).NameId);
            return string.Format(game.Text(Txt.KnownFocus), DevelopmentStageRules.PointsForFocus, StageScore.FocusPoints, name);
        }
        var topic = game.DataManager.IndustryNews.NameOfTech(game.DataManager.DevelopmentStages.FocusTopicOf(setup.Stage));
        return string.Format(game.Text(Txt.UnknownFocus), DevelopmentStageRules.PointsForFocus, StageScore.FocusPoints, topic);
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
    }
}
