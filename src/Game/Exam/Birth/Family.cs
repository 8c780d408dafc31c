namespace LanternStreet.Game.Exam.Birth;

/// <summary>The parents that the fate wheel has given, and the house where they live.</summary>
/// <param name="Home">The picture of the house.</param>
/// <param name="Father">His row among the people of the street.</param>
/// <param name="Mother">Hers.</param>
sealed record Family(string Home, int Father, int Mother)
{
    static readonly Family Village = new("birth/village", 17, 18);
    static readonly Family Hill = new("birth/hill", 20, 21);

    public static Family Of(Mode birth) => birth == Mode.富人 ? Hill : Village;

    public Person[] Both => [Wardrobe.Shared.GetPerson(Father.ToString()), Wardrobe.Shared.GetPerson(Mother.ToString())];
}
