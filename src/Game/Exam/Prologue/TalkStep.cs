namespace LanternStreet.Game.Exam.Prologue;

/// <summary>Who says a line to whom at home.</summary>
public enum Speaker
{
    Nobody,
    Father,
    Mother,
    You,
}

/// <summary>One picture of the talk: up to three lines, which are texts that follow each other.</summary>
/// <param name="First">The first text.</param>
/// <param name="Speakers">Who says each. What nobody says is told in the dark if it stands alone.</param>
public sealed record TalkStep(int First, params Speaker[] Speakers)
{
    const Speaker N = Speaker.Nobody;
    const Speaker F = Speaker.Father;
    const Speaker M = Speaker.Mother;
    const Speaker Y = Speaker.You;

    /// <summary>The icon of what is looked at.</summary>
    public string? Item { get; init; }

    public bool IsDark => Speakers is [N];

    /// <summary>On the terrace of the big house, at a table with eleven spoons.</summary>
    static readonly TalkStep[] rich =
        [new(95028, F, Y, F), new(95031, M, Y, M), new(95034, F, Y, F), new(95037, M, Y, M), new(95040, M, N, F)];

    /// <summary>At the bus stop of Willowbank, under one umbrella.</summary>
    static readonly TalkStep[] poor =
    [
        new(95001, M, Y, F), new(95004, M, F, Y), new(95007, M, Y, M), new(95010, F, Y, F),
        new(95013, N) { Item = "biscuit" }, new(95014, N) { Item = "coin" }, new(95015, M, Y, M),
        new(95018, N) { Item = "bus" }, new(95019, F, Y, F), new(95022, M, Y, M), new(95025, F, M, N),
    ];

    public static IReadOnlyList<TalkStep> Of(Mode birth) => birth == Mode.富人 ? rich : poor;
}
