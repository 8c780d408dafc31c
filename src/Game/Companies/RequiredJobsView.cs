namespace LanternStreet.Game.Companies;

/// <summary>The jobs that every work of the game company needs, and which of them nobody has yet.</summary>
sealed class RequiredJobsView : Flow
{
    public RequiredJobsView(GameStage game) : base(Gap.Tight)
    {
        var missing = game.DataManager.Studio.MissingJobs.ToHashSet();
        foreach (var job in StudioRules.RequiredJobs)
        {
            var name = game.StudioText(job);
            Add(missing.Contains(job)
                ? new Chip(string.Format(game.Text(Txt.Missing), name), Theme.Bad, StaffJobStyle.Of(job).Icon)
                : new Chip(name, Theme.Good, "check"));
        }
    }

    static class Txt
    {
        public const int Missing = 766120;
    }
}
