using LanternStreet.Core.Save;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A lantern for a save slot: it burns where a life is saved, and says whose.</summary>
sealed class SlotLantern : Pressable
{
    public const float CardWidth = 240;

    public SlotLantern(GameStage game, int slot)
    {
        var slots = game.DataManager.Slots;
        var lit = slots?.IsTaken(slot) == true;
        var (name, date) = Split(lit ? slots!.CaptionOf(slot) : "");
        Rounding = Corner.Card;
        Add(new Column(Gap.Hair)
        {
            new Lamp(lit, name).At(Place.Middle),
            new Label(name == "" ? game.Text(67407) : name, TextStyle.Lead, SKColors.White.Fade(lit ? 1 : .6f)).Centered(),
            new Label(date, TextStyle.Note, SKColors.White.Fade(.75f)).Centered(),
        }.Wide());
        Padding = new Padding(Gap.Tight, 0, Gap.Tight, Gap.Block);
        Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, SKColors.White.Fade(Over ? .16f : .07f), Corner.Card);
    }

    /// <summary>A caption is a name with its day in the life, and the day on which it was saved in brackets.</summary>
    static (string Name, string Date) Split(string caption)
    {
        var bracket = caption.LastIndexOf('(');
        return bracket < 0 ? (caption, "") : (caption[..bracket], caption[(bracket + 1)..].TrimEnd(')'));
    }

    sealed class Lamp : Element
    {
        const float Size = .62f;
        static readonly SKPaint cold = new()
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                .12f, .16f, .05f, 0, .22f,
                .12f, .16f, .05f, 0, .2f,
                .12f, .18f, .08f, 0, .36f,
                0, 0, 0, .8f, 0,
            ]),
        };

        readonly Artwork art = Art.Get("city/lantern", Light.Dusk);
        readonly bool lit;
        readonly string sign;

        public Lamp(bool lit, string name) => (this.lit, sign) = (lit, lit && name != "" ? name[..1] : "");

        protected override SKSize Measure(float width) => new(art.Box.Width * Size, art.Box.Height * Size);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Scale(Size);
            canvas.Translate(-art.Box.Left, -art.Box.Top);
            canvas.DrawPicture(art.Picture, lit ? null : cold);
            var slot = art.Slot("sign");
            var glyph = Paragraph.Lay(sign, new TextStyle(84, Bold: true, Leading: 1.1f), Language);
            glyph.Draw(canvas, slot.MidX, slot.MidY - glyph.Height / 2, Colors.Rgb(0xfff6dc), Engine.Text.Align.Center);
        }
    }
}
