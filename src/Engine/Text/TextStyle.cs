namespace LanternStreet.Engine.Text;

/// <summary>
/// Font settings for a text. Leading is the line height as a multiple of the size. Plain text is not parsed for color tags.
/// </summary>
public readonly record struct TextStyle(float Size, bool Bold = false, bool Serif = false, float Leading = 1.4f,
    bool Plain = false)
{
    // The interface uses only these sizes.
    public static readonly TextStyle Tiny = new(15);
    public static readonly TextStyle Note = new(17, Leading: 1.45f);
    public static readonly TextStyle Body = new(20);
    public static readonly TextStyle Lead = new(23, Bold: true);
    public static readonly TextStyle Head = new(28, Bold: true, Leading: 1.25f);
    public static readonly TextStyle Title = new(36, Bold: true, Leading: 1.25f);
    public static readonly TextStyle Figure = new(52, Bold: true, Leading: 1.25f);

    /// <summary>This style in bold.</summary>
    public TextStyle Strong => this with { Bold = true };
}

public enum Align
{
    Left,
    Center,
    Right,
}
