namespace LanternStreet.Game.GameCompany;

static class StaffExtensions
{
    /// <summary>The look of an employee of the game company.</summary>
    public static Person PersonOf(this GameStage game, GameCompanyStaff staff) =>
        Wardrobe.Shared.GetPerson(game.GameData.AllStaffs.Find(staff.Id)!.avatar);
}
