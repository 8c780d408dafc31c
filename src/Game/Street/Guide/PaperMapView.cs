using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.Guide;

/// <summary>The street on paper, as Wick holds it: mostly upside down.</summary>
sealed class PaperMapView : Node
{
    const float Size = .42f;
    const float Edge = 22;
    const float Roofs = 90;
    const float Lawn = 990;
    const float PinSize = 64;

    readonly Artwork ground = Art.Get("city/ground", Light.Noon, Season.Spring);
    readonly Node pins;

    public PaperMapView(GameData data)
    {
        Width = ground.ViewBox.Width * Size + 2 * Edge;
        Height = (Lawn - Roofs) * Size + 2 * Edge;
        Pivot = new SKPoint(.5f, .5f);
        Rotation = 180;
        Add(new Print(data, ground) { Width = Width, Height = Height, BitmapCacheMargin = 50 });
        pins = AddChild(new Node());
    }

    /// <summary>Sticks a pin into each of these buildings.</summary>
    public void Mark(params IReadOnlyList<int> senceIds)
    {
        pins.Clear();
        foreach (var senceId in senceIds)
        {
            var door = ground.Slot(Spot.Of(senceId).Art);
            var middle = door.Top - Facade.FullHeight / 2;
            var pin = pins.AddChild(new Pin { X = Edge + door.Left * Size, Y = Edge + (middle - Roofs) * Size });
            pin.Scale = 0;
            pin.ScaleTo(1, .35f, Ease.OutBack).Then(() => pin.Float(7, .9f));
        }
    }

    /// <summary>Pins point down, whatever Wick does to the paper.</summary>
    sealed class Pin : Node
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

    sealed class Print(GameData data, Artwork ground) : Node
    {
        static readonly SKColor Paper = Colors.Rgb(0xfff4dc);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Shadow(0, 0, Width, Height, 10, 18, .4f, 12);
            canvas.Box(0, 0, Width, Height, Paper, 10);
            canvas.ClipRect(SKRect.Inflate(Bounds, -Edge, -Edge));
            canvas.Translate(Edge, Edge - Roofs * Size);
            canvas.Scale(Size);
            canvas.DrawPicture(ground.Picture);
            foreach (var spot in Spot.All.OrderBy(spot => ground.Slot(spot.Art).Top))
            {
                var door = ground.Slot(spot.Art);
                canvas.Save();
                canvas.Translate(door.Left, door.Top);
                Facade.Paint(canvas, spot, data, Stage.Language, Light.Noon, Season.Spring);
                canvas.Restore();
            }
            // Old paper makes every colour a little warmer.
            canvas.Box(0, 0, ground.ViewBox.Width, ground.ViewBox.Height, Paper.Fade(.3f));
        }
    }
}
