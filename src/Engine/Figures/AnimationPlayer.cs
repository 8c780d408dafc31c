namespace LanternStreet.Engine.Figures;

/// <summary>Plays the animations of one figure and blends from each into the next.</summary>
sealed class AnimationPlayer
{
    const float BlendDuration = .2f;

    readonly Wardrobe wardrobe;
    readonly Func<Pose, int, bool> shouldSwapArms;
    readonly Pose blendStartPose = new();
    readonly Pose previousPose = new();
    Animation? animation;
    float time;
    float endTime;
    float speed;
    float blendTime = BlendDuration;
    Action? endCallback;
    bool armsSwapped;

    /// <param name="wardrobe">Loads the animations.</param>
    /// <param name="swapsArms">
    /// Decides whether to swap the arms, given the pose and the hand that the animation uses (-1 left, 1 right, 0 both or none).
    /// </param>
    public AnimationPlayer(Wardrobe wardrobe, Func<Pose, int, bool> swapsArms)
    {
        this.wardrobe = wardrobe;
        this.shouldSwapArms = swapsArms;
    }

    public Pose Pose { get; } = new();

    /// <summary>The animation that starts when another one ends.</summary>
    public string IdleAnimation { get; set; } = "stand";

    public string Name { get; private set; } = "";

    /// <summary>True while an animation repeats without end and has blended in.</summary>
    public bool IsLooping => endTime == float.PositiveInfinity && blendTime >= BlendDuration;

    public void Play(string name, int times, float playSpeed, Action? onEnd)
    {
        StartBlend();
        Start(name, times, playSpeed, onEnd);
    }

    public void Advance(float seconds)
    {
        time += seconds * speed;
        blendTime += seconds;
        if (time >= endTime) Finish();
        UpdatePose();
    }

    /// <summary>Jumps to a time in an animation, without blending.</summary>
    public void Freeze(string name, float startTime)
    {
        Start(name, 0, 1, null);
        time = startTime;
        UpdatePose();
        blendTime = BlendDuration;
        UpdatePose();
    }

    void Start(string name, int times, float playSpeed, Action? onEnd)
    {
        Name = name;
        animation = wardrobe.Animation(name);
        time = 0;
        speed = playSpeed;
        endTime = times > 0 && animation != null ? animation.Duration * times : float.PositiveInfinity;
        endCallback = onEnd;
    }

    // The idle animation starts before the callback runs, so that the callback can replace it.
    void Finish()
    {
        var onEnd = endCallback;
        Play(IdleAnimation, 0, 1, null);
        onEnd?.Invoke();
    }

    void StartBlend()
    {
        blendStartPose.CopyFrom(Pose);
        blendTime = 0;
    }

    void UpdatePose()
    {
        previousPose.CopyFrom(Pose);
        animation?.Apply(Pose, time);

        var swap = shouldSwapArms(Pose, animation?.Hand ?? 0);
        if (swap != armsSwapped)
        {
            armsSwapped = swap;
            blendStartPose.CopyFrom(previousPose);
            blendTime = 0;
        }
        if (armsSwapped) Pose.SwapArms();
        if (blendTime < BlendDuration) Pose.BlendFrom(blendStartPose, MathF.Sin(blendTime / BlendDuration * MathF.PI / 2));
    }
}
