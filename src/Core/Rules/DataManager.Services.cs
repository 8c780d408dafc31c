namespace LanternStreet.Core.Rules;

/// <summary>What the venues sell: money and hours become something else, completely or not at all.</summary>
public sealed partial class DataManager
{
    const int WholeDay = 2400;

    /// <summary>What a venue sells.</summary>
    public IEnumerable<Services> ServicesAt(int senceId) => GameData.AllServices.Where(row => row.serviceType == senceId);

    public string GetServiceName(Services ser) => GameData.Pick(ser.name, ser.name_cht, ser.name_eng);

    /// <summary>What a service costs the role. With the gym card all training is free.</summary>
    public int PriceOf(Services service) =>
        service.serviceType == ServicePlace.Gym && PlayerData.hasGymCard ? 0 : service.servicePrice;

    /// <summary>Why a service can't be had now, as the id of a text; 0 if it can.</summary>
    public int WhyNotServe(Services service)
    {
        if (!EndsInTime(service)) return ClosingTime;
        if (PlayerData.money < PriceOf(service)) return NoMoney;
        // Tiredness comes last: only for that there is a remedy on the spot.
        return PlayerData.energy <= -service.energy ? TooTired : 0;
    }

    /// <summary>Sells a service. Answers how much closer whoever works there has come; null if they take no interest.</summary>
    public CloseChange? Serve(Services service)
    {
        var place = ServicePlace.All[service.serviceType];
        var price = PriceOf(service);
        OpenBooks();
        ChangePlayerPro(-price, service.healthy, service.press, service.leader, service.passion, service.foresight,
            service.social, service.iq, service.energy);
        Book(price, place.Bill);
        CountVisit(service);
        ReportTasks(ServiceTasks.Of(service.id, service.serviceType));
        var change = ServedBy(place.Host, Math.Max(service.closeValue, 1), place.Source);
        // The hours pass last: a day that ends in them is saved with all this in it.
        ChangeDate(0, 0, 0, service.costTime, 0);
        return change;
    }

    // Only whole hours count: who comes at half past is served before the lights go out.
    bool EndsInTime(Services service)
    {
        if (GameData.AllSences.Find(service.serviceType) is not { } place) return false;
        var now = gameTime;
        var end = place.senceEndTime;
        if (end < place.senceStartTime)
        {
            end += WholeDay;
            if (now < place.senceStartTime) now += WholeDay;
        }
        return now + service.costTime * 100 <= end;
    }

    void CountVisit(Services service)
    {
        if (service.serviceType == ServicePlace.Cinema) PlayerData.movieTimes++;
        if (service.serviceType == ServicePlace.Coffee) PlayerData.coffeeTimes++;
        CountLesson(service.id);
    }

    void ReportTasks(ServiceTasks tasks)
    {
        if (tasks.Week is { } week) SyncMyWeekTaskById(week, 1);
        if (tasks.Day is { } day) SyncMyTaskDailyById(day);
        if (tasks.Job is { } job) SyncJobTask(job, 0);
        if (tasks.Follow is var (action, para)) DoneMyTaskFollow_Repeat(action, para);
    }
}
