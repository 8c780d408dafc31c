namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The name of the game: three lanterns on a rope across the street, one character each, and the name below. They light up one
/// after the other, in a loop.
/// </summary>
public sealed class TitleLogo : Node
{
    const int Count = 3;
    const float LanternSpacing = 250;
    const float SecondsPerLantern = 1;
    const float SwingDelay = .7f;

    static readonly TextStyle Sign = new(96, Bold: true, Leading: 1.1f);

    readonly List<PaperLantern> lanterns = [];

    public TitleLogo()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new LanternRope(Colors.Rgb(0x35304f)));
        Add(new NameBanner());
        for (var i = 0; i < Count; i++)
        {
            var index = i;
            var hook = LanternRope.At(Width / 2 + (i - 1) * LanternSpacing);
            var lantern = new PaperLantern(hook, (canvas, language) => DrawCharacter(canvas, language, index), i * SwingDelay);
            lanterns.Add(AddChild(lantern));
        }
    }

    protected override void OnEnterStage() => Run(LightUp());

    IEnumerable<Wait> LightUp()
    {
        while (true)
        {
            foreach (var lantern in lanterns)
            {
                lantern.LightUp();
                yield return SecondsPerLantern;
            }
            // A pause before the next round.
            yield return Count * SecondsPerLantern;
        }
    }

    static void DrawCharacter(SKCanvas canvas, Language language, int index)
    {
        var character = (language == Language.Simplified ? "灯火街" : "燈火街")[index].ToString();
        var glyph = Paragraph.Layout(character, Sign, language);
        glyph.Draw(canvas, 0, 3 - glyph.Height / 2, Colors.Rgb(0x8a2a35, .55f), Align.Center);
        glyph.Draw(canvas, 0, -glyph.Height / 2, Colors.Rgb(0xfff6dc), Align.Center);
    }

    /// <summary>The English name below the lanterns. Cached as a bitmap, because its blurred shadow is slow to draw.</summary>
    sealed class NameBanner : Node
    {
        const float Below = 268;
        static readonly TextStyle Letters = new(78, Bold: true, Leading: 1.1f);

        public NameBanner()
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
