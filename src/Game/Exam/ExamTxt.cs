namespace LanternStreet.Game.Exam;

/// <summary>Ids of the texts that several screens of the exam show.</summary>
public static class ExamTxt
{
    public const int Skip = 11090;
    public const int SubmitAnswer = 67650;
    public const int GoBack = 720010;
}
