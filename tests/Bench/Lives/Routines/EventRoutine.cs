namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Plays the events of the morning: the visits and calls at home, the stories of the street, and those of the boss.</summary>
sealed class EventRoutine : IDailyRoutine
{
    const int CashReserve = 1000;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var place = life.senceNow;
        PlayDue(sim);
        life.senceNow = life.GameData.AllSences.Find(PlaceId.Street)!;
        PlayDue(sim);
        foreach (var (_, story) in life.StoryEvents.WaitingContacts.ToArray()) Play(sim, story);
        life.senceNow = place;
        if (life.Events.FindDue(EventKind.Work) is { } workStory) Play(sim, workStory);
    }

    static void PlayDue(SimulatedPlayer sim)
    {
        while (sim.Life.Events.FindDue() is { } due) Play(sim, due);
    }

    static void Play(SimulatedPlayer sim, EventStart start)
    {
        var events = sim.Life.Events;
        var report = events.Start(start);
        while (report.Faults.Count == 0 && events.CurrentPage is { } page)
        {
            report = page.Prompt switch
            {
                null => events.Advance(),
                AnswerPrompt prompt => events.Answer(ChooseAnswer(sim, prompt)),
                NamePrompt => events.EnterName("Ducks"),
                _ => events.FinishGame(sim.Life.Random.Next(2)),
            };
        }
        if (report.Faults is [var fault, ..]) throw new InvalidOperationException(fault);
    }

    /// <summary>Watches a clip if that is offered, accepts some offers at their lowest price, and otherwise answers at random.</summary>
    static int ChooseAnswer(SimulatedPlayer sim, AnswerPrompt prompt)
    {
        if (prompt.Offer is not { } offer) return prompt.ClipAnswer ?? sim.Life.Random.Next(prompt.TextIds.Count);
        var canAfford = sim.Life.Events.RefusalOfAnswer(0) == 0 && sim.Life.PlayerData.money >= offer.MinPrice + CashReserve;
        return canAfford && sim.Chance(sim.Style.InvestShare) ? 0 : 1;
    }
}
