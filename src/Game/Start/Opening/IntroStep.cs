namespace LanternStreet.Game.Start.Opening;

/// <summary>A line of the intro, and the lanterns that are lit with it: on which hook, and what stands on the paper.</summary>
sealed record IntroStep(int Text, params IReadOnlyList<(int Hook, string Icon)> Lamps)
{
    public const int Hooks = 5;

    /// <summary>On the first page the hook in the middle stays empty.</summary>
    public static readonly IntroStep[][] Pages =
    [
        [
            new(11002, (0, "noodles")),
            new(11003, (1, "book"), (3, "music")),
            new(11004, (4, "cat")),
            new(11005),
        ],
        [
            new(11006, (0, "moon")),
            new(11007, (1, "wheel")),
            new(11008, (2, "pen")),
            new(11009, (3, "case")),
            new(11010, (4, "clock")),
        ],
    ];
}
