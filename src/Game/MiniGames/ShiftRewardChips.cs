namespace LanternStreet.Game.MiniGames;

/// <summary>What a won level adds to the running shift: talent points, and the doubled wage if it is the first one.</summary>
static class ShiftRewardChips
{
    public static IEnumerable<Chip> Of(GameStage game, ShiftGame kind)
    {
        yield return new Chip($"{game.Text(SharedTxt.TalentPoints)} +{kind.PointsPerLevel}", Theme.Good, "star");
        if (kind.HasWonOnlyOneLevel(game.DataManager))
            yield return new Chip(game.Text(MiniGamesTxt.BonusEarned), Theme.Price, "coin");
    }
}
