namespace LanternStreet.Engine.Figures;

/// <summary>
/// Keyframes for a figure. They override the values of the base animation, or of the neutral pose if there is none.
/// </summary>
sealed record Animation(float Duration, Animation? Base, Animation.ChannelTrack[] ChannelTracks, Animation.SlotTrack[] SlotTracks)
{
    /// <summary>
    /// The keyframes of one channel, stored as time, value, time, value. Values between two keyframes are eased.
    /// </summary>
    public readonly record struct ChannelTrack(PoseChannel Channel, float[] Keys)
    {
        public float At(float time)
        {
            var i = 0;
            while (i + 2 < Keys.Length && Keys[i + 2] <= time) i += 2;
            if (i + 2 >= Keys.Length) return Keys[i + 1];

            var progress = Math.Clamp((time - Keys[i]) / (Keys[i + 2] - Keys[i]), 0, 1);
            var change = Keys[i + 3] - Keys[i + 1];
            return Keys[i + 1] + change * progress * progress * (3 - 2 * progress);
        }
    }

    /// <summary>The keyframes of one slot: which part it shows from which time on.</summary>
    public readonly record struct SlotTrack(string Slot, (float Time, string Part)[] Keys)
    {
        public string At(float time)
        {
            var i = Keys.Length - 1;
            while (i > 0 && Keys[i].Time > time) i--;
            return Keys[i].Part;
        }
    }

    /// <summary>The hand that waves, points or holds the telephone: -1 left, 1 right, 0 both or none.</summary>
    public int Hand { get; } = Math.Sign(CountHandTracks(SlotTracks, "R") - CountHandTracks(SlotTracks, "L"));

    /// <summary>Writes the pose at the given time into <paramref name="pose"/>. The animation loops.</summary>
    public void Apply(Pose pose, float time)
    {
        if (Base == null) pose.Clear();
        else Base.Apply(pose, time);

        var timeInLoop = time % Duration;
        foreach (var track in ChannelTracks) pose[track.Channel] = track.At(timeInLoop);
        foreach (var track in SlotTracks) pose.Slots[track.Slot] = track.At(timeInLoop);
    }

    static int CountHandTracks(SlotTrack[] tracks, string side) =>
        tracks.Count(track => track.Slot == "hand" + side || track.Slot == "hold" + side);
}
