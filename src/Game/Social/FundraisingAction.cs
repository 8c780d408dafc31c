using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Game.Social;

/// <summary>The fund-raising action of a contact's card: the terms, the quick sums, and the contact's decision.</summary>
static class FundraisingAction
{
    const float PledgeTipSeconds = 5;

    public static string DescribeGain(GameStage game, Npc npc) =>
        string.Format(game.Text(Txt.Pledge), game.DataManager.Fundraising.PledgeOf(npc));

    public static string DescribeCost(GameStage game, Npc npc) =>
        string.Format(game.Text(Txt.Shares), game.DataManager.Fundraising.SharePercentOf(npc));

    public static void Run(NPCActive active)
    {
        var game = active.Game;
        var life = game.DataManager;
        var terms = string.Format(
            game.Text(Txt.Terms), FundraisingRules.SumsToPass, life.Fundraising.PledgeOf(active.npc), life.Fundraising.SharePercentOf(active.npc));
        var details = new Column(Gap.Tiny)
        {
            new Label(terms, TextStyle.Note),
            new Label(game.Text(Txt.NoIsFinal), TextStyle.Note.Strong, Theme.Bad),
        };
        active.Ask(life.Fundraising.Preview(active.npc), details,
            new Button(game.Text(SharedTxt.Start)) { Name = "funds.start", Pressed = () => Start(active) },
            active.CreateBackButton());
    }

    static void Start(NPCActive active)
    {
        var answer = active.Game.DataManager.Fundraising.Fundraising(active.npc);
        if (answer.Agrees) showFDGame(active);
        else active.ShowRefusal(answer.Words);
    }

    static void showFDGame(NPCActive active) =>
        new OneSecondGame(active.Game, FundraisingRules.SumsToPass, new SumsExaminer(active.Host.Figure.Person, active.RoomArt))
        {
            endAction = rightAnswers => FundRaisingGameEnd(active, rightAnswers),
        }.Open();

    static void FundRaisingGameEnd(NPCActive active, int rightAnswers)
    {
        var game = active.Game;
        var life = game.DataManager;
        var npc = active.npc;
        var answer = life.Fundraising.FundRaisingGameEnd(npc, rightAnswers);
        active.Reply(answer.Agrees ? "cheer" : "sad", answer.Words);
        active.ShowRelationship();
        if (!answer.Agrees) return;
        game.Sound.Play(Sfx.Cash);
        active.Host.Burst(ParticleStyle.Coins);
        var tip = string.Format(game.Text(Txt.Pledged), life.GetContactNameById(npc.id), life.Fundraising.PledgeOf(npc), npc.Shares);
        game.GlobalTip.showTips(tip, PledgeTipSeconds);
    }

    static class Txt
    {
        public const int Pledge = 741070;
        public const int Shares = 741071;
        public const int Terms = 741072;
        public const int NoIsFinal = 741073;
        public const int Pledged = 741074;
    }
}
