/*
 * Plays due events where the player is, then in the street, and then the stories of waiting
 * contacts. WorkStoryRoutine uses the same Play method, so its stories are recorded and answered
 * alike.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Plays the events that are due at home and in the street.</summary>
sealed class StoryRoutine : IDailyRoutine
{
    const int CashReserve = 1000;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        // The search for due events follows the current place, so Run moves the player to the
        // street without a trip and puts the old place back at the end.
        var place = life.senceNow;
        PlayDue(sim);
        life.senceNow = life.GameData.AllSences.Find(PlaceId.Street)!;
        PlayDue(sim);
        // The copy lets a story change the list of waiting contacts while the loop runs.
        foreach (var (_, story) in life.StoryEvents.WaitingContacts.ToArray()) Play(sim, story);
        life.senceNow = place;
    }

    internal static void Play(SimulatedPlayer sim, EventStart story)
    {
        sim.Statistics.RecordStory(sim.Life, story);
        EventActions.Play(sim.Life, story, prompt => ChooseAnswer(sim, prompt));
    }

    static void PlayDue(SimulatedPlayer sim)
    {
        while (sim.Life.Events.FindDue() is { } due) Play(sim, due);
    }

    /// <summary>Watches clips, accepts some offers at their lowest price, and otherwise answers at random.</summary>
    static int ChooseAnswer(SimulatedPlayer sim, AnswerPrompt prompt)
    {
        if (prompt.Offer is not { } offer) return prompt.ClipAnswer ?? sim.Life.Random.Next(prompt.TextIds.Count);
        // Answer 0 accepts and 1 declines. A lowest price of 500 needs 1500 in cash.
        var canAfford = sim.Life.Events.RefusalOfAnswer(0) == null && sim.Life.PlayerData.money >= offer.MinPrice + CashReserve;
        return canAfford && sim.Chance(sim.Style.InvestShare) ? 0 : 1;
    }
}
