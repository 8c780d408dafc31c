using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Office;

/// <summary>
/// The Cloud Tower. Gatekeeper Meng sits in the lobby and asks riddles; the lift goes to four firms, whose people can be
/// greeted, and to one's own desk.
/// </summary>
public sealed class CompanyPanel : VenuePanel
{
    const int Building = 16;
    const int Machine = 11356;
    const int Riddle = 69580;
    const int Riddles = 5;
    const int Greeting = 69560;
    const float FloorWidth = 904;
    const float FloorHeight = 162;
    const int Bell = 42;

    readonly Storey storey;
    readonly int host;
    readonly Shaft shaft;
    bool rides;

    /// <param name="game">Where it opens.</param>
    /// <param name="floor">The floor to begin at; the lobby is the first.</param>
    public CompanyPanel(GameStage game, int floor = 1) : this(game, Storey.All[^floor], Storey.All[^floor].People[0]) { }

    CompanyPanel(GameStage game, Storey storey, int host) : base(game, Building, host, storey.Spot, storey.Name(game))
    {
        this.storey = storey;
        this.host = host;
        shaft = new Shaft(Storey.All.Count, FloorHeight, Gap.Tight, PlaceOf(storey));
    }

    static int PlaceOf(Storey storey) => Storey.All.Count - storey.Number;

    protected override string Welcome => Game.Text(storey.Firm == null ? Riddle + Game.Random.Next(Riddles) : Greeting + host);

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Row(Gap.Block)
        {
            shaft,
            new Column(Gap.Tight).WithChildren(Storey.All.Select(each =>
                new FloorView(Game, each, each == storey, FloorWidth, FloorHeight, MoreOn(each))
                {
                    Name = $"tower.{each.Number}", Pressed = () => GoTo(each, each.People[0]),
                })),
        };
    }

    /// <summary>Some floors have a second desk, and the lobby has a machine.</summary>
    Element? MoreOn(Storey each)
    {
        if (each.Firm == null)
        {
            return new Button(Game.Text(Machine), small: true)
            {
                Name = "tower.machine",
                Kind = ButtonKind.Secondary,
                Icon = "soda",
                Pressed = () => new CompanyMarket(Game) { Closed = Refresh }.Open(Game),
            };
        }
        if (each != storey || each.People.FirstOrDefault(person => person != host) is not (not 0 and var other)) return null;
        return new Button(Game.DataManager.GetContactNameById(other), small: true)
        {
            Name = "tower.office",
            Kind = ButtonKind.Secondary,
            Icon = "next",
            Pressed = () => GoTo(storey, other),
        };
    }

    void GoTo(Storey to, int person)
    {
        if (rides || to == storey && person == host && !to.IsMine(Game)) return;
        rides = true;
        shaft.Ride(PlaceOf(to)).Then(() =>
        {
            Game.Sound.Play(Bell);
            Close();
            if (to.IsMine(Game) && person == to.People[0]) new WorkplacePanel(Game).Open();
            else new CompanyPanel(Game, to, person).Open();
        });
    }
}
