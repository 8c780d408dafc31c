namespace LanternStreet.Engine.Figures;

/// <summary>An animation: keys over time, on top of another animation or of a person who just stands there.</summary>
sealed record Animation(float Length, Animation? On, Animation.Track[] Tracks, Animation.Change[] Changes)
{
    /// <summary>Times and values of one channel, in turn; it eases from one value to the next.</summary>
    public readonly record struct Track(Channel Channel, float[] Keys)
    {
        public float At(float time)
        {
            var i = 0;
            while (i + 2 < Keys.Length && Keys[i + 2] <= time) i += 2;
            if (i + 2 >= Keys.Length) return Keys[i + 1];

            var part = Math.Clamp((time - Keys[i]) / (Keys[i + 2] - Keys[i]), 0, 1);
            return Keys[i + 1] + (Keys[i + 3] - Keys[i + 1]) * part * part * (3 - 2 * part);
        }
    }

    /// <summary>The parts that a slot shows one after the other.</summary>
    public readonly record struct Change(string Slot, (float Time, string Part)[] Keys)
    {
        public string At(float time)
        {
            var i = Keys.Length - 1;
            while (i > 0 && Keys[i].Time > time) i--;
            return Keys[i].Part;
        }
    }

    /// <summary>The hand that waves, points or holds the telephone: -1 left, 1 right, 0 both or none.</summary>
    public int Hand { get; } = Math.Sign(Uses(Changes, "R") - Uses(Changes, "L"));

    /// <summary>Puts the pose of a moment into `pose`.</summary>
    public void Apply(Pose pose, float time)
    {
        if (On == null) pose.Clear();
        else On.Apply(pose, time);

        var moment = time % Length;
        foreach (var track in Tracks) pose[track.Channel] = track.At(moment);
        foreach (var change in Changes) pose.Slots[change.Slot] = change.At(moment);
    }

    static int Uses(Change[] changes, string side) => changes.Count(c => c.Slot == "hand" + side || c.Slot == "hold" + side);
}
