using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>
/// The points that a stage will earn in the reviews: for its people, for the key focus, and for the quality so far. Before the last stage, it
/// also shows the likely score.
/// </summary>
sealed class StageScoreView : Column
{
    const float IconSize = 28;

    readonly GameStage game;
    readonly StageSetup setup;
    readonly GameSize size;
    readonly QualityScale? scale;
    readonly Column lines = new(Gap.Tiny);

    public StageScoreView(GameStage game, StageSetup setup) : base(Gap.Tiny)
    {
        this.game = game;
        this.setup = setup;
        size = GameSize.Find(game.PlayerData.gameCompanyBase.myGameProject.name_size);
        Add(lines);
        if (setup.Stage > 1) Add(scale = new QualityScale(game, size, 0, showsPoints: true));
    }

    public void Refresh(StageForecast forecast)
    {
        lines.Clear();
        lines.Add(new Row(Gap.Inner)
        {
            new Label(game.Text(Txt.Title), TextStyle.Note.Strong).Grow(),
            setup.Stage == StudioRules.LastStage ? LikelyScore() : null,
        });
        AddLine("people", game.Text(Txt.People), forecast.JobPoints, StageScore.MaxPeople);
        AddFocus(game.DataManager.DevelopmentStages.KnownFocusOf(setup.Stage));
        if (scale == null) return;
        var isFull = forecast.QualityBefore >= size.GreatQuality;
        var quality = isFull ? game.Text(Txt.FullQuality) : string.Format(game.Text(Txt.Quality), $"{forecast.TotalQuality:#,0}");
        AddLine("star", quality, ScoreSheet.QualityPointsFor(forecast.TotalQuality, size), ScoreSheet.GreatQualityPoints);
        scale.Show(forecast.TotalQuality);
        scale.Visible = !isFull;
    }

    Label LikelyScore() => new(
        string.Format(game.Text(Txt.LikelyScore), game.DataManager.DevelopmentStages.LikelyScoreAfter(setup)), TextStyle.Note.Strong, Theme.Info)
    {
        CanShrink = false,
    };

    /// <summary>Says what matters most in this stage or, until the company has found it out, that the player has to guess.</summary>
    void AddFocus(int focus)
    {
        const int Needed = DevelopmentStageRules.PointsForFocus;
        if (focus > 0)
        {
            var name = game.StudioText(FocusStyle.Of(focus - 1).NameId);
            var isHit = setup.Points[(focus - 1) % StageSetup.Stations] >= Needed;
            AddLine("target", string.Format(game.Text(Txt.KnownFocus), Needed, name), isHit ? StageScore.FocusPoints : 0, StageScore.FocusPoints);
            return;
        }
        var topic = game.DataManager.IndustryNews.NameOfTech(game.DataManager.DevelopmentStages.FocusTopicOf(setup.Stage));
        var isGuess = setup.Points.Max() >= Needed;
        AddLine("target", string.Format(game.Text(Txt.UnknownFocus), Needed, topic), isGuess ? null : 0, StageScore.FocusPoints);
    }

    /// <param name="icon">The icon until all points are reached.</param>
    /// <param name="text">What the points are for.</param>
    /// <param name="points">The points, or null if only the review will tell.</param>
    /// <param name="maxPoints">The most points.</param>
    void AddLine(string icon, string text, int? points, int maxPoints)
    {
        var isDone = points == maxPoints;
        var color = isDone ? Theme.Good : Theme.Text;
        lines.Add(new Row(Gap.Tight)
        {
            new Icon(isDone ? "check" : icon, IconSize, isDone ? Theme.Good : Theme.Soft),
            new Label(text, TextStyle.Note, color).Grow(),
            new Label($"{points?.ToString() ?? "?"} / {maxPoints}", TextStyle.Note.Strong, color) { CanShrink = false },
        });
    }

    static class Txt
    {
        public const int People = 765152;
        public const int UnknownFocus = 765153;
        public const int KnownFocus = 765154;
        public const int Quality = 765155;
        public const int FullQuality = 769856;
        public const int Title = 769894;
        public const int LikelyScore = 769895;
    }
}
