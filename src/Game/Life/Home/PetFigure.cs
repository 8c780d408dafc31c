/*
 * Turns the state of a pet into a pose on each draw and paints the layers of its picture with it.
 * Update advances time and asks for a redraw; Draw then takes a Pose from CurrentPose, whose
 * swings are sines of that time. PetLogic sets Animation and IsAttentive from outside, while
 * illness is read from the pet itself, so a change of either shows in the next drawing without a
 * further call.
 */
namespace LanternStreet.Game.Life.Home;

enum PetAnimation
{
    Normal,
    Walk,
    Sleep,
    Tease,
    Eat,
}

/// <summary>Draws and animates a pet. Its picture is drawn in three layers: tail, body and head.</summary>
sealed class PetFigure : Node
{
    public const float Size = 150;

    /// <summary>In radians per second.</summary>
    public const float JumpSpeed = 5;

    // In the coordinates of the picture.
    const float ArtSize = 200;
    const float GroundY = 186;

    const float BlinkInterval = 3.7f;
    const float BlinkSeconds = .14f;

    readonly MyPet pet;
    readonly HomeRoomView room;
    float time;

    public PetAnimation Animation
    {
        get;
        set
        {
            // Only a real change restarts the clock. A jump thus begins on the ground and keeps
            // step with the ball, which PetLogic animates from the same moment.
            if (field != value) time = 0;
            field = value;
        }
    }

    /// <summary>Whether it wags its tail and tilts its head, because the pointer is on it.</summary>
    public bool IsAttentive { get; set; }

    public PetFigure(MyPet pet, HomeRoomView room)
    {
        this.pet = pet;
        this.room = room;
        Width = Size;
        Height = Size;
        // So that two pets do not blink in step.
        time = pet.id;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var pose = CurrentPose();
        var eyes = pose.HasEyesClosed ? "--awake:none;--asleep:inline;" : "";
        // Fetched before the body is drawn, because its neck slot also tells how far the head has
        // to sink. The eye settings end with a semicolon so that the hidden parts can follow.
        var head = Layer(eyes + "--tail:none;--body:none");
        canvas.Scale(Size / ArtSize);
        // Drawn before the hop is applied, so the shadow stays on the ground.
        DrawShadow(canvas, pose.Hop);
        canvas.Translate(0, -pose.Hop);
        canvas.RotateDegrees(pose.Lean, ArtSize / 2, GroundY);

        // Only the tail and body are squashed, about the ground line so that the feet stay put: .3
        // makes them 1.15 wide and .7 high. The head keeps its shape and sinks instead.
        canvas.Save();
        canvas.Scale(1 + pose.Squash / 2, 1 - pose.Squash, ArtSize / 2, GroundY);
        DrawRotated(canvas, Layer("--head:none;--body:none"), "tail", pose.TailAngle);
        canvas.DrawPicture(Layer("--head:none;--tail:none").Picture);
        canvas.Restore();

        // The head sinks by a share of its height above the ground, so that it suits a pet that lies as well.
        canvas.Translate(0, (GroundY - head.Slot("neck").MidY) * (pose.HeadDrop + pose.Squash));
        DrawRotated(canvas, head, "neck", pose.HeadAngle);
    }

    Pose CurrentPose()
    {
        // True for the last .14 of every 3.7 seconds, from 3.56 on.
        var isBlinking = time % BlinkInterval > BlinkInterval - BlinkSeconds;
        var wagSpeed = pet.type == GoodsKind.Dog ? 9 : 3;
        // The order matters: a walking, playing, eating or sleeping pet shows that even if it is
        // ill, and an ill pet does not perk up under the pointer.
        return Animation switch
        {
            PetAnimation.Walk => new(Hop: 16 * MathF.Abs(Wave(10)), Lean: 5 * Wave(10), TailAngle: 14 * Wave(10)),
            PetAnimation.Tease => new(
                Hop: 60 * MathF.Abs(Wave(JumpSpeed)), Lean: 12 * Wave(JumpSpeed), TailAngle: 20 * Wave(20), HeadAngle: -8),
            PetAnimation.Eat => new(HeadDrop: .42f + .08f * Wave(13), TailAngle: 16 * Wave(14), HasEyesClosed: true),
            PetAnimation.Sleep => new(
                Squash: .3f + .02f * Wave(1.6f), HeadDrop: .55f, HeadAngle: -11, TailAngle: 28, HasEyesClosed: true),
            _ when PetRules.IsIll(pet) => new(
                Squash: .08f + .02f * Wave(2), HeadDrop: .15f, HeadAngle: 7, TailAngle: 22, HasEyesClosed: Wave(1) > .3f),
            _ when IsAttentive => new(Squash: -.03f, HeadAngle: 12, TailAngle: 18 * Wave(18), HasEyesClosed: isBlinking),
            _ => new(
                Squash: .015f * Wave(3), HeadAngle: 4 * Wave(.9f), TailAngle: 9 * Wave(wagSpeed), HasEyesClosed: isBlinking),
        };
    }

    /// <summary>
    /// Between -1 and 1. A hop takes its absolute value, so at speed 5 there is a jump every pi / 5
    /// = .63 seconds.
    /// </summary>
    float Wave(float speed) => MathF.Sin(time * speed);

    Artwork Layer(string hiddenParts)
    {
        var illness = PetRules.IsIll(pet) ? "--ill:inline;" : "";
        return Art.Get($"place/home/pet_{pet.id}", room.Light, room.Season, illness + hiddenParts);
    }

    static void DrawShadow(SKCanvas canvas, float hop)
    {
        canvas.Save();
        canvas.Translate(ArtSize / 2, GroundY);
        canvas.Scale(1, .14f);
        // Shrinks as the pet rises, from 72 on the ground to 52 at a hop of 60.
        canvas.Dot(0, 0, 72 - hop / 3, Theme.Shadow.Fade(.2f));
        canvas.Restore();
    }

    static void DrawRotated(SKCanvas canvas, Artwork layer, string pivotSlot, float degrees)
    {
        var pivot = layer.Slot(pivotSlot);
        canvas.Save();
        canvas.RotateDegrees(degrees, pivot.MidX, pivot.MidY);
        canvas.DrawPicture(layer.Picture);
        canvas.Restore();
    }

    /// <summary>
    /// Lengths are in units of the picture, so a hop of 60 is 45 on a figure of 150. Angles are in
    /// degrees. What a pose leaves out stays at rest.
    /// </summary>
    readonly record struct Pose(float Hop = 0, float Lean = 0, float Squash = 0, float HeadDrop = 0, float HeadAngle = 0,
        float TailAngle = 0, bool HasEyesClosed = false);
}
