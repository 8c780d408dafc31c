namespace LanternStreet.Engine.Figures;

/// <summary>Computes the joint positions for a pose. The lower foot always touches the ground.</summary>
sealed class Skeleton(BodyMeasures body, Person person)
{
    const float ThighShare = .51f;
    const float UpperArmShare = .52f;
    const float AnkleHeight = 12;
    const float LyingHeight = 54;
    const float HipHalfWidth = 19.5f;

    // How far the knee of a sitting figure is below the hip, as a share of the thigh. It is the same for every turn.
    const float SittingKneeDrop = .26f;

    // An arm that is raised high grows by this share. At its normal length the hand would not reach past the large head.
    const float RaisedArmStretch = .13f;

    // With both thighs swung further forward than this, as on a bicycle, a skirt lies on them instead of hanging.
    const float MinLapDegrees = 35;

    readonly Limb[] arms = new Limb[2];
    readonly Limb[] legs = new Limb[2];

    /// <summary>Transforms from the hips to the figure's coordinates.</summary>
    public SKMatrix Hips { get; private set; }

    /// <summary>Transforms from the base of the neck to the figure's coordinates.</summary>
    public SKMatrix Neck { get; private set; }

    /// <summary>Transforms from the middle of the head to the figure's coordinates.</summary>
    public SKMatrix Head { get; private set; }

    public float Turn { get; private set; }

    public bool IsSitting { get; private set; }

    /// <summary>Whether both thighs point forward, so that a skirt or coat lies on them.</summary>
    public bool HasLap { get; private set; }

    public bool IsLying { get; private set; }

    /// <summary>The arm on the viewer's left (-1) or right (1). Arms are relative to the neck, legs to the hips.</summary>
    public Limb Arm(int side) => arms[side > 0 ? 1 : 0];

    public Limb Leg(int side) => legs[side > 0 ? 1 : 0];

    /// <summary>The height of the hips above the ground while the figure stands upright.</summary>
    public float StandingHipHeight => (body.LegLength + AnkleHeight * body.LimbScale) * Scale;

    /// <summary>The height of the underside of the thighs above the soles while the figure sits.</summary>
    public float SeatHeight
    {
        get
        {
            var thigh = body.LegLength * ThighShare;
            var hipHeight = body.LegLength - thigh + thigh * SittingKneeDrop + AnkleHeight * body.LimbScale;
            return (hipHeight - HipHalfWidth * body.LimbScale) * Scale;
        }
    }

    float Scale => person.Height * body.Scale;

    /// <summary>Recomputes all joints.</summary>
    public void Update(Pose pose, float turn, ArmLoad left, ArmLoad right)
    {
        Turn = turn;
        IsSitting = pose[PoseChannel.Sit] > .5f;
        HasLap = IsSitting || MathF.Min(pose[PoseChannel.StepL], pose[PoseChannel.StepR]) > MinLapDegrees;
        IsLying = MathF.Abs(pose[PoseChannel.Spin]) > 45;
        for (var side = -1; side <= 1; side += 2)
        {
            arms[side > 0 ? 1 : 0] = ComputeArm(pose, side, side > 0 ? right : left);
            legs[side > 0 ? 1 : 0] = ComputeLeg(pose, side);
        }

        // As the figure rotates to lie down, the hips sink to just above the ground.
        var lying = MathF.Abs(MathF.Sin(pose[PoseChannel.Spin] * MathF.PI / 180));
        var uprightHeight = Math.Max(Leg(-1).End.Y, Leg(1).End.Y) + AnkleHeight * body.LimbScale;
        var hipHeight = Lerp(uprightHeight, LyingHeight * person.Build, lying);
        Hips = SKMatrix.CreateScale(Scale, Scale)
            .PreConcat(SKMatrix.CreateTranslation(pose[PoseChannel.X], pose[PoseChannel.Y] - hipHeight))
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[PoseChannel.Spin]));
        Neck = Hips
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[PoseChannel.Lean] * Math.Clamp(turn * 3, -1, 1)))
            .PreConcat(SKMatrix.CreateTranslation(0, -body.TorsoLength - pose[PoseChannel.Breath] * 1.6f));

        var headScaleX = body.HeadScale * person.Features.HeadWidth;
        var headScaleY = body.HeadScale * person.Features.HeadHeight;
        Head = Neck
            .PreConcat(SKMatrix.CreateTranslation(turn * 4, 0))
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[PoseChannel.Tilt]))
            .PreConcat(SKMatrix.CreateTranslation(0, -body.NeckLength - 58 * body.HeadScale + pose[PoseChannel.Nod]))
            .PreConcat(SKMatrix.CreateScale(headScaleX, headScaleY));
    }

    Limb ComputeArm(Pose pose, int side, ArmLoad load)
    {
        var extraBuild = person.Build - 1;
        var projection = new LimbProjection(Turn, .34f);
        var x = side * body.ShoulderOffset * (1 + extraBuild * .45f) * (1 - .22f * MathF.Abs(Turn)) + Turn * 5;
        var shoulder = new SKPoint(x, 20 * body.TorsoLength / 150);

        var spread = pose[PoseChannel.ArmL, side];
        var forward = pose[PoseChannel.SwingL, side];
        var outwards = pose[PoseChannel.ElbowL, side];
        var forearmForward = forward + pose[PoseChannel.BendL, side];
        if (load != ArmLoad.None)
        {
            // The load overrides the animation, unless the animation raises the arm high.
            var loadWeight = 1 - Math.Clamp((spread - 50) / 30, 0, 1);
            var isBent = load == ArmLoad.OnBentArm;
            spread = Lerp(spread, 10, loadWeight);
            forward = isBent ? Lerp(forward, 0, loadWeight) : forward;
            outwards = Lerp(outwards, isBent ? 22 : -10, loadWeight);
            forearmForward = Lerp(forearmForward, isBent ? 98 : forward + 8, loadWeight);
        }

        var length = body.ArmLength * (1 + RaisedArmStretch * Math.Clamp((spread - 90) / 30, 0, 1));
        // A stout body pushes a hanging arm outwards, but not a raised one towards the head.
        spread += extraBuild * 14 * Math.Clamp(1 - spread / 90, 0, 1);
        var elbow = projection.BoneEnd(shoulder, side, spread, forward, length * UpperArmShare);
        var wrist = projection.BoneEnd(elbow, side, spread + outwards, forearmForward, length * (1 - UpperArmShare));

        var thickness = body.LimbScale * (1 + extraBuild * .6f);
        return new(shoulder, elbow, wrist, 11.5f * thickness, 9.5f * thickness, 7 * thickness);
    }

    Limb ComputeLeg(Pose pose, int side)
    {
        var extraBuild = person.Build - 1;
        var sit = pose[PoseChannel.Sit];
        var projection = new LimbProjection(Turn, .12f);
        var x = side * body.HipOffset * (1 + extraBuild * .7f) * (1 - .35f * MathF.Abs(Turn)) + Turn * 2;
        var hip = new SKPoint(x, 0);

        var spread = pose[PoseChannel.LegL, side] + 5 * sit;
        var forward = pose[PoseChannel.StepL, side] + 88 * sit;
        var thigh = body.LegLength * ThighShare;
        var shin = body.LegLength - thigh;
        var knee = projection.BoneEnd(hip, side, spread, forward, thigh);
        knee.Y = Lerp(knee.Y, thigh * SittingKneeDrop, sit);
        var shinForward = forward - 88 * sit - pose[PoseChannel.KneeL, side];
        var ankle = projection.BoneEnd(knee, side, spread * (1 - sit), shinForward, shin);

        var thickness = body.LimbScale * (1 + extraBuild * .8f);
        return new(hip, knee, ankle, HipHalfWidth * thickness, 13.5f * thickness, 8.5f * thickness);
    }

    static float Lerp(float value, float other, float amount) => value + (other - value) * amount;
}
