using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>The selected course: its description, the certificate that it requires, and the jobs that require it.</summary>
sealed class CourseCard : SelectionCard
{
    /// <param name="game">The stage.</param>
    /// <param name="course">The course.</param>
    /// <param name="action">The control on the card, such as the button to enrol.</param>
    /// <param name="remark">The reason why that control is locked, or an empty string.</param>
    public CourseCard(GameStage game, Certificate course, Element action, string remark)
        : base(course.icon, CertificateWallView.ColorOf(course), game.DataManager.GetCertificateName(course),
            game.GameData.Pick(course.description, course.description_cht, course.description_eng))
    {
        AddEffects(Chips(game.DataManager, course));
        AddAction(action, remark);
    }

    static IEnumerable<Chip> Chips(DataManager life, Certificate course)
    {
        if (!life.Courses.HasFinished(course) && life.GameData.AllCertificates.Find(course.cerId) is { } prerequisite)
        {
            var isHeld = life.CheckCerById(prerequisite.id);
            var name = life.GetCertificateName(prerequisite);
            yield return new Chip(name, isHeld ? Theme.Good : Theme.Bad, isHeld ? "check" : "lock");
        }
        foreach (var job in life.Courses.JobsOpenedBy(course)) yield return new Chip(life.GetJobName(job), Theme.Info, "case");
    }
}
