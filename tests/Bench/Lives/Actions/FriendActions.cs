namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>What one does with somebody: one thing a day, from hello to a share in the company.</summary>
static class FriendActions
{
    public const int ChatTask = 10007;
    const int Hello = 1;
    const int Chat = 2;
    const int Gift = 3;
    const int Pledge = 6;
    const int Treat = 7;
    const int Date = 8;
    const int MostHearts = 6;
    const int DearestEvening = 180;

    // Whose chats are tasks of the day.
    static readonly int[] DailyChats = [27, 24, 30, 31, 43, 28, 32, 25, 26];

    /// <summary>Adds closeness. A career impresses: every rung above the first adds five.</summary>
    public static void BringCloser(DataManager life, int friend, int value)
    {
        if (life.GetNpcLevel(friend) >= MostHearts) return;
        var career = life.PlayerData is { isEmployee: true, job: { } job } ? 5 * (job.jobLevel - 1) : 0;
        life.changeNpcCloseById(friend, value + career);
    }

    /// <summary>The best thing to do with somebody that the purse allows. Good friends are asked for a pledge.</summary>
    public static void Meet(DataManager life, Npc npc, long purse, bool knowsTastes)
    {
        npc.Interacted = true;
        if (!npc.sayHello) SayHello(life, npc);
        else if (npc.toRaise == 0 && Row(life, npc, Pledge) is not null) life.raiseByNpc(npc.id, 1);
        else if (AttributeGoals.IsPromotionTaskOpen(life, ChatTask)) Talk(life, npc, Row(life, npc, Chat)!, knowsTastes);
        else if (Row(life, npc, Date) is { } date && purse > DearestEvening) GoOut(life, npc, date);
        else if (Row(life, npc, Treat) is { } treat && purse > DearestEvening) Invite(life, npc, treat);
        else if (GiftFor(life, npc, purse) is { } good && Row(life, npc, Gift) is { } row)
            Give(life, npc, row, good, knowsTastes);
        else if (Row(life, npc, Chat) is { } chat) Talk(life, npc, chat, knowsTastes);
    }

    // The id of a row is made of the person, the deed and the hearts.
    static NpcActive? Row(DataManager life, Npc npc, int deed) =>
        life.GameData.AllNpcActives.Find(npc.id * 10_000 + deed * 10 + npc.Level + 1);

    static bool Succeeds(DataManager life, NpcActive row) => life.Random.Next(1, 100) <= row.SuccessRate[0];

    static void SayHello(DataManager life, Npc npc)
    {
        life.changNpcSayHello(npc.id);
        life.SyncMyWeekTaskById(5, 1);
        BringCloser(life, npc.id, Row(life, npc, Hello)?.changeClose ?? 0);
    }

    static void Talk(DataManager life, Npc npc, NpcActive row, bool knowsTastes)
    {
        life.SyncJobTask(ChatTask, 0);
        if (!Succeeds(life, row)) return;
        life.SyncMyWeekTaskById(21, 1);
        if (npc.id == 39) life.SyncMyWeekTaskById(31, 1);
        life.SyncMyTaskDailyById(Array.IndexOf(DailyChats, npc.id) + 1);
        var chat = life.GameData.AllChats.Find(row.dialogueId[0]);
        var pleases = knowsTastes || life.Random.Next(3) == 0;
        if (pleases) life.ChangeDate(0, 0, 0, chat?.costTime ?? 0, 0);
        BringCloser(life, npc.id, pleases ? chat?.closeValue ?? 0 : 2);
    }

    static Shop? GiftFor(DataManager life, Npc npc, long purse)
    {
        var goods = life.GetContactById(npc.id)!.giftID.Select(life.GetGoodsDataById);
        return goods.Where(good => good?.shopPrice <= purse).MaxBy(good => good!.close);
    }

    static void Give(DataManager life, Npc npc, NpcActive row, Shop good, bool knowsTastes)
    {
        if (!Succeeds(life, row)) return;
        life.ChangePlayerPro(-good.shopPrice);
        life.SyncMyWeekTaskById(35, 1);
        npc.giftNum++;
        npc.gfDays = 0;
        var career = life.PlayerData.TopJobLevel < 2 ? 0 : good.close * (life.PlayerData.TopJobLevel - 1) * 2 / 100;
        BringCloser(life, npc.id, (knowsTastes ? good.close : good.close / 5) + career);
    }

    static void GoOut(DataManager life, Npc npc, NpcActive row)
    {
        var date = life.GameData.AllDateEvents[life.Random.Next(life.GameData.AllDateEvents.Count)];
        if (Succeeds(life, row)) SpendTogether(life, npc, date.Effect, date.costTime, row.changeClose);
    }

    static void Invite(DataManager life, Npc npc, NpcActive row)
    {
        var treat = life.GameData.AllTreatTexts[life.Random.Next(life.GameData.AllTreatTexts.Count)];
        if (Succeeds(life, row)) SpendTogether(life, npc, treat.Effect, treat.costTime, row.changeClose);
    }

    static void SpendTogether(DataManager life, Npc npc, StatChange effect, int hours, int closeness)
    {
        life.ChangePlayerPro(effect);
        life.ChangeDate(0, 0, 0, hours, 0);
        npc.gfDays = 0;
        BringCloser(life, npc.id, closeness);
    }
}
