using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Street.Guide;

/// <summary>Dims the street except for some buildings, and puts a pin above each of them. It does not block input.</summary>
sealed class BuildingSpotlight : Node
{
    const float MaxDimming = .55f;
    const float FadeSeconds = .35f;
    const float PinSize = 72;

    static readonly SKColor FrameColor = Colors.Rgb(0xffd75e);

    IReadOnlyList<BuildingView> buildings = [];
    float strength;
    float elapsedSeconds;

    public BuildingSpotlight()
    {
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Highlights these buildings. An empty list lights the whole street again.</summary>
    public void Show(IReadOnlyList<BuildingView> highlighted)
    {
        buildings = highlighted;
        if (buildings.Count == 0) strength = 0;
        Redraw();
    }

    protected override void Update(float seconds)
    {
        if (buildings.Count == 0) return;
        elapsedSeconds += seconds;
        strength = Math.Min(1, strength + seconds / FadeSeconds);
        // The buildings move while the street scrolls.
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (buildings.Count == 0) return;
        var areas = buildings.Select(AreaOf).ToList();
        canvas.Save();
        foreach (var area in areas)
        {
            using var hole = new SKRoundRect(area, Corner.Card);
            canvas.ClipRoundRect(hole, SKClipOperation.Difference);
        }
        canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(MaxDimming * strength));
        canvas.Restore();
        var bounce = MathF.Abs(MathF.Sin(elapsedSeconds * 3.2f)) * 14;
        foreach (var area in areas)
        {
            canvas.Frame(area.Left, area.Top, area.Width, area.Height, FrameColor.Fade(strength), Corner.Card, 5);
            canvas.Icon("pin", area.MidX, area.Top - PinSize / 2 - bounce, PinSize, FrameColor.Fade(strength));
        }
    }

    /// <summary>The building with the object on its roof.</summary>
    static SKRect AreaOf(BuildingView building) =>
        SKRect.Inflate(building.PointerTarget.StageBounds, Gap.Tight, Gap.Tight) with { Top = building.StageBounds.Top };
}
