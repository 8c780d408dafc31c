namespace LanternStreet.Core.Ids;

/// <summary>The caption that <c>DataManager.SaveByJson</c> gives a save.</summary>
public static class SaveLabel
{
    public const int Date = 0;
    public const int Exam = 1;
    public const int University = 2;
}
