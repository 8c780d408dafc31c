namespace LanternStreet.Game.Exam.Questions;

/// <summary>A wooden type with one sign on it, to set an answer with.</summary>
sealed class SignKey : Pressable
{
    const float KeyWidth = 88;
    const float KeyHeight = 84;
    const float Thickness = 7;
    static readonly SKColor Top = Colors.Rgb(0xffedcf);
    static readonly SKColor Low = Colors.Rgb(0xf7d8a8);
    static readonly SKColor Side = Colors.Rgb(0xc99560);

    public SignKey(char sign)
    {
        FixedWidth = KeyWidth;
        FixedHeight = KeyHeight;
        Padding = new Padding(0, 0, 0, Thickness);
        CornerRadius = Corner.Picture;
        Surface = DrawFace;
        Add(new Label(sign.ToString(), TextStyle.Title));
    }

    void DrawFace(SKCanvas canvas, Element on)
    {
        canvas.Shadow(2, 4, Width - 4, Height - 4, CornerRadius, 5, .18f, 4);
        canvas.Box(0, 0, Width, Height, Side, CornerRadius);
        canvas.GradientBox(0, 0, Width, Height - Thickness, Hovered ? SKColors.White : Top, Low, CornerRadius);
        canvas.Frame(2, 2, Width - 4, Height - Thickness - 4, SKColors.White.Fade(.6f), CornerRadius - 2, 2);
    }
}
