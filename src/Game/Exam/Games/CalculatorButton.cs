/*
 * Builds a pressable key with an icon above its own painted surface. The constructor stores the
 * colour and passes DrawFace to Surface, so each painting uses the current size and hover state.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>A large key of the calculator, with an icon and a caption.</summary>
public sealed class CalculatorButton : Pressable
{
    const float Thickness = 14;
    const float Radius = 34;

    readonly SKColor color;

    public CalculatorButton(string icon, string text, SKColor color, Action pressed) : base(Gap.Block)
    {
        this.color = color;
        CornerRadius = Radius;
        ClickSound = 0;
        AllowsRapidPresses = true;
        IsCostly = true;
        Pressed = pressed;
        // Reserves the strip of the key's side, so that the content is laid out on the raised face
        // alone.
        Padding = new Padding(0, 0, 0, Thickness);
        Add(new Icon(icon, 84, SKColors.White));
        Add(new Label(text, TextStyle.Figure, SKColors.White));
        Surface = (canvas, element) => DrawFace(canvas, element.Width, element.Height);
    }

    void DrawFace(SKCanvas canvas, float width, float height)
    {
        // Hovering changes only the first colour of the gradient; the second and the side stay as
        // they are.
        var top = Hovered ? color.Lighten(.36f) : color.Lighten(.24f);
        canvas.Shadow(4, 6, width - 8, height - 6, Radius, 8, .25f, 6);
        // On a key 200 high this box covers 14 to 200 and the face 0 to 186, so 14 units of side
        // remain visible.
        canvas.Box(0, Thickness, width, height - Thickness, color.Darken(.35f), Radius);
        canvas.GradientBox(0, 0, width, height - Thickness, top, color, Radius);
        // The frame lies 3 inside the face on all sides, and its radius shrinks by the same 3 to
        // follow the corners.
        canvas.Frame(3, 3, width - 6, height - Thickness - 6, SKColors.White.Fade(.3f), Radius - 3, 3);
    }
}
