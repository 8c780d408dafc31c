namespace LanternStreet.Engine.Drawing;

/// <summary>A picture file that can't be drawn, said in one sentence with the file and the line.</summary>
public sealed class ArtException(string file, int line, string sentence) : Exception($"{file}.svg, line {line}: {sentence}");
