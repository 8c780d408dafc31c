namespace LanternStreet.Core.Ids;

/// <summary>The numbers of the pieces in content/sound/music.</summary>
public static class MusicId
{
    public const int Street = 1;
    public const int Exam = 2;
    public const int Parents = 4;
}
