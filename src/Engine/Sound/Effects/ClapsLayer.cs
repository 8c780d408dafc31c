using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Applause. Each person has their own tempo and pan. It gets quieter towards the end, unless it loops.</summary>
/// <param name="LoopSeconds">The length of the effect's loop, or 0.</param>
sealed record ClapsLayer(int People, double Seconds, double LoopSeconds) : IEffectLayer
{
    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        var kit = Instrument.Named("kit");
        for (var person = 0; person < People; person++)
        {
            var interval = 0.19 + dice.NextDouble() * 0.09;
            var pan = dice.NextDouble() * 1.8 - 0.9;
            var personGain = 0.4 + 0.6 * dice.NextDouble();
            // A loop must hold a whole number of claps.
            if (LoopSeconds > 0) interval = LoopSeconds / Math.Round(LoopSeconds / interval);
            for (var time = dice.NextDouble() * interval; time < Seconds; time += interval)
            {
                var jitter = dice.NextDouble() * 0.02;
                var note = new NoteEvent(Time: 0, Length: 0, Pitch: 'p', 0.6 + 0.3 * dice.NextDouble(), VoiceIndex: 0, Bar: 0);
                var clap = cache.GetOrRender(kit, note, dice.Next(4));
                var fade = LoopSeconds > 0 ? 1 : 1 - 0.7 * time / Seconds;
                yield return new LayerSound(time + jitter, clap, Gain: personGain * fade, Pan: pan);
            }
        }
    }
}
