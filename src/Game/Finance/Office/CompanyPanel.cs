using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Finance.Stocks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Office;

/// <summary>
/// The office tower: the lobby, and a lift to four employers. Only the floor of the player's own employer is open. There the
/// boss's office is the workplace, and this panel shows the second room.
/// </summary>
public sealed class CompanyPanel : VenuePanel
{
    const float FloorWidth = 924;
    const float FloorHeight = 168;
    const int EveningHour = 19;

    readonly TowerFloor currentFloor;
    readonly LiftShaftView lift;
    bool isRiding;

    /// <summary>Starts in the lobby.</summary>
    public CompanyPanel(GameStage game) : this(game, TowerFloor.Lobby, ContactId.Gatekeeper) { }

    internal CompanyPanel(GameStage game, TowerFloor floor, int hostId)
        : base(game, PlaceId.OfficeTower, hostId, floor.Style, floor.Name(game))
    {
        currentFloor = floor;
        lift = new LiftShaftView(TowerFloor.All.Count, FloorHeight, Gap.Tight, floor.IndexFromTop);
    }

    protected override string WelcomeLine() =>
        Greet(currentFloor.SecondRoom?.GreetingIds ?? GatekeeperLines);

    int[] GatekeeperLines => Game.PlayerData.hour >= EveningHour ? Txt.EveningLines : Txt.GatekeeperRiddles;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Row(Gap.Block) { lift, new Column(Gap.Tight).WithChildren(TowerFloor.All.Select(FloorButton)) };
    }

    TowerFloorButton FloorButton(TowerFloor floor) =>
        new(Game, floor, isCurrent: floor == currentFloor, FloorWidth, FloorHeight, RoomButtons(floor))
        {
            Name = $"tower.{floor.Number}",
            Pressed = () => Enter(floor),
        };

    /// <summary>The buttons for what can be visited on a floor.</summary>
    IEnumerable<Button> RoomButtons(TowerFloor floor)
    {
        if (floor.IsLobby) yield return RoomButton("tower.machine", CompanyMarket.Txt.Title, "soda", OpenVendingMachine);
        if (floor.IsLobby) yield return RoomButton("tower.exchange", ExchangePanel.Txt.Name, "chart", ReadyShowStockPanel);
        if (!floor.IsWorkplaceOf(Game.PlayerData)) yield break;

        yield return RoomButton("tower.boss", Txt.BossOffice, "case", () => Enter(floor));
        if (floor == currentFloor || floor.SecondRoom is not { } room) yield break;
        yield return RoomButton(
            "tower.office", room.NameId, "people", () => RideTo(floor, () => new CompanyPanel(Game, floor, room.HostId)));
    }

    Button RoomButton(string name, int textId, string icon, Action pressed) =>
        new(Game.Text(textId), small: true) { Name = name, Kind = ButtonKind.Secondary, Icon = icon, Pressed = pressed };

    void ReadyShowStockPanel() =>
        RideTo(TowerFloor.Lobby, () => new ExchangePanel(Game) { Left = () => new CompanyPanel(Game).Open() });

    void OpenVendingMachine() => new CompanyMarket(Game) { Closed = Refresh }.Open(Game);

    /// <summary>Goes to the lobby or to the workplace. For any other floor the host says that it is closed.</summary>
    void Enter(TowerFloor floor)
    {
        if (floor.IsWorkplaceOf(Game.PlayerData)) RideTo(floor, () => new WorkplacePanel(Game));
        else if (!floor.IsLobby) ShowHostLine(string.Format(Game.Text(Txt.ForStaffOnly), floor.Name(Game)));
        else if (floor != currentFloor) RideTo(floor, () => new CompanyPanel(Game));
    }

    /// <summary>Rides the lift to a floor, and replaces this panel with the one there.</summary>
    void RideTo(TowerFloor floor, Func<VenuePanel> createPanel)
    {
        if (isRiding) return;
        isRiding = true;
        lift.RideTo(floor.IndexFromTop).Then(() =>
        {
            Game.Sound.Play(Sfx.Right);
            Close();
            createPanel().Open();
        });
    }

    static class Txt
    {
        public const int BossOffice = 750010;
        public const int ForStaffOnly = 750013;
        public static readonly int[] GatekeeperRiddles = [15143, 69580, 69581, 69582, 69583, 69584];
        public static readonly int[] EveningLines = [15144, 15145];
    }
}
