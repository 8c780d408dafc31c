using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Plays the events of the morning: at home, in the street and at work.</summary>
sealed class EventRoutine : IDailyRoutine
{
    const int CashReserve = 1000;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var place = life.senceNow;
        sim.Statistics.RecordStories(life, EventActions.PlayDue(life, Answer));
        life.senceNow = life.GameData.AllSences.Find(PlaceId.Street)!;
        sim.Statistics.RecordStories(life, EventActions.PlayDue(life, Answer));
        foreach (var (_, story) in life.StoryEvents.WaitingContacts.ToArray()) EventActions.Play(life, story, Answer);
        life.senceNow = place;
        if (life.Events.FindDue(EventKind.Work) is { } workStory) EventActions.Play(life, workStory, Answer);

        int Answer(AnswerPrompt prompt) => ChooseAnswer(sim, prompt);
    }

    /// <summary>Watches clips, accepts some offers at their lowest price, and otherwise answers at random.</summary>
    static int ChooseAnswer(SimulatedPlayer sim, AnswerPrompt prompt)
    {
        if (prompt.Offer is not { } offer) return prompt.ClipAnswer ?? sim.Life.Random.Next(prompt.TextIds.Count);
        var canAfford = sim.Life.Events.RefusalOfAnswer(0) == null && sim.Life.PlayerData.money >= offer.MinPrice + CashReserve;
        return canAfford && sim.Chance(sim.Style.InvestShare) ? 0 : 1;
    }
}
