using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Social;

/// <summary>The treat and date actions of a contact's card: the invitation, the choice of a kind, and the scene.</summary>
sealed class OutingAction(NPCActive active, ActionName action)
{
    GameStage Game => active.Game;
    OutingRules Outings => Game.DataManager.Outings;

    public static NpcActionDefinition Define(ActionName action, string icon, SKColor color) =>
        new(icon, color, active => new OutingAction(active, action).Invite())
        {
            DescribeGain = (game, npc) => NpcActionDefinition.GainText(game, npc, action),
            DescribeCost = (game, _) => string.Format(game.Text(Txt.FromPrice), game.DataManager.Outings.LowestPriceOf(action)),
            DescribeBlocker = (game, _) =>
                game.PlayerData.money < game.DataManager.Outings.LowestPriceOf(action) ? game.Text(SharedTxt.NoMoney) : null,
        };

    void Invite()
    {
        var invitation = action == ActionName.Treat ? Outings.Treat(active.npc) : Outings.Date(active.npc);
        if (invitation.Refusal is { } refusal) active.Reply("think", refusal);
        else if (invitation.Question is not { } question) OfferKinds(invitation.Kinds);
        else active.AskPrompt(question, invitation.MeetsCondition, () => OfferKinds(invitation.Kinds));
    }

    void OfferKinds(int[] kinds) => new OutingChoicePanel(Game, active.npc, action, kinds)
    {
        Chosen = Choose,
        Dismissed = () => AskAgain(kinds),
    }.Open(Game);

    // The invitation has used up today's meeting, so closing the choice by mistake must not end it.
    void AskAgain(int[] kinds) => active.Ask(Game.Text(Txt.StillGoing), null,
        new Button(Game.Text(Txt.ChooseAgain)) { Name = "outing.again", Pressed = () => OfferKinds(kinds) },
        new Button(Game.Text(Txt.NotToday)) { Kind = ButtonKind.Secondary });

    void Choose(int kind)
    {
        var light = Daylight.LightOf(Game.PlayerData);
        switch (Outings.Choose(active.npc, kind))
        {
            case DeclinedOuting declined:
                active.Reply("shy", declined.Words);
                active.ShowHint(declined.Hint);
                break;
            case FinishedOuting outing:
                new contactPanel(Game, active.npc, outing, light) { Closed = () => active.Resume(outing.Change) }.Open();
                break;
        }
    }

    static class Txt
    {
        public const int FromPrice = 741020;
        public const int StillGoing = 741021;
        public const int ChooseAgain = 741022;
        public const int NotToday = 741023;
    }
}
