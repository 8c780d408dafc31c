using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>What a course is about, what has to come before it, and which work it opens.</summary>
sealed class Prospectus : SelectionCard
{
    public Prospectus(GameStage game, Certificate course, (Element Action, string Remark) answer)
        : base(course.icon, DiplomaWall.ColorOf(course), game.DataManager.GetCertificateName(course),
            game.GameData.Pick(course.description, course.description_cht, course.description_eng))
    {
        Tell(Needed(game, course).Concat(game.DataManager.Courses.JobsOpenedBy(course).Select(job =>
            new Chip(game.DataManager.GetJobName(job), Theme.Info, "case"))));
        Offer(answer.Action, answer.Remark);
    }

    static IEnumerable<Chip> Needed(GameStage game, Certificate course)
    {
        var life = game.DataManager;
        if (life.Courses.HasFinished(course) || game.GameData.AllCertificates.Find(course.cerId) is not { } before) yield break;
        var held = life.CheckCerById(before.id);
        yield return new Chip(life.GetCertificateName(before), held ? Theme.Good : Theme.Bad, held ? "check" : "lock");
    }
}
