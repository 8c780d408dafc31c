namespace LanternStreet.Core.State;

/// <summary>
/// Where a life stands on its way to the street. It is saved at each station, so that it goes on exactly there.
/// </summary>
public enum BirthStation
{
    /// <summary>The life is on the street. Saves from before there were stations hold this one.</summary>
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
