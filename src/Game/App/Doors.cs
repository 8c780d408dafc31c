/*
 * Opens what is behind a place on the map. Home, the game company and the online shop are scenes
 * of their own, reached through the loading panel. Other places open a panel over the current
 * scene, either the player's workplace or the one from the table.
 */
using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Companies;
using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Office;
using LanternStreet.Game.Life.Bar;
using LanternStreet.Game.Life.Cafe;
using LanternStreet.Game.Life.Cinema;
using LanternStreet.Game.Life.NetCafe;
using LanternStreet.Game.Life.Travel;
using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Stall;

namespace LanternStreet.Game.App;

/// <summary>Says which panel is behind which door.</summary>
sealed class Doors(GameStage game) : IDoors
{
    const float SecondsBeforeApplicants = .6f;

    /// <summary>
    /// Holds factories instead of panels, so each visit builds a new panel for the game that is
    /// passed in. A place id without an entry here throws, unless the visit opens the workplace.
    /// </summary>
    static readonly Dictionary<int, Func<GameStage, VenuePanel>> Panels = new()
    {
        [PlaceId.JobMarket] = game => new TalentMarketPanel(game),
        [PlaceId.Hospital] = game => new HospitalPanel(game),
        [PlaceId.TravelClub] = game => new TravelClubPanel(game),
        [PlaceId.Library] = game => new LibraryPanel(game),
        [PlaceId.Shop] = game => new ShopPanel(game),
        [PlaceId.NightStall] = game => new StallPanel(game),
        [PlaceId.College] = game => new CollegePanel(game),
        [PlaceId.NetCafe] = game => new NetBarPanel(game),
        [PlaceId.Cinema] = game => new CinemaPanel(game),
        [PlaceId.Gym] = game => new GymPanel(game),
        [PlaceId.Bar] = game => new BarPanel(game),
        [PlaceId.Cafe] = game => new CoffeePanel(game),
        [PlaceId.EstateAgent] = game => new AgentPanel(game),
        [PlaceId.Bank] = game => new BankPanel(game),
        [PlaceId.OfficeTower] = game => new CompanyPanel(game),
    };

    public void Enter(int placeId, bool? asCustomer = null)
    {
        switch (placeId)
        {
            case PlaceId.Home:
                game.LoadingPanel.readyLoading(SceneName.Home);
                break;
            case PlaceId.GameCompany:
                game.DataManager.Studio.BeginVisit();
                game.LoadingPanel.readyLoading(SceneName.GameCompany);
                break;
            case PlaceId.OnlineShop:
                game.DataManager.OnlineShop.BeginVisit();
                game.LoadingPanel.readyLoading(SceneName.OnlineShop);
                break;
            default:
                // Null lets the shift decide. With a shift today, null becomes false and the
                // player's workplace opens as staff; without one it becomes true and the ordinary
                // panel opens. An explicit true is always a customer, and an explicit false skips
                // the shift but still needs the workplace.
                var asStaff = !(asCustomer ?? !game.DataManager.Work.HasShiftToday) && WorkplacePanel.IsPlayersWorkplace(game, placeId);
                var panel = asStaff ? new WorkplacePanel(game) : Panels[placeId](game);
                panel.Open();
                // Whoever comes for the company was promised the applicants. They don't cover what has opened since then.
                if (asCustomer == false && placeId == PlaceId.JobMarket && game.DataManager.StaffMarket.ComesFirst)
                {
                    panel.After(SecondsBeforeApplicants, () =>
                    {
                        // The top popup is compared when the delay is over, not when it starts.
                        // First throws if the panel holds no RecruitingOffer by then.
                        if (game.Popups.Top == panel) panel.Subtree().OfType<RecruitingOffer>().First().ShowApplicants();
                    });
                }
                break;
        }
    }
}
