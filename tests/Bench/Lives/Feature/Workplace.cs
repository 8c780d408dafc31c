using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>A shift with its payslip, and promotion.</summary>
static class Workplace
{
    const int LeastHealth = 70, WorkRemind = DataManager.WorkRemind;

    static readonly Dictionary<int, int> BossOfLine =
        new() { [1] = 30, [2] = 24, [4] = 43, [5] = 36, [6] = 33, [7] = 34, [8] = 38 };

    /// <summary>Goes to work, waits for the doors and works until they close. The star game is played there, or not.</summary>
    public static bool Work(DataManager life, int levels, int skill)
    {
        if (life.PlayerData is not { job: { } job, isEmployee: true, dayWork: < 2, hour: <= 16 }) return false;
        if (life.PlayerData.healthy < LeastHealth || !Street.CanPayFare(life)) return false;
        var wait = Math.Max(job.StartWorkHour - life.PlayerData.hour - 1, 0);
        var hours = job.EndWorkHour - Math.Max(job.StartWorkHour, life.PlayerData.hour + 1);
        if (hours < 1 || life.PlayerData.energy - 5 - wait * 4 <= hours * 6) return false;

        Street.PayFare(life);
        life.ChangeDate(0, 0, 0, 1 + wait, 0);
        life.ChangePlayerPro(0, 0, energy: -5 - wait * 4);
        life.senceNow = life.GameData.AllSences.Find(job.sceneId)!;
        life.workValue = 0;
        PayOut(life, job, hours, levels > 0 ? StarGame.Play(life, levels, skill) : job.baseAttr);
        return true;
    }

    static void PayOut(DataManager life, Job job, int hours, int[] gains)
    {
        var won = life.workValue > 0;
        var salary = (int)(hours * job.money * 0.125f);
        var pay = salary + (int)((life.PlayerData.payRatio - 1) * salary);
        if (won)
        {
            pay += salary + life.NpcBuffChangeSalarys(salary);
            life.ChangeJobValue(6);
        }
        WorkCard.Turn(life, job.id);
        life.ChangeDate(0, 0, 0, hours, 0);
        life.PlayerData.dayWork = 2;
        life.PlayerData.workdays++;
        life.SyncMyWeekTaskById(4, 1);
        life.RemoveRemindByType(WorkRemind);
        life.DoneMyTaskFollow_Repeat(1, 0);
        if (won)
        {
            life.AddMyJobAwardValueById();
            Friends.BringCloser(life, BossOfLine[job.jobType], 5);
        }
        life.changePlayerPoint(life.workValue);
        life.ChangePlayerPro(pay, 0, 0, leader: gains[4], passion: gains[2],
            foresight: gains[1], social: gains[0], iq: gains[3], energy: hours * job.costEnergy);
        life.Book(pay, static (flow, amount) => flow.pay += amount);
    }

    public static bool TryPromotion(DataManager life)
    {
        if (life.PlayerData is not { isEmployee: true, job: { } job } || life.CheckTopWork(job)) return false;
        foreach (var task in job.JobTaskStates) life.CheckUpTask(task.id);
        if (!life.CheckJobUp() || life.GameData.AllJobs.Find(job.id + 1) is not { } next) return false;
        life.Employ(next);
        return true;
    }
}
