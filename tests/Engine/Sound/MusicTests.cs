using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Mixing;
using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Tests.Sound;

public sealed class MusicTests
{
    static readonly string[] Pieces =
        [.. Directory.GetFiles(Path.Combine(Studio.Folder, "music")).Select(path => Path.GetFileNameWithoutExtension(path))];

    [Fact]
    public void Every_piece_is_as_loud_as_the_others_and_has_no_click_or_seam()
    {
        Assert.Empty(InAllForms(FaultsOfRecording));
    }

    [Fact]
    public void The_tune_stands_out_a_little_and_not_too_much()
    {
        Assert.All(Pieces.AsParallel().Select(LouderThanTheRest), louder => Assert.InRange(louder, 0.5, 3));

        static double LouderThanTheRest(string piece) =>
            Studio.LoudnessOf(piece, voice => voice.Leads) - Studio.LoudnessOf(piece, voice => !voice.Leads);
    }

    [Fact]
    public void Every_piece_keeps_the_rules_of_harmony()
    {
        Assert.Empty(InAllForms((piece, turn) => new MusicRules(piece, turn).Faults()));
    }

    /// <summary>D, E, A and B are the notes that effects may use.</summary>
    [Theory]
    [InlineData(62, 0.05)]
    [InlineData(64, 0.15)]
    [InlineData(69, 0.05)]
    [InlineData(71, 0.05)]
    public void The_notes_of_effects_hardly_ever_rub_against_a_piece(int pitch, double mostOfTheTime)
    {
        Assert.Empty(InAllForms((piece, turn) =>
            new MusicRules(piece, turn).ShareThatRubs(pitch) > mostOfTheTime ? ["too often"] : []));
    }

    [Theory]
    [InlineData("1 3 5 1'", "")]
    [InlineData("4 - 7 1'", "flute F4 hangs loose over 1 in A, bar 1, beat 1")]
    [InlineData("1 5' 3' 1'", "flute C4 leaps to flute G5 in A, bar 1, beat 2")]
    public void A_mistake_in_a_tune_is_found(string tune, string fault)
    {
        Assert.Equal(fault, string.Join("; ", new MusicRules(TextPiece.Write($"flute {tune}"), 0).Faults()));
    }

    static List<string> InAllForms(Func<Piece, int, IEnumerable<string>> faults) =>
    [
        .. from name in Pieces.AsParallel()
        let piece = Studio.Load(name)
        from turn in Enumerable.Range(0, piece.Forms.Count)
        from fault in faults(piece, turn)
        select $"{name}, form {turn + 1}: {fault}",
    ];

    static IEnumerable<string> FaultsOfRecording(Piece piece, int turn)
    {
        // one second more, to hear the turn
        var sound = Studio.Record(piece, turn, new Performance(piece, turn).Seconds + 1);
        double loudness = Loudness.Of(sound).Whole;
        if (Math.Abs(loudness + 20) > 0.3) yield return $"{loudness:0.0} LUFS; write 'gain {piece.Gain - 20 - loudness:0.0}'";
        if (Studio.Peak(sound) > -1.5) yield return $"its peak is {Studio.Peak(sound):0.0} dB";
        if (Studio.Offset(sound) > 0.001) yield return "its middle is not silence";
        if (Studio.SteepestStep(sound) > 0.35) yield return "something clicks";
        var aroundTheTurn = sound[^(Mixer.Rate * 11 / 5)..^(Mixer.Rate * 9 / 5)];
        if (Studio.SteepestStep(aroundTheTurn) > 0.1) yield return "the turn is heard";
    }
}
