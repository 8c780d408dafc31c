namespace LanternStreet.Game.Social.Rps;

/// <summary>What a match of rock, paper, scissors pays when it is won, and costs when it is lost, with the stake in both.</summary>
sealed class RpsTermsView : Column
{
    /// <param name="game">The stage.</param>
    /// <param name="npc">The opponent.</param>
    /// <param name="lossTipsDay">Whether a loss makes the day end with more outlay than income.</param>
    public RpsTermsView(GameStage game, Npc npc, bool lossTipsDay = false) : base(Gap.Tight)
    {
        var closeness = game.DataManager.NpcActions.GainOf(npc, ActionName.Game);
        var stake = game.DataManager.FriendGames.StakeOf(npc);
        Add(new Label(game.Text(Txt.FirstToThree), TextStyle.Body.Strong));
        Add(new Flow(Gap.Tight)
        {
            new Chip(string.Format(game.Text(Txt.IfWon), FriendGameRules.Prize - stake, closeness), Theme.Good),
            new Chip(IfLost(), Theme.Bad),
        });

        string IfLost() => string.Format(
            game.Text(lossTipsDay ? Txt.IfLostWithPressure : Txt.IfLost), stake + FriendGameRules.Forfeit, SleepRules.PressureForOverspending);
    }

    static class Txt
    {
        public const int FirstToThree = 741051;
        public const int IfWon = 741052;
        public const int IfLost = 741053;
        public const int IfLostWithPressure = 741068;
    }
}
