using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The chat action of a contact's card.</summary>
static class ChatAction
{
    public static string DescribeGain(GameStage game, Npc npc)
    {
        var (lowest, highest) = game.DataManager.Chats.GainsOf(npc);
        return ClosenessText.GainRange(game, npc, lowest, highest);
    }

    public static string DescribeCost(GameStage game, Npc npc) => MaxHours(game, npc) is > 0 and var hours
        ? string.Format(game.Text(Txt.UpTo), DurationText.Hours(game, hours))
        : "";

    public static int MaxHours(GameStage game, Npc npc) => game.DataManager.Chats.ChatOf(npc)?.costTime ?? 0;

    public static void Run(NPCActive active)
    {
        var chats = active.Game.DataManager.Chats;
        if (chats.Preview(active.npc) is not { } opening)
        {
            active.ShowRefusal(chats.StartChat(active.npc).Words.Text);
            return;
        }
        var panel = new ChatPanel(active.Game, active.RoomArt, active.npc, opening);
        panel.Closed = () => active.Resume(panel.Result?.Change);
        panel.Open();
    }

    static class Txt
    {
        public const int UpTo = 742222;
    }
}
