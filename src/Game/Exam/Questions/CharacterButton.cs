namespace LanternStreet.Game.Exam.Questions;

/// <summary>An on-screen key that enters one character of a fill-in answer.</summary>
sealed class CharacterButton : Pressable
{
    const float KeyWidth = 88;
    const float KeyHeight = 84;
    const float Thickness = 7;
    static readonly SKColor TopColor = Colors.Rgb(0xffedcf);
    static readonly SKColor BottomColor = Colors.Rgb(0xf7d8a8);
    static readonly SKColor SideColor = Colors.Rgb(0xc99560);

    public CharacterButton(char character)
    {
        AllowsRapidPresses = true;
        FixedWidth = KeyWidth;
        FixedHeight = KeyHeight;
        Padding = new Padding(0, 0, 0, Thickness);
        CornerRadius = Corner.Picture;
        Surface = DrawFace;
        Add(new Label(character.ToString(), TextStyle.Title));
    }

    void DrawFace(SKCanvas canvas, Element element)
    {
        canvas.Shadow(2, 4, Width - 4, Height - 4, CornerRadius, 5, .18f, 4);
        canvas.Box(0, 0, Width, Height, SideColor, CornerRadius);
        canvas.GradientBox(0, 0, Width, Height - Thickness, Hovered ? SKColors.White : TopColor, BottomColor, CornerRadius);
        canvas.Frame(2, 2, Width - 4, Height - Thickness - 4, SKColors.White.Fade(.6f), CornerRadius - 2, 2);
    }
}
