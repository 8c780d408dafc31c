using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>Whatever is paid for and does good: a film, a training, a coffee, a bowl of soup, a cure.</summary>
static class Venues
{
    static readonly Dictionary<int, int> HostOf = new() { [Street.Cinema] = 43, [Street.Gym] = 26, [Street.Cafe] = 39 };

    // What a service counts for: a task of the week, of the day and of the job; 0 for none.
    static readonly Dictionary<int, (int Week, int Day, int Job)> Tasks = new()
    {
        [2001] = (33, 17, 10009),
        [2003] = (0, 0, 10010),
        [2004] = (44, 16, 10011),
    };

    public static bool CanServe(DataManager life, Services row) =>
        life.PlayerData.money >= row.servicePrice + 2 && life.PlayerData.energy > Math.Abs(row.energy) + 1
        && Street.IsOpen(life, row.serviceType, row.costTime);

    public static void Serve(DataManager life, Services row)
    {
        life.ChangePlayerPro(-row.servicePrice, row.healthy, row.press,
            row.leader, row.passion, row.foresight, row.social, row.iq, row.energy);
        life.ChangeDate(0, 0, 0, row.costTime, 0);
        Friends.ServedBy(life, HostOf[row.serviceType], Math.Max(row.closeValue, 1));
        var (week, day, job) = row.serviceType switch
        {
            Street.Cinema => (15, 15, 10005),
            Street.Cafe => (27, 18, 0),
            _ => Tasks.GetValueOrDefault(row.id),
        };
        life.SyncMyWeekTaskById(week, 1);
        life.SyncMyTaskDailyById(day);
        life.SyncJobTask(job, 0);
    }

    public static bool Eat(DataManager life, int good)
    {
        if (life.GameData.AllGoods.Find(good) is not { } row || life.GetGoodsAmountById(good) < 1) return false;
        if (life.PlayerData.money < row.shopPrice) return false;
        life.ChangeGoodsAmountById(good, -1);
        life.ChangePlayerPro(-row.shopPrice, row.healthy, row.press, energy: row.energy);
        return true;
    }

    /// <summary>The cheap queue and the cheap cure.</summary>
    public static bool BeCured(DataManager life)
    {
        const int fee = 20, queue = 3;
        if (life.PlayerData.sick is not { costMoney: [var price, ..], costTime: [var hours, ..] }) return false;
        if (life.PlayerData.money < fee + price) return false;
        life.ChangePlayerPro(-fee - price);
        life.Book(fee + price, static (flow, cost) => flow.hospitalCost += cost);
        life.ChangeDate(0, 0, 0, queue + Math.Max(hours + life.NpcBuffChangeHospitalTime(), 0), 0);
        life.PlayerData.isSick = false;
        life.RemoveRemindByType(DataManager.SickRemind);
        return true;
    }
}
