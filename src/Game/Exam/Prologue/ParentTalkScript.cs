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
        new(Father, Player, Father) { TinHolder = Father },
        new(Narrator) { Picture = "story/biscuit-tin" },
        new(Narrator) { Picture = "story/button-money" },
        new(Mother, Player, Mother),
        new(Narrator),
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
    /// <summary>The path of a picture that is shown on a darkened screen, above the narrator's line.</summary>
    public string? Picture { get; init; }

    /// <summary>Who holds the family's biscuit tin.</summary>
    public ParentTalkSpeaker? TinHolder { get; init; }
}
