using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>One note, or one legato phrase, of a voice, with the frame at which it starts.</summary>
sealed record ScheduledPhrase(MusicVoice Voice, List<NoteEvent> Notes)
{
    public long StartFrame { get; } = (long)(Notes[0].Time * Mixer.SampleRate);

    public NotePlayback Render(NoteCache cache)
    {
        var instrument = Voice.Instrument;
        var note = Notes[0];
        var voiceGain = Math.Pow(10, Voice.Level / 20);
        if (instrument.IsLegato)
        {
            var phrase = instrument.RenderPhrase!(Notes);
            return new NotePlayback(phrase, phrase.Length, releaseFrames: 1, voiceGain, Voice.Pan, Voice.ReverbSend);
        }

        var samples = cache.GetOrRender(instrument, note, variation: (int)(note.Time * 977) ^ note.Bar);
        // The samples of drums and of sustained instruments already contain their release.
        var containsRelease = instrument.IsDrums || instrument.RenderStrike is null;
        var releaseStart = containsRelease ? samples.Length : (int)(note.Length * Mixer.SampleRate);
        var releaseFrames = (int)(instrument.Release * Mixer.SampleRate);
        var gain = voiceGain * Math.Pow(note.Velocity, 1.4) * 1.4;
        return new NotePlayback(samples, releaseStart, releaseFrames, gain, Voice.Pan, Voice.ReverbSend);
    }
}
