namespace LanternStreet.Game.Exam.Hall;

/// <summary>Says whether the current score is enough for a degree, or how much is missing.</summary>
sealed class UniversityGoalLabel : Row
{
    public UniversityGoalLabel(GameStage game, TestManager exam) : base(Gap.Inner)
    {
        var missing = exam.ScoreMissingForUniversity;
        var color = missing > 0 ? Theme.Price : Theme.Good;
        var text = string.Format(game.Text(missing > 0 ? Txt.Missing : Txt.Reached), TestManager.MinScoreForUniversity, missing);
        Add(new Icon("cap", 36, color));
        Add(new Label(text, TextStyle.Lead, color));
    }

    static class Txt
    {
        public const int Reached = 14221;
        public const int Missing = 14222;
    }
}
