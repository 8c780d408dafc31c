using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using static SDL.SDL3;

namespace LanternStreet.Tests.Window;

public sealed class AudioOutputTests
{
    const int PhoneRing = 41;

    readonly Mixer mixer = new(new SoundFolder(ContentFolder.PathOf("sound")));

    [Fact]
    public void A_missing_audio_device_is_reported_as_an_error()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "nowhere"u8);
        using var speaker = new AudioOutput(mixer);

        Assert.StartsWith("No loudspeaker was found, so the game is silent (", speaker.Error);
    }

    [Fact]
    public async Task The_audio_device_consumes_the_output_of_the_mixer()
    {
        // The dummy driver discards samples at the speed of a real device.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        using var speaker = new AudioOutput(mixer);
        Assert.Null(speaker.Error);

        // The test takes one frame at a time, so only the device can get past the silence before the ring.
        mixer.Play(PhoneRing, delay: 0.1, loop: true);
        var frame = new float[2];
        for (var attempt = 0; attempt < 60 && frame[0] == 0; attempt++)
        {
            await Task.Delay(50, TestContext.Current.CancellationToken);
            speaker.SetPaused(true);
            mixer.Fill(frame);
            speaker.SetPaused(false);
        }
        Assert.NotEqual(0, frame[0]);
    }
}
