namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Reading in the library, and courses at the college.</summary>
static class StudyActions
{
    public static bool CanRead(DataManager life, Book book) => life.Reading.RefusalOf(book, isOpen: false) == null;

    /// <summary>Rides to the college, pays for a course and passes its lessons, which take no game time.</summary>
    public static bool TakeCourse(DataManager life, Certificate course)
    {
        if (life.Courses.RefusalOf(course) != null || !TripActions.TryGoTo(life, PlaceId.College)) return false;
        life.Courses.Enrol(course);
        var reward = new PipeOutReward(PipeOutRules.DefaultDiamonds, PipeOutRules.DefaultPoints);
        for (var lesson = 0; lesson < CourseRules.LessonsPerCourse; lesson++)
            life.PipeOut.SettleWin(PipeOutType.Certificate, reward);
        return life.Courses.CheckGetCer() != null;
    }
}
