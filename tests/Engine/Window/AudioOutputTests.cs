using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using static SDL.SDL3;

namespace LanternStreet.Tests.Window;

public sealed class AudioOutputTests
{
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
        using (var speaker = new AudioOutput(mixer))
        {
            Assert.Null(speaker.Error);
            mixer.Play(23, pitch: 4);
            await Task.Delay(1000, TestContext.Current.CancellationToken);
        }

        var remaining = new float[44_100];
        mixer.Fill(remaining);
        Assert.All(remaining, sample => Assert.Equal(0, sample));
    }
}
