namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A colour to choose.</summary>
sealed class ColourDot : Pressable
{
    const float Size = 42;

    public bool On { get; set => SetAndRedraw(ref field, value); }

    public ColourDot(SKColor colour)
    {
        FixedWidth = FixedHeight = Size;
        CornerRadius = Size / 2;
        Surface = (canvas, on) =>
        {
            var middle = Size / 2;
            if (On || Hovered) canvas.Dot(middle, middle, middle, On ? Theme.Main : Theme.Line);
            canvas.Dot(middle, middle, middle - 4, SKColors.White);
            canvas.Dot(middle, middle, middle - 7, colour);
            canvas.Dot(middle - 5, middle - 6, 4, SKColors.White.Fade(.35f));
        };
    }
}
