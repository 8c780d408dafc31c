using static LanternStreet.Game.Exam.Prologue.ParentTalkSpeaker;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The script of the talk with the parents.</summary>
/// <param name="Lines">The texts in the order in which they are said.</param>
/// <param name="Steps">The steps. Each takes as many of the lines as it has speakers.</param>
sealed record ParentTalkScript(TextRange Lines, IReadOnlyList<ParentTalkStep> Steps)
{
    public static readonly ParentTalkScript Poor = new(Txt.PoorFamilyLines,
    [
        new(Mother, Player, Father),
        new(Mother, Father, Player),
        new(Mother, Player, Mother),
        new(Father, Player, Father),
        new(Narrator) { Icon = "biscuit" },
        new(Narrator) { Icon = "coin" },
        new(Mother, Player, Mother),
        new(Narrator) { Icon = "bus" },
        new(Father, Player, Father),
        new(Mother, Player, Mother),
        new(Father, Mother, Narrator),
    ]);

    public static readonly ParentTalkScript Rich = new(Txt.RichFamilyLines,
    [
        new(Father, Player, Father),
        new(Mother, Player, Mother),
        new(Father, Player, Father),
        new(Mother, Player, Mother),
        new(Mother, Narrator, Father),
    ]);

    static class Txt
    {
        public static readonly TextRange PoorFamilyLines = new(95001, 27);
        public static readonly TextRange RichFamilyLines = new(95028, 15);
    }
}

/// <summary>Up to three lines that are on the screen together.</summary>
/// <param name="Speakers">The speaker of each line.</param>
sealed record ParentTalkStep(params ParentTalkSpeaker[] Speakers)
{
    /// <summary>The icon above a full-screen narration.</summary>
    public string? Icon { get; init; }

    /// <summary>Whether the step is a single line of the narrator, which is shown on a darkened screen.</summary>
    public bool IsFullScreenNarration => Speakers is [Narrator];
}
