using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.Guide;

/// <summary>The paper map of the street that the guide shows. It starts upside down.</summary>
sealed class PaperMapView : Node
{
    const float MapScale = .42f;
    const float Border = 22;
    const float CropTop = 90;
    const float CropBottom = 990;
    const float PinSize = 64;

    readonly Artwork ground = Art.Get("city/ground", Light.Noon, Season.Spring);
    readonly Node pins;

    public PaperMapView(GameData data)
    {
        Width = ground.ViewBox.Width * MapScale + 2 * Border;
        Height = (CropBottom - CropTop) * MapScale + 2 * Border;
        Pivot = new SKPoint(.5f, .5f);
        Rotation = 180;
        Add(new MapPicture(data, ground) { Width = Width, Height = Height, BitmapCacheMargin = 50 });
        pins = AddChild(new Node());
    }

    /// <summary>Replaces the pins with one on each of these buildings.</summary>
    public void SetPins(params IReadOnlyList<int> placeIds)
    {
        pins.Clear();
        foreach (var placeId in placeIds)
        {
            var door = ground.Slot(BuildingInfo.Of(placeId).ArtName);
            var centerY = door.Top - FacadePicture.FullHeight / 2;
            var pin = pins.AddChild(new PinIcon
            {
                X = Border + door.Left * MapScale,
                Y = Border + (centerY - CropTop) * MapScale,
            });
            pin.Scale = 0;
            pin.ScaleTo(1, .35f, Ease.OutBack).Then(() => pin.Float(7, .9f));
        }
    }

    /// <summary>A pin. It is drawn rotated, so that it looks upright on the upside-down map.</summary>
    sealed class PinIcon : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.RotateDegrees(180);
            canvas.Dot(0, -PinSize * .6f, PinSize * .2f, SKColors.White);
            canvas.Glow(0, 2, 12, 5, 4, Theme.Shadow.Fade(.5f));
            canvas.Icon("pin", 0, -PinSize / 2 + 3, PinSize + 8, SKColors.White);
            canvas.Icon("pin", 0, -PinSize / 2, PinSize, Theme.Main);
        }
    }

    sealed class MapPicture(GameData data, Artwork ground) : Node
    {
        static readonly SKColor PaperColor = Colors.Rgb(0xfff4dc);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Shadow(0, 0, Width, Height, 10, 18, .4f, 12);
            canvas.Box(0, 0, Width, Height, PaperColor, 10);
            canvas.ClipRect(SKRect.Inflate(Bounds, -Border, -Border));
            canvas.Translate(Border, Border - CropTop * MapScale);
            canvas.Scale(MapScale);
            canvas.DrawPicture(ground.Picture);
            foreach (var spot in BuildingInfo.All.OrderBy(spot => ground.Slot(spot.ArtName).Top))
            {
                var door = ground.Slot(spot.ArtName);
                canvas.Save();
                canvas.Translate(door.Left, door.Top);
                FacadePicture.Paint(canvas, spot, data, Stage.Language, Light.Noon, Season.Spring);
                canvas.Restore();
            }
            // Tints the map to look like old paper.
            canvas.Box(0, 0, ground.ViewBox.Width, ground.ViewBox.Height, PaperColor.Fade(.3f));
        }
    }
}
