using LanternStreet.Engine.Sound;

namespace LanternStreet.Tests.Sound;

public sealed class SoundFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sound").FullName;

    public SoundFolderTests()
    {
        Write("Effects.TXT", "23 click\n  wood 5");
        Write("MUSIC/Tune.txt", TextPiece.Heading + "\nflute 1 2 3 5\nform A");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Files_are_found_whatever_the_case_of_their_letters()
    {
        var sounds = new SoundFolder(folder);
        var mixer = new Mixer(sounds);
        mixer.Play(23);
        mixer.Play("CLICK");
        mixer.PlayMusic(1);

        Assert.Empty(sounds.Troubles);
        Assert.Empty(mixer.Missing);
    }

    [Theory]
    [InlineData("  gogn 110 4", "there is no instrument 'gogn'")]
    [InlineData("  wood 5 at 0 loud 3", "this layer has no 'loud'")]
    [InlineData("  kit q", "'kit' cannot play 'q'")]
    [InlineData("  slide 300>x 1", "each stop of a glide should be a number, not 'x'")]
    [InlineData("  hiss 300 -1", "the length should be from 0.01 to 20, not -1")]
    [InlineData("  hiss 300", "the length is missing")]
    public void A_broken_effect_is_told_with_its_line_and_the_others_play(string layer, string fault)
    {
        Write("Effects.TXT", $"23 click\n  wood 5\n24 broken\n{layer}\n  wood 5\n25 cash\n  wood 5");
        var sounds = new SoundFolder(folder);
        var mixer = new Mixer(sounds);
        foreach (int number in (int[])[23, 24, 25]) mixer.Play(number);

        Assert.StartsWith($"Effects.TXT, line 4: {fault}", Assert.Single(sounds.Troubles));
        Assert.Equal(["effect 24"], mixer.Missing);
    }

    [Theory]
    [InlineData("flute 1 2 3", "Tune.txt, line 7: '1 2 3' has 3 beats, not 4.")]
    [InlineData("flute 1 2 3 8", "Tune.txt, line 7: cannot read '8'.")]
    [InlineData("flute 1 2 3 4 | 1 2 3 4", "Tune.txt, line 7: 2 bars stand over 1 bars of chords.")]
    [InlineData("guitar a b c z", "Tune.txt, line 7: 'guitar' cannot play 'z'.")]
    [InlineData("chords 8", "Tune.txt, line 7: there is no chord '8'.")]
    [InlineData("oboe 1 2 3 4", "Tune.txt, line 7: there is no voice 'oboe'.")]
    [InlineData("part B = C", "Tune.txt, line 7: there is no part 'C' above this line.")]
    public void A_broken_piece_is_told_in_one_sentence(string line, string sentence)
    {
        Write("MUSIC/Tune.txt", $"{TextPiece.Heading}\n{line}\nform A");

        Assert.Equal([sentence], new SoundFolder(folder).Troubles);
    }

    [Fact]
    public void A_missing_folder_is_told_and_nothing_breaks()
    {
        var nowhere = Path.Combine(folder, "nowhere");

        Assert.Equal(
            [$"There is no effects.txt in {nowhere}.", $"There is no music in {nowhere}."],
            new SoundFolder(nowhere).Troubles);
    }

    void Write(string name, string text)
    {
        var path = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
