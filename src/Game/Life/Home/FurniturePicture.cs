using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Life.Home;

/// <summary>The picture of an object in the home, stretched to the bounds of its slot.</summary>
sealed class FurniturePicture : Node
{
    const float ShadowMargin = 24;

    readonly Artwork artwork;

    public FurniturePicture(string path, SKRect bounds, Light light, Season season) : base(bounds)
    {
        artwork = Art.Get(path, light, season);
        BitmapCacheMargin = ShadowMargin;
        Add(WallClockView.Of(artwork)?.Fit(artwork.ViewBox.Location, Width / artwork.ViewBox.Width));
    }

    /// <summary>The furniture and the alarm clock that the player has, from the back of the room to the front.</summary>
    public static IEnumerable<(string Slot, int GoodsId)> OwnedBy(PlayerData player)
    {
        (string Slot, int GoodsId)[] slots =
        [
            ("clock", player.propList2.Exists(prop => prop.propId == GoodsId.AlarmClock) ? GoodsId.AlarmClock : 0),
            ("rug", player.rug_id),
            ("mural", player.mural_id),
            ("bed", player.sheet_id),
            ("flowerpot2", player.flowerpot2_id),
            ("table", player.table_id),
            ("chair", player.chair_id),
            ("flowerpot1", player.flowerpot1_id),
        ];
        return slots.Where(slot => slot.GoodsId != 0);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / artwork.ViewBox.Width, Height / artwork.ViewBox.Height);
        canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
