namespace LanternStreet.Game.Career.Writing;

/// <summary>Ids of the texts that several screens of novel writing show.</summary>
public static class WritingTxt
{
    public const int Writing = 11210;
    public const int HandIn = 14060;
    public const int Readers = 19237;
    public const int StartWriting = 731005;
    public const int HoursRead = 731042;
    public const int Submissions = 14135;
    public const int EditorHearts = 14136;

    /// <summary>{0} is the fee.</summary>
    public const int FeePerThousandWords = 14138;
}
