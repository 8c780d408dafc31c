using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The chat action of a contact's card.</summary>
static class ChatAction
{
    public static string DescribeGain(GameStage game, Npc npc)
    {
        var closeValue = game.DataManager.Chats.ChatOf(npc)?.closeValue ?? 0;
        return ClosenessText.Gain(game, npc, game.DataManager.Closeness.GainOf(npc, closeValue));
    }

    public static string DescribeCost(GameStage game, Npc npc) =>
        game.DataManager.Chats.ChatOf(npc) is { costTime: > 0 } chat ? DurationText.Hours(game, chat.costTime) : "";

    public static void Run(NPCActive active)
    {
        var opening = active.Game.DataManager.Chats.StartChat(active.npc);
        if (opening.Topics.Length == 0)
        {
            active.Reply("think", opening.Words.Text);
            return;
        }
        var panel = new ChatPanel(active.Game, active.RoomArt, active.npc, opening);
        panel.Closed = () => active.Resume(panel.Result?.Change);
        panel.Open();
    }
}
