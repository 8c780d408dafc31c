namespace LanternStreet.Game.Companies;

/// <summary>Names of the numbers that describe an employee.</summary>
static class StaffGameCommonTxt
{
    public const int Ability = 43026;
    public const int Diligence = 43027;
    public const int Loyalty = 43028;
    public const int Salary = 43029;
    public const int Health = 43088;
    public const int Mood = 43089;
}
