using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using static SDL.SDL3;

namespace LanternStreet.Tests.Window;

public sealed class SpeakerTests
{
    readonly Mixer mixer = new(new SoundFolder(ContentFolder.PathOf("sound")));

    [Fact]
    public void A_game_without_a_loudspeaker_is_silent_and_says_why()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "nowhere"u8);
        using var speaker = new Speaker(mixer);

        Assert.StartsWith("No loudspeaker was found, so the game is silent (", speaker.Trouble);
    }

    [Fact]
    public async Task A_loudspeaker_takes_what_the_mixer_plays()
    {
        // a driver that only pretends, at the pace of a real one
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        using (var speaker = new Speaker(mixer))
        {
            Assert.Null(speaker.Trouble);
            mixer.Play(23, pitch: 4);
            await Task.Delay(1000, TestContext.Current.CancellationToken);
        }

        var left = new float[44_100];
        mixer.Fill(left);
        Assert.All(left, sample => Assert.Equal(0, sample));
    }
}
