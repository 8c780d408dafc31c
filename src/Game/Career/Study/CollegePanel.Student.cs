namespace LanternStreet.Game.Career.Study;

// The lessons of a student, which cost diamonds and time.
public sealed partial class CollegePanel
{
    StudentLessonRules StudentLessons => Life.StudentLessons;

    string StudentLessonCost =>
        string.Format(Game.Text(Txt.StudentLessonCost), StudentLessonRules.DiamondCost, StudentLessonRules.HoursPerLesson);

    void StartClass()
    {
        if (Game.GlobalTip.ShowIfRefused(StudentLessons.RefusalOfClass())) return;
        StudentLessons.StartClass();
        var lesson = ToPipOut();
        lesson.Won += StudentLessons.FinishLesson;
        lesson.MayPlayNext = () => !Game.GlobalTip.ShowIfRefused(StudentLessons.RefusalOfNextLesson());
    }
}
