using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Tests.Sound;

/// <summary>A tiny piece in C that a test writes for itself.</summary>
static class TextPiece
{
    public const string Heading = """
        number 1
        tempo 120
        voice flute flute lead
        voice guitar nylon range d3-g4
        part A
        chords 1
        """;

    public static Piece Write(string lines)
    {
        var path = Path.GetTempFileName();
        File.WriteAllText(path, $"{Heading}\n{lines}\nform A");
        var piece = Piece.Load(path);
        File.Delete(path);
        return piece;
    }
}
