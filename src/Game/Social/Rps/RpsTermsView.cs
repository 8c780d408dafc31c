namespace LanternStreet.Game.Social.Rps;

/// <summary>What a match of rock, paper, scissors pays when it is won, and costs when it is lost.</summary>
sealed class RpsTermsView : Column
{
    public RpsTermsView(GameStage game, Npc npc) : base(Gap.Tight)
    {
        var closeness = game.DataManager.NpcActions.GainOf(npc, ActionName.Game);
        Add(new Label(game.Text(Txt.FirstToThree), TextStyle.Body.Strong));
        Add(new Flow(Gap.Tight)
        {
            new Chip(string.Format(game.Text(Txt.IfWon), FriendGameRules.Prize, closeness), Theme.Good),
            new Chip(string.Format(game.Text(Txt.IfLost), FriendGameRules.Forfeit), Theme.Bad),
        });
    }

    static class Txt
    {
        public const int FirstToThree = 741051;
        public const int IfWon = 741052;
        public const int IfLost = 741053;
    }
}
