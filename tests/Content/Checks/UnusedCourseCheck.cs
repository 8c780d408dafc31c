/*
 * Looks for courses with a price that nothing in the game data requires. Run filters the
 * certificates and asks IsAskedFor, which tries the licences, jobs, promotion tasks and conditions
 * in turn and stops at the first that needs the course.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports a course that the college sells although nothing asks for its certificate or its major.</summary>
sealed class UnusedCourseCheck : IContentCheck
{
    // The founding rules ask for these.
    static readonly int[] Licences = [CertificateId.GameCompanyLicence, CertificateId.OnlineShopLicence];

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from course in content.Data.AllCertificates
        where course.costMoney > 0 && !IsAskedFor(course, content.Data)
        select content.TableFault(
            nameof(Certificate),
            $"No job, promotion task or condition asks for course {course.id}. Give it a use or remove it.");

    static bool IsAskedFor(Certificate course, GameData data)
    {
        // The query runs only when neither the licences nor a job settles the answer. An id
        // without a task gives null, which counts as not asking.
        var promotionTasks = data.AllJobs.SelectMany(job => job.upTaskIds).Select(id => data.AllJobTasks.Find(id));
        return Licences.Contains(course.id)
            || data.AllJobs.Any(job => HiringRules.AsksFor(job, course))
            || promotionTasks.Any(task => task?.AsksFor(course) == true)
            || data.AllConditions.Any(condition => condition.type == ConditionType.Certificate && condition.para1 == course.id);
    }
}
