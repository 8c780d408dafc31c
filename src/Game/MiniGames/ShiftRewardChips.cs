namespace LanternStreet.Game.MiniGames;

/// <summary>What a won level adds to the running shift: talent points, and the bonus for winning if it is the first one.</summary>
static class ShiftRewardChips
{
    public static IEnumerable<Chip> Of(GameStage game, ShiftGame kind)
    {
        yield return new Chip($"{game.Text(SharedTxt.TalentPoints)} +{kind.PointsPerLevel}", Theme.Good, "star");
        if (kind.HasWonOnlyOneLevel(game.DataManager) && game.DataManager.Work.PayForWin is > 0 and var pay)
            yield return new Chip($"+{pay:#,0}", Theme.Price, "coin");
    }
}
