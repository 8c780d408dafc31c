namespace LanternStreet.Game.Career.Study;

// The lessons of a student, which cost diamonds and time.
public sealed partial class CollegePanel
{
    const double RefusalSeconds = 1.5;

    StudentLessonRules StudentLessons => Life.StudentLessons;

    string StudentLessonCost =>
        string.Format(Game.Text(Txt.StudentLessonCost), StudentLessonRules.DiamondCost, StudentLessonRules.HoursPerLesson);

    void StartClass()
    {
        if (ShowRefusalIfAny(StudentLessons.RefusalOfClass())) return;
        StudentLessons.StartClass();
        var lesson = ToPipOut();
        lesson.Won += StudentLessons.FinishLesson;
        lesson.MayPlayNext = () => !ShowRefusalIfAny(StudentLessons.RefusalOfNextLesson());
    }

    /// <summary>Tells the player a refusal, with an offer of what is missing. Returns false if it is 0.</summary>
    bool ShowRefusalIfAny(int refusal)
    {
        if (refusal == SharedTxt.TooTired) Life.EnergyLogic(Game.Text(refusal));
        else if (refusal == SharedTxt.NoDiamonds) Game.GlobalTip.OfferDiamondClip();
        else if (refusal != 0) Game.GlobalTip.showTips(Game.Text(refusal), RefusalSeconds);
        return refusal != 0;
    }
}
