using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using LanternStreet.Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Hands the mix to the system's loudspeaker. Where there is none, the game is silent and not broken.</summary>
public sealed unsafe class Speaker : IDisposable
{
    const int Channels = 2;

    readonly Mixer mixer;
    readonly float[] block = new float[512 * Channels];
    readonly GCHandle self;
    readonly SDL_AudioStream* stream;

    public Speaker(Mixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
        // Without a sound card of its own a machine may still have a sound server; asking for the card would only fill the console.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd") && SDL_GetHint(SDL_HINT_AUDIO_DRIVER) == null)
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Wanted, GCHandle.ToIntPtr(self));
        if (stream == null || !SDL_ResumeAudioStreamDevice(stream))
            Trouble = $"No loudspeaker was found, so the game is silent ({SDL_GetError()}).";
    }

    /// <summary>Why nothing is heard, if so.</summary>
    public string? Trouble { get; }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }

    /// <summary>The system's audio thread asks for so many more bytes.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Wanted(nint self, SDL_AudioStream* stream, int bytes, int total) =>
        ((Speaker)GCHandle.FromIntPtr(self).Target!).Feed(stream, bytes);

    void Feed(SDL_AudioStream* device, int bytes)
    {
        fixed (float* samples = block)
            for (; bytes > 0; bytes -= block.Length * sizeof(float))
            {
                mixer.Fill(block);
                SDL_PutAudioStreamData(device, (nint)samples, block.Length * sizeof(float));
            }
    }
}
