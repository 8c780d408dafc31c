namespace LanternStreet.Engine.Figures;

/// <summary>
/// Sees arms and legs from the side to which a person has turned, and a little from above. Faces and clothes are drawn
/// flat and only bent a little; limbs are long enough to need real depth.
/// </summary>
readonly struct View
{
    const float MostTurned = 75;

    readonly float ahead, towardsUs, sideways, above;

    public View(float turn, float above)
    {
        (ahead, towardsUs) = MathF.SinCos(turn * MostTurned * MathF.PI / 180);
        // Less narrow than it should be, or a hand that waves would vanish behind the head.
        sideways = 1 - .3f * MathF.Abs(turn);
        this.above = above;
    }

    /// <summary>
    /// The end of a bone that starts at a point: spread to a side (-1 left, 1 right) and swung forward, both in degrees
    /// from hanging down.
    /// </summary>
    public SKPoint Along(SKPoint from, int side, float spread, float forward, float length)
    {
        var (beside, hanging) = MathF.SinCos(spread * MathF.PI / 180);
        var (front, down) = MathF.SinCos(forward * MathF.PI / 180);
        float x = side * beside, y = hanging * down, z = MathF.Abs(hanging) * front;
        return new(
            from.X + (x * sideways + z * ahead) * length,
            from.Y + (y + (z * towardsUs - x * ahead) * above) * length);
    }
}
