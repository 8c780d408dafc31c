using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Tests.Sound;

/// <summary>Builds a one-bar piece in C for a test.</summary>
static class TestPiece
{
    public const string Header = """
        number 1
        tempo 120
        voice flute flute lead
        voice guitar nylon range d3-g4
        part A
        chords 1
        """;

    public static MusicPiece With(string lines)
    {
        var path = Path.GetTempFileName();
        File.WriteAllText(path, $"{Header}\n{lines}\nform A");
        var piece = MusicPiece.Load(path);
        File.Delete(path);
        return piece;
    }
}
