using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Applause: each pair of hands has its own pace and place, and tires unless the applause is a loop.</summary>
/// <param name="Loop">The length of the loop, or 0.</param>
sealed record Claps(int People, double Seconds, double Loop) : ILayer
{
    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        var kit = Instrument.Named("kit");
        for (int person = 0; person < People; person++)
        {
            double pace = 0.19 + dice.NextDouble() * 0.09;
            double pan = dice.NextDouble() * 1.8 - 0.9, near = 0.4 + 0.6 * dice.NextDouble();
            // whole claps in a loop
            if (Loop > 0) pace = Loop / Math.Round(Loop / pace);
            for (double time = dice.NextDouble() * pace; time < Seconds; time += pace)
            {
                double late = dice.NextDouble() * 0.02;
                var clap = shelf.Play(kit, new Note(0, 0, 'p', 0.6 + 0.3 * dice.NextDouble(), 0, 0), dice.Next(4));
                yield return new Hit(time + late, clap, Gain: near * (Loop > 0 ? 1 : 1 - 0.7 * time / Seconds), Pan: pan);
            }
        }
    }
}
