using LanternStreet.Engine.Sound;

namespace LanternStreet.Tests.Sound;

public sealed class SoundFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sound").FullName;

    public SoundFolderTests()
    {
        Write("Effects.TXT", "23 click\n  wood 5");
        Write("MUSIC/Tune.txt", TestPiece.Header + "\nflute 1 2 3 5\nform A");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void File_and_effect_names_ignore_case()
    {
        var sounds = new SoundFolder(folder);
        var mixer = new Mixer(sounds);
        mixer.Play(23);
        mixer.Play("CLICK");
        mixer.PlayMusic(1);

        Assert.Empty(sounds.Errors);
        Assert.Empty(mixer.Missing);
    }

    [Theory]
    [InlineData("  gogn 110 4", "unknown instrument 'gogn'")]
    [InlineData("  wood 5 at 0 loud 3", "this layer has no option 'loud'")]
    [InlineData("  flute 5 hold 1", "this layer has no option 'hold'")]
    [InlineData("  kit q", "'kit' cannot play 'q'")]
    [InlineData("  wood _5", "an effect cannot have grace notes")]
    [InlineData("  slide 300>x 1", "each frequency of a glide should be a number, not 'x'")]
    [InlineData("  hiss 300 -1", "the length should be from 0.01 to 20, not -1")]
    [InlineData("  hiss 300", "the length is missing")]
    public void A_broken_layer_is_reported_with_its_line_and_the_other_effects_load(string layer, string fault)
    {
        Write("Effects.TXT", $"23 click\n  wood 5\n24 broken\n{layer}\n  wood 5\n25 cash\n  wood 5");
        var sounds = new SoundFolder(folder);
        var mixer = new Mixer(sounds);
        foreach (var number in (int[])[23, 24, 25]) mixer.Play(number);

        Assert.StartsWith($"Effects.TXT, line 4: {fault}", Assert.Single(sounds.Errors));
        Assert.Equal(["effect 24"], mixer.Missing);
    }

    [Theory]
    [InlineData("23 click lod -20\n  wood 5", "line 1: unknown effect option 'lod'")]
    [InlineData("23\n  wood 5", "line 1: the name is missing")]
    [InlineData("2.5 click\n  wood 5", "line 1: the number should be a whole number, not '2.5'")]
    [InlineData("23 click\n24 cash\n  wood 5", "line 1: the effect 'click' has no layers")]
    [InlineData("  wood 5", "line 1: this layer has no effect header above it")]
    [InlineData("key 1=D5\n  wood 5", "line 2: this layer has no effect header above it")]
    [InlineData("key 1=D5 minor", "line 1: unexpected word 'minor'")]
    [InlineData("23 click\n  wood 5\n23 cash\n  wood 5", "line 3: the number 23 is used twice")]
    [InlineData("23 click\n  wood 5\n- Click\n  wood 5", "line 3: the name 'Click' is used twice")]
    public void A_broken_effect_header_is_reported_with_its_line(string text, string error)
    {
        Write("Effects.TXT", text);

        Assert.Equal([$"Effects.TXT, {error}."], new SoundFolder(folder).Errors);
    }

    [Theory]
    [InlineData("tmepo 90", "line 1: unknown setting 'tmepo'")]
    [InlineData("tempo 90 fast", "line 1: unexpected word 'fast'")]
    [InlineData("hours 6", "line 1: the last hour is missing")]
    [InlineData("tempo 90\ntempo 80", "line 2: 'tempo' is given twice")]
    [InlineData("voice a flute loud 3", "line 1: unknown voice option 'loud'")]
    [InlineData("voice a flute\nvoice a bell", "line 2: the voice 'a' is defined twice")]
    [InlineData("tempo 90\npart A", "line 2: 'number' is missing before the first part")]
    [InlineData("number 1\npart A", "line 2: 'tempo' is missing before the first part")]
    [InlineData("number 1\ntempo 90\npart A", "line 3: 'form' is missing")]
    public void A_wrong_or_missing_setting_of_a_piece_is_reported_with_its_line(string text, string error)
    {
        Write("MUSIC/Tune.txt", text);

        Assert.Equal([$"Tune.txt, {error}."], new SoundFolder(folder).Errors);
    }

    [Theory]
    [InlineData("flute 1 2 3", "Tune.txt, line 7: '1 2 3' has 3 beats, not 4.")]
    [InlineData("flute 1 2 3 8", "Tune.txt, line 7: invalid notes '8'.")]
    [InlineData("flute 1 2 3 4 | 1 2 3 4", "Tune.txt, line 7: 'flute' has 2 bars, but the chords have 1.")]
    [InlineData("guitar a b c z", "Tune.txt, line 7: 'guitar' cannot play 'z'.")]
    [InlineData("chords 8", "Tune.txt, line 7: unknown chord '8'.")]
    [InlineData("chords", "Tune.txt, line 7: the chords are missing.")]
    [InlineData("oboe 1 2 3 4", "Tune.txt, line 7: unknown voice 'oboe'.")]
    [InlineData("part B = C", "Tune.txt, line 7: there is no part 'C' above this line.")]
    [InlineData("part B A", "Tune.txt, line 7: expected 'part NAME' or 'part NAME = OTHER'.")]
    [InlineData("part A", "Tune.txt, line 7: the part 'A' is defined twice.")]
    public void A_broken_section_of_a_piece_is_reported_with_its_line(string line, string error)
    {
        Write("MUSIC/Tune.txt", $"{TestPiece.Header}\n{line}\nform A");

        Assert.Equal([error], new SoundFolder(folder).Errors);
    }

    [Fact]
    public void A_missing_folder_is_reported_without_an_exception()
    {
        var nowhere = Path.Combine(folder, "nowhere");

        Assert.Equal(
            [$"There is no effects.txt in {nowhere}.", $"There is no music in {nowhere}."],
            new SoundFolder(nowhere).Errors);
    }

    void Write(string name, string text)
    {
        var path = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
