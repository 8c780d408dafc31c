using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Office;

/// <summary>
/// A floor of the office tower, with a lift to the others: the lobby and four employers. The floor of the player's employer
/// leads to the workplace.
/// </summary>
public sealed class CompanyPanel : VenuePanel
{
    const float FloorWidth = 904;
    const float FloorHeight = 162;

    readonly TowerFloor currentFloor;
    readonly int hostId;
    readonly LiftShaftView lift;
    bool isRiding;

    /// <summary>Starts on a floor. The lobby is floor 1.</summary>
    public CompanyPanel(GameStage game, int floor = 1) : this(game, TowerFloor.At(floor), TowerFloor.At(floor).MainContact) { }

    CompanyPanel(GameStage game, TowerFloor floor, int hostId)
        : base(game, PlaceId.OfficeTower, hostId, floor.Style, floor.Name(game))
    {
        currentFloor = floor;
        this.hostId = hostId;
        lift = new LiftShaftView(TowerFloor.All.Count, FloorHeight, Gap.Tight, floor.IndexFromTop);
    }

    protected override string WelcomeLine => Game.Text(currentFloor.IsLobby
        ? Txt.GatekeeperRiddles[Game.Random.Next(Txt.GatekeeperRiddles.Count)]
        : Txt.StaffGreetings[hostId - ContactId.LogisticsBoss]);

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Row(Gap.Block) { lift, new Column(Gap.Tight).WithChildren(TowerFloor.All.Select(FloorButton)) };
    }

    TowerFloorButton FloorButton(TowerFloor floor)
    {
        var extraButton = floor.IsLobby ? VendingMachineButton() : ColleagueButton(floor);
        return new TowerFloorButton(Game, floor, isCurrent: floor == currentFloor, FloorWidth, FloorHeight, extraButton)
        {
            Name = $"tower.{floor.Number}",
            Pressed = () => GoTo(floor, floor.MainContact),
        };
    }

    Button VendingMachineButton() => new(Game.Text(CompanyMarket.Txt.Title), small: true)
    {
        Name = "tower.machine",
        Kind = ButtonKind.Secondary,
        Icon = "soda",
        Pressed = () => new CompanyMarket(Game) { Closed = Refresh }.Open(Game),
    };

    /// <summary>A button to the other person on the current floor. Null on other floors, or if there is nobody.</summary>
    Button? ColleagueButton(TowerFloor floor)
    {
        var colleagueId = floor.Contacts.FirstOrDefault(contactId => contactId != hostId);
        if (floor != currentFloor || colleagueId == 0) return null;
        return new Button(Life.GetContactNameById(colleagueId), small: true)
        {
            Name = "tower.office",
            Kind = ButtonKind.Secondary,
            Icon = "next",
            Pressed = () => GoTo(floor, colleagueId),
        };
    }

    /// <summary>Rides the lift to a person on a floor, and replaces this panel with the one there.</summary>
    void GoTo(TowerFloor floor, int contactId)
    {
        var isAlreadyThere = floor == currentFloor && contactId == hostId && !floor.IsWorkplaceOf(Game.PlayerData);
        if (isRiding || isAlreadyThere) return;
        isRiding = true;
        lift.RideTo(floor.IndexFromTop).Then(() =>
        {
            Game.Sound.Play(Sfx.Right);
            Close();
            if (floor.IsWorkplaceOf(Game.PlayerData) && contactId == floor.MainContact) new WorkplacePanel(Game).Open();
            else new CompanyPanel(Game, floor, contactId).Open();
        });
    }

    static class Txt
    {
        public static readonly TextRange GatekeeperRiddles = new(69580, 5);

        /// <summary>For the contacts from <see cref="ContactId.LogisticsBoss"/> to <see cref="ContactId.DesignBoss"/>.</summary>
        public static readonly TextRange StaffGreetings = new(69593, 6);
    }
}
