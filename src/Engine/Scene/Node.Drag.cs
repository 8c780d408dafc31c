namespace LanternStreet.Engine.Scene;

/// <summary>How a drop place looks while something is being dragged.</summary>
enum Welcome
{
    None,
    Open,
    Here,
}

public partial class Node
{
    const float WelcomeRadius = 16;
    static readonly SKColor WelcomeColor = Colors.Rgb(0xffb52e);

    /// <summary>Set it to let the player pick the node up.</summary>
    public Drag? Drag { get; set; }

    /// <summary>Set it to let the player drop things here.</summary>
    public DropPlace? DropPlace { get; set; }

    /// <summary>Seen in the node's stead while it is on its way.</summary>
    internal Ghost? Ghost { get; set => Set(ref field, value); }

    internal Welcome Welcome { get; set => Set(ref field, value); }

    /// <summary>Puts the upper left corner on a point of the parent.</summary>
    protected internal virtual void PutDown(SKPoint corner)
    {
        X = corner.X;
        Y = corner.Y;
    }

    void PaintWelcome(SKCanvas canvas)
    {
        var (strength, thickness) = Welcome == Welcome.Here ? (1, 5) : (.55f, 3);
        if (Welcome == Welcome.Here) canvas.Box(0, 0, Width, Height, WelcomeColor.Fade(.25f), WelcomeRadius);
        canvas.Frame(0, 0, Width, Height, WelcomeColor.Fade(strength), WelcomeRadius, thickness);
    }
}
