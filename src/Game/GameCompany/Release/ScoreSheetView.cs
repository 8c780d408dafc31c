using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Explains a game's score part by part, and says what would help the next game.</summary>
sealed class ScoreSheetView : Column
{
    const float PointsWidth = 96;
    const float MeterHeight = 12;

    readonly GameStage game;

    public ScoreSheetView(GameStage game, ScoreSheet sheet) : base(Gap.Tight)
    {
        this.game = game;
        var project = game.GameData.AllGameProjects.Find(game.PlayerData.gameCompanyBase.myGameProject.id);
        var news = game.DataManager.IndustryNews;
        var type = news.NameOfTech(project?.typeId ?? 0);
        var content = news.NameOfTech(project?.contentId ?? 0);

        Add(new Label(game.Text(Txt.Title), TextStyle.Lead));
        AddPart(game.Text(Txt.Fit), string.Format(game.Text(Txt.TypeAndContent), type, content), sheet.Fit, ScoreSheet.MaxFit);
        for (var stage = 0; stage < sheet.Stages.Count; stage++)
        {
            var score = sheet.Stages[stage];
            var noteText = game.Text(score.HasFocus ? Txt.PeopleAndFocus : Txt.PeopleWithoutFocus);
            var note = string.Format(noteText, score.People, StageScore.MaxPeople);
            AddPart(game.StudioText(GameCommonTxt.Stages[stage]), note, score.Points, StageScore.MaxPoints);
        }
        AddPart(game.Text(Txt.Quality), QualityNote(sheet), sheet.QualityPoints, ScoreSheet.GreatQualityPoints);
        var reviews = game.DataManager.GameReviews;
        var bonus = reviews.Review?.bonus ?? 0;
        var sumText = game.Text(bonus > 0 ? Txt.SumWithClip : Txt.Sum);
        var sum = string.Format(sumText, sheet.Points, sheet.Score, $"{reviews.AverageScore:0.#}", reviews.Score, bonus);
        if (sheet.Bugs == 0)
        {
            Add(new Label(sum, TextStyle.Note.Strong, Theme.Soft));

            // The clip has raised the scores beside this sheet above what the points earn.
            if (bonus == 0 && sheet.Score < GameReviewRules.HighestScore)
                Add(new Label(string.Format(game.Text(Txt.NextMark), sheet.PointsForNextMark, sheet.Score + 1), TextStyle.Note.Strong));
        }
        Add(new Row(Gap.Inner)
        {
            new IconTile(sheet.Bugs > 0 ? "bug" : "idea", 44, sheet.Bugs > 0 ? Theme.BrightBad : Theme.Gold, round: true),
            new Label(Advice(sheet, type, content), TextStyle.Note.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Inner, Gap.Tight)));
    }

    void AddPart(string name, string note, int points, int maxPoints)
    {
        var share = (float)points / maxPoints;
        var color = share >= .8f ? Theme.BrightGood : share >= .45f ? Theme.Gold : Theme.BrightBad;
        Add(new Row(Gap.Inner)
        {
            new Column(2)
            {
                new Row(Gap.Inner)
                {
                    new Label(name, TextStyle.Note.Strong) { CanShrink = false },
                    new Label(note, TextStyle.Tiny, Theme.Soft).ShrinkToFit().Grow(),
                },
                new Meter(share, color, MeterHeight),
            }.Grow(),
            new Label($"{points} / {maxPoints}", TextStyle.Body.Strong) { TextAlign = Align.Right }.FixedWidth(PointsWidth),
        });
    }

    string QualityNote(ScoreSheet sheet) => sheet.QualityPoints switch
    {
        ScoreSheet.GreatQualityPoints => $"{sheet.Quality:#,0}",
        _ => string.Format(game.Text(Txt.QualityNeeded), $"{sheet.Quality:#,0}", $"{NextGoal(sheet):#,0}"),
    };

    static int NextGoal(ScoreSheet sheet) =>
        sheet.Quality < sheet.Size.GoodQuality ? sheet.Size.GoodQuality : sheet.Size.GreatQuality;

    string Advice(ScoreSheet sheet, string type, string content) => sheet.Weakness switch
    {
        ScorePart.Bugs => string.Format(game.Text(Txt.BugsAdvice), sheet.Bugs),
        ScorePart.Fit => string.Format(game.Text(Txt.FitAdvice), type, content),
        ScorePart.Focus => game.Text(Txt.FocusAdvice),
        ScorePart.People => game.Text(Txt.PeopleAdvice),
        ScorePart.Quality => game.Text(Txt.QualityAdvice),
        _ => game.Text(Txt.NoAdvice),
    };

    static class Txt
    {
        public const int Title = 765640;
        public const int Fit = 765641;
        public const int TypeAndContent = 765642;
        public const int PeopleAndFocus = 765643;
        public const int PeopleWithoutFocus = 765644;
        public const int Quality = 765645;
        public const int QualityNeeded = 765646;
        public const int Sum = 765647;
        public const int SumWithClip = 766260;
        public const int NextMark = 769108;
        public const int BugsAdvice = 765648;
        public const int FitAdvice = 765649;
        public const int FocusAdvice = 765650;
        public const int PeopleAdvice = 765651;
        public const int QualityAdvice = 765652;
        public const int NoAdvice = 765653;
    }

    static class GameCommonTxt
    {
        public static readonly TextRange Stages = new(43102, 3);
    }
}
