namespace LanternStreet.Engine.Figures;

/// <summary>
/// A person who moves: the parts of their look, in their colours, bent to their body and to the way they turn. The point
/// 0,0 is the ground between the feet, and an adult is about 510 units high.
/// </summary>
public sealed partial class Figure
{
    const int TurnSteps = 12;

    readonly Wardrobe wardrobe;
    readonly Body body;
    readonly Tints tints = new();
    readonly Tailor tailor;
    readonly Bend bend;
    readonly Skeleton bones;
    readonly AnimationPlayer animation;
    Func<SKColor, SKColor>? light;
    int fit;

    /// <summary>A figure of a person. Give neighbours different phases, or they breathe and blink together.</summary>
    public Figure(Person who, float phase = 0, Wardrobe? wardrobe = null)
    {
        Who = who.Copy();
        this.wardrobe = wardrobe ?? Wardrobe.Shared;
        body = this.wardrobe.Body(who.Body);
        tailor = new Tailor(tints);
        bend = new Bend(body, who.Build);
        bones = new Skeleton(body, Who);
        animation = new AnimationPlayer(this.wardrobe, SwapsArms);
        tints.Set(Who.Colours, light);
        Freeze(Rest, phase);
    }

    /// <summary>Nobody who stands, walks or jumps reaches out of this, whatever they wear and hold.</summary>
    public static SKRect Bounds { get; } = new(-250, -700, 250, 30);

    /// <summary>The looks of this figure. They belong to the figure: changing them changes nobody else.</summary>
    public Person Who { get; }

    /// <summary>-1 looks to the left, 0 at us, 1 to the right. Some animations, like walking, turn further that way.</summary>
    public float Turn { get; set; }

    /// <summary>What the person does when an animation has ended.</summary>
    public string Rest
    {
        get => animation.Rest;
        set => animation.Rest = value;
    }

    /// <summary>The animation being played.</summary>
    public string Playing => animation.Name;

    /// <summary>What the light of the room or of the hour makes of a colour.</summary>
    public Func<SKColor, SKColor>? Light
    {
        get => light;
        set
        {
            light = value;
            tints.Set(Who.Colours, light);
        }
    }

    /// <summary>The middle of the face as the person stands or sits now: for portraits, speech bubbles and kisses.</summary>
    public SKPoint FaceAt => bones.Head.MapPoint(0, 0);

    /// <summary>The radius of the head with hair, in the same units.</summary>
    public float HeadSize => 80 * body.Head * Who.Height * body.Scale;

    /// <summary>Glides into another animation. It is repeated for ever, or `times` times before the person rests again.</summary>
    public void Play(string name, int times = 0, float speed = 1, Action? whenDone = null) =>
        animation.Play(name, times, speed, whenDone);

    /// <summary>Stands still at one moment of an animation: for pictures.</summary>
    public void Freeze(string name, float at = 0)
    {
        animation.Freeze(name, at);
        Settle();
    }

    /// <summary>How many seconds an animation takes before it begins again.</summary>
    public float LengthOf(string name) => wardrobe.Animation(name)?.Length ?? 1;

    /// <summary>Moves on. Nothing of a figure depends on any other clock.</summary>
    public void Advance(float seconds)
    {
        animation.Advance(seconds);
        Settle();
    }

    /// <summary>Puts another part into a slot; an empty name takes it off.</summary>
    public void Wear(string slot, string part) => Who.Look[slot] = part;

    /// <summary>Gives a colour such as hair or cloth another value, as six hexadecimal digits.</summary>
    public void Dye(string colour, string value)
    {
        Who.Colours[colour] = value;
        tints.Set(Who.Colours, light);
    }

    // Turns go in small steps, so that every part is bent once for each step and then kept.
    void Settle()
    {
        var steps = (int)MathF.Round(FullTurn(animation.Pose) * TurnSteps);
        bones.Set(animation.Pose, (float)steps / TurnSteps, LoadOf(-1), LoadOf(1));
        bend.Turn = bones.Turn;
        bend.Sits = bones.Sits;
        fit = steps + (bones.Sits ? 4 * TurnSteps : 0);
    }

    float FullTurn(Pose pose) => Math.Clamp(Turn + pose[Channel.Turn] * (Turn < 0 ? -1 : 1), -1, 1);
}
