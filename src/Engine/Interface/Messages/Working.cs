namespace LanternStreet.Engine.Interface;

/// <summary>A progress card for an activity: a picture, a title, the time left, a progress bar and the gains.</summary>
public sealed class Working : Column
{
    readonly Meter meter = new(0, Theme.BrightMain, 24);
    readonly Label timeLeftLabel = new("", TextStyle.Note.Strong, Theme.Soft);

    public Working(string picturePath, string title, params IEnumerable<Chip> gains)
        : this(new Picture(picturePath, 300, 200), title, gains) { }

    public Working(Element picture, string title, params IEnumerable<Chip> gains) : base(Gap.Block)
    {
        Padding = Gap.Block;
        Surface = Surfaces.Card;
        Add(picture);
        Add(new Row(Gap.Tight) { new Label(title, TextStyle.Lead).ShrinkToFit().Grow(), timeLeftLabel });
        Add(meter);
        Add(new Flow(Gap.Tight).WithChildren(gains));
    }

    /// <inheritdoc cref="Meter.FillOver"/>
    public Tween FillOver(float seconds) => meter.FillOver(seconds);

    public void SetProgress(float progress, string timeLeft)
    {
        meter.Value = progress;
        timeLeftLabel.Text = timeLeft;
    }
}
