namespace LanternStreet.Core.State;

/// <summary>
/// The current step of the opening sequence (birth, exam, university). The game is saved at each step and resumes there.
/// </summary>
public enum BirthStation
{
    /// <summary>The opening sequence is over. Older saves without this field also get this value.</summary>
    Born,
    Wheel,
    Fate,
    Choice,
    Exam,
    Retake,
    Champion,
    Offer,
    Naming,
    University,
    Classroom,
    Graduation,
    Parents,
    StartMoney,
    Seasons,
    Look,
}
