namespace LanternStreet.Engine.Text;

/// <summary>One call of <see cref="Paragraph.Draw"/>: what was drawn, by which node, and where on the canvas.</summary>
sealed record DrawnText(Node Owner, Paragraph Paragraph, SKColor Color, SKMatrix Matrix, SKRectI Clip, Action<SKCanvas> Draw);

/// <summary>
/// Collects the texts that this thread draws on one canvas, for the audit. Nodes ignore their bitmap caches meanwhile.
/// </summary>
sealed class TextCapture : IDisposable
{
    [ThreadStatic] static TextCapture? current;

    public static TextCapture? Current => current;

    public SKCanvas Canvas { get; }

    /// <summary>Whether the texts are left out of the picture.</summary>
    public bool HidesText { get; }

    /// <summary>The node that is being painted.</summary>
    public Node? Owner { get; set; }

    public List<DrawnText> Texts { get; } = [];

    public TextCapture(SKCanvas canvas, bool hidesText)
    {
        Canvas = canvas;
        HidesText = hidesText;
        current = this;
    }

    public void Dispose() => current = null;
}
