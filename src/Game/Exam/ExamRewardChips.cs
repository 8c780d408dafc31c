namespace LanternStreet.Game.Exam;

/// <summary>Creates the chips that show what a question or the whole exam is worth.</summary>
static class ExamRewardChips
{
    /// <summary>What one answer adds to the talent points and the start money. No money gets no chip.</summary>
    public static Row Gains(GameStage game, int talentPoints, int money) => new(Gap.Inner)
    {
        TalentPointsChip(string.Format(game.Text(Txt.TalentPoints), talentPoints)),
        money > 0 ? MoneyChip(string.Format(game.Text(Txt.MoreMoney), $"{money:#,0}")) : null,
    };

    /// <summary>The talent points and all the money with which the new life starts.</summary>
    public static Row Totals(GameStage game, int talentPoints, int money) => new(Gap.Inner)
    {
        TalentPointsChip(string.Format(game.Text(Txt.TalentPoints), talentPoints)),
        MoneyChip(string.Format(game.Text(Txt.Money), $"{money:#,0}")),
    };

    /// <summary>What the exam can bring to somebody from this family.</summary>
    public static Column OfExam(GameStage game, Mode family) => InPairs(
        MostPayRaise(game),
        new Chip(string.Format(game.Text(Txt.Degree), TestManager.MinScoreForUniversity), Theme.Good, "cap"),
        TalentPointsChip(string.Format(game.Text(Txt.MostTalentPoints), TestManager.TalentPointsFor(TestManager.MaxScore))),
        MoneyRange(game, family));

    /// <summary>What is left without the exam, in the order of <see cref="OfExam"/>.</summary>
    public static Column WithoutExam(GameStage game, Mode family) => InPairs(
        NoPayRaise(game),
        new Chip(game.Text(Txt.NoDegree), Theme.Bad, "cap"),
        TalentPointsChip(string.Format(game.Text(Txt.FixedTalentPoints), TestManager.TalentPointsFor(0))),
        MoneyChip(string.Format(game.Text(Txt.Money), $"{TestManager.StartMoneyFor(family, 0):#,0}")));

    /// <summary>The raise for all puzzles of the university years.</summary>
    public static Chip MostPayRaise(GameStage game) =>
        new(string.Format(game.Text(Txt.MostPayRaise), UniversityRules.MaxPayRaisePercent), Theme.Good, "coin");

    public static Chip NoPayRaise(GameStage game) => new(game.Text(Txt.NoPayRaise), Theme.Bad, "coin");

    /// <summary>The least and the most start money that a family gives.</summary>
    public static Chip MoneyRange(GameStage game, Mode family)
    {
        var least = TestManager.StartMoneyFor(family, 0);
        var most = TestManager.StartMoneyFor(family, TestManager.MaxScore);
        return MoneyChip(string.Format(game.Text(Txt.MoneyRange), $"{least:#,0}", $"{most:#,0}"));
    }

    static Column InPairs(params IEnumerable<Chip> chips) =>
        new Column(Gap.Tight).WithChildren(chips.Chunk(2).Select(pair => new Row(Gap.Tight).WithChildren(pair)));

    static Chip TalentPointsChip(string text) => new(text, Theme.Good, "star");

    static Chip MoneyChip(string text) => new(text, Theme.Good, "coin");

    static class Txt
    {
        public const int MostPayRaise = 11045;
        public const int TalentPoints = 11063;
        public const int MoneyRange = 720004;
        public const int MoreMoney = 720006;
        public const int MostTalentPoints = 720007;
        public const int Money = 720032;
        public const int NoPayRaise = 720113;
        public const int Degree = 720114;
        public const int NoDegree = 720115;
        public const int FixedTalentPoints = 720116;
    }
}
