namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>A parcel. On a target it is sealed in green, with a tick.</summary>
public sealed class ParcelView : Node
{
    const float HeightShare = 1.12f;

    public bool IsOnTarget { get; set => SetAndRedraw(ref field, value); }

    public ParcelView(float size)
    {
        Width = size;
        Height = size * HeightShare;
        BitmapCacheMargin = 4;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Glow(Width / 2, Height * .93f, Width * .46f, Height * .09f, 5, Theme.Shadow.Fade(.35f));
        canvas.DrawArt(IsOnTarget ? "sokoban/parcel-done" : "sokoban/parcel", Bounds);
    }
}
