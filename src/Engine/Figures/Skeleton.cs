namespace LanternStreet.Engine.Figures;

/// <summary>Where the joints of a person are in a pose. Feet always reach the ground, however the legs are bent.</summary>
sealed class Skeleton(Body body, Person who)
{
    const float Thigh = .51f;
    const float UpperArm = .52f;
    const float Ankle = 12;
    const float LyingHeight = 54;

    // Seen from the front a thigh on a chair is a short stump, from the side it is long; its knee is always this much lower.
    const float SeatDrop = .26f;

    readonly Limb[] arms = new Limb[2], legs = new Limb[2];

    /// <summary>From the ground under the person to the hips, the neck and the middle of the head.</summary>
    public SKMatrix Hips { get; private set; }
    public SKMatrix Neck { get; private set; }
    public SKMatrix Head { get; private set; }

    public float Turn { get; private set; }

    public bool Sits { get; private set; }

    public bool Lies { get; private set; }

    /// <summary>-1 left or 1 right, as we see the person. Arms start from the neck, legs from the hips.</summary>
    public Limb Arm(int side) => arms[side > 0 ? 1 : 0];

    public Limb Leg(int side) => legs[side > 0 ? 1 : 0];

    /// <summary>Puts the joints in place.</summary>
    public void Set(Pose pose, float turn, Load left, Load right)
    {
        Turn = turn;
        Sits = pose[Channel.Sit] > .5f;
        Lies = MathF.Abs(pose[Channel.Spin]) > 45;
        for (var side = -1; side <= 1; side += 2)
        {
            arms[side > 0 ? 1 : 0] = Arm(pose, side, side > 0 ? right : left);
            legs[side > 0 ? 1 : 0] = Leg(pose, side);
        }

        // Whoever lies down lies on the ground, or on the bed that the figure is drawn on.
        var lies = MathF.Abs(MathF.Sin(pose[Channel.Spin] * MathF.PI / 180));
        var hipHeight = Towards(Math.Max(Leg(-1).End.Y, Leg(1).End.Y) + Ankle * body.Limb, LyingHeight * who.Build, lies);
        var scale = who.Height * body.Scale;
        Hips = SKMatrix.CreateScale(scale, scale)
            .PreConcat(SKMatrix.CreateTranslation(pose[Channel.X], pose[Channel.Y] - hipHeight))
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[Channel.Spin]));
        Neck = Hips
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[Channel.Lean] * Math.Clamp(turn * 3, -1, 1)))
            .PreConcat(SKMatrix.CreateTranslation(0, -body.Torso - pose[Channel.Breath] * 1.6f));
        Head = Neck
            .PreConcat(SKMatrix.CreateTranslation(turn * 4, 0))
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[Channel.Tilt]))
            .PreConcat(SKMatrix.CreateTranslation(0, -body.Neck - 58 * body.Head + pose[Channel.Nod]))
            .PreConcat(SKMatrix.CreateScale(body.Head * who.Features.HeadWidth, body.Head * who.Features.HeadHeight));
    }

    Limb Arm(Pose pose, int side, Load load)
    {
        var stout = who.Build - 1;
        var view = new View(Turn, .34f);
        var x = side * body.Shoulder * (1 + stout * .45f) * (1 - .22f * MathF.Abs(Turn)) + Turn * 5;
        var shoulder = new SKPoint(x, 20 * body.Torso / 150);

        float spread = pose[Channel.ArmL, side], forward = pose[Channel.SwingL, side];
        float outwards = pose[Channel.ElbowL, side], ahead = forward + pose[Channel.BendL, side];
        if (load != Load.None)
        {
            // An arm that is thrown up high takes along whatever it holds.
            var rests = 1 - Math.Clamp((spread - 50) / 30, 0, 1);
            var cup = load == Load.Carried;
            spread = Towards(spread, 10, rests);
            forward = cup ? Towards(forward, 0, rests) : forward;
            outwards = Towards(outwards, cup ? 22 : -10, rests);
            ahead = Towards(ahead, cup ? 98 : forward + 8, rests);
        }

        spread += stout * 14;
        var elbow = view.Along(shoulder, side, spread, forward, body.Arm * UpperArm);
        var wrist = view.Along(elbow, side, spread + outwards, ahead, body.Arm * (1 - UpperArm));

        var wide = body.Limb * (1 + stout * .6f);
        return new(shoulder, elbow, wrist, 11.5f * wide, 9.5f * wide, 7 * wide);
    }

    Limb Leg(Pose pose, int side)
    {
        var stout = who.Build - 1;
        var sit = pose[Channel.Sit];
        var view = new View(Turn, .12f);
        var x = side * body.Hip * (1 + stout * .7f) * (1 - .35f * MathF.Abs(Turn)) + Turn * 2;
        var hip = new SKPoint(x, 0);

        float spread = pose[Channel.LegL, side] + 5 * sit, forward = pose[Channel.StepL, side] + 88 * sit;
        float thigh = body.Leg * Thigh, shin = body.Leg - thigh;
        var knee = view.Along(hip, side, spread, forward, thigh);
        knee.Y = Towards(knee.Y, thigh * SeatDrop, sit);
        var ankle = view.Along(knee, side, spread * (1 - sit), forward - 88 * sit - pose[Channel.KneeL, side], shin);

        var wide = body.Limb * (1 + stout * .8f);
        return new(hip, knee, ankle, 19.5f * wide, 13.5f * wide, 8.5f * wide);
    }

    static float Towards(float value, float other, float part) => value + (other - value) * part;
}
