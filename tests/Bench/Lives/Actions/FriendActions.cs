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

        if (!npc.sayHello) life.NpcActions.Hello(npc);
        else if (IsOpen(ActionName.Fundraising)) RaiseFunds(life, npc);
        else if (wantsChat) Chat(life, npc, knowsTastes);
        else if (canGoOut && IsOpen(ActionName.Date) && (npc.dateNum > 0 || MeetsFirstDateCondition(life, npc)))
            GoOut(life, npc, life.Outings.Date(npc));
        else if (canGoOut && IsOpen(ActionName.Treat)) GoOut(life, npc, life.Outings.Treat(npc));
        else if (IsOpen(ActionName.GiveGift) && ChooseGift(life, npc, budget, knowsTastes) is { } gift) Give(life, npc, gift);
        else Chat(life, npc, knowsTastes);

        bool IsOpen(ActionName action) =>
            life.NpcActions.OffersOf(npc).Any(offer => offer.Action == action && offer.State == OfferState.Open);
    }

    static bool MeetsFirstDateCondition(DataManager life, Npc npc) =>
        RomanceConditionRules.AllOf(npc, ActionName.Date).All(life.RomanceConditions.IsMet);

    // The sums can be repeated until they are passed.
    static void RaiseFunds(DataManager life, Npc npc)
    {
        if (life.Fundraising.Fundraising(npc).Agrees) life.Fundraising.FundRaisingGameEnd(npc, FundraisingRules.SumsToPass);
    }

    /// <summary>Picks a topic that the game has shown to be liked, or else guesses.</summary>
    public static void Chat(DataManager life, Npc npc, bool knowsTastes)
    {
        var topics = life.Chats.StartChat(npc).Topics;
        if (topics.Length == 0) return;
        var known = topics.Where(topic => knowsTastes && life.Likings.IsKnown(npc, new Liking(LikingKind.Topic, topic)));
        life.Chats.Choose(npc, known.FirstOrDefault(topics[0]));
    }

    /// <summary>Proposes a kind that is known to be liked, or else one that has not been declined.</summary>
    static void GoOut(DataManager life, Npc npc, OutingInvitation invitation)
    {
        if (invitation.Refusal != null) return;
        var kinds = invitation.Kinds
            .Where(kind => life.Outings.RefusalOf(kind) == null && !npc.declinedOutings.Contains(kind))
            .Where(kind => life.PlayerData.energy + life.Outings.TermsOf(kind).Effect.Energy > 0)
            .OrderByDescending(kind => life.Likings.IsKnown(npc, new Liking(LikingKind.Outing, kind)));
        if (kinds.ToArray() is [var best, ..]) life.Outings.Choose(npc, best);
    }

    /// <summary>The best affordable present: a favourite one only if the player knows the friend's tastes.</summary>
    static Shop? ChooseGift(DataManager life, Npc npc, long budget, bool knowsTastes) => life.GameData.AllGoods
        .Where(good => good is { close: > 0, costDiamonds: 0 } && good.shopPrice <= budget)
        .Where(good => life.NpcActions.IsLiked(npc.id, good.shopId) == knowsTastes && life.Purchases.RefusalOf(good) == null)
        .MaxBy(good => good.close);

    public static void Give(DataManager life, Npc npc, Shop gift)
    {
        var isWelcome = life.NpcActions.GiveGift(npc) is null;
        if (isWelcome && life.Purchases.Buy(gift)) life.NpcActions.AcceptGift(npc, gift.shopId);
    }
}
