namespace LanternStreet.Engine.Interface;

/// <summary>A small white text on a coloured header. Its dark pill gives it enough contrast.</summary>
public sealed class HeaderNote : Row
{
    public HeaderNote(string text)
    {
        Padding = (Gap.Inner, 1);
        AlignSelf = Alignment.Start;
        Surface = Surfaces.Pill(Theme.Shadow.Fade(.28f));
        Add(new Label(text, TextStyle.Note, SKColors.White));
    }
}
