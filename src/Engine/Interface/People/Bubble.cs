namespace LanternStreet.Engine.Interface;

/// <summary>What somebody says or thinks, in the scene itself: it stands over their head and goes with them.</summary>
public sealed class Bubble : Column
{
    const float Tail = 14;
    const float Reach = 170;
    const float Widest = 340;

    public Bubble(Element content)
    {
        Padding = new Padding(Gap.Block, 10, Gap.Block, 10 + Tail);
        MaxWidth = Widest;
        Pivot = new SKPoint(.5f, 1);
        Surface = Balloon;
        Add(content);
    }

    public Bubble(string words) : this(new Label(words, TextStyle.Body.Strong).Centered()) { }

    /// <summary>
    /// Opens it over a node, so far above its upper edge or somebody's head; it goes after some seconds, or stays until it is
    /// removed.
    /// </summary>
    public Bubble Over(Node speaker, float above = 0, float seconds = float.PositiveInfinity)
    {
        if (speaker is PersonView person) above -= person.HeadTop;
        Dock = (Place.Middle, Place.Start);
        var height = Ask(MaxWidth).Height;
        // What was said before moves up.
        foreach (var earlier in speaker.Children.OfType<Bubble>())
            earlier.Margin = earlier.Margin with { Top = earlier.Margin.Top - height - Gap.Hair };
        // Reaching over both sides, since people are often narrower than what they say.
        Margin = new Padding(-Reach, -height - above, -Reach, 0);
        speaker.Add(this);
        Scale = 0;
        ScaleTo(1, .25f, Ease.OutBack);
        if (float.IsFinite(seconds)) After(seconds, () => FadeTo(0, .2f).Then(Remove));
        return this;
    }

    static readonly Surface Balloon = (canvas, on) =>
    {
        var height = on.Height - Tail;
        canvas.Shadow(0, 0, on.Width, height, 20, 7, .25f, 4);
        canvas.Poly(SKColors.White, on.Width / 2 - 13, height - 2, on.Width / 2 + 13, height - 2, on.Width / 2, on.Height);
        canvas.Box(0, 0, on.Width, height, SKColors.White, 20);
    };
}
