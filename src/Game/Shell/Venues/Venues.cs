using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Game.Shell;

/// <summary>What opens behind the door of each building.</summary>
static class Venues
{
    const int Home = 1;

    /// <summary>
    /// Enters a building. Whoever has a shift there today comes in as staff, unless they want to be a customer first. False if
    /// nobody is in yet.
    /// </summary>
    public static bool Enter(GameStage game, int senceId, bool asCustomer = false)
    {
        if (senceId == Home)
        {
            game.LoadingPanel.readyLoading("Home");
            return true;
        }
        var asStaff = !asCustomer && game.DataManager.HasShiftToday && WorkplacePanel.IsIn(game, senceId);
        VenuePanel? panel = senceId switch
        {
            _ when asStaff => new WorkplacePanel(game),
            6 => new ShopPanel(game),
            2 => new TalentMarketPanel(game),
            3 => new HospitalPanel(game),
            5 => new LibraryPanel(game),
            7 => new CollegePanel(game),
            10 => new GymPanel(game),
            12 => new AgentPanel(game),
            14 => new BankPanel(game),
            16 => new CompanyPanel(game),
            _ when WorkplacePanel.IsIn(game, senceId) => new WorkplacePanel(game),
            _ => null,
        };
        panel?.Open();
        return panel != null;
    }
}
