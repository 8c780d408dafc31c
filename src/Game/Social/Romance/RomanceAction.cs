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
        DescribeGain = (game, _) => game.Text(Txt.BecomePartners),
        DescribeCost = (game, _) => game.DataManager.GetPropName(GoodsId.LanternForTwo),
        DescribeBlocker = (game, npc) => game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Love),
    };

    public static readonly NpcActionDefinition Marry = new("ring", Theme.Gold, active => Run(active, ActionName.Marry))
    {
        DescribeGain = (game, _) => game.Text(Txt.ForLife),
        DescribeBlocker = (game, npc) => game.DataManager.Romance.RefusalOfMarriage() is not 0 and var refusal
            ? game.Text(refusal)
            : game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Marry),
    };

    GameStage Game => active.Game;
    RomanceRules Rules => Game.DataManager.Romance;
    Npc Npc => active.npc;

    static void Run(NPCActive active, ActionName action) => new RomanceAction(active, action).Start();

    void Start()
    {
        var answer = action switch
        {
            ActionName.Flirt => Rules.Flirt(Npc),
            ActionName.Love => Rules.Love(Npc),
            _ => Rules.Marry(Npc),
        };
        switch (answer)
        {
            case RomanceRefusal refusal:
                active.Reply("shy", refusal.Words);
                break;
            case RomanceDemand demand:
                active.Ask(demand.Words, CreateConditionList(), new Button(Game.Text(Txt.WillBeBack)) { Name = "romance.later" });
                break;
            case RomanceQuestion question:
                active.AskPrompt(question.Prompt, question.IsMet, ReadyShowLovePanel, CreateConditionList());
                break;
            case FinishedFlirt flirt:
                new FlirtPanel(Game, active.RoomArt, Npc, flirt) { Closed = () => FlirtOver(flirt) }.Open();
                break;
            case RomanceConsent when action == ActionName.Love:
                ReadyShowLovePanel();
                break;
            case RomanceConsent:
                ConfirmWedding();
                break;
        }
    }

    RomanceConditionList CreateConditionList() => new(Game, Game.DataManager.RomanceConditions.KnownOf(Npc, action));

    void FlirtOver(FinishedFlirt flirt)
    {
        active.Reply("shy", Game.Text(Txt.ThatWasNice));
        active.Resume(flirt.Change);
    }

    void ReadyShowLovePanel()
    {
        if (Rules.Confess(Npc) is { } confession)
            new LovePanel(Game, Npc, confession) { Closed = () => ShowNewRelationship(confession.Change) }.Open();
    }

    void ConfirmWedding() => active.Ask(Game.Text(Txt.Tonight), new Label(Game.Text(Txt.WeddingTerms), TextStyle.Note),
        new Button(Game.Text(Txt.MarryTonight)) { Name = "wedding.yes", Pressed = StartWedding },
        new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary });

    void StartWedding()
    {
        if (Rules.HoldWedding(Npc) is { } vows)
            new MarryPanel(Game, Npc, vows) { Closed = () => ShowNewRelationship(null) }.Open();
    }

    void ShowNewRelationship(CloseChange? change)
    {
        // A change of closeness updates the card when its animation arrives.
        if (change == null) active.ShowRelationship();
        active.Host.Play("happy", 2);
        active.Resume(change);
    }

    static class Txt
    {
        public const int ThatWasNice = 11333;
        public const int BecomePartners = 741541;
        public const int ForLife = 741542;
        public const int WillBeBack = 741543;
        public const int Tonight = 741544;
        public const int WeddingTerms = 741545;
        public const int MarryTonight = 741546;
    }
}
