namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>A level's file that cannot be used.</summary>
/// <param name="fileName">The name of the file, without its folder.</param>
/// <param name="line">The line with the fault, or 0 if the file cannot be opened.</param>
/// <param name="textId">The text that gives the reason.</param>
/// <param name="values">What the placeholders of the text stand for.</param>
public sealed class BallLevelException(string fileName, int line, int textId, params object[] values)
    : Exception($"{fileName}, line {line}: the level cannot be used. See text {textId}.")
{
    public string FileName { get; } = fileName;
    public int Line { get; } = line;
    public int TextId { get; } = textId;
    public object[] Values { get; } = values;
}
