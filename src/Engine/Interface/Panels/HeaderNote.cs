namespace LanternStreet.Engine.Interface;

/// <summary>A small white text on a coloured header. Its dark pill gives it enough contrast.</summary>
public sealed class HeaderNote : Row
{
    readonly Label label;

    public string Text { set => label.Text = value; }

    public HeaderNote(string text)
    {
        Padding = (Gap.Inner, 1);
        AlignSelf = Alignment.Start;
        Surface = Surfaces.Pill(Theme.Shadow.Fade(.28f));
        label = AddChild(new Label(text, TextStyle.Note, SKColors.White));
    }
}
