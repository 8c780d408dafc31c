namespace LanternStreet.Core.Life;

/// <summary>
/// The services of the gym, the cinema, the café and the bar. Each costs money and hours, and changes the player. The bar's
/// drinks are served by <see cref="MiniGames.FizzRules"/>.
/// </summary>
public sealed class ServiceRules(DataManager life)
{
    // Opening hours are written as hour × 100.
    const int OneHour = 100;
    const int CafeClosingTime = 23 * OneHour;

    PlayerData Player => life.PlayerData;

    /// <summary>The services that a building sells.</summary>
    public IEnumerable<Services> At(int placeId) => life.GameData.AllServices.Where(row => row.serviceType == placeId);

    public string GetServiceName(Services service) => life.GameData.Pick(service.name, service.name_cht, service.name_eng);

    public string GetServiceDescription(Services service) =>
        life.GameData.Pick(service.description, service.description_cht, service.description_eng);

    /// <summary>One of the lines that the host says when the service is sold, or empty. A screen hands in its own dice.</summary>
    public string DrawHostLine(Services service, Random dice)
    {
        var lines = life.GameData.Pick(service.hostLines, service.hostLines_cht, service.hostLines_eng);
        return lines.Length == 0 ? "" : lines[dice.Next(lines.Length)];
    }

    /// <summary>What a service costs the player. With the gym card all training is free.</summary>
    public int PriceOf(Services service) => service.serviceType == PlaceId.Gym && Player.hasGymCard ? 0 : service.servicePrice;

    /// <summary>The price of the cheapest service that a guided task asks for, or 0 if it asks for none.</summary>
    internal int LeastPriceFor(TaskFollow task) => life.GameData.AllServices
        .Where(service => ServiceTasks.Of(service).Guided == (task.action, task.actionPara1))
        .Select(PriceOf).DefaultIfEmpty().Min();

    /// <summary>Why the player cannot have a service now, or null.</summary>
    public Refusal? RefusalOf(Services service)
    {
        if (!IsInTime(service)) return Refusal.ClosingTime;
        if (Player.money < PriceOf(service)) return Refusal.NoMoney;
        // Last, because this refusal offers an energy refill, which is useless if another reason remains.
        return Player.energy < EnergyToBegin(service) ? Refusal.TooTired.With(EnergyToBegin(service)) : null;
    }

    /// <summary>Whether a player who heads for a building now comes too late for all that it serves.</summary>
    public bool IsTooLateFor(int placeId)
    {
        var hour = Player.hour + (Player.minute + life.Trips.CostOfRide.Minutes) / DataManager.MinutesPerHour;
        return At(placeId).Any() && !At(placeId).Any(service => EndsBeforeClosing(service, hour * OneHour));
    }

    /// <summary>Why an open building has nothing more to offer when a player who heads there now arrives, or null.</summary>
    public Refusal? RefusalOnArrival(Sence place)
    {
        if (life.Computers.IsTooLateToPlayAt(place)) return ComputerRules.TooLateForGame;
        return IsTooLateFor(place.id) || life.Reading.IsTooLateAt(place) ? Refusal.ClosingTime : null;
    }

    /// <summary>The energy that the player must have for a service. It is more than a training uses.</summary>
    public static int EnergyToBegin(Services service) => service.serviceType switch
    {
        PlaceId.Cafe => 0,
        PlaceId.Gym => Math.Abs(service.energy) + 1,
        _ => 1,
    };

    /// <summary>
    /// Pays for a service and applies it, without any check. Its hours pass first, so that an illness takes its energy before a training
    /// does; only the café serves at once. The gym is paid after the training, and all others before, because midnight can lie between. A
    /// service counts for the tasks of the day and the week in which it begins.
    /// </summary>
    public ServiceResult Serve(Services service)
    {
        var place = ServicePlace.Of(service.serviceType);
        var price = PriceOf(service);
        var isServedAtOnce = service.serviceType == PlaceId.Cafe;
        var isPaidAfterwards = service.serviceType == PlaceId.Gym;
        var effect = default(StatChange);
        CloseChange? change = null;
        life.SaveAfter(() =>
        {
            if (!isPaidAfterwards) life.Pay(price, place.Booking);
            ReportTasks(service);
            if (!isServedAtOnce) life.ChangeDate(0, 0, 0, service.costTime, 0);
            if (isPaidAfterwards) life.Pay(price, place.Booking);
            effect = life.ChangePlayerPro(service.Effect);
            CountVisit(service);
            change = life.Closeness.ServedBy(place.Host, Math.Max(service.closeValue, 1), place.Source);
            if (isServedAtOnce) life.ChangeDate(0, 0, 0, service.costTime, 0);
        });
        return new ServiceResult(effect, change);
    }

    /// <summary>Advances the tasks that ask for a service.</summary>
    internal void ReportTasks(Services service)
    {
        var tasks = ServiceTasks.Of(service);
        if (tasks.Week is { } week) life.SyncMyWeekTaskById(week, 1);
        if (tasks.Daily is { } daily) life.SyncMyTaskDailyById(daily);
        if (tasks.Promotion is { } promotion) life.SyncJobTask(promotion, 0);
        if (tasks.Guided is var (action, para)) life.DoneMyTaskFollow_Repeat(action, para);
    }

    /// <summary>Whether a guest can still have a service now. The last one may have ended at midnight, after which the street is closed.</summary>
    bool IsInTime(Services service) =>
        !(life.gameTime < life.GameData.AllSences.Find(PlaceId.Street)?.senceStartTime) && EndsBeforeClosing(service, life.gameTime);

    /// <summary>
    /// Whether a service ends before the street closes, where the venues are. Who is inside may stay beyond the venue's own hours.
    /// Only whole hours are compared. The café takes orders until it closes, and lets its guests finish them.
    /// </summary>
    bool EndsBeforeClosing(Services service, int time) => service.serviceType == PlaceId.Cafe
        ? time < CafeClosingTime
        : time + service.costTime * OneHour <= life.GameData.AllSences.Find(PlaceId.Street)?.senceEndTime;

    /// <summary>Whether a venue is closed, but still serves who is inside.</summary>
    public bool ServesOnlyGuests(Sence place) =>
        !OpeningHours.IsOpen(place, Player) && At(place.id).Any(IsInTime);

    void CountVisit(Services service)
    {
        if (service.serviceType == PlaceId.Cinema) Player.movieTimes++;
        if (service.serviceType == PlaceId.Cafe) CountCafeVisit();
        life.Gym.CountLesson(service.id);
    }

    void CountCafeVisit()
    {
        Player.coffeeTimes++;
        if (Player.UnlockCoffee == UnlockState.FirstVisit) Player.UnlockCoffee = UnlockState.Open;
    }
}
