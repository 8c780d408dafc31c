using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Opening;

/// <summary>The name of the game: three lanterns on a rope across the street, one character each, and the name below.</summary>
public sealed class Logo : Node
{
    const float Apart = 250, RopeTop = -20, RopeSag = 330;

    public Logo()
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(new Banner());
        for (var i = 0; i < 3; i++)
        {
            var x = Width / 2 + (i - 1) * Apart;
            Add(new PaperLantern(i, hook: new SKPoint(x, RopeAt(x))));
        }
    }

    static float RopeAt(float x)
    {
        var share = x / Stage.Width;
        return RopeTop + 2 * share * (1 - share) * RopeSag;
    }

    /// <summary>The rope and the name below it. They keep still, and a soft shadow is dear to draw.</summary>
    sealed class Banner : Node
    {
        static readonly TextStyle Letters = new(78, Bold: true, Leading: 1.1f);

        public Banner()
        {
            (Width, Height) = (Stage.Width, Stage.Height / 2);
            Frozen = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, RopeTop);
            builder.QuadTo(Width / 2, RopeTop + RopeSag, Width, RopeTop);
            using var rope = builder.Detach();
            canvas.DrawPath(rope, Ink.Stroke(Colors.Rgb(0x35304f), 5));

            var name = Paragraph.Lay("Lantern Street", Letters, Stage.Language);
            var top = RopeAt(Width / 2) + 268;
            canvas.Glow(Width / 2, top + name.Height / 2, name.Width * .56f, 46, 26, Colors.Rgb(0x1a1238, .72f));
            name.Draw(canvas, Width / 2, top + 4, Colors.Rgb(0xb5432f), Align.Center);
            name.Draw(canvas, Width / 2, top, Colors.Rgb(0xfff3d0), Align.Center);
        }
    }

    /// <summary>It swings in the evening wind, each a little later than the one before.</summary>
    sealed class PaperLantern : Node
    {
        static readonly TextStyle Sign = new(96, Bold: true, Leading: 1.1f);

        readonly int place;
        readonly Artwork lantern = Art.Get("city/lantern", Light.Dusk);

        public PaperLantern(int place, SKPoint hook)
        {
            this.place = place;
            var box = lantern.Box;
            (X, Y, Width, Height) = (hook.X + box.Left, hook.Y + box.Top, box.Width, box.Height);
            // It swings about the point where it hangs.
            Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
            Frozen = 0;
        }

        protected override void Entered() =>
            Animate(3.4f, at => Turn = -2.2f + 4.4f * at, Ease.InOutSine).Repeat().Swing().Later(place * .7f);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(-lantern.Box.Left, -lantern.Box.Top);
            canvas.DrawPicture(lantern.Picture);
            var sign = lantern.Slot("sign");
            var character = (Stage.Language == Language.Simplified ? "灯火街" : "燈火街")[place].ToString();
            var glyph = Paragraph.Lay(character, Sign, Stage.Language);
            glyph.Draw(canvas, sign.MidX, sign.MidY - glyph.Height / 2 + 3, Colors.Rgb(0x8a2a35, .55f), Align.Center);
            glyph.Draw(canvas, sign.MidX, sign.MidY - glyph.Height / 2, Colors.Rgb(0xfff6dc), Align.Center);
        }
    }
}
