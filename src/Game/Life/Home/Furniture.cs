namespace LanternStreet.Game.Life.Home;

/// <summary>Something that was bought for the home, in the place that its room keeps for it.</summary>
sealed class Furniture : Node
{
    const float ShadowRoom = 24;

    readonly Artwork artwork;

    public Furniture(string path, SKRect place, Light light, Season season)
    {
        artwork = Art.Get(path, light, season);
        X = place.Left;
        Y = place.Top;
        Width = place.Width;
        Height = place.Height;
        BitmapCacheMargin = ShadowRoom;
    }

    /// <summary>What a life has bought, from the back of the room to the front: the slot, and the goods in it.</summary>
    public static IEnumerable<(string Slot, int Goods)> Of(PlayerData life) =>
        new[]
        {
            ("rug", life.rug_id), ("mural", life.mural_id), ("bed", life.sheet_id), ("flowerpot2", life.flowerpot2_id),
            ("table", life.table_id), ("chair", life.chair_id), ("flowerpot1", life.flowerpot1_id),
        }.Where(piece => piece.Item2 != 0);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / artwork.ViewBox.Width, Height / artwork.ViewBox.Height);
        canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
        canvas.DrawPicture(artwork.Picture);
    }
}
