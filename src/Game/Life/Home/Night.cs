/*
 * Covers the stage as a popup while the role sleeps at home. The constructor picks three dream
 * icons from the day's cash flow; entering the stage then starts Pass, which darkens the screen,
 * calls SleepAtHome, sends up one cloud per icon, brightens again and closes the popup. Darken
 * stores the current darkness and asks for a redraw, and Draw paints it. A click or key raises the
 * time scale but skips no step.
 */
using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Game.Life.Home;

/// <summary>A night in three seconds: it gets dark, the role dreams of what its day was full of, and then it is seven.</summary>
sealed class Night : Node
{
    const float TimeToDarken = .5f;
    const float EachDream = .75f;
    const float TimeToDawn = .9f;
    const float Darkest = .66f;
    const float DreamSize = 104;
    const float Rising = 120;
    const float Across = 150;
    const float Above = 90;
    const float InAHurry = 8;

    static readonly SKColor Dark = Colors.Rgb(0x120c3a);

    readonly GameStage game;
    readonly SKPoint head;
    readonly string[] dreams;
    float darkness;

    /// <param name="game">Whose role sleeps.</param>
    /// <param name="head">From where the dreams rise.</param>
    public Night(GameStage game, SKPoint head)
    {
        this.game = game;
        this.head = head;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        // Read before Pass calls SleepAtHome, so the dreams show the day as it stood when the
        // popup was built. A single category above zero gives its icon and two socks.
        var day = game.PlayerData.dayCashFlow;
        // Whoever had an empty day dreams of the three socks.
        dreams =
        [
            .. CashFlowCategory.Income.Concat(CashFlowCategory.Outlay)
                .Where(category => category.AmountIn(day) > 0).OrderByDescending(category => category.AmountIn(day))
                .Select(category => category.Icon).Concat(["sock", "sock", "sock"]).Take(3),
        ];
    }

    protected override void OnEnterStage() => Run(Pass());

    /// <summary>Whoever has slept here before needn't watch.</summary>
    protected override void OnClick() => Hurry();

    protected override bool OnKey(KeyPress key)
    {
        // Repeats of a held key do not count. Keys that do nothing here are still reported as
        // handled.
        if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) Hurry();
        return true;
    }

    void Hurry() => TimeScale = InAHurry;

    IEnumerable<Wait> Pass()
    {
        var snores = AddChild(new ParticleEmitter(ParticleStyle.Snores) { X = head.X, Y = head.Y, Rate = ParticleStyle.SnoresPerSecond });
        yield return Animate(TimeToDarken, at => Darken(at));
        // The whole night has passed before the first dream is seen.
        game.DataManager.Sleep.SleepAtHome();
        for (var number = 0; number < dreams.Length; number++)
        {
            // A cloud rises for 1.1 seconds and fades for .5, but the next one starts after .75,
            // so the clouds overlap.
            Dream(number);
            yield return EachDream;
        }
        snores.Rate = 0;
        yield return Animate(TimeToDawn, at => Darken(1 - at), Ease.InQuad);
        game.Popups.Close(this);
    }

    /// <summary>A cloud with a picture rises from the pillow.</summary>
    void Dream(int number)
    {
        var cloud = AddChild(new DreamCloud(dreams[number], DreamSize));
        // The centre of the cloud ends 60, 210 or 360 to the left of the head, and 210 above it,
        // or 300 for the middle dream. Half the size comes off because X and Y name the corner.
        var x = head.X - (number + .4f) * Across - DreamSize / 2;
        cloud.X = head.X - DreamSize / 2;
        cloud.Y = head.Y - DreamSize / 2;
        cloud.Scale = 0;
        cloud.ScaleTo(1, .4f, Ease.OutBack);
        cloud.MoveTo(x, head.Y - Above - Rising - number % 2 * Above - DreamSize / 2, 1.1f, Ease.OutCubic)
            .Then(() => cloud.FadeTo(0, .5f));
    }

    void Darken(float part)
    {
        darkness = part * Darkest;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Dark.Fade(darkness));

    sealed class DreamCloud : Node
    {
        /// <summary>
        /// Shares of the width. The left puff reaches to .12 - .3 = -.18, so the cloud is wider
        /// than its node.
        /// </summary>
        static readonly (float X, float Y, float Radius)[] Puffs =
            [(.5f, .5f, .5f), (.12f, .6f, .3f), (.88f, .6f, .3f), (.26f, .24f, .3f), (.74f, .24f, .3f), (.5f, .9f, .26f)];

        readonly string icon;

        public DreamCloud(string icon, float size)
        {
            this.icon = icon;
            Width = size;
            Height = size;
        }

        protected override void OnEnterStage() => Float(6, 2);

        protected override void Draw(SKCanvas canvas)
        {
            foreach (var (x, y, radius) in Puffs) canvas.Dot(x * Width, y * Width, radius * Width, SKColors.White);
            canvas.Icon(icon, Width / 2, Width / 2, Width * .62f, Theme.Gem);
        }
    }
}
