using LanternStreet.Engine.Sound;

namespace LanternStreet.Tests.Sound;

public sealed class MixerTests
{
    const int Right = 42;
    const int Ring = 41;

    static readonly SoundFolder Sounds = new(Studio.Folder);

    readonly Mixer mixer = new(Sounds);
    readonly float[] block = new float[882];

    [Theory]
    [InlineData(Right, 1, 0, false, 0.9, 1.1)]
    [InlineData(Right, 2, 0, false, 0.4, 0.6)]
    [InlineData(Right, 1, 3, false, 3.9, 4.1)]
    [InlineData(Ring, 1, 0, true, 1000, double.PositiveInfinity)]
    [InlineData(66, 1, 0, false, 0.1, 0.3)]
    public void An_effect_ends_by_the_games_clock_though_nobody_listens(
        int number, double pitch, double delay, bool loop, double before, double after)
    {
        int ended = 0;
        var effect = mixer.Play(number, pitch: pitch, delay: delay, loop: loop, atEnd: () => ended++);

        mixer.Advance(before);
        Assert.Equal((0, true), (ended, effect.Playing));
        if (loop) return;

        mixer.Advance(after - before);
        mixer.Advance(10);
        Assert.Equal((1, false), (ended, effect.Playing));
    }

    [Fact]
    public void Ends_are_told_in_their_order_and_not_to_who_stopped_the_effect()
    {
        var told = new List<string>();
        mixer.Play(Right, delay: 2, atEnd: () => told.Add("late"));
        mixer.Play(Right, delay: 1, atEnd: () => told.Add("early"));
        var stopped = mixer.Play(Right, atEnd: () => told.Add("stopped"));
        stopped.Stop();
        mixer.Advance(10);

        Assert.Equal(["early", "late"], told);
    }

    [Fact]
    public async Task Volumes_mute_and_stop_are_heard_at_once()
    {
        await Sounds.Prepare();
        var ring = mixer.Play(Ring, loop: true);
        double full = Listen(seconds: 5);
        mixer.EffectVolume = 0.5;
        Listen(0.1);
        double half = Listen(5);
        mixer.Muted = true;
        Listen(0.1);
        double muted = Listen(1);
        mixer.Muted = false;
        Listen(0.1);
        double again = Listen(5);
        ring.Stop();
        Listen(0.1);

        Assert.InRange(half / full, 0.28, 0.36);
        Assert.Equal(0, muted);
        Assert.InRange(again / half, 0.95, 1.05);
        Assert.Equal(0, Listen(1));
    }

    [Theory]
    [InlineData(1, 9, "town")]
    [InlineData(1, 18, "title")]
    [InlineData(1, 23, "night")]
    [InlineData(2, 12, "exam")]
    public void Music_follows_the_hour_and_starts_with_its_first_note(int number, int hour, string piece)
    {
        mixer.PlayMusic(4);
        NextSound(1);
        mixer.PlayMusic(number, hour, fade: 0);
        mixer.PlayMusic(number, hour);
        var recorded = Studio.Record(Studio.Load(piece), 0, seconds: 2);

        Assert.Equal(recorded.SkipWhile(sample => sample == 0).Take(40_000), NextSound(40_000));
        Assert.Equal(number, mixer.Music);
    }

    [Fact]
    public void Music_fades_into_the_next_and_out_without_a_click()
    {
        mixer.PlayMusic(1);
        var heard = NextSound(20_000).ToList();
        mixer.PlayMusic(2, fade: 0.1);
        heard.AddRange(NextSound(8_820));
        heard.AddRange(NextSound(20_000));
        mixer.StopMusic(fade: 0.1);
        heard.AddRange(NextSound(8_800));
        Listen(0.1);

        Assert.True(Studio.SteepestStep(heard.ToArray()) < 0.35);
        Assert.Equal(0, Listen(1));
    }

    [Fact]
    public void What_is_missing_is_silent_and_remembered()
    {
        mixer.Play(66);
        mixer.Play("no-such-sound");
        mixer.PlayMusic(3);

        Assert.Equal(0, Listen(0.5));
        Assert.Equal(["effect 66", "effect no-such-sound", "music 3"], mixer.Missing);
    }

    [Fact]
    public async Task Two_threads_and_a_hundred_effects_at_once_never_break_the_sound()
    {
        await Sounds.Prepare();
        bool over = false;
        var listener = Task.Factory.StartNew(() =>
        {
            var dice = new Random(1);
            var loudest = 0f;
            while (!Volatile.Read(ref over))
            {
                var part = new float[2 * dice.Next(2000)];
                mixer.Fill(part);
                foreach (float sample in part) loudest = Math.Max(loudest, Math.Abs(sample));
            }
            return loudest;
        }, TestContext.Current.CancellationToken, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        var game = new Random(2);
        for (int step = 0; step < 150; step++)
        {
            double pitch = game.NextDouble() * 3, delay = game.NextDouble() / 10;
            var effect = mixer.Play(game.Next(19, 87), pitch: pitch, delay: delay, loop: game.Next(9) == 0);
            if (game.Next(3) == 0) effect.Stop();
            if (step % 30 == 0) mixer.PlayMusic(game.Next(5), game.Next(24), game.NextDouble() / 10);
            mixer.Advance(0.016);
            Thread.Sleep(1);
        }
        over = true;

        Assert.InRange(await listener, 0.1, 1);
    }

    /// <summary>How strong the sound of the next seconds is, on average.</summary>
    double Listen(double seconds)
    {
        double energy = 0;
        int blocks = (int)(seconds * 100);
        for (int i = 0; i < blocks; i++)
        {
            mixer.Fill(block);
            foreach (float sample in block) energy += sample * sample;
        }
        return Math.Sqrt(energy / blocks / block.Length);
    }

    /// <summary>
    /// So many samples from the first that is not silent. Music is written by another thread: we wait for its
    /// beginning, and must not ask for more than it has ready then, half a second.
    /// </summary>
    float[] NextSound(int samples)
    {
        var heard = new List<float>();
        while (heard.Count < samples)
        {
            mixer.Fill(block);
            heard.AddRange(heard.Count > 0 ? block : block.SkipWhile(sample => sample == 0));
            if (heard.Count == 0) Thread.Sleep(1);
        }
        return [.. heard.Take(samples)];
    }
}
