using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>
/// Four Walls Estates. Homes are shown by their rooms, and Lise Zhai turns every fault into a feature. On the first day there
/// is one room and one button.
/// </summary>
public sealed partial class AgentPanel : VenuePanel
{
    const int Building = 12;
    const int Lise = 29;
    const int LookAtHomes = 32;
    const float FullWidth = 1012;
    const float FullHeight = 856;
    const float WholeRoom = 569;
    const float PartOfRoom = 500;

    House shown;

    public AgentPanel(GameStage game) : base(game, Building, Lise) =>
        shown = game.GameData.AllHouses.Find(game.PlayerData.myHouse.id) ?? game.GameData.AllHouses[0];

    bool IsFirstDay => Game.PlayerData.gameStatus != 0;

    bool IsMine => Game.PlayerData.myHouse.id == shown.id;

    protected override string Welcome => Game.Text(Game.PlayerData switch
    {
        { gameStatus: FirstDayStep.FindRoom } => 11141,
        { week: 7 } => 11118,
        _ => 11117,
    });

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsFirstDay) Game.Shell.TrackEvent("#Baozupo");
        else Game.DataManager.DoneMyTaskFollow_Repeat(LookAtHomes, 0);
    }

    protected override IEnumerable<Element?> Fill() => IsFirstDay ? FirstRoom() : Homes();

    /// <summary>One room and one button; then the room fills the page, and nothing is left to do here.</summary>
    IEnumerable<Element?> FirstRoom()
    {
        yield return new HomeView(Game, shown, FullWidth, IsMine ? FullHeight : WholeRoom);
        if (IsMine) yield break;
        yield return new Label(Game.Text(11119), TextStyle.Head).Centered();
        yield return new Space();
        yield return new Button(Game.Text(11123))
        {
            Name = "agent.rent",
            Large = true,
            Price = $"{Game.DataManager.Homes.PriceOf(shown):#,0}",
            Pressed = Rent,
        }.AlignSelf(Alignment.Center);
    }

    IEnumerable<Element?> Homes()
    {
        var homes = Game.GameData.AllHouses;
        yield return new HomeView(Game, shown, FullWidth, PartOfRoom);
        yield return new HomeFacts(Game, shown);
        yield return new Space();
        yield return new Grid(homes.Count, Gap.Inner).WithChildren(homes.Select(house =>
            new HomeCard(Game, house) { IsSelected = house == shown, Pressed = () => Look(house) }));
        yield return new Space();
        var (remark, deal) = Offer();
        yield return new Row(Gap.Block)
        {
            new Button(Game.Text(11140)) { Kind = ButtonKind.Secondary, Icon = "case", Pressed = RegisteredCompany },
            new Label(remark, TextStyle.Body.Strong, Theme.Soft) { TextAlign = Align.Right }.Grow(),
            TicketOffer(),
            deal,
        };
    }

    void Look(House house)
    {
        shown = house;
        Refresh();
    }

    /// <summary>The registration desk: whoever can put up the capital may see what else it takes.</summary>
    void RegisteredCompany()
    {
        if (Game.PlayerData.myCompanyType > 0) Game.GlobalTip.showTips(Game.Text(15174), 1);
        else if (Game.DataManager.getCompanyInvest() < DataManager.funds) Say(Game.Text(11122));
        else new RadarPanel(Game, company: 2).Open(Game);
    }
}
