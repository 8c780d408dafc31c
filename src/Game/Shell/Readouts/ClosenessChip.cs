namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A chip with the whole gain in closeness, for a list of effects.</summary>
public static class ClosenessChip
{
    public static Chip Of(GameStage game, CloseChange change)
    {
        change = change.WithoutLoss;
        var gained = $"{game.Text(SharedTxt.Closeness).Trim()} {change.Gained:+0;−0;+0}";
        var text = change.JobBonus > 0 ? string.Format(game.Text(Txt.GainWithJobBonus), gained, change.JobBonus) : gained;
        return new Chip(text, Theme.Bad, "heart");
    }

    static class Txt
    {
        public const int GainWithJobBonus = 742359;
    }
}
