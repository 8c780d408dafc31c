namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A round button that selects a colour.</summary>
sealed class ColourButton : Pressable
{
    const float Size = MinTargetSize;

    public bool IsSelected { get; set => SetAndRedraw(ref field, value); }

    public ColourButton(SKColor colour)
    {
        FixedWidth = FixedHeight = Size;
        CornerRadius = Size / 2;
        Surface = (canvas, _) =>
        {
            var middle = Size / 2;
            if (IsSelected || Hovered) canvas.Dot(middle, middle, middle, IsSelected ? Theme.Main : Theme.Line);
            canvas.Dot(middle, middle, middle - 4, SKColors.White);
            canvas.Dot(middle, middle, middle - 7, colour);
            canvas.Dot(middle - 5, middle - 6, 4, SKColors.White.Fade(.35f));
        };
    }
}
