namespace LanternStreet.Core.Rules;

/// <summary>Every day there is something to do that impresses the boss.</summary>
public sealed partial class DataManager
{
    /// <summary>Draws today's task.</summary>
    public void ResetTaskDaily() =>
        PlayerData.myTaskDaily = new MyTaskDaily { id = random.Next(GameData.AllTaskDailies.Count) + 1 };

    /// <summary>The role has done something that may be today's task. It counts once.</summary>
    public void SyncMyTaskDailyById(int taskId)
    {
        if (PlayerData.myTaskDaily is not { status: 0 } today || today.id != taskId) return;
        today.status = 1;
        ImpressTheBoss();
    }

    /// <summary>What today's task asks for.</summary>
    public string GetTaskDailyDesById() =>
        GameData.AllTaskDailies.Find(PlayerData.myTaskDaily.id) is { } row
            ? GameData.Pick(row.des, row.des_cht, row.des_eng)
            : "";
}
