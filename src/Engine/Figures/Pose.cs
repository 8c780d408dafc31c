namespace LanternStreet.Engine.Figures;

/// <summary>The state of an animation at one time: a value for each channel, and the parts that it puts into slots.</summary>
sealed class Pose
{
    readonly float[] values = new float[Enum.GetValues<PoseChannel>().Length];

    public Pose() => Clear();

    /// <summary>Parts that temporarily replace the person's own, such as an open hand or a laughing mouth.</summary>
    public Dictionary<string, string> Slots { get; } = [];

    public float this[PoseChannel channel]
    {
        get => values[(int)channel];
        set => values[(int)channel] = value;
    }

    /// <summary>The value of a left/right pair of channels for a side (-1 left, 1 right). Pass the left channel.</summary>
    public float this[PoseChannel left, int side] => values[(int)left + (side > 0 ? 1 : 0)];

    public void Clear()
    {
        Array.Clear(values);
        Slots.Clear();
        this[PoseChannel.Lid] = 1;
    }

    /// <summary>Copies the channel values of another pose, but not its slots.</summary>
    public void CopyFrom(Pose other) => other.values.CopyTo(values, 0);

    /// <summary>Blends the channel values from an earlier pose (at 0) to this one (at 1). Slots are not blended.</summary>
    public void BlendFrom(Pose earlier, float progress)
    {
        for (var i = 0; i < values.Length; i++) values[i] = earlier.values[i] + (values[i] - earlier.values[i]) * progress;
    }

    /// <summary>Swaps the channels and slots of the left and the right arm.</summary>
    public void SwapArms()
    {
        for (var left = PoseChannel.ArmL; left <= PoseChannel.OverL; left += 2)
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
