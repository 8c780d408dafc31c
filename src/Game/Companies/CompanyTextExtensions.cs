namespace LanternStreet.Game.Companies;

static class CompanyTextExtensions
{
    /// <summary>The text with this id in the table GameCommon, in the current language.</summary>
    public static string StudioText(this GameStage game, int id) => game.DataManager.GetGameCommonById(id).Trim();
}
