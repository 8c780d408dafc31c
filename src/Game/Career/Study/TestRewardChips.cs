using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Study;

/// <summary>The free points that a college test granted, and the bonus score from friends.</summary>
sealed class TestRewardChips : Flow
{
    public TestRewardChips(GameStage game, JobTestResult result) : base(Gap.Tight)
    {
        AlignSelf = Alignment.Center;
        foreach (var points in EffectCaption.ForChange(game, SharedTxt.TalentPoints, result.Points, "star")) Add(points.ToChip());
        if (result.Bonus > 0) Add(new Chip(string.Format(game.Text(Txt.Bonus), result.Bonus), Theme.Info, "people"));
    }

    static class Txt
    {
        public const int Bonus = 15276;
    }
}
