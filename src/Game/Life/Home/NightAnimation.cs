/*
 * Plays the night as a popup that fills the stage and closes itself. PlayNight, started on
 * entering the stage, is the single thread of control: it yields each animation or pause and goes
 * on when that has ended, so the sleep itself happens in full darkness. The icons are fixed in the
 * constructor, before the sleep. The field darkness links Darken, which sets it, with Draw, which
 * paints it over the room.
 */
using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Game.Life.Home;

/// <summary>Darkens the room, lets the player sleep until morning, and shows dreams of the day's largest cash flows.</summary>
sealed class NightAnimation : Node
{
    /// <summary>
    /// The night lasts .5 + 3 * .6 + .6 = 2.9 seconds, or about .36 when it is sped up from the
    /// start.
    /// </summary>
    const float DarkenSeconds = .5f;
    const float DreamSeconds = .6f;
    const float BrightenSeconds = .6f;
    const float MaxDarkness = .66f;
    const float DreamSize = 104;
    const float DreamRise = 120;
    const float DreamSpacing = 150;
    const float DreamRowHeight = 90;
    const float FastTimeScale = 8;
    const int DreamCount = 3;

    static readonly SKColor DarkColor = Colors.Rgb(0x120c3a);

    readonly GameStage game;
    readonly SKPoint head;
    readonly string[] dreamIcons;
    float darkness;

    /// <param name="head">The position of the sleeper's head, from which the dreams rise.</param>
    public NightAnimation(GameStage game, SKPoint head)
    {
        this.game = game;
        this.head = head;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        AllowsRapidPresses = true;
        var day = game.PlayerData.dayCashFlow;
        // Income and outlay compete in one list, largest amount first. Categories without a
        // positive amount drop out, so a day with two of them gives two icons and one sock.
        var icons = CashFlowCategory.Income.Concat(CashFlowCategory.Outlay)
            .Where(category => category.AmountIn(day) > 0)
            .OrderByDescending(category => category.AmountIn(day))
            .Select(category => category.Icon);

        // Socks fill the remaining dreams of a day with few cash flows.
        dreamIcons = [.. icons.Concat(Enumerable.Repeat("sock", DreamCount)).Take(DreamCount)];
    }

    protected override void OnEnterStage() => Run(PlayNight());

    protected override void OnClick() => SpeedUp();

    protected override bool OnKey(KeyPress key)
    {
        // Needs a fresh press: a key still held from before the night only sends repeats, which do
        // not speed it up.
        if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) SpeedUp();
        return true;
    }

    /// <summary>
    /// Assigns a fixed scale, so a second click does not make the night faster still.
    /// </summary>
    void SpeedUp() => TimeScale = FastTimeScale;

    IEnumerable<Wait> PlayNight()
    {
        var snores = AddChild(new ParticleEmitter(ParticleStyle.Snores)
        {
            X = head.X,
            Y = head.Y,
            Rate = ParticleStyle.SnoresPerSecond,
        });
        yield return Animate(DarkenSeconds, progress => Darken(progress));
        // The rules run the whole night at once, before the first dream is shown.
        game.DataManager.Sleep.SleepAtHome();
        for (var index = 0; index < dreamIcons.Length; index++)
        {
            ShowDream(index);
            yield return DreamSeconds;
        }
        // No new snores appear while the room brightens.
        snores.Rate = 0;
        yield return Animate(BrightenSeconds, progress => Darken(1 - progress), Ease.InQuad);
        game.Popups.Close(this);
    }

    /// <summary>Adds a cloud with an icon that rises from the pillow and fades out.</summary>
    void ShowDream(int index)
    {
        var cloud = AddChild(new DreamCloudPicture(dreamIcons[index], DreamSize));
        // Each dream ends 150 further left than the one before, and odd ones a row higher, so that
        // neighbours do not cover each other. Dream 1 is centred 210 to the left of the head and
        // 300 above it.
        var x = head.X - (index + .4f) * DreamSpacing - DreamSize / 2;
        var y = head.Y - DreamRowHeight - DreamRise - index % 2 * DreamRowHeight - DreamSize / 2;
        cloud.X = head.X - DreamSize / 2;
        cloud.Y = head.Y - DreamSize / 2;
        cloud.Scale = 0;
        cloud.ScaleTo(1, .4f, Ease.OutBack);
        cloud.MoveTo(x, y, 1.1f, Ease.OutCubic).Then(() => cloud.FadeTo(0, .5f));
    }

    void Darken(float share)
    {
        // The share runs from 0 to 1 and back; at .5 the colour has an opacity of .33.
        darkness = share * MaxDarkness;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, DarkColor.Fade(darkness));

    sealed class DreamCloudPicture : Node
    {
        static readonly (float X, float Y, float Radius)[] Puffs =
            [(.5f, .5f, .5f), (.12f, .6f, .3f), (.88f, .6f, .3f), (.26f, .24f, .3f), (.74f, .24f, .3f), (.5f, .9f, .26f)];

        readonly string icon;

        public DreamCloudPicture(string icon, float size)
        {
            this.icon = icon;
            Width = size;
            Height = size;
        }

        protected override void OnEnterStage() => Float(6, 2);

        protected override void Draw(SKCanvas canvas)
        {
            // The node is square, so the width also scales y. At size 104 the first puff has a
            // radius of 52.
            foreach (var (x, y, radius) in Puffs) canvas.Dot(x * Width, y * Width, radius * Width, SKColors.White);
            canvas.Icon(icon, Width / 2, Width / 2, Width * .62f, Theme.Gem);
        }
    }
}
