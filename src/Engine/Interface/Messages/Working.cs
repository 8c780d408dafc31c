namespace LanternStreet.Engine.Interface;

/// <summary>Something that takes time: where it happens, how far it is, what it brings.</summary>
public sealed class Working : Column
{
    readonly Meter meter = new(0, Role.Main, 24);
    readonly Label left = new("", TextStyle.Note.Strong, Role.Soft);

    public Working(string place, string title, params IEnumerable<Chip> gains) : this(new Picture(place, 300, 200), title, gains) { }

    public Working(Element picture, string title, params IEnumerable<Chip> gains) : base(Gap.Block)
    {
        Padding = Gap.Block;
        Surface = Surfaces.Card;
        Add(picture);
        Add(new Row(Gap.Tight) { new Label(title, TextStyle.Lead).Fitted().Wide(), left });
        Add(meter);
        Add(new Flow(Gap.Tight).Holding(gains));
    }

    /// <summary>Works by itself for so many seconds. The motion can be paused and stopped, and tells its end.</summary>
    public Tween Fill(float seconds) => meter.Fill(seconds);

    public void Show(float done, string timeLeft)
    {
        meter.Value = done;
        left.Text = timeLeft;
    }
}
