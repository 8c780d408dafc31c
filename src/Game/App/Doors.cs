using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Work;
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

    public bool CanEnter(int placeId) => placeId is PlaceId.Home or PlaceId.GameCompany or PlaceId.OnlineShop || Panels.ContainsKey(placeId);

    public bool Enter(int placeId, bool asCustomer = false)
    {
        if (!CanEnter(placeId)) return false;
        if (placeId == PlaceId.Home)
        {
            game.LoadingPanel.readyLoading(SceneName.Home);
            return true;
        }
        if (placeId == PlaceId.GameCompany)
        {
            game.DataManager.Studio.BeginVisit();
            game.LoadingPanel.readyLoading(SceneName.GameCompany);
            return true;
        }
        if (placeId == PlaceId.OnlineShop)
        {
            game.DataManager.OnlineShop.BeginVisit();
            game.LoadingPanel.readyLoading(SceneName.OnlineShop);
            return true;
        }
        var asStaff = !asCustomer && game.DataManager.Work.HasShiftToday && WorkplacePanel.IsPlayersWorkplace(game, placeId);
        var panel = asStaff ? new WorkplacePanel(game) : Panels[placeId](game);
        panel.Open();
        return true;
    }
}
