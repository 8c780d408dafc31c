using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.MiniGames.Puzzle.Tiles;

/// <summary>The wooden tray behind the tiles of the bar. Its empty places turn red when few are left.</summary>
sealed class SlotBarView : Node
{
    const float Pitch = TileView.Size + Gap.Tight;
    const float Rim = 16;
    const int PlacesLeftAtWarning = 2;

    static readonly SKColor WoodColor = Colors.Rgb(0xe0aa6e);
    static readonly SKColor PlaceColor = Colors.Rgb(0x7a4a34);

    public int TileCount { get; set => SetAndRedraw(ref field, value); }

    public SlotBarView()
    {
        Width = SlotManager.Capacity * Pitch + 2 * Rim;
        Height = Pitch + 2 * Rim;
        BitmapCacheMargin = Gap.Huge;
    }

    /// <summary>The centre of a place, in the parent's coordinates.</summary>
    public SKPoint CenterOf(int slot) => new(X + Rim + (slot + .5f) * Pitch, Y + Height / 2);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Card, blur: 10, alpha: .45f, dy: 8);
        canvas.GradientBox(0, 0, Width, Height, WoodColor.Lighten(.2f), WoodColor.Darken(.12f), Corner.Card);
        var isNearlyFull = SlotManager.Capacity - TileCount <= PlacesLeftAtWarning;
        for (var slot = 0; slot < SlotManager.Capacity; slot++)
        {
            var left = Rim + slot * Pitch + Gap.Tiny;
            const float Top = Rim + Gap.Tiny;
            var color = isNearlyFull && slot >= TileCount ? Theme.Bad : PlaceColor;
            canvas.GradientBox(left, Top, TileView.Size, TileView.Size, color.Darken(.35f), color, Corner.Chip);
            if (isNearlyFull && slot == SlotManager.Capacity - 1)
                canvas.Icon("warn", left + TileView.Size / 2, Height / 2, 48, SKColors.White.Fade(.8f));
        }
    }
}
