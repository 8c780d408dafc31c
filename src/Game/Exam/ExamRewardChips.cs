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

    /// <summary>The score that earns one talent point, and the points for a perfect score.</summary>
    public static Chip TalentPointRate(GameStage game)
    {
        var most = TestManager.TalentPointsFor(TestManager.MaxScore);
        return TalentPointsChip(string.Format(game.Text(Txt.TalentPointRate), TestManager.ScorePerTalentPoint, most));
    }

    /// <summary>The least and the most start money that a family gives.</summary>
    public static Chip MoneyRange(GameStage game, Mode family)
    {
        var least = TestManager.StartMoneyFor(family, 0);
        var most = TestManager.StartMoneyFor(family, TestManager.MaxScore);
        return MoneyChip(string.Format(game.Text(Txt.MoneyRange), $"{least:#,0}", $"{most:#,0}"));
    }

    static Chip TalentPointsChip(string text) => new(text, Theme.Info, "star");

    static Chip MoneyChip(string text) => new(text, Theme.Price, "coin");

    static class Txt
    {
        public const int TalentPoints = 11063;
        public const int MoneyRange = 720004;
        public const int MoreMoney = 720006;
        public const int TalentPointRate = 720007;
        public const int Money = 720032;
    }
}
