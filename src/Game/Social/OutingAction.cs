using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Social.Romance;

namespace LanternStreet.Game.Social;

/// <summary>The treat and date actions of a contact's card: the choice of a kind, the invitation, and the scene.</summary>
sealed class OutingAction(NPCActive active, ActionName action)
{
    GameStage Game => active.Game;
    OutingRules Outings => Game.DataManager.Outings;

    public static NpcActionDefinition Define(ActionName action, string icon, SKColor color) =>
        new(icon, color, active => new OutingAction(active, action).ShowPreview())
        {
            DescribeGain = (game, npc) => NpcActionDefinition.UncertainGainText(game, npc, action),
            DescribeCost = (game, _) => string.Format(game.Text(Txt.PriceRange),
                game.DataManager.Outings.LowestPriceOf(action), game.DataManager.Outings.HighestPriceOf(action)),
            DescribeBlocker = (game, npc) => game.PlayerData.money < game.DataManager.Outings.LowestPriceOf(action)
                ? game.Text(SharedTxt.NoMoney)
                : game.DataManager.RomanceConditions.DescribeMissing(npc, action),
        };

    void ShowPreview()
    {
        var preview = Outings.Preview(active.npc, action);
        if (preview.Question is not { } question)
        {
            OfferKinds(preview.Kinds);
            return;
        }
        var conditions = new RomanceConditionList(Game, Game.DataManager.RomanceConditions.KnownOf(active.npc, action));
        active.AskPrompt(question, preview.MeetsCondition, () => OfferKinds(preview.Kinds), conditions);
    }

    void OfferKinds(int[] kinds) =>
        new OutingChoicePanel(Game, active.npc, action, kinds) { Chosen = Invite, Dismissed = active.InitActive }.Open(Game);

    void Invite(int kind)
    {
        var invitation = action == ActionName.Treat ? Outings.Treat(active.npc) : Outings.Date(active.npc);
        if (invitation.Refusal is { } refusal)
        {
            active.ShowRefusal(refusal);
            return;
        }
        var light = Daylight.LightOf(Game.PlayerData);
        switch (Outings.Choose(active.npc, kind))
        {
            case DeclinedOuting declined:
                active.ShowRefusal(declined.Words, Game.Text(Txt.NotTheirKind));
                active.Host.Play("shy", 1);
                break;
            case FinishedOuting outing:
                // As an interruption, because a player who has used up the energy collapses only after the scene.
                Game.Interruptions.EnqueueUrgent(outing, () =>
                {
                    var scene = new contactPanel(Game, active.npc, outing, light) { Closed = () => active.Resume(outing.Change) };
                    scene.Open();
                    return scene;
                });
                break;
        }
    }

    static class Txt
    {
        public const int PriceRange = 741020;
        public const int NotTheirKind = 742362;
    }
}
