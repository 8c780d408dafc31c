namespace LanternStreet.Engine.Interface;

/// <summary>A speech bubble. It is a child of the speaker, so it moves with the speaker.</summary>
public sealed class SpeechBubble : Column
{
    const float TailHeight = 14;
    const float SideOverhang = 170;
    const float MaxBubbleWidth = 340;

    public SpeechBubble(Element content)
    {
        Padding = new Padding(Gap.Block, 10, Gap.Block, 10 + TailHeight);
        MaxWidth = MaxBubbleWidth;
        Pivot = new SKPoint(.5f, 1);
        Surface = BubbleSurface;
        Add(content);
    }

    public SpeechBubble(string text) : this(new Label(text, TextStyle.Body.Strong).Centered()) { }

    /// <summary>
    /// Shows the bubble above a node, or above the head of a <see cref="PersonView"/>. It fades out after the given time;
    /// by default it stays until it is removed.
    /// </summary>
    public SpeechBubble ShowAbove(Node speaker, float above = 0, float seconds = float.PositiveInfinity)
    {
        if (speaker is PersonView person) above -= person.HeadTop;
        Dock = (Alignment.Center, Alignment.Start);
        var height = PreferredSize(MaxWidth).Height;
        // Earlier bubbles move up.
        foreach (var earlier in speaker.Children.OfType<SpeechBubble>())
            earlier.Margin = earlier.Margin with { Top = earlier.Margin.Top - height - Gap.Tiny };
        // Negative side margins let the bubble be wider than the speaker.
        Margin = new Padding(-SideOverhang, -height - above, -SideOverhang, 0);
        speaker.Add(this);
        Scale = 0;
        ScaleTo(1, .25f, Ease.OutBack);
        if (float.IsFinite(seconds)) After(seconds, () => FadeTo(0, .2f).Then(Remove));
        return this;
    }

    static readonly Surface BubbleSurface = (canvas, element) =>
    {
        var height = element.Height - TailHeight;
        canvas.Shadow(0, 0, element.Width, height, 20, 7, .25f, 4);
        var centerX = element.Width / 2;
        canvas.Polygon(SKColors.White, centerX - 13, height - 2, centerX + 13, height - 2, centerX, element.Height);
        canvas.Box(0, 0, element.Width, height, SKColors.White, 20);
    };
}
