namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The name of the game: three lanterns on a rope across the street, one character each, and the name below. They are lit one
/// after the other, and flare up again in turn.
/// </summary>
public sealed class Logo : Node
{
    const int Count = 3;
    const float Apart = 250;
    const float Beat = 1;
    const float Late = .7f;

    static readonly TextStyle Sign = new(96, Bold: true, Leading: 1.1f);

    readonly List<PaperLantern> lanterns = [];

    public Logo()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new LanternRope(Colors.Rgb(0x35304f)));
        Add(new Banner());
        for (var i = 0; i < Count; i++)
        {
            var place = i;
            var hook = LanternRope.At(Width / 2 + (i - 1) * Apart);
            lanterns.Add(AddChild(new PaperLantern(hook, (canvas, language) => Write(canvas, language, place), i * Late)));
        }
    }

    protected override void OnEnterStage() => Run(LightUp());

    IEnumerable<Wait> LightUp()
    {
        while (true)
        {
            foreach (var lantern in lanterns)
            {
                lantern.Kindle();
                yield return Beat;
            }
            // Then they burn for as long as it took to light them.
            yield return Count * Beat;
        }
    }

    static void Write(SKCanvas canvas, Language language, int place)
    {
        var character = (language == Language.Simplified ? "灯火街" : "燈火街")[place].ToString();
        var glyph = Paragraph.Layout(character, Sign, language);
        glyph.Draw(canvas, 0, 3 - glyph.Height / 2, Colors.Rgb(0x8a2a35, .55f), Align.Center);
        glyph.Draw(canvas, 0, -glyph.Height / 2, Colors.Rgb(0xfff6dc), Align.Center);
    }

    /// <summary>The name below the lanterns. It keeps still, and a soft shadow is dear to draw.</summary>
    sealed class Banner : Node
    {
        const float Below = 268;
        static readonly TextStyle Letters = new(78, Bold: true, Leading: 1.1f);

        public Banner()
        {
            Width = Stage.Width;
            Height = Stage.Height / 2;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var name = Paragraph.Layout("Lantern Street", Letters, Stage.Language);
            var top = LanternRope.At(Width / 2).Y + Below;
            canvas.Glow(Width / 2, top + name.Height / 2, name.Width * .56f, 46, 26, Colors.Rgb(0x1a1238, .72f));
            name.Draw(canvas, Width / 2, top + 4, Colors.Rgb(0xb5432f), Align.Center);
            name.Draw(canvas, Width / 2, top, Colors.Rgb(0xfff3d0), Align.Center);
        }
    }
}
