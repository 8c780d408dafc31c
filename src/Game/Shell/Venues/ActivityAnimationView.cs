namespace LanternStreet.Game.Shell.Venues;

/// <summary>Plays an <see cref="ActivityAnimation"/> with a progress bar and speech bubbles. A click skips it.</summary>
sealed class ActivityAnimationView : Node
{
    const float CardWidth = 880;
    const float BarHeight = 20;
    const float CardMargin = 40;
    const float IconSize = 72;
    const float HostLineDelay = .3f;
    const float PlayerLineDelay = 1.3f;
    const float CheerSeconds = 1.1f;
    const float ParticlesPerSecond = 3;

    readonly ActivityAnimation activity;
    readonly PersonView playerView;
    readonly PersonView? hostView;
    readonly Meter progressBar = new(0, Theme.BrightMain, BarHeight);
    readonly Flow effects = new(Gap.Tight);

    /// <summary>Called once, when the animation ends or is skipped.</summary>
    public required Action Ended { get; init; }

    public ActivityAnimationView(ActivityAnimation activity, PersonView playerView, PersonView? hostView)
    {
        this.activity = activity;
        this.playerView = playerView;
        this.hostView = hostView;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        effects.WithChildren(activity.Effects.Select(effect => effect.ToChip()));
        Add(new Row(Gap.Block)
        {
            new IconTile(activity.Icon, IconSize, activity.Color, round: true),
            new Column(Gap.Inner)
            {
                new Label(activity.Title, TextStyle.Head).ShrinkToFit(),
                progressBar,
                activity.Effects.Any() ? effects : null,
            }.Grow(),
            new IconButton("next", End) { Name = "moment.end" },
        }.WithSurface(Surfaces.CardOf(Theme.Paper), (Gap.Edge, Gap.Block))
            .FixedWidth(CardWidth)
            .Dock(Alignment.Start, Alignment.Start)
            .Margin(new Padding(CardMargin, CardMargin, 0, 0)));
    }

    protected override void OnEnterStage() => Run(PlaySequence());

    protected override void OnClick() => End();

    IEnumerable<Wait> PlaySequence()
    {
        playerView.Play(activity.AnimationName);
        After(HostLineDelay, StartParticlesAndHostLine);
        if (activity.PlayerLine != "") After(PlayerLineDelay, () => playerView.Say(activity.PlayerLine));
        yield return progressBar.FillOver(activity.Seconds);
        playerView.Play("happy");
        hostView?.Play("happy", 1);
        playerView.Burst(ParticleStyle.Stars);
        if (effects.OnStage) effects.Pop(.04f);
        yield return CheerSeconds;
        End();
    }

    void StartParticlesAndHostLine()
    {
        if (activity.Particles is { } style)
        {
            var head = playerView.ToStage(playerView.HeadTopPoint);
            AddChild(new ParticleEmitter(style) { X = head.X, Y = head.Y, Rate = ParticlesPerSecond });
        }
        if (activity.HostLine == "") return;
        hostView?.Play("speak", 1);
        hostView?.Say(activity.HostLine);
    }

    /// <summary>Ends the animation at once. Does nothing if it has already ended.</summary>
    public void End()
    {
        if (!OnStage) return;
        Remove();
        Ended();
    }
}
