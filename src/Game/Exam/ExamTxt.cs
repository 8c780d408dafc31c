namespace LanternStreet.Game.Exam;

/// <summary>Ids of the texts that several screens of the exam show.</summary>
public static class ExamTxt
{
    public const int HandIn = 11055;
    public const int OnlyOneQuestion = 11061;
    public const int Skip = 11090;
    public const int Next = 11182;
    public const int SubmitAnswer = 67650;
}
