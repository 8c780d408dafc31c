using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>The selected course: its description, the certificate that it requires, and the jobs that require it.</summary>
sealed class CourseCard : SelectionCard
{
    const float IconSize = 116;

    /// <param name="game">The stage.</param>
    /// <param name="course">The course.</param>
    /// <param name="action">The control on the card, such as the button to enrol.</param>
    /// <param name="remark">The note below that control.</param>
    public CourseCard(GameStage game, Certificate course, Element action, string remark)
        : base(new IconTile(course.icon, IconSize, CertificateWallView.ColorOf(course)),
            game.DataManager.GetCertificateName(course),
            game.GameData.Pick(course.description, course.description_cht, course.description_eng))
    {
        AddEffects([.. Obstacles(game, course), .. Uses(game, course)]);
        AddAction(action, remark);
    }

    static IEnumerable<Chip> Obstacles(GameStage game, Certificate course)
    {
        var life = game.DataManager;
        var isBlocked = !life.Courses.HasFinished(course) && !life.Courses.MeetsPrerequisite(course.cerId);
        if (isBlocked && life.GameData.AllCertificates.Find(course.cerId) is { } prerequisite)
        {
            yield return new Chip(string.Format(game.Text(Txt.Needs), life.GetCertificateName(prerequisite)), Theme.Bad, "lock");
        }
    }

    /// <summary>The jobs that a course opens.</summary>
    public static IEnumerable<Chip> Uses(GameStage game, Certificate course)
    {
        var life = game.DataManager;
        var jobs = life.Courses.JobsOpenedBy(course).ToArray();
        foreach (var job in jobs)
        {
            var isForHiring = job.jobLevel == HiringRules.EntryLevel;
            var text = game.Text(isForHiring ? Txt.ForHiring : Txt.ForPromotion);

            // The wall names the employer of a course's own line.
            var name = life.GetJobName(job);
            if (job.jobType != course.jobType) name += $" · {life.getCompanyByJobType(job.jobType)}";
            yield return new Chip(string.Format(text, name), Theme.Info, isForHiring ? "case" : "rise");
        }
        var areElsewhere = game.PlayerData.CurrentJob is { } present && jobs.Length > 0 && jobs.All(job => job.jobType != present.jobType);
        if (areElsewhere) yield return new Chip(game.Text(Txt.ResignFirst), Theme.Info, "exit");
    }

    static class Txt
    {
        public const int ResignFirst = 730059;
        public const int Needs = 730050;
        public const int ForHiring = 730051;
        public const int ForPromotion = 730060;
    }
}
