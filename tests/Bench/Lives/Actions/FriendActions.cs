using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Chooses what to do with a friend, once a day.</summary>
static class FriendActions
{
    const int MinBudgetForOuting = 180;

    /// <summary>Does the best thing that the budget allows. A close friend is first asked to invest.</summary>
    public static void Meet(DataManager life, Npc npc, long budget, bool knowsTastes)
    {
        var canGoOut = budget > MinBudgetForOuting;
        var wantsChat = AttributeGoals.IsPromotionTaskOpen(life, TaskId.Promotion.Chats);
        npc.Interacted = true;

        if (!npc.sayHello) life.NpcActions.Hello(npc);
        else if (npc.toRaise == PledgeState.NotAsked && Row(ActionName.Fundraising) is not null)
            life.raiseByNpc(npc.id, PledgeState.Invests);
        else if (wantsChat) MeetingStandIn.Chat(life, npc, Row(ActionName.Chat)!, knowsTastes);
        else if (canGoOut && Row(ActionName.Date) is { } date) MeetingStandIn.Date(life, npc, date);
        else if (canGoOut && Row(ActionName.Treat) is { } treat) MeetingStandIn.Treat(life, npc, treat);
        else if (Row(ActionName.GiveGift) is not null && ChooseGift(life, npc, budget, knowsTastes) is { } gift)
            Give(life, npc, gift);
        else if (Row(ActionName.Chat) is { } chat) MeetingStandIn.Chat(life, npc, chat, knowsTastes);

        NpcActive? Row(ActionName action) => life.NpcActions.GetNpcAcitve(npc, action);
    }

    /// <summary>The best affordable present: a favourite one only if the player knows the friend's tastes.</summary>
    static Shop? ChooseGift(DataManager life, Npc npc, long budget, bool knowsTastes) => life.GameData.AllGoods
        .Where(good => good is { close: > 0, costDiamonds: 0 } && good.shopPrice <= budget)
        .Where(good => life.NpcActions.IsLiked(npc.id, good.shopId) == knowsTastes && life.Purchases.RefusalOf(good) == 0)
        .MaxBy(good => good.close);

    static void Give(DataManager life, Npc npc, Shop gift)
    {
        var isWelcome = life.NpcActions.GiveGift(npc) is null;
        if (isWelcome && life.Purchases.Buy(gift)) life.NpcActions.AcceptGift(npc, gift.shopId);
    }
}
