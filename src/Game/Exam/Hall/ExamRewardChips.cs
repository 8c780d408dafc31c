namespace LanternStreet.Game.Exam.Hall;

/// <summary>Creates the chips that show what a question or the whole exam is worth.</summary>
static class ExamRewardChips
{
    public static Chip TalentPoints(GameStage game, int points, int captionId = SharedTxt.TalentPoints) =>
        new($"{game.Text(captionId)} +{points}", Theme.Info, "star");

    public static Chip Money(GameStage game, int amount) =>
        new($"{game.Text(SharedTxt.Money).Trim()} +{amount:#,0}", Theme.Price, "coin");
}
