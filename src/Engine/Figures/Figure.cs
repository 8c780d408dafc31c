namespace LanternStreet.Engine.Figures;

/// <summary>
/// Animates and draws one <see cref="Person"/>. The origin is on the ground between the feet, and an adult is about 510 units
/// high.
/// </summary>
public sealed partial class Figure
{
    const int TurnSteps = 12;

    readonly Wardrobe wardrobe;
    readonly BodyMeasures body;
    readonly FigurePalette palette = new();
    readonly PartFitter fitter;
    readonly PartWarp warp;
    readonly Skeleton skeleton;
    readonly AnimationPlayer animation;
    Func<SKColor, SKColor>? light;

    /// <summary>Identifies the current turn and whether the figure sits. Warped parts are cached under this key.</summary>
    int warpKey;

    /// <summary>Creates a figure. Give neighbours different phases (in seconds), or they breathe and blink together.</summary>
    public Figure(Person person, float phase = 0, Wardrobe? wardrobe = null)
    {
        Person = person.Copy();
        this.wardrobe = wardrobe ?? Wardrobe.Shared;
        body = this.wardrobe.Body(person.Body);
        fitter = new PartFitter(palette);
        warp = new PartWarp(body, person.Build);
        skeleton = new Skeleton(body, Person);
        animation = new AnimationPlayer(this.wardrobe, ShouldSwapArms);
        palette.Set(Person.Colours, light);
        Freeze(IdleAnimation, phase);
    }

    /// <summary>Contains every figure that stands, walks or jumps, with any clothes and items.</summary>
    public static SKRect Bounds { get; } = new(-270, -700, 270, 30);

    /// <summary>This figure's own copy of the person. Changing it affects no other figure.</summary>
    public Person Person { get; }

    /// <summary>-1 faces left, 0 the viewer, 1 right. Some animations, such as walking, turn further in that direction.</summary>
    public float Turn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    /// <summary>Raised when the figure looks different at once, and not only because its animation goes on.</summary>
    public event Action Changed = delegate { };

    /// <summary>The animation that starts when another one ends.</summary>
    public string IdleAnimation
    {
        get => animation.IdleAnimation;
        set => animation.IdleAnimation = value;
    }

    /// <summary>The animation being played.</summary>
    public string CurrentAnimation => animation.Name;

    /// <summary>Applied to every colour, to match the light of the room or the time of day.</summary>
    public Func<SKColor, SKColor>? Light
    {
        get => light;
        set
        {
            light = value;
            palette.Set(Person.Colours, light);
            Changed();
        }
    }

    /// <summary>The middle of the face in the current pose.</summary>
    public SKPoint FaceCenter => skeleton.Head.MapPoint(0, 0);

    /// <summary>The wrist in the current pose. Side -1 is on the left of the picture, side 1 on the right.</summary>
    public SKPoint Wrist(int side) => skeleton.Neck.MapPoint(skeleton.Arm(side).End);

    /// <summary>The radius of the head, including hair.</summary>
    public float HeadRadius => 80 * body.HeadScale * Person.Height * body.Scale;

    /// <summary>The y of the top of the head in the current pose.</summary>
    public float HeadTop => FaceCenter.Y - 1.25f * HeadRadius;

    /// <inheritdoc cref="Skeleton.StandingHipHeight"/>
    public float HipHeight => skeleton.StandingHipHeight;

    /// <inheritdoc cref="Skeleton.SeatHeight"/>
    public float SeatHeight => skeleton.SeatHeight;

    /// <summary>Whether a shadow is drawn below the feet. Turn it off where they do not touch the ground.</summary>
    public bool HasShadow { get; set; } = true;

    /// <summary>Blends into an animation. It plays <paramref name="times"/> times, or loops for ever if that is 0.</summary>
    public void Play(string name, int times = 0, float speed = 1, Action? whenDone = null) =>
        animation.Play(name, times, speed, whenDone);

    /// <summary>Jumps to a time in an animation, without blending. Used for still pictures.</summary>
    public void Freeze(string name, float at = 0)
    {
        animation.Freeze(name, at);
        UpdateSkeleton();
        Changed();
    }

    /// <inheritdoc cref="AnimationPlayer.IsLooping"/>
    public bool IsLooping => animation.IsLooping;

    /// <summary>The duration of one loop of an animation, in seconds.</summary>
    public float DurationOf(string name) => wardrobe.Animation(name)?.Duration ?? 1;

    /// <summary>Advances the animation. A figure reads no other clock.</summary>
    public void Advance(float seconds)
    {
        animation.Advance(seconds);
        UpdateSkeleton();
    }

    /// <summary>Puts a part into a slot. An empty name clears the slot.</summary>
    public void Wear(string slot, string part)
    {
        Person.Look[slot] = part;
        Changed();
    }

    /// <summary>Sets a named colour, such as "hair" or "cloth", to six hexadecimal digits.</summary>
    public void SetColour(string colour, string value)
    {
        Person.Colours[colour] = value;
        palette.Set(Person.Colours, light);
        Changed();
    }

    // The turn is rounded to steps, so that each part is warped once per step and then cached.
    void UpdateSkeleton()
    {
        var steps = (int)MathF.Round(TotalTurn(animation.Pose) * TurnSteps);
        skeleton.Update(animation.Pose, (float)steps / TurnSteps, LoadOf(-1), LoadOf(1));
        warp.Turn = skeleton.Turn;
        warp.IsSitting = skeleton.IsSitting;
        warpKey = steps + (skeleton.IsSitting ? 4 * TurnSteps : 0);
    }

    float TotalTurn(Pose pose) => Math.Clamp(Turn + pose[PoseChannel.Turn] * (Turn < 0 ? -1 : 1), -1, 1);
}
