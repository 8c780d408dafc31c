/*
 * Lets a simulated player meet a contact in three ways. Each way rolls against the success rate of
 * the contact's row, and a failed roll costs no time and brings no closeness. A chat also reports
 * to tasks and takes its closeness from the topic, while a date or a treat draws a random table
 * row and hands its effect and hours to one shared helper.
 */
namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for chats, treats and dates. Delete it when the game has these rules.</summary>
static class MeetingStandIn
{
    const int ClosenessOfDullChat = 2;

    /// <summary>The contacts that daily tasks ask to chat with, in the order of the tasks' ids from 1.</summary>
    static readonly int[] DailyChats =
    [
        ContactId.Librarian, ContactId.Barkeeper, ContactId.Banker, ContactId.Professor, ContactId.Projectionist,
        ContactId.NetCafeOwner, ContactId.TravelGuide, ContactId.Doctor, ContactId.Coach,
    ];

    public static void Chat(DataManager life, Npc npc, NpcActive row, bool knowsTastes)
    {
        // This runs before the roll, so a failed chat reaches the promotion task too.
        life.SyncJobTask(TaskId.Promotion.Chats, 0);
        if (!Succeeds(life, row)) return;
        life.SyncMyWeekTaskById(TaskId.Week.Chat, 1);
        if (npc.id == ContactId.CafeOwner) life.SyncMyWeekTaskById(TaskId.Week.ChatWithCafeOwner, 1);
        // The list starts at index 0 and the task ids at 1. A contact that is not listed gives -1
        // + 1 = 0.
        life.SyncMyTaskDailyById(Array.IndexOf(DailyChats, npc.id) + 1);

        var chat = life.GameData.AllChats.Find(row.dialogueId[0]);
        var likesTopic = knowsTastes || life.Random.Next(3) == 0;
        if (likesTopic) life.ChangeDate(0, 0, 0, chat?.costTime ?? 0, 0);
        life.Closeness.checkLock(npc, likesTopic ? chat?.closeValue ?? 0 : ClosenessOfDullChat, CloseSource.Meeting);
    }

    public static void Date(DataManager life, Npc npc, NpcActive row)
    {
        var date = life.GameData.AllDateEvents[life.Random.Next(life.GameData.AllDateEvents.Count)];
        if (Succeeds(life, row)) SpendTimeTogether(life, npc, date.Effect, date.costTime, row.changeClose);
    }

    public static void Treat(DataManager life, Npc npc, NpcActive row)
    {
        var treat = life.GameData.AllTreatTexts[life.Random.Next(life.GameData.AllTreatTexts.Count)];
        if (Succeeds(life, row)) SpendTimeTogether(life, npc, treat.Effect, treat.costTime, row.changeClose);
    }

    /// <summary>
    /// The roll is 1 to 99, so a rate of 99 is certain and a rate of 0 never succeeds.
    /// </summary>
    static bool Succeeds(DataManager life, NpcActive row) => life.Random.Next(1, 100) <= row.SuccessRate[0];

    static void SpendTimeTogether(DataManager life, Npc npc, StatChange effect, int hours, int closeness)
    {
        life.ChangePlayerPro(effect);
        life.ChangeDate(0, 0, 0, hours, 0);
        npc.gfDays = 0;
        life.Closeness.checkLock(npc, closeness, CloseSource.Meeting);
    }
}
