namespace LanternStreet.Engine.Sound.Notation;

/// <summary>
/// Finds the four notes that an accompaniment plays of a chord: as near as possible to the four before, so that
/// common tones stay and the others move by step. That is all the voice leading an accompaniment needs.
/// </summary>
static class Voicing
{
    // which of the chord's notes from below make a hand: close together, or with one or two left out
    static readonly int[][] Hands = [[0, 1, 2, 3], [0, 2, 3, 5], [0, 1, 3, 4]];

    public static int[] Of(Chord chord, int key, int low, int high, int[]? before)
    {
        var tones = WithoutRub(chord);
        // a range too narrow for four notes gives way upwards
        var steps = Enumerable.Range(low, 128)
            .Where(pitch => tones.Contains(Pitch.InOctave(pitch, key)))
            .TakeWhile((pitch, i) => pitch <= high || i < 4)
            .ToArray();
        int[] best = steps[..4];
        double bestCost = double.MaxValue;
        for (int lowest = 0; lowest + 3 < steps.Length; lowest++)
            foreach (var hand in Hands)
            {
                if (lowest + hand[3] >= steps.Length) continue;
                int[] notes = [.. hand.Select(step => steps[lowest + step])];
                double cost = Cost(notes, before, (low + high) / 2.0, Math.Min(4, tones.Length));
                if (cost < bestCost)
                {
                    best = notes;
                    bestCost = cost;
                }
            }
        return best;
    }

    /// <summary>A major seventh leaves its root, which would rub against it, to the bass and takes the ninth.</summary>
    static int[] WithoutRub(Chord chord)
    {
        if (!chord.Tones.Contains((chord.Root + 11) % 12)) return chord.Tones;
        return [.. chord.Tones.Where(tone => tone != chord.Root), (chord.Root + 2) % 12];
    }

    static double Cost(int[] notes, int[]? before, double middle, int wanted)
    {
        double away = Math.Abs(notes.Average() - middle);
        double cost = before is null ? away : notes.Zip(before, (a, b) => Math.Abs(a - b)).Sum() + 0.15 * away;
        int neighbours = notes.Zip(notes.Skip(1), (a, b) => b - a).Count(apart => apart == 1);
        int different = notes.Select(note => note % 12).Distinct().Count();
        return cost + 3 * neighbours + 2 * (wanted - different);
    }
}
