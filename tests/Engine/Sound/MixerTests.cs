/*
 * Checks the mixer from both of its sides: Advance moves the game clock, which ends effects and
 * runs their callbacks, and Fill produces the samples that a device would play. Tests of timing
 * need only Advance, while tests of sound pull blocks through MeasureRms or ReadFromFirstSound.
 * Each test has its own mixer, but the sound folder is shared. Music is rendered on another
 * thread, so a test that needs it must wait for its first sound.
 */
using LanternStreet.Engine.Sound;

namespace LanternStreet.Tests.Sound;

public sealed class MixerTests
{
    const int RightAnswer = 42;
    const int PhoneRing = 41;

    static readonly SoundFolder Sounds = new(TestAudio.Folder);

    readonly Mixer mixer = new(Sounds);
    /// <summary>
    /// A hundredth of a second, as MeasureRms counts it, so 88,200 samples make one second.
    /// </summary>
    readonly float[] block = new float[882];

    /// <summary>
    /// The effect must still play after the first time and have ended by the second. Doubling the
    /// pitch halves the length, and a delay of 3 moves the end from about 1 to about 4. Effect 66,
    /// which is reported missing below, still ends and calls back.
    /// </summary>
    [Theory]
    [InlineData(RightAnswer, 1, 0, false, 0.9, 1.1)]
    [InlineData(RightAnswer, 2, 0, false, 0.4, 0.6)]
    [InlineData(RightAnswer, 1, 3, false, 3.9, 4.1)]
    [InlineData(PhoneRing, 1, 0, true, 1000, double.PositiveInfinity)]
    [InlineData(66, 1, 0, false, 0.1, 0.3)]
    public void An_effect_ends_by_the_game_clock_without_an_audio_device(
        int number, double pitch, double delay, bool loop, double before, double after)
    {
        var ended = 0;
        var effect = mixer.Play(number, pitch: pitch, delay: delay, loop: loop, onEnded: () => ended++);

        mixer.Advance(before);
        Assert.Equal((0, true), (ended, effect.Playing));
        // The loop's second time is infinite, so there is no end to advance to.
        if (loop) return;

        mixer.Advance(after - before);
        // Further time must not run the callback again.
        mixer.Advance(10);
        Assert.Equal((1, false), (ended, effect.Playing));
    }

    [Fact]
    public void End_callbacks_run_in_time_order_and_not_for_a_stopped_effect()
    {
        var calls = new List<string>();
        // The later effect is started first, so the expected order can only come from the end
        // times, even though both pass within one Advance.
        mixer.Play(RightAnswer, delay: 2, onEnded: () => calls.Add("late"));
        mixer.Play(RightAnswer, delay: 1, onEnded: () => calls.Add("early"));
        var stopped = mixer.Play(RightAnswer, onEnded: () => calls.Add("stopped"));
        stopped.Stop();
        mixer.Advance(10);

        Assert.Equal(["early", "late"], calls);
    }

    [Fact]
    public async Task Volume_mute_and_stop_take_effect_at_once()
    {
        await Sounds.Prepare();
        var ring = mixer.Play(PhoneRing, loop: true);
        var full = MeasureRms(seconds: 5);
        mixer.EffectVolume = 0.5;
        // A tenth of a second is read and dropped after each change, which keeps the transition
        // out of the next measurement.
        MeasureRms(0.1);
        var half = MeasureRms(5);
        mixer.Muted = true;
        MeasureRms(0.1);
        var muted = MeasureRms(1);
        mixer.Muted = false;
        MeasureRms(0.1);
        var again = MeasureRms(5);
        ring.Stop();
        MeasureRms(0.1);

        // Half the volume setting leaves about a third of the level, so the setting is not a plain
        // factor, which would give 0.5.
        Assert.InRange(half / full, 0.28, 0.36);
        Assert.Equal(0, muted);
        Assert.InRange(again / half, 0.95, 1.05);
        Assert.Equal(0, MeasureRms(1));
    }

    [Theory]
    [InlineData(1, 9, "town")]
    [InlineData(1, 18, "title")]
    [InlineData(1, 23, "night")]
    [InlineData(2, 12, "exam")]
    public void Music_follows_the_hour_and_starts_with_its_first_note(int number, int hour, string piece)
    {
        mixer.PlayMusic(4);
        // Waits until the other music is really sounding, so that the next call has to replace it.
        ReadFromFirstSound(1);
        mixer.PlayMusic(number, hour, fade: 0);
        // Asking again for what already plays must not restart or fade it, or the samples below
        // would differ.
        mixer.PlayMusic(number, hour);
        var expected = TestAudio.Render(TestAudio.Load(piece), 0, seconds: 2);

        Assert.Equal(expected.SkipWhile(sample => sample == 0).Take(40_000), ReadFromFirstSound(40_000));
        Assert.Equal(number, mixer.MusicNumber);
    }

    [Fact]
    public void Music_fades_into_the_next_and_out_without_a_click()
    {
        mixer.PlayMusic(1);
        var output = ReadFromFirstSound(20_000).ToList();
        mixer.PlayMusic(2, fade: 0.1);
        // 8,820 samples are a tenth of a second, just the length of the fade.
        output.AddRange(ReadFromFirstSound(8_820));
        output.AddRange(ReadFromFirstSound(20_000));
        mixer.StopMusic(fade: 0.1);
        output.AddRange(ReadFromFirstSound(8_800));
        MeasureRms(0.1);

        Assert.True(TestAudio.LargestStep(output.ToArray()) < 0.35);
        Assert.Equal(0, MeasureRms(1));
    }

    [Fact]
    public void A_missing_sound_is_silent_and_reported()
    {
        mixer.Play(66);
        mixer.Play("no-such-sound");
        mixer.PlayMusic(3);

        Assert.Equal(0, MeasureRms(0.5));
        // The list keeps the order of the calls and names the kind of each sound.
        Assert.Equal(["effect 66", "effect no-such-sound", "music 3"], mixer.Missing);
    }

    [Fact]
    public async Task The_mix_stays_in_range_with_two_threads_and_many_effects()
    {
        await Sounds.Prepare();
        var finished = false;
        var audioThread = Task.Factory.StartNew(() =>
        {
            // Each thread has its own Random, because instances are not thread-safe; fixed seeds
            // repeat the same choices, though not the same interleaving.
            var dice = new Random(1);
            var peak = 0f;
            while (!Volatile.Read(ref finished))
            {
                // Lengths are even and run from 0 to 3,998, so an empty buffer is also tried.
                var buffer = new float[2 * dice.Next(2000)];
                mixer.Fill(buffer);
                foreach (var sample in buffer) peak = Math.Max(peak, Math.Abs(sample));
            }
            return peak;
        }, TestContext.Current.CancellationToken, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        var gameDice = new Random(2);
        for (var step = 0; step < 150; step++)
        {
            var pitch = gameDice.NextDouble() * 3;
            var delay = gameDice.NextDouble() / 10;
            var effect = mixer.Play(gameDice.Next(19, 87), pitch: pitch, delay: delay, loop: gameDice.Next(9) == 0);
            if (gameDice.Next(3) == 0) effect.Stop();
            if (step % 30 == 0) mixer.PlayMusic(gameDice.Next(5), gameDice.Next(24), gameDice.NextDouble() / 10);
            mixer.Advance(0.016);
            Thread.Sleep(1);
        }
        finished = true;

        // The lower bound proves that something was heard at all, the upper one that no sample
        // went beyond full scale.
        Assert.InRange(await audioThread, 0.1, 1);
    }

    /// <summary>Reads the next seconds of the mix and returns their RMS level.</summary>
    double MeasureRms(double seconds)
    {
        double energy = 0;
        // Whole blocks are read, so the duration must be at least .01 seconds.
        var blocks = (int)(seconds * 100);
        for (var i = 0; i < blocks; i++)
        {
            mixer.Fill(block);
            foreach (var sample in block) energy += sample * sample;
        }
        return Math.Sqrt(energy / blocks / block.Length);
    }

    /// <summary>
    /// Reads samples, starting with the first that is not silent. Music is rendered on another thread, so this waits
    /// for its start. Do not request more than the first chunk holds, about half a second.
    /// </summary>
    float[] ReadFromFirstSound(int samples)
    {
        var output = new List<float>();
        while (output.Count < samples)
        {
            mixer.Fill(block);
            // Silence is skipped only until the first sound; later zeros belong to the music and
            // stay.
            output.AddRange(output.Count > 0 ? block : block.SkipWhile(sample => sample == 0));
            if (output.Count == 0) Thread.Sleep(1);
        }
        // The rest of the last block is dropped, so a following call continues at the next block,
        // not at the next sample.
        return [.. output.Take(samples)];
    }
}
