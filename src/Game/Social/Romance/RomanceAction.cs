/*
 * Leads a contact's card from a romance button to its scene. The three definitions describe the
 * buttons, and each press creates a new object whose Start asks the rules for a preview and shows
 * the matching reply. A flirt then starts at once, while a confession and a wedding wait for a
 * button. Only after that are the rules called to carry out the action, and a scene opens if they
 * return its result; closing the scene hands control back to the card or enters the home.
 */
namespace LanternStreet.Game.Social.Romance;

/// <summary>The flirt, confession and wedding actions of a contact's card: the contact's answer, and then the scene.</summary>
sealed class RomanceAction(NPCActive active, ActionName action)
{
    public static readonly NpcActionDefinition Flirt = new("wink", Theme.Bad, active => Run(active, ActionName.Flirt))
    {
        DescribeGain = (game, npc) => ClosenessText.Gain(game, npc, game.DataManager.Romance.GainOfFlirt(npc)),
        DescribeBlocker = (game, npc) => game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Flirt),
    };

    public static readonly NpcActionDefinition Love = new("lantern", Theme.Main, active => Run(active, ActionName.Love))
    {
        DescribeGain = (game, npc) =>
            string.Format(game.Text(Txt.ChanceOfYes), game.DataManager.NpcActions.ChanceOf(npc, ActionName.Love)),
        DescribeCost = (game, _) => game.DataManager.GetPropName(GoodsId.LanternForTwo),
        DescribeBlocker = (game, npc) => game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Love),
    };

    /// <summary>
    /// A refusal of marriage as such is named first; the missing conditions are described only when
    /// there is none.
    /// </summary>
    public static readonly NpcActionDefinition Marry = new("ring", Theme.Gold, active => Run(active, ActionName.Marry))
    {
        DescribeGain = (game, _) => game.Text(Txt.ForLife),
        DescribeBlocker = (game, npc) => game.DataManager.Romance.RefusalOfMarriage() is { } refusal
            ? game.Text(refusal)
            : game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Marry),
    };

    GameStage Game => active.Game;
    RomanceRules Rules => Game.DataManager.Romance;
    Npc Npc => active.npc;

    static void Run(NPCActive active, ActionName action) => new RomanceAction(active, action).Start();

    void Start()
    {
        // The order of the cases matters. A question whose conditions are met must come before the
        // general question, and the consents for a flirt and a confession before the plain one,
        // which is left for the wedding.
        switch (Rules.Preview(Npc, action))
        {
            case RomanceRefusal refusal:
                active.Reply("shy", refusal.Words);
                active.InitActive();
                break;
            case RomanceDemand demand:
                var laterButton = new Button(Game.Text(Txt.WillBeBack)) { Name = "romance.later", Pressed = active.InitActive };
                active.Ask(demand.Words, WithWedding(CreateConditionList()), laterButton);
                break;
            case RomanceQuestion { IsMet: true } question:
                active.AskPrompt(question.Prompt, isMet: true, Confess, CreateConfessionTerms());
                break;
            case RomanceQuestion question:
                active.AskPrompt(question.Prompt, isMet: false, details: WithWedding(CreateConditionList()));
                break;
            case RomanceConsent when action == ActionName.Flirt:
                StartFlirt();
                break;
            case RomanceConsent when action == ActionName.Love:
                ConfirmConfession();
                break;
            case RomanceConsent:
                ConfirmWedding();
                break;
        }
    }

    /// <summary>Adds to the terms of a confession what a wedding would ask for.</summary>
    Column WithWedding(Column terms)
    {
        // Extends the column it is given and returns that same column. For other actions it comes
        // back unchanged.
        if (action == ActionName.Love)
            terms.Add(new Label(Game.DataManager.RomanceConditions.DescribeWedding(), TextStyle.Note, Theme.Soft));
        return terms;
    }

    /// <summary>The chance of a yes, and what a partner brings.</summary>
    Column CreateConfessionTerms()
    {
        var life = Game.DataManager;
        var chance = string.Format(Game.Text(Txt.ConfessionChance), life.NpcActions.ChanceOf(Npc, action));
        var pledge = string.Format(Game.Text(Txt.PartnerPledges), life.Fundraising.PledgeOf(Npc), life.ContactBook.PledgedShareOf(Npc));
        // The pledge line needs both: a contact who brings a pledge and an amount above 0. A
        // contact with a pledge of 0 gets only the line with the chance.
        var willPledge = RomanceRules.BringsPledge(Npc) && life.Fundraising.PledgeOf(Npc) > 0;
        return WithWedding(new Column(Gap.Tight)
        {
            new Label(chance, TextStyle.Note.Strong),
            willPledge ? new Label(pledge, TextStyle.Note, Theme.Soft) : null,
        });
    }

    void StartFlirt()
    {
        // The preview only chose the path; this call gives the actual answer, which can still be a
        // refusal.
        var answer = Rules.Flirt(Npc);
        if (answer is RomanceRefusal refusal) active.ShowRefusal(refusal.Words);
        // Also ends the method after a refusal, so the panel opens only with a finished flirt.
        if (answer is not FinishedFlirt flirt) return;
        new FlirtPanel(Game, active.RoomArt, Npc, flirt) { Closed = () => FlirtOver(flirt) }.Open();
    }

    void ConfirmConfession() => active.Ask(Game.Text(Txt.SomethingToSay), CreateConfessionTerms(),
        new Button(Game.DataManager.GetButtonName((int)action)) { Name = "romance.confess", Pressed = Confess },
        active.CreateBackButton());

    /// <summary>
    /// Reached from the prompt and from the button alike. Any answer other than a refusal goes on
    /// to the scene.
    /// </summary>
    void Confess()
    {
        if (Rules.Love(Npc) is RomanceRefusal refusal) active.ShowRefusal(refusal.Words);
        else ReadyShowLovePanel();
    }

    RomanceConditionList CreateConditionList() => new(Game, Game.DataManager.RomanceConditions.KnownOf(Npc, action));

    void FlirtOver(FinishedFlirt flirt)
    {
        active.Reply("shy", Game.Text(Txt.ThatWasNice));
        active.Resume(flirt.Change);
    }

    void ReadyShowLovePanel()
    {
        // The scene needs the finished confession that the rules return; on null nothing opens.
        if (Rules.Confess(Npc) is { } confession)
            new LovePanel(Game, Npc, confession) { Closed = ShowNewRelationship }.Open();
    }

    void ConfirmWedding() => active.Ask(Game.Text(Txt.RightNow), new Label(Game.Text(Txt.WeddingTerms), TextStyle.Note),
        new Button(Game.Text(Txt.MarryNow)) { Name = "wedding.yes", Pressed = StartWedding },
        active.CreateBackButton());

    void StartWedding()
    {
        // The check runs from left to right, so the wedding is held only after the rules consent,
        // and the scene opens only if there are vows. Closing it leads to the home rather than
        // back to the card.
        if (Rules.Marry(Npc) is RomanceConsent && Rules.HoldWedding(Npc) is { } vows)
            new MarryPanel(Game, Npc, vows) { Closed = () => Game.Doors.Enter(PlaceId.Home) }.Open();
    }

    void ShowNewRelationship()
    {
        active.ShowRelationship();
        active.Host.Play("happy", 2);
        // Unlike a flirt, a confession passes on no change, just as its summary shows none.
        active.Resume(null);
    }

    static class Txt
    {
        public const int ThatWasNice = 11333;
        public const int ChanceOfYes = 741541;
        public const int ForLife = 741542;
        public const int WillBeBack = 741543;
        public const int RightNow = 741544;
        public const int WeddingTerms = 741545;
        public const int MarryNow = 741546;
        public const int SomethingToSay = 742225;
        public const int ConfessionChance = 742226;
        public const int PartnerPledges = 742227;
    }
}
