namespace LanternStreet.Engine.Figures;

/// <summary>Plays one animation after the other and glides from each into the next.</summary>
sealed class AnimationPlayer
{
    const float Glide = .2f;

    readonly Wardrobe wardrobe;
    readonly Func<Pose, int, bool> swapsArms;
    readonly Pose earlier = new(), last = new();
    Animation? animation;
    float time, end, speed, glided = Glide;
    Action? whenDone;
    bool armsSwapped;

    /// <param name="wardrobe">Where the animations are.</param>
    /// <param name="swapsArms">
    /// Says for a pose, and for the hand that it needs (-1 left, 1 right, 0 both or none), whether the arms change places.
    /// </param>
    public AnimationPlayer(Wardrobe wardrobe, Func<Pose, int, bool> swapsArms)
    {
        this.wardrobe = wardrobe;
        this.swapsArms = swapsArms;
    }

    public Pose Pose { get; } = new();

    /// <summary>What follows an animation that has ended.</summary>
    public string Rest { get; set; } = "stand";

    public string Name { get; private set; } = "";

    public void Play(string name, int times, float atSpeed, Action? then)
    {
        GlideFromHere();
        Start(name, times, atSpeed, then);
    }

    public void Advance(float seconds)
    {
        time += seconds * speed;
        glided += seconds;
        if (time >= end) Finish();
        Show();
    }

    /// <summary>Goes to a moment of an animation at once, without gliding.</summary>
    public void Freeze(string name, float at)
    {
        Start(name, 0, 1, null);
        time = at;
        Show();
        glided = Glide;
        Show();
    }

    void Start(string name, int times, float atSpeed, Action? then)
    {
        Name = name;
        animation = wardrobe.Animation(name);
        time = 0;
        speed = atSpeed;
        end = times > 0 && animation != null ? animation.Length * times : float.PositiveInfinity;
        whenDone = then;
    }

    // The person rests first, so that what was waiting for the end can let it play the next animation.
    void Finish()
    {
        var then = whenDone;
        Play(Rest, 0, 1, null);
        then?.Invoke();
    }

    void GlideFromHere()
    {
        earlier.CopyFrom(Pose);
        glided = 0;
    }

    void Show()
    {
        last.CopyFrom(Pose);
        animation?.Apply(Pose, time);

        var swap = swapsArms(Pose, animation?.Hand ?? 0);
        if (swap != armsSwapped)
        {
            armsSwapped = swap;
            earlier.CopyFrom(last);
            glided = 0;
        }
        if (armsSwapped) Pose.SwapArms();
        if (glided < Glide) Pose.BlendFrom(earlier, MathF.Sin(glided / Glide * MathF.PI / 2));
    }
}
