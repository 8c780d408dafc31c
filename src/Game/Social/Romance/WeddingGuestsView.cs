using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Social.Romance;

/// <summary>The guests of the wedding: the player's parents and the people of the street, on both sides of the carpet.</summary>
sealed class WeddingGuestsView : CrowdView
{
    public WeddingGuestsView(GameStage game, Light light) : base(game, light)
    {
        var family = FamilyLook.Of(game.PlayerData.mode);
        AddRow(groundY: 790, scale: .66f,
            (ContactId.Barkeeper, 60), (ContactId.Postman, 240), (ContactId.DesignBoss, 410),
            (ContactId.Hopper, 1510), (ContactId.Professor, 1680), (ContactId.Coach, 1855));
        AddRow(groundY: 868, scale: .74f,
            (ContactId.Guide, 140), (family.FatherId, 325), (family.MotherId, 490),
            (ContactId.Bean, 1430), (ContactId.GrannyPlum, 1595), (ContactId.AuntieHua, 1775));
    }
}
