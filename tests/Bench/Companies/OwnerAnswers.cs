namespace LanternStreet.Tests.Bench.Companies;

/// <summary>How the simulated owners answer the events of their company.</summary>
static class OwnerAnswers
{
    /// <summary>The answer that refuses a start-up.</summary>
    const int NoStartUp = 319041;

    /// <summary>Accepts every offer except start-ups, because these owners never sell one.</summary>
    public static int AnswerTo(AnswerPrompt prompt) => Math.Max(prompt.TextIds.ToList().IndexOf(NoStartUp), 0);
}
