namespace LanternStreet.Game.Start.Opening;

/// <summary>A line of the intro, and the lanterns that light up with it: the index of each hook and its icon.</summary>
sealed record IntroStep(int Text, params IReadOnlyList<(int Hook, string Icon)> Lamps)
{
    public const int Hooks = 5;

    /// <summary>On the first page the hook in the middle stays empty.</summary>
    public static readonly IntroStep[][] Pages =
    [
        [
            new(Txt.Lines[0], (0, "noodles")),
            new(Txt.Lines[1], (1, "book"), (3, "music")),
            new(Txt.Lines[2], (4, "cat")),
            new(Txt.Lines[3]),
        ],
        [
            new(Txt.Lines[4], (0, "moon")),
            new(Txt.Lines[5], (1, "wheel")),
            new(Txt.Lines[6], (2, "pen")),
            new(Txt.Lines[7], (3, "case")),
            new(Txt.Lines[8], (4, "clock")),
        ],
    ];

    static class Txt
    {
        public static readonly TextRange Lines = new(11002, 9);
    }
}
