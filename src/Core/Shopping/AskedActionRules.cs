namespace LanternStreet.Core.Shopping;

/// <summary>Which services and which actions with a contact the player's open tasks ask for.</summary>
public sealed class AskedActionRules(DataManager life)
{
    /// <summary>Whether an open task of the day, the week, the promotion or the guide asks for an action with this contact.</summary>
    public bool IsAskedFor(Npc npc, ActionName action) => action switch
    {
        ActionName.Hello => life.IsWeekTaskOpen(TaskId.Week.Greet),
        ActionName.GiveGift => life.IsWeekTaskOpen(TaskId.Week.GivePresents)
            || life.GuidedTasks.AskFor(TaskId.Guided.GivePresent, npc.id),
        ActionName.Chat => IsChatAskedFor(npc),
        ActionName.Game => life.IsWeekTaskOpen(TaskId.Week.PlayWithFriend)
            || life.GuidedTasks.AskFor(TaskId.Guided.PlayWithFriend, npc.id),
        ActionName.Treat => life.IsWeekTaskOpen(TaskId.Week.TreatToMidnightSnack)
            || life.GuidedTasks.AskFor(TaskId.Guided.TreatToMidnightSnack, 0),
        ActionName.Date => life.GuidedTasks.AskFor(TaskId.Guided.Date, npc.id),
        ActionName.Flirt => life.GuidedTasks.AskFor(TaskId.Guided.Flirt, npc.id),
        ActionName.Marry => life.GuidedTasks.AskFor(TaskId.Guided.Marry, 0),
        _ => false,
    };

    /// <summary>Whether an open task asks for a service, such as a film or a lesson.</summary>
    public bool IsAskedFor(Services service)
    {
        var tasks = ServiceTasks.Of(service);
        return (tasks.Week is { } week && life.IsWeekTaskOpen(week))
            || (tasks.Daily is { } daily && life.OpenDailyTask?.id == daily)
            || (tasks.Promotion is { } promotion && life.IsPromotionTaskOpen(promotion))
            || (tasks.Guided is var (action, para) && life.GuidedTasks.AskFor(action, para));
    }

    bool IsChatAskedFor(Npc npc) => life.IsWeekTaskOpen(TaskId.Week.Chat)
        || (npc.id == ContactId.CafeOwner && life.IsWeekTaskOpen(TaskId.Week.ChatWithCafeOwner))
        || (life.OpenDailyTask is { } today && today.npcId == npc.id)
        || life.IsPromotionTaskOpen(TaskId.Promotion.Chats)
        || life.GuidedTasks.AskFor(TaskId.Guided.Chat, npc.id);
}
