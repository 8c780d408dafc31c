namespace LanternStreet.Game.Social.Rps;

/// <summary>A person's hand on a round plate, in the colours of their skin and sleeve.</summary>
sealed class RpsHandView : Element
{
    const float RimShare = .035f;

    static readonly string[] Pictures = ["rps/rock", "rps/scissors", "rps/paper"];

    readonly float size;
    readonly bool pointsLeft;
    readonly string colors;

    public RpsHand Hand { get; set => SetAndRedraw(ref field, value); }
    public SKColor RimColor { get; set => SetAndRedraw(ref field, value); } = SKColors.White;

    public RpsHandView(Person person, float size, bool pointsLeft = false)
    {
        this.size = size;
        this.pointsLeft = pointsLeft;
        colors = $"--skin:#{person.Colours["skin"]};--sleeve:#{person.Colours["cloth"]}";
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas)
    {
        var radius = size / 2;
        canvas.Dot(radius, radius, radius, RimColor);
        var artwork = Art.Get(Pictures[(int)Hand], Light.Noon, Season.Summer, colors);
        var scale = size * (1 - 2 * RimShare) / artwork.ViewBox.Width;
        canvas.Save();
        canvas.Translate(radius, radius);
        canvas.Scale(pointsLeft ? -scale : scale, scale);
        canvas.DrawPicture(artwork.Picture);
        canvas.Restore();
    }
}
