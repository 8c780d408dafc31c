namespace LanternStreet.Core.GameCompany;

/// <summary>A course, with what it brings a certain employee. A gain can be negative.</summary>
public sealed record StaffCourse(GameCompanyTraining Row, int AbilityPlus, int DiligencePlus, int Days);
