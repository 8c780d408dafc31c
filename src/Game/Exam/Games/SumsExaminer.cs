namespace LanternStreet.Game.Exam.Games;

/// <summary>The person who sets the quick sums, and the room behind them.</summary>
/// <param name="Room">The name of the picture in art/place.</param>
public sealed record SumsExaminer(Person Person, string Room)
{
    public static SumsExaminer AuntieHua => new(Wardrobe.Shared.GetPerson("hua"), "shop");
}
