namespace LanternStreet.Engine.Text;

/// <summary>
/// Font settings for a text. Leading is the line height as a multiple of the size. Plain text is not parsed for color tags.
/// </summary>
public readonly record struct TextStyle(float Size, bool Bold = false, bool Serif = false, float Leading = 1.4f,
    bool Plain = false)
{
    /// <summary>No text that the player must read is smaller than this on the canvas.</summary>
    public const float MinSize = 20;

    // The interface uses only these sizes.
    public static readonly TextStyle Tiny = new(MinSize, Leading: 1.3f);
    public static readonly TextStyle Note = new(22, Leading: 1.35f);
    public static readonly TextStyle Body = new(24, Leading: 1.35f);
    public static readonly TextStyle Lead = new(28, Bold: true, Leading: 1.3f);
    public static readonly TextStyle Head = new(32, Bold: true, Leading: 1.25f);
    public static readonly TextStyle Title = new(40, Bold: true, Leading: 1.25f);
    public static readonly TextStyle Figure = new(56, Bold: true, Leading: 1.25f);

    /// <summary>This style in bold.</summary>
    public TextStyle Strong => this with { Bold = true };
}

public enum Align
{
    Left,
    Center,
    Right,
}
