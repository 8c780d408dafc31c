using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.Companies.Founding;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.DevTools.Cheats;
using LanternStreet.Game.Ecommerce;
using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Ceremonies;
using LanternStreet.Game.MiniGames.Puzzle.Match3;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Shopping.CoinShop;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Social;
using LanternStreet.Game.Social.Phone;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.App;

/// <summary>Says which feature's view fills which place in the HUD and in venue panels.</summary>
sealed class ViewFactory(GameStage game) : IViewFactory
{
    public Element CreateDock() => new Dock(game);

    public Element CreateNextGoal() => new NextGoalLine(game) { Pressed = () => new WeekTaskPanel(game).Open(game) };

    public Element[] CreateWalletButtons() => Dock.CreateWalletButtons(game);

    public Element CreateTaskTracker() => new TaskFollowPanel(game);

    public void OpenCashPanel()
    {
        if (game.DataManager is { testVersion: true, senceNow.id: PlaceId.Street }) new test1(game).Open(game);
        else new CoinShopPanel(game).Open(game);
    }

    public void OfferMatch3() => Match3Game.ReadyToMatch3(game);

    public Node OfferWayHome(string text) => MapNavigation.OfferWayHome(game, text);

    public Sheet CreateWeekCashFlow(MoneyFlu week) => new WeekCashFlowPanel(game, week);

    public Node OpenIncomingCall(Npc caller) => phoneDiaPanel.ShowIncoming(game, caller);

    public Element CreateRecruitingOffer() => new RecruitingOffer(game);

    public Button[] CreateClaimButtons() => CompanyTaskPanel.ClaimButtons(game);

    public RoomView CreateOffice(int placeId, Light light) =>
        placeId == PlaceId.GameCompany ? StudioRoom.Create(game, light) : ShopRoom.Create(game, light);

    public RoomView CreateBusyOffice(int placeId, Light light, int absentId)
    {
        var room = CreateOffice(placeId, light);
        if (placeId == PlaceId.GameCompany) StudioRoom.AddTeam(game, room, absentId);
        else ShopRoom.AddStaff(game, room);
        return room;
    }

    public void OpenFounding(PersonView agent, Action<bool> talking) => new FoundingFlow(game, agent, talking).Begin();

    public void OpenCeremony(CompanyCeremony ceremony, Action ended)
    {
        CeremonyScreen screen = ceremony switch
        {
            GameShow show => new GameShowPanel(game, show),
            AnnualMeeting meeting => new AnnualMeetingPanel(game, meeting),
            ListingCeremony listing => new CompanyListingPanel(game, listing),
            _ => throw new ArgumentException($"There is no screen for {ceremony.GetType().Name}."),
        };
        screen.Closed = ended;
        screen.Open();
    }

    public void OpenStudioCheats(Action<IReadOnlyList<int>> showBugs) => new GCTest(game, showBugs).Open(game);

    public void OpenShopCheats(Action showComplains) => new BCTest(game, showComplains).Open(game);

    public HostOverlay CreateHostOverlay(PersonView host, Npc npc, int placeId) => new NPCActive(game, host, npc, placeId);
}
