namespace LanternStreet.Core.Ids;

/// <summary>What a promotion task asks for: values of <c>JobTask.para1</c>.</summary>
public static class JobTaskKind
{
    public const int HoldCertificate = 1;
    public const int HoldMajor = 2;
    public const int ReachLeader = 3;
    public const int ReachPassion = 4;
    public const int ReachIq = 5;
    public const int ReachForesight = 6;
    public const int ReachSocial = 7;

    /// <summary>The job award <c>para2</c> together with the certificate <c>para3</c>.</summary>
    public const int HoldAward = 8;

    /// <summary>An activity, done <c>para2</c> times.</summary>
    public const int CountActivity = 9;
}
