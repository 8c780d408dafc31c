using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Many people cheer, each a little later and higher or lower than the next.</summary>
sealed record Crowd(int People, double Seconds, bool Loops) : ILayer
{
    static readonly string[] Cheers = ["ei", "ea", "ua", "uao", "oe"];

    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        for (int person = 0; person < People; person++)
        {
            double pitch = 190 * Math.Pow(2.3, dice.NextDouble()), length = 0.5 + dice.NextDouble() * 0.7;
            var cheer = Cheers[dice.Next(Cheers.Length)];
            // in a loop they never stop; otherwise most cheer at once
            double time = Loops ? dice.NextDouble() * Seconds : Math.Pow(dice.NextDouble(), 1.6) * Math.Max(0, Seconds - length);
            double top = pitch * (1.15 + 0.3 * dice.NextDouble());
            var voice = new Mouth(cheer, length, new Glide(Math.Round(pitch), Math.Round(top), Math.Round(pitch * 0.9)));
            var sound = voice.Speak(dice);
            yield return new Hit(time, sound, Gain: 0.5 + 0.5 * dice.NextDouble(), Pan: dice.NextDouble() * 1.6 - 0.8);
        }
    }
}
