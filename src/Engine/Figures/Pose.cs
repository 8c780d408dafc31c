namespace LanternStreet.Engine.Figures;

/// <summary>How a person stands at one moment: a number for each channel, and parts that the animation puts into slots.</summary>
sealed class Pose
{
    readonly float[] values = new float[Enum.GetValues<Channel>().Length];

    public Pose() => Clear();

    /// <summary>Parts that replace the person's own for the moment: an open hand, a laughing mouth.</summary>
    public Dictionary<string, string> Slots { get; } = [];

    public float this[Channel channel]
    {
        get => values[(int)channel];
        set => values[(int)channel] = value;
    }

    /// <summary>The channel of a pair that belongs to a side, -1 left or 1 right. The enum names the left one first.</summary>
    public float this[Channel left, int side] => values[(int)left + (side > 0 ? 1 : 0)];

    public void Clear()
    {
        Array.Clear(values);
        Slots.Clear();
        this[Channel.Lid] = 1;
    }

    /// <summary>Takes the numbers of another pose, not its parts.</summary>
    public void CopyFrom(Pose other) => other.values.CopyTo(values, 0);

    /// <summary>Moves the numbers towards this pose from an earlier one; parts change at once.</summary>
    public void BlendFrom(Pose earlier, float part)
    {
        for (var i = 0; i < values.Length; i++) values[i] = earlier.values[i] + (values[i] - earlier.values[i]) * part;
    }

    /// <summary>Lets the left and the right arm change places, with what the animation puts into their hands.</summary>
    public void SwapArms()
    {
        for (var left = Channel.ArmL; left <= Channel.OverL; left += 2)
        {
            (this[left], this[left + 1]) = (this[left + 1], this[left]);
        }
        Swap("handL", "handR");
        Swap("holdL", "holdR");
    }

    void Swap(string left, string right)
    {
        Slots.Remove(left, out var wasLeft);
        Slots.Remove(right, out var wasRight);
        if (wasRight != null) Slots[left] = wasRight;
        if (wasLeft != null) Slots[right] = wasLeft;
    }
}
