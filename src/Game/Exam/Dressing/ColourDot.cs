namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A colour to choose.</summary>
sealed class ColourDot : Pressable
{
    const float Size = 42;

    public bool On { get; set => Set(ref field, value); }

    public ColourDot(SKColor colour)
    {
        FixedWidth = FixedHeight = Size;
        Rounding = Size / 2;
        Surface = (canvas, on) =>
        {
            var middle = Size / 2;
            if (On || Over) canvas.Dot(middle, middle, middle, On ? Role.Main : Role.Line);
            canvas.Dot(middle, middle, middle - 4, SKColors.White);
            canvas.Dot(middle, middle, middle - 7, colour);
            canvas.Dot(middle - 5, middle - 6, 4, SKColors.White.Fade(.35f));
        };
    }
}
