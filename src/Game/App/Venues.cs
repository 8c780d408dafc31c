using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Game.App;

/// <summary>What opens behind the door of each building.</summary>
static class Venues
{
    const int Home = 1;

    static readonly Dictionary<int, Func<GameStage, VenuePanel>> Panels = new()
    {
        [2] = game => new TalentMarketPanel(game),
        [3] = game => new HospitalPanel(game),
        [5] = game => new LibraryPanel(game),
        [6] = game => new ShopPanel(game),
        [7] = game => new CollegePanel(game),
        [10] = game => new GymPanel(game),
        [12] = game => new AgentPanel(game),
        [14] = game => new BankPanel(game),
        [16] = game => new CompanyPanel(game),
    };

    /// <summary>Whether there is anything behind a door for this role yet.</summary>
    public static bool IsAnybodyIn(GameStage game, int senceId) =>
        senceId == Home || Panels.ContainsKey(senceId) || WorkplacePanel.IsIn(game, senceId);

    /// <summary>
    /// Enters a building. Whoever has a shift there today comes in as staff, unless they want to be a customer first. False if
    /// nobody is in yet.
    /// </summary>
    public static bool Enter(GameStage game, int senceId, bool asCustomer = false)
    {
        if (!IsAnybodyIn(game, senceId)) return false;
        if (senceId == Home)
        {
            game.LoadingPanel.readyLoading("Home");
            return true;
        }
        var asStaff = !asCustomer && game.DataManager.HasShiftToday && WorkplacePanel.IsIn(game, senceId);
        var panel = !asStaff && Panels.TryGetValue(senceId, out var make) ? make(game) : new WorkplacePanel(game);
        panel.Open();
        return true;
    }
}
