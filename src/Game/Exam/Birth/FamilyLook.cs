using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>How the player's family looks: the poor one in the village, or the rich one on the hill.</summary>
/// <param name="HousePicture">The path of the picture of its house.</param>
/// <param name="MoneyPicture">The path of the picture of what it gives the start money in.</param>
/// <param name="FatherId">The father's <see cref="ContactId"/>.</param>
/// <param name="MotherId">The mother's <see cref="ContactId"/>.</param>
sealed record FamilyLook(string HousePicture, string MoneyPicture, int FatherId, int MotherId)
{
    public static readonly FamilyLook Poor = new("birth/village", "birth/tin", ContactId.Dad, ContactId.Mum);
    public static readonly FamilyLook Rich = new("birth/hill", "birth/envelope", ContactId.Father, ContactId.Mother);

    public static FamilyLook Of(Mode mode) => mode == Mode.富人 ? Rich : Poor;

    public Person GetFather() => ContactAppearance.Of(FatherId);

    public Person GetMother() => ContactAppearance.Of(MotherId);
}
