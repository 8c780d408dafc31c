namespace LanternStreet.Game.Shell.Venues;

/// <summary>A moment in a room: somebody does something, somebody says something, and a bar fills. A press goes on.</summary>
sealed class ActivityAnimationView : Node
{
    const float BarWidth = 760;
    const float BarHeight = 20;
    const float Edge = 40;
    const float SignSize = 72;
    const float UntilRemark = .3f;
    const float UntilAnswer = 1.3f;
    const float TimeToRead = 2.4f;
    const float TimeToCheer = 1.1f;
    const float BitsASecond = 3;

    readonly ActivityAnimation moment;
    readonly PersonView role;
    readonly PersonView? host;
    readonly Meter meter = new(0, Theme.Main, BarHeight);
    readonly Chip[] effects;

    /// <summary>Called once, when it is over or the player has seen enough.</summary>
    public required Action Ended { get; init; }

    /// <param name="moment">What happens.</param>
    /// <param name="role">Whoever does it.</param>
    /// <param name="host">Whoever looks on and has something to say.</param>
    public ActivityAnimationView(ActivityAnimation moment, PersonView role, PersonView? host)
    {
        this.moment = moment;
        this.role = role;
        this.host = host;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        effects = [.. moment.Outcomes.Select(outcome => outcome.ToChip())];
        Add(new Row(Gap.Block)
        {
            new IconTile(moment.Icon, SignSize, moment.Color, round: true),
            new Column(Gap.Inner)
            {
                new Label(moment.Title, TextStyle.Head).ShrinkToFit(),
                meter,
                effects.Length == 0 ? null : new Flow(Gap.Tight).WithChildren(effects),
            }.Grow(),
            new IconButton("next", End) { Name = "moment.end" },
        }.WithSurface(Surfaces.CardOf(Theme.Paper), (Gap.Edge, Gap.Block)).FixedWidth(BarWidth)
            .Dock(Alignment.Start, Alignment.Start).Margin(new Padding(Edge, Edge, 0, 0)));
    }

    protected override void OnEnterStage() => Run(Pass());

    protected override void OnClick() => End();

    IEnumerable<Wait> Pass()
    {
        role.Play(moment.Movement);
        After(UntilRemark, Begin);
        if (moment.Answer != "") After(UntilAnswer, () => role.Say(moment.Answer, TimeToRead));
        yield return meter.FillOver(moment.Seconds);
        role.Play("happy");
        host?.Play("happy", 1);
        role.Burst(ParticleStyle.Stars);
        foreach (var chip in effects) chip.Pop();
        yield return TimeToCheer;
        End();
    }

    /// <summary>By now the role is in the middle of it.</summary>
    void Begin()
    {
        if (moment.Air is { } spray)
        {
            var head = role.ToStage(role.HeadTopPoint);
            AddChild(new ParticleEmitter(spray) { X = head.X, Y = head.Y, Rate = BitsASecond });
        }
        if (moment.Remark == "") return;
        host?.Play("speak", 1);
        host?.Say(moment.Remark, TimeToRead);
    }

    /// <summary>The player has seen enough.</summary>
    public void End()
    {
        if (!OnStage) return;
        Remove();
        Ended();
    }
}
