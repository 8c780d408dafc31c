namespace LanternStreet.Core.GameCompany;

/// <summary>
/// Who does what in the next stage of a game: the seats at the three stations, the ten points, and the techniques. Nothing of it
/// is saved until the stage starts.
/// </summary>
/// <param name="stage">The number of the stage, from 1.</param>
/// <param name="seatsPerStation">The number of people who can work at a station.</param>
public sealed class StageSetup(int stage, int seatsPerStation)
{
    public const int Stations = 3;
    public const int TotalPoints = 10;

    const int NoSeat = -1;

    readonly GameCompanyStaff?[] seats = new GameCompanyStaff?[Stations * seatsPerStation];
    readonly int[] points = [1, 1, 1];

    /// <summary>The empty seat that the player has pressed last. The next person who is pressed is meant for it.</summary>
    int chosenSeat = NoSeat;

    /// <summary>Whom the player has pressed last in the list, or null. The next seat that is pressed is meant for this person.</summary>
    public GameCompanyStaff? Chosen { get; private set; }

    public int Stage => stage;
    public int SeatsPerStation => seatsPerStation;

    /// <summary>The ids of the chosen techniques.</summary>
    public HashSet<int> Techs { get; init; } = [];

    /// <summary>The points of each station, at least 1.</summary>
    public IReadOnlyList<int> Points => points;

    public int PointsLeft => TotalPoints - points.Sum();

    /// <summary>The stage's qualities and key focuses are numbered through all stages. This is the index at a station.</summary>
    public int FocusAt(int station) => (stage - 1) * Stations + station;

    public GameCompanyStaff? At(int station, int seat) => seats[station * seatsPerStation + seat];

    public IEnumerable<GameCompanyStaff> PeopleAt(int station) =>
        seats.Skip(station * seatsPerStation).Take(seatsPerStation).OfType<GameCompanyStaff>();

    /// <summary>The station where somebody sits, or -1.</summary>
    public int StationOf(GameCompanyStaff staff) => Array.IndexOf(seats, staff) is >= 0 and var seat ? seat / seatsPerStation : -1;

    /// <summary>Whether this seat waits for the next person who is pressed.</summary>
    public bool IsChosen(int station, int seat) => chosenSeat == station * seatsPerStation + seat;

    /// <summary>Puts somebody on a seat. Whoever sat there leaves the stations.</summary>
    public void Seat(GameCompanyStaff staff, int station, int seat)
    {
        Unseat(staff);
        seats[station * seatsPerStation + seat] = staff;
    }

    public void Unseat(GameCompanyStaff staff)
    {
        if (Array.IndexOf(seats, staff) is >= 0 and var seat) seats[seat] = null;
        ForgetChoice();
    }

    /// <summary>Frees the seats of everybody else, and forgets who was chosen last.</summary>
    internal void KeepOnly(IEnumerable<GameCompanyStaff> present)
    {
        foreach (var absent in seats.OfType<GameCompanyStaff>().Except(present).ToList()) Unseat(absent);
        ForgetChoice();
    }

    /// <summary>
    /// Puts somebody on a free seat: at a station that wants the job or, if there is none, where nobody else is wanted. Returns false
    /// if no seat is free.
    /// </summary>
    public bool SeatAnywhere(GameCompanyStaff staff)
    {
        var free = Enumerable.Range(0, seats.Length).Where(seat => seats[seat] == null).ToList();
        if (free.Count == 0) return false;

        // An empty station comes before the second seat of another one, because every station needs somebody.
        var best = free.MinBy(seat => (
            !IsWantedAt(staff, seat / seatsPerStation),
            PeopleAt(seat / seatsPerStation).Any(),
            IsWaitingForJob(seat / seatsPerStation),
            seat));
        Seat(staff, best / seatsPerStation, best % seatsPerStation);
        return true;
    }

    /// <summary>
    /// Like <see cref="SeatAnywhere"/>, but if no seat is free, somebody with another job makes room at a station that wants this one.
    /// </summary>
    public void SeatOrReplace(GameCompanyStaff staff)
    {
        if (!SeatAnywhere(staff))
        {
            var station = Enumerable.Range(0, Stations).FirstOrDefault(station => IsWantedAt(staff, station), -1);
            if (station >= 0) Seat(staff, station, seat: 0);
        }
        Chosen = staff;
    }

    /// <summary>
    /// Seats somebody who is pressed in the list: on the seat that was pressed before or, without one, as <see cref="SeatOrReplace"/>
    /// does. Another press takes the seat back.
    /// </summary>
    public void PressPerson(GameCompanyStaff staff)
    {
        if (chosenSeat != NoSeat)
        {
            Seat(staff, chosenSeat / seatsPerStation, chosenSeat % seatsPerStation);
        }
        else if (StationOf(staff) >= 0)
        {
            Unseat(staff);
            Chosen = staff;
        }
        else
        {
            SeatOrReplace(staff);
        }
    }

    /// <summary>
    /// Moves the <see cref="Chosen"/> person to this seat. Without one, or if both have a seat, whoever sits here leaves, and an
    /// empty seat waits for the next person who is pressed.
    /// </summary>
    public void PressSeat(int station, int seat)
    {
        var sitting = At(station, seat);
        if (Chosen is { } chosen && (sitting == null || sitting == chosen || StationOf(chosen) < 0)) Seat(chosen, station, seat);
        else if (sitting != null) Unseat(sitting);
        else chosenSeat = IsChosen(station, seat) ? NoSeat : station * seatsPerStation + seat;
    }

    /// <summary>Gives a station this number of points, or as many as are left.</summary>
    public void SetPoints(int station, int value)
    {
        points[station] = Math.Clamp(value, 1, points[station] + PointsLeft);
        ForgetChoice();
    }

    /// <summary>Whether any station wants somebody's job, which nobody there has yet.</summary>
    public bool IsWanted(GameCompanyStaff staff) => Enumerable.Range(0, Stations).Any(station => IsWantedAt(staff, station));

    /// <summary>Whether a station wants somebody's job, which nobody there has yet.</summary>
    public bool IsWantedAt(GameCompanyStaff staff, int station) =>
        IsWaitingForJob(station) && DevelopmentStageRules.WantedJobAt(stage, station) == staff.jobId;

    void ForgetChoice()
    {
        Chosen = null;
        chosenSeat = NoSeat;
    }

    bool IsWaitingForJob(int station) =>
        DevelopmentStageRules.WantedJobAt(stage, station) is > 0 and var job && PeopleAt(station).All(person => person.jobId != job);
}
