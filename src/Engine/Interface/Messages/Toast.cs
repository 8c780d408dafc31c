namespace LanternStreet.Engine.Interface;

/// <summary>It is done: a short message that needs no answer and goes by itself.</summary>
public sealed class Toast : Row
{
    /// <summary>How long it can be read.</summary>
    public float Seconds { get; init; } = 2.6f;

    public string Text { get; }

    public Toast(string icon, SKColor color, string text, Element? mark = null) : base(Gap.Inner)
    {
        Text = text;
        Padding = new Padding(Gap.Inner, Gap.Tight, Gap.Edge, Gap.Tight);
        MinHeight = 58;
        Surface = Surfaces.Night;
        Add(new Tile(icon, 40, color, round: true));
        Add(new Label(text, TextStyle.Body, SKColors.White) { MaxWidth = 560 });
        Add(mark);
    }

    /// <summary>Shows it for a moment at the top; older ones make room below.</summary>
    public void Show(Stage stage)
    {
        var older = stage.Notices.Children.OfType<Toast>().ToArray();
        Dock = (Place.Middle, Place.Start);
        Margin = new Padding(0, 150, 0, 0);
        stage.Notices.Add(this);
        stage.Settle();
        foreach (var toast in older) toast.Margin = toast.Margin with { Top = toast.Margin.Top + Height + Gap.Tight };
        Run(Live());
    }

    IEnumerable<Wait> Live()
    {
        Opacity = 0;
        Scale = .8f;
        FadeTo(1, .15f);
        yield return ScaleTo(1, .3f, Ease.OutBack);
        yield return Seconds;
        yield return FadeTo(0, .3f);
        Remove();
    }
}
