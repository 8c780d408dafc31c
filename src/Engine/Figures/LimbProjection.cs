namespace LanternStreet.Engine.Figures;

/// <summary>
/// Projects the bones of arms and legs from 3D onto the canvas, for a turned figure seen slightly from above. Faces and clothes
/// are only warped, but limbs are long enough to need real depth.
/// </summary>
readonly struct LimbProjection
{
    const float MaxTurnDegrees = 75;

    readonly float sinTurn;
    readonly float cosTurn;
    readonly float sidewaysScale;
    readonly float cameraTilt;

    public LimbProjection(float turn, float cameraTilt)
    {
        (sinTurn, cosTurn) = MathF.SinCos(turn * MaxTurnDegrees * MathF.PI / 180);
        // Wider than the true projection, in which a waving hand would be hidden behind the head.
        sidewaysScale = 1 - .3f * MathF.Abs(turn);
        this.cameraTilt = cameraTilt;
    }

    /// <summary>
    /// The end point of a bone. It is spread to a side (-1 left, 1 right) and swung forward, both in degrees from hanging down.
    /// </summary>
    public SKPoint BoneEnd(SKPoint start, int side, float spread, float forward, float length)
    {
        var (sinSpread, cosSpread) = MathF.SinCos(spread * MathF.PI / 180);
        var (sinForward, cosForward) = MathF.SinCos(forward * MathF.PI / 180);
        var x = side * sinSpread;
        var y = cosSpread * cosForward;
        var z = MathF.Abs(cosSpread) * sinForward;
        var depth = z * cosTurn - x * sinTurn;
        return new(start.X + (x * sidewaysScale + z * sinTurn) * length, start.Y + (y + depth * cameraTilt) * length);
    }
}
