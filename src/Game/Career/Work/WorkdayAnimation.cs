using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// A finished shift, replayed in a few seconds: the player works, the clock and the daylight advance, and each hour adds a
/// product to a pile.
/// </summary>
sealed class WorkdayAnimation : Node
{
    const float SecondsPerHour = .25f;
    const float LeadInSeconds = .35f;
    const float LeadOutSeconds = .3f;
    const float DimSeconds = .3f;

    const float PersonScale = .84f;

    /// <summary>The boss stands nearer than the counter.</summary>
    const float BossScale = 1.25f * PersonScale;

    const float PileX = 440;
    const float PileY = 1016;
    const float BossX = 980;

    /// <summary>Takes the boss so far to the right of the event card that his bubble stands beside it, too.</summary>
    const float BossStepAside = 330;

    const float BossY = 1040;

    /// <summary>Fits between the event card and the player's face.</summary>
    const float MaxBubbleWidth = 270;

    const float HandHeight = 70;

    readonly GameStage game;
    readonly Employer employer;
    readonly int hours;
    readonly int endHour;
    readonly Light endLight;
    readonly RoomView roomAtEnd;
    readonly WallClockView? wallClock;
    readonly ProductPileView pile;
    readonly Node people;
    readonly PersonView playerView;
    readonly SkyDial skyDial = new();
    readonly Label clockLabel = new("", TextStyle.Head, SKColors.White) { FixedWidth = 84, TextAlign = Align.Center };

    readonly PersonView boss;

    /// <param name="game">The stage. Its game time must already be the end of the shift.</param>
    /// <param name="employer">The player's employer.</param>
    /// <param name="startLight">The daylight at the start of the shift.</param>
    /// <param name="hours">The length of the shift.</param>
    public WorkdayAnimation(GameStage game, Employer employer, Light startLight, int hours)
    {
        var player = game.PlayerData;
        this.game = game;
        this.employer = employer;
        this.hours = hours;
        endHour = player.hour;
        endLight = Daylight.LightOf(player);
        Width = Stage.Width;
        Height = Stage.Height;

        // The light changes by fading in a second copy of the room.
        var season = Daylight.SeasonOf(player);
        wallClock = AddChild(new RoomView(employer.Art, game, startLight, season)).Clock;
        roomAtEnd = AddChild(new RoomView(employer.Art, game, endLight, season) { Opacity = 0, BitmapCacheMargin = 0 });
        // One clock is shown above both copies, so that its hands do not drop the cache of the second.
        roomAtEnd.Clock?.Remove();
        if (wallClock != null) Add(wallClock);
        pile = AddChild(new ProductPileView(employer.Art, startLight, season) { X = PileX, Y = PileY });

        people = AddChild(new Node());
        var counterSlot = Art.Get($"place/{employer.Art}").Slot("host");
        playerView = people.AddChild(new PersonView(PlayerAppearance.Of(player), PersonScale).StandBehind(counterSlot));
        playerView.Figure.Turn = -.4f;
        boss = people.AddChild(new PersonView(employer.BossAppearance, BossScale).StandAt(BossX, BossY));
        boss.Figure.Turn = .4f;

        Add(new Row(Gap.Inner) { skyDial, clockLabel }
            .WithSurface(Surfaces.Dark, new Padding(Gap.Tight, Gap.Tight, Gap.Block, Gap.Tight))
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(Gap.Edge));
        LightPeople(startLight);
        ShowClock(hoursWorked: 0);
    }

    /// <summary>The routine that plays the animation.</summary>
    public IEnumerable<Wait> Play()
    {
        var duration = hours * SecondsPerHour;
        playerView.Play("work");
        yield return LeadInSeconds;
        roomAtEnd.FadeTo(1, duration, Ease.InCubic).Named(nameof(Play));
        for (var hour = 1; hour <= hours; hour++)
        {
            var hands = new SKPoint(playerView.Width / 2, playerView.Pivot.Y * playerView.Height - HandHeight);
            pile.ThrowProductFrom(playerView.ToStage(hands));
            ShowClock(hour);
            if (hour == 1) LetBossSpeak(game.TextInTurn(employer.ShiftRemarks));
            yield return SecondsPerHour;
        }
        yield return LeadOutSeconds;
    }

    /// <summary>Jumps to the end of the shift, and dims the room as a background for the payslip.</summary>
    public void Finish()
    {
        roomAtEnd.StopMotions(nameof(Play));
        roomAtEnd.Opacity = 1;
        LightPeople(endLight);
        pile.SetCount(hours);
        ShowClock(hours);
        playerView.Play("cheer", 2);
        boss.MoveTo(boss.X + BossStepAside, boss.Y, DimSeconds, Ease.OutCubic);
        AddChild(new RoomDimmer()).FadeTo(1, DimSeconds);

        // Adding the people again moves them in front of the dimmer.
        Add(people);
    }

    void LetBossSpeak(string text) =>
        new SpeechBubble(text) { MaxWidth = MaxBubbleWidth }.ShowAbove(boss, seconds: SpeechBubble.SecondsFor(text));

    void LightPeople(Light light)
    {
        playerView.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        boss.Figure.Light = color => Art.ApplyLight(color, light, room: true);
    }

    void ShowClock(int hoursWorked)
    {
        var hour = (endHour - hours + hoursWorked + 24) % 24;
        skyDial.Show(hour);
        wallClock?.FixedMinutes = hour * 60 + game.PlayerData.minute;
        clockLabel.Text = $"{hour}:{game.PlayerData.minute:00}";
    }

    /// <summary>A dark layer over the whole stage. It starts invisible.</summary>
    sealed class RoomDimmer : Node
    {
        const float Darkness = .45f;

        public RoomDimmer()
        {
            Width = Stage.Width;
            Height = Stage.Height;
            Opacity = 0;
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(Darkness));
    }
}
