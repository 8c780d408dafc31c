namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Reading in the library, and courses at the college.</summary>
static class StudyActions
{
    public static bool CanRead(DataManager life, Book book) => life.Reading.RefusalOf(book, isOpen: false) == 0;

    public static void ReadAnHour(DataManager life, Book book)
    {
        life.Reading.ReadForAnHour(book);
        life.Closeness.ServedBy(ContactId.Librarian, 1, CloseSource.Reading);
    }

    /// <summary>Pays for a course and passes its lessons, which take no game time.</summary>
    public static bool TakeCourse(DataManager life, Certificate course)
    {
        if (!life.Courses.Enrol(course)) return false;
        life.PlayerData.cer!.levels = CourseRules.LessonsPerCourse;
        return life.Courses.CheckGetCer() != null;
    }
}
