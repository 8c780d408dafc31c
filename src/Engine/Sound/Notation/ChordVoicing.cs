namespace LanternStreet.Engine.Sound.Notation;

/// <summary>
/// Chooses the four pitches with which an accompaniment plays a chord. They are as close as possible to the previous
/// four, so that common tones stay and the others move by step (voice leading).
/// </summary>
static class ChordVoicing
{
    // Offsets into the ascending chord tones: one close voicing and two open ones.
    static readonly int[][] Shapes = [[0, 1, 2, 3], [0, 2, 3, 5], [0, 1, 3, 4]];

    public static int[] Of(Chord chord, int key, int low, int high, int[]? previous)
    {
        var tones = TonesWithoutClash(chord);
        // A range that is too narrow for four notes is extended upwards.
        var candidates = Enumerable.Range(low, 128)
            .Where(pitch => tones.Contains(Pitch.InOctave(pitch, key)))
            .TakeWhile((pitch, i) => pitch <= high || i < 4)
            .ToArray();
        var best = candidates[..4];
        var bestCost = double.MaxValue;
        for (var lowest = 0; lowest + 3 < candidates.Length; lowest++)
            foreach (var shape in Shapes)
            {
                if (lowest + shape[3] >= candidates.Length) continue;
                int[] notes = [.. shape.Select(offset => candidates[lowest + offset])];
                var cost = Cost(notes, previous, (low + high) / 2.0, Math.Min(4, tones.Length));
                if (cost < bestCost)
                {
                    best = notes;
                    bestCost = cost;
                }
            }
        return best;
    }

    /// <summary>
    /// In a major seventh chord the ninth replaces the root, which would clash with the seventh. The bass plays the
    /// root.
    /// </summary>
    static int[] TonesWithoutClash(Chord chord)
    {
        if (!chord.Tones.Contains((chord.Root + 11) % 12)) return chord.Tones;
        return [.. chord.Tones.Where(tone => tone != chord.Root), (chord.Root + 2) % 12];
    }

    static double Cost(int[] notes, int[]? previous, double middle, int wantedTones)
    {
        var distanceFromMiddle = Math.Abs(notes.Average() - middle);
        var cost = previous is null
            ? distanceFromMiddle
            : notes.Zip(previous, (a, b) => Math.Abs(a - b)).Sum() + 0.15 * distanceFromMiddle;
        var minorSeconds = notes.Zip(notes.Skip(1), (a, b) => b - a).Count(interval => interval == 1);
        var distinctTones = notes.Select(note => note % 12).Distinct().Count();
        return cost + 3 * minorSeconds + 2 * (wantedTones - distinctTones);
    }
}
