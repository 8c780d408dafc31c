using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Mixing;
using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Tests.Sound;

public sealed class MusicTests
{
    const double TargetLoudness = -24;

    static readonly string[] Pieces =
        [.. Directory.GetFiles(Path.Combine(TestAudio.Folder, "music")).Select(path => Path.GetFileNameWithoutExtension(path))];

    [Fact]
    public void Every_piece_is_as_loud_as_the_others_and_has_no_click_or_seam()
    {
        Assert.Empty(InAllForms(AudioFaults));
    }

    [Fact]
    public void The_melody_is_slightly_louder_than_the_accompaniment()
    {
        Assert.All(Pieces.AsParallel().Select(LeadOverAccompaniment), louder => Assert.InRange(louder, 0.5, 3));

        static double LeadOverAccompaniment(string piece) =>
            TestAudio.LoudnessOf(piece, voice => voice.IsLead) - TestAudio.LoudnessOf(piece, voice => !voice.IsLead);
    }

    [Fact]
    public void Every_piece_keeps_the_rules_of_harmony()
    {
        Assert.Empty(InAllForms((piece, pass) => new HarmonyChecker(piece, pass).Faults()));
    }

    /// <summary>D, E, A and B are the notes that effects may use.</summary>
    [Theory]
    [InlineData(62, 0.05)]
    [InlineData(64, 0.15)]
    [InlineData(69, 0.05)]
    [InlineData(71, 0.05)]
    public void The_notes_of_effects_rarely_clash_with_a_piece(int pitch, double maxShare)
    {
        Assert.Empty(InAllForms((piece, pass) =>
            new HarmonyChecker(piece, pass).ClashShare(pitch) > maxShare ? ["too often"] : []));
    }

    [Theory]
    [InlineData("1 3 5 1'", "")]
    [InlineData("4 - 7 1'", "flute F4 is unresolved over 1 in A, bar 1, beat 1")]
    [InlineData("1 5' 3' 1'", "flute C4 leaps to flute G5 in A, bar 1, beat 2")]
    public void The_harmony_checker_finds_a_fault_in_a_melody(string melody, string fault)
    {
        Assert.Equal(fault, string.Join("; ", new HarmonyChecker(TestPiece.With($"flute {melody}"), 0).Faults()));
    }

    static List<string> InAllForms(Func<MusicPiece, int, IEnumerable<string>> faults) =>
    [
        .. from name in Pieces.AsParallel()
        let piece = TestAudio.Load(name)
        from pass in Enumerable.Range(0, piece.Forms.Count)
        from fault in faults(piece, pass)
        select $"{name}, form {pass + 1}: {fault}",
    ];

    static IEnumerable<string> AudioFaults(MusicPiece piece, int pass)
    {
        // One second longer than the pass, to include the transition to the next one.
        var samples = TestAudio.Render(piece, pass, new NoteSequence(piece, pass).Seconds + 1);
        var loudness = Loudness.Of(samples).Integrated;
        if (Math.Abs(loudness - TargetLoudness) > 0.3) yield return $"{loudness:0.0} LUFS; write 'gain {piece.Gain + TargetLoudness - loudness:0.0}'";
        if (TestAudio.Peak(samples) > -1.5) yield return $"its peak is {TestAudio.Peak(samples):0.0} dB";
        if (TestAudio.DcOffset(samples) > 0.001) yield return "it has a DC offset";
        if (TestAudio.LargestStep(samples) > 0.35) yield return "it clicks";
        var transition = samples[^(Mixer.SampleRate * 11 / 5)..^(Mixer.SampleRate * 9 / 5)];
        if (TestAudio.LargestStep(transition) > 0.1) yield return "it clicks where the next pass begins";
    }
}
