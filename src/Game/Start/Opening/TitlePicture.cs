using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The picture of the title screen: the player with a suitcase arrives at dusk, and the lamp at Number 7 lights up. The street is
/// one cached bitmap; only the newcomer, the lanterns and a few lights in the sky move.
/// </summary>
sealed class TitlePicture : Node
{
    const string Street = "title/street";
    const int HangingLanterns = 4;
    const int ClockMinutes = 18 * 60 + 50;
    const float NewcomerScale = .86f;
    const float SuitcaseScale = .92f;
    const float SuitcaseOffset = -88;
    const float LampDelaySeconds = .3f;
    const float LampFadeSeconds = .7f;
    const string GoldenPaper = "--paper1:#fffbe0;--paper2:#ffe896;--paper3:#ffc04d;--paper4:#f09238";

    static readonly SKColor EveningTint = Colors.Rgb(0xb0508a);
    static readonly SKColor LampColor = Colors.Rgb(0xffc46a);

    readonly PaperLantern ownLamp;
    readonly LampGlow ownLampGlow;

    /// <param name="player">The person who arrives.</param>
    public TitlePicture(Person player)
    {
        var newcomer = new PersonView(player, NewcomerScale);
        Width = Stage.Width;
        Height = Stage.Height;
        var street = Art.Get(Street, Light.Dusk, Season.Summer);
        Add(EmptyStreet());
        Add(new SkyLanternLayer(street.Slot("sky-lanterns")));
        for (var i = 1; i <= HangingLanterns; i++) Add(PaperLantern.InSlot(street.Slot($"lantern{i}"), delay: i * .6f).Lit());

        var lampSlot = street.Slot("own-lamp");
        ownLampGlow = AddChild(new LampGlow(new SKPoint(lampSlot.MidX, lampSlot.MidY)) { Opacity = 0 });
        ownLamp = AddChild(PaperLantern.InSlot(lampSlot, DrawHomeIcon, colors: GoldenPaper));

        var place = street.Slot("newcomer");
        Add(new SceneryPicture("birth/suitcase", Light.Dusk, Season.Summer)
            .StandAt(place.MidX + SuitcaseOffset, place.Bottom, SuitcaseScale));
        Add(newcomer.StandAt(place));
        newcomer.Figure.Turn = .6f;
        newcomer.Figure.IdleAnimation = "arrive";
        newcomer.Figure.Freeze("arrive");
        newcomer.Figure.Light = color => Colors.Mix(color, EveningTint, .1f);
    }

    /// <summary>The street alone, as a still background for the screens before and after the title.</summary>
    public static Node EmptyStreet()
    {
        var street = new Node { new SceneryPicture(Street, Light.Dusk, Season.Summer) };
        if (WallClockView.Of(Art.Get(Street, Light.Dusk, Season.Summer)) is { } clock)
        {
            clock.FixedMinutes = ClockMinutes;
            street.Add(clock);
        }
        return street;
    }

    protected override void OnEnterStage() => After(LampDelaySeconds, () =>
    {
        ownLamp.LightUp();
        ownLampGlow.FadeTo(1, LampFadeSeconds);
    });

    static void DrawHomeIcon(SKCanvas canvas, Language _) => canvas.Icon("home", 0, 0, 96, Colors.Rgb(0xd9532f));

    /// <summary>The light that a lamp casts on the wall and the tree behind it.</summary>
    sealed class LampGlow : Node
    {
        const float Radius = 250;

        public LampGlow(SKPoint center)
        {
            X = center.X - Radius;
            Y = center.Y - Radius;
            Width = 2 * Radius;
            Height = 2 * Radius;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas) => canvas.Glow(Radius, Radius, 110, 110, 46, LampColor.Fade(.55f));
    }

    /// <summary>Small lanterns that rise above the roofs and fade.</summary>
    sealed class SkyLanternLayer(SKRect area) : Node
    {
        const int Count = 5;
        const float RiseSeconds = 46;

        /// <summary>Multiples of this number, modulo 1, are spread evenly without a visible pattern.</summary>
        const float GoldenRatio = .618f;

        float time;

        protected override void Update(float seconds)
        {
            time += seconds;
            Redraw();
        }

        protected override void Draw(SKCanvas canvas)
        {
            for (var i = 0; i < Count; i++)
            {
                var progress = (time / RiseSeconds + (float)i / Count) % 1;
                var x = area.Left + i * GoldenRatio % 1 * area.Width + 14 * MathF.Sin(time * .3f + i);
                var y = area.Bottom - progress * area.Height;
                var size = float.Lerp(8, 4, progress);
                var opacity = MathF.Sin(progress * MathF.PI);
                canvas.Dot(x, y, size * 2.2f, LampColor.Fade(.1f * opacity));
                canvas.Box(x - size * .75f, y - size, size * 1.5f, size * 2, Colors.Rgb(0xffa25c, opacity), size * .55f);
                canvas.Dot(x, y + size * .35f, size * .5f, Colors.Rgb(0xfff0b8, opacity));
            }
        }
    }
}
