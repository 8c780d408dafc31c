namespace LanternStreet.Game.Career.Market;

/// <summary>The certificates that a job asks for, each marked as brought or missing.</summary>
static class Papers
{
    const int NoneNeeded = 11411;

    public static Flow Of(GameStage game, Job job) =>
        new Flow(Gap.Tight).WithChildren(Names(game, job).Select(paper =>
            new Chip(paper.Name, paper.Held ? Theme.Good : Theme.Bad, paper.Held ? "check" : "close")));

    /// <summary>Their names, and which of them the role holds.</summary>
    public static IEnumerable<(string Name, bool Held)> Names(GameStage game, Job job)
    {
        if (job.skillId is [] or [0, ..])
        {
            yield return (game.Text(NoneNeeded), true);
            yield break;
        }
        foreach (var id in job.skillId)
        {
            if (game.GameData.AllCertificates.Find(id) is not { } row) continue;
            yield return (game.DataManager.GetCertificateName(row), game.DataManager.CheckCerById(id));
        }
        if (HiringRules.AsksForMajor(job) && game.GameData.AllProfessions.Find(job.professionId) is { } major)
            yield return (game.GameData.Pick(major.name_chs, major.name_cht, major.name_eng),
                game.DataManager.checkProfessionById(major.id));
    }
}
