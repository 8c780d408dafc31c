/*
 * Draws a large key whose look depends on its size and on hovering. The constructor sets up the
 * icon, the label and the action, then hands DrawFace to Surface as a callback, so the face
 * follows the width and height that the callback is given.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>A key that nobody can miss.</summary>
public sealed class AnswerKey : Pressable
{
    const float Thickness = 14;
    const float Round = 34;

    readonly SKColor color;

    public AnswerKey(string icon, string text, SKColor color, Action pressed) : base(Gap.Block)
    {
        this.color = color;
        CornerRadius = Round;
        ClickSound = 0;
        Pressed = pressed;
        // Keeps the icon and label on the face, which ends Thickness above the key's lower edge.
        Padding = new Padding(0, 0, 0, Thickness);
        Add(new Icon(icon, 84, SKColors.White));
        Add(new Label(text, TextStyle.Figure, SKColors.White));
        Surface = (canvas, on) => DrawFace(canvas, on.Width, on.Height);
    }

    void DrawFace(SKCanvas canvas, float width, float height)
    {
        var top = Hovered ? color.Lighten(.36f) : color.Lighten(.24f);
        canvas.Shadow(4, 6, width - 8, height - 6, Round, 8, .25f, 6);
        // The dark box starts 14 lower than the face, so only its bottom strip stays visible, as
        // the key's side.
        canvas.Box(0, Thickness, width, height - Thickness, color.Darken(.35f), Round);
        canvas.GradientBox(0, 0, width, height - Thickness, top, color, Round);
        canvas.Frame(3, 3, width - 6, height - Thickness - 6, SKColors.White.Fade(.3f), Round - 3, 3);
    }
}
