using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Game.Shell;

/// <summary>What opens behind the door of each building.</summary>
static class Venues
{
    const int Home = 1;

    /// <summary>Enters a building. False if nobody is in yet.</summary>
    public static bool Enter(GameStage game, int senceId)
    {
        if (senceId == Home)
        {
            game.LoadingPanel.readyLoading("Home");
            return true;
        }
        VenuePanel? panel = senceId switch
        {
            6 => new ShopPanel(game),
            2 => new TalentMarketPanel(game),
            3 => new HospitalPanel(game),
            5 => new LibraryPanel(game),
            7 => new CollegePanel(game),
            10 => new GymPanel(game),
            12 => new AgentPanel(game),
            14 => new BankPanel(game),
            _ => null,
        };
        panel?.Open();
        return panel != null;
    }
}
