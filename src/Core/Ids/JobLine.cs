namespace LanternStreet.Core.Ids;

/// <summary>The career lines: values of <c>Job.jobType</c>.</summary>
public static class JobLine
{
    public const int None = 0;
    public const int Bank = 1;
    public const int Bar = 2;
    public const int Cinema = 4;
    public const int GameStudio = 5;
    public const int Logistics = 6;
    public const int Newspaper = 7;
    public const int Design = 8;
}
