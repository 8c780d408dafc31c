using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A cheering crowd. Each person has a random start time, pitch and pan.</summary>
sealed record CrowdLayer(int People, double Seconds, bool Loops) : IEffectLayer
{
    static readonly string[] CheerVowels = ["ei", "ea", "ua", "uao", "oe"];

    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache)
    {
        for (var person = 0; person < People; person++)
        {
            var hertz = 190 * Math.Pow(2.3, dice.NextDouble());
            var length = 0.5 + dice.NextDouble() * 0.7;
            var vowels = CheerVowels[dice.Next(CheerVowels.Length)];
            // In a loop the cheers are spread evenly; otherwise most of them start early.
            var time = Loops
                ? dice.NextDouble() * Seconds
                : Math.Pow(dice.NextDouble(), 1.6) * Math.Max(0, Seconds - length);
            var peakHertz = hertz * (1.15 + 0.3 * dice.NextDouble());
            var glide = new FrequencyGlide(Math.Round(hertz), Math.Round(peakHertz), Math.Round(hertz * 0.9));
            var samples = new MouthLayer(vowels, length, glide).Synthesize(dice);
            var gain = 0.5 + 0.5 * dice.NextDouble();
            var pan = dice.NextDouble() * 1.6 - 0.8;
            yield return new LayerSound(time, samples, gain, pan);
        }
    }
}
