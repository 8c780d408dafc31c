namespace LanternStreet.Game.Career.Market;

/// <summary>Lists the certificates and the major that a job requires.</summary>
static class RequiredCertificates
{
    /// <summary>One chip for each, marked as held or missing.</summary>
    public static Flow Chips(GameStage game, Job job) =>
        new Flow(Gap.Tight).WithChildren(Of(game, job).Select(entry => CreateChip(entry.Name, entry.IsHeld)));

    /// <summary>Their names, and whether the player has them. A job without any gets one entry that says so.</summary>
    public static IEnumerable<(string Name, bool IsHeld)> Of(GameStage game, Job job)
    {
        if (job.skillId is [] or [0, ..])
        {
            yield return (game.Text(Txt.NoneRequired), true);
            yield break;
        }
        var life = game.DataManager;
        foreach (var id in job.skillId)
        {
            if (game.GameData.AllCertificates.Find(id) is not { } certificate) continue;
            yield return (life.GetCertificateName(certificate), life.CheckCerById(id));
        }
        if (HiringRules.AsksForMajor(job) && game.GameData.AllProfessions.Find(job.professionId) is { } major)
        {
            var name = game.GameData.Pick(major.name_chs, major.name_cht, major.name_eng);
            yield return (string.Format(game.Text(Txt.Major), name), life.checkProfessionById(major.id));
        }
    }

    static Chip CreateChip(string name, bool isHeld) => new(name, isHeld ? Theme.Good : Theme.Bad, isHeld ? "check" : "close");

    static class Txt
    {
        public const int NoneRequired = 11411;
        public const int Major = 730046;
    }
}
