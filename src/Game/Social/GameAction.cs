using LanternStreet.Game.Social.Rps;

namespace LanternStreet.Game.Social;

/// <summary>The game action of a contact's card: the challenge, its terms, and the match of rock, paper, scissors.</summary>
static class GameAction
{
    public static string DescribeCost(GameStage game, Npc npc) =>
        string.Format(game.Text(Txt.CostOfLoss), game.DataManager.FriendGames.StakeOf(npc) + FriendGameRules.Forfeit);

    public static string? DescribeBlocker(GameStage game, Npc npc) =>
        game.DataManager.FriendGames.RefusalOfStart(npc)?.TextFrom(game.DataManager);

    public static void Run(NPCActive active)
    {
        var game = active.Game;
        var life = game.DataManager;
        var playButton = new Button(game.Text(Txt.Play))
        {
            Name = "game.accept",
            Price = $"{life.FriendGames.StakeOf(active.npc)}",
            Pressed = () => GameStart(active),
        };
        var declineButton = active.CreateBackButton();
        declineButton.Pressed += () => active.Reply("hips", game.Text(Txt.NeverMind));
        var chance = string.Format(game.Text(Txt.Chance), life.NpcActions.ChanceOf(active.npc, ActionName.Game));
        var lossTipsDay = life.Sleep.WouldTipDay(life.FriendGames.StakeOf(active.npc) + FriendGameRules.Forfeit);
        var terms = new RpsTermsView(game, active.npc, lossTipsDay) { new Label(chance, TextStyle.Note, Theme.Soft) };
        active.Ask(game.Text(Txt.WantToPlay), terms, playButton, declineButton);
    }

    static void GameStart(NPCActive active)
    {
        // The player can spend money in the venue while the question is open.
        if (DescribeBlocker(active.Game, active.npc) is { } refusal)
        {
            active.Reply("hips", refusal);
            active.InitActive();
            return;
        }
        var answer = active.Game.DataManager.FriendGames.Game(active.npc);
        if (!answer.Agrees)
        {
            active.ShowRefusal(answer.Words);
            return;
        }
        var match = active.Game.DataManager.FriendGames.GameStart(active.npc);
        new RPSGame(active.Game, active.RoomArt, match)
        {
            Challenge = answer.Words,
            Ended = result =>
            {
                active.Reply(result.IsWon ? "greet" : "cheer", result.Words);
                active.Resume(result.Change);
            },
        }.Open();
    }

    static class Txt
    {
        public const int NeverMind = 11325;
        public const int Play = 82006;
        public const int CostOfLoss = 741050;
        public const int WantToPlay = 742223;
        public const int Chance = 742224;
    }
}
