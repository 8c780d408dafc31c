/*
 * Turns a changing pace into click times, and plays a note of the wood instrument from the shelf
 * at each, with random force, take and gain.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>The clicks of a wheel whose pace, in clicks a second, changes until it stands.</summary>
sealed record Ticks(Glide Pace, double Seconds, int Key) : ILayer
{
    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        var wood = Instrument.Named("wood");
        foreach (double time in Times())
        {
            // Force runs from 0.5 to 0.8, across the shelf's threshold of 0.72, so soft and hard
            // renderings mix.
            var note = new Note(0, 0, Key + Pitch.OfDegree('5'), 0.5 + 0.3 * dice.NextDouble(), 0, 0);
            yield return new Hit(time, shelf.Play(wood, note, dice.Next(4)), Gain: 0.7 + 0.3 * dice.NextDouble());
        }
    }

    IEnumerable<double> Times()
    {
        double turned = 0;
        for (double time = 0; time < Seconds; time += 0.001)
        {
            turned += Pace.At(time / Seconds) * 0.001;
            if (turned < 1) continue;
            // Keeping the remainder holds the average pace. At 20 clicks a second, each step adds
            // 0.02, so a click comes about every 50 ms.
            turned -= 1;
            yield return time;
        }
    }
}
