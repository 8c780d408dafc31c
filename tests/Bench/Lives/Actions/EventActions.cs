namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Plays events to their end. Their games are won or lost at random.</summary>
static class EventActions
{
    /// <summary>Plays all events that are due in the current scene.</summary>
    public static void PlayDue(DataManager life, Func<AnswerPrompt, int> answer)
    {
        while (life.Events.FindDue() is { } due) Play(life, due, answer);
    }

    public static void Play(DataManager life, EventStart start, Func<AnswerPrompt, int> answer)
    {
        var events = life.Events;
        var report = events.Start(start);
        while (report.Faults.Count == 0 && events.CurrentPage is { } page)
        {
            report = page.Prompt switch
            {
                null => events.Advance(),
                AnswerPrompt prompt => events.Answer(Allowed(answer(prompt), prompt)),
                NamePrompt => events.EnterName("Ducks"),
                _ => events.FinishGame(life.Random.Next(2)),
            };
        }
        if (report.Faults is [var fault, ..]) throw new InvalidOperationException(fault);

        // The last answer declines what cannot be paid.
        int Allowed(int choice, AnswerPrompt prompt) => events.RefusalOfAnswer(choice) == null ? choice : prompt.TextIds.Count - 1;
    }
}
