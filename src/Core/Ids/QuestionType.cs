namespace LanternStreet.Core.Ids;

/// <summary>Values of <c>Item.itemType</c>: the kind of page or mini-game that asks a question.</summary>
public static class QuestionType
{
    public const int Choice = 1;
    public const int FillIn = 2;
    public const int Triangles = 3;
    public const int Numbers = 4;
    public const int Jigsaw = 5;
    public const int Memory = 6;
    public const int QuickSums = 7;
    public const int Bird = 8;
}
