/*
 * Builds the column of cards that shows how far a courtship has come. Create is the way in, since
 * the constructor is private: it picks the open steps, turns each into a card and returns null
 * when there is nothing to show. Callers must therefore handle null.
 */
namespace LanternStreet.Game.Social.Romance;

/// <summary>What a contact asks for at each open step of a courtship, and how long a partner will wait.</summary>
sealed class CourtshipView : Column
{
    CourtshipView() : base(Gap.Tight) { }

    /// <summary>Returns null for a contact who cannot be courted, or no longer.</summary>
    public static CourtshipView? Create(GameStage game, Npc npc, int columns = 3)
    {
        if (npc.gfState == RomanceState.Married) return null;
        // An offer that is not done but has no conditions gets no card, as there would be nothing
        // to list on it.
        var steps = game.DataManager.NpcActions.OffersOf(npc)
            .Where(offer => offer.State != OfferState.Done && RomanceConditionRules.AllOf(npc, offer.Action).Length > 0)
            .Select(offer => CreateStepCard(game, npc, offer.Action))
            .ToArray();
        if (steps.Length == 0) return null;
        // The grid is never wider than its cards: two steps with the default of three columns give
        // two columns. The patience note appears only while the state is Together.
        return new CourtshipView
        {
            new Label(game.Text(Txt.Heading), TextStyle.Body.Strong),
            new Grid(Math.Min(columns, steps.Length), Gap.Inner).WithChildren(steps),
            npc.gfState == RomanceState.Together ? CreatePatienceNote(game, npc) : null,
        };
    }

    static Column CreateStepCard(GameStage game, Npc npc, ActionName action) => new Column(Gap.Tight)
    {
        new Label(game.DataManager.GetButtonName((int)action), TextStyle.Body.Strong, Theme.Text),
        new RomanceConditionList(game, RomanceConditionRules.AllOf(npc, action)),
    }.WithSurface(Surfaces.Card, Gap.Block);

    static Label CreatePatienceNote(GameStage game, Npc npc)
    {
        var text = string.Format(game.Text(Txt.Patience), ClosenessRules.DaysUntilPartnerLeaves(npc));
        return new Label(text, TextStyle.Note.Strong, ClosenessRules.IsNeglected(npc) ? Theme.Bad : Theme.Soft);
    }

    static class Txt
    {
        public const int Heading = 741550;
        public const int Patience = 741552;
    }
}
