using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using LanternStreet.Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Streams the mixer's output to the default audio device. Without a device the game runs silently.</summary>
public sealed unsafe class AudioOutput : IDisposable
{
    const int Channels = 2;
    const int FramesPerBlock = 512;

    readonly Mixer mixer;
    readonly float[] block = new float[FramesPerBlock * Channels];
    readonly GCHandle handle;
    readonly SDL_AudioStream* stream;
    volatile ExceptionDispatchInfo? failure;

    public AudioOutput(Mixer mixer)
    {
        this.mixer = mixer;
        handle = GCHandle.Alloc(this);
        // A machine without a sound card may still have a sound server. Trying the card would only print errors.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd") && SDL_GetHint(SDL_HINT_AUDIO_DRIVER) == null)
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Mixer.SampleRate };
        var userData = GCHandle.ToIntPtr(handle);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &OnDataNeeded, userData);
        if (stream == null || !SDL_ResumeAudioStreamDevice(stream))
        {
            mixer.HasOutput = false;
            Error = $"No loudspeaker was found, so the game is silent ({SDL_GetError()}).";
        }
    }

    /// <summary>A message for the player if the audio device could not be opened, or null.</summary>
    public string? Error { get; }

    /// <summary>Stops or continues the sound. While it is paused, nothing is mixed.</summary>
    public void SetPaused(bool isPaused)
    {
        if (stream == null) return;
        if (isPaused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Throws the exception that mixing threw on the audio thread, if there was one.</summary>
    public void ThrowIfFailed() => failure?.Throw();

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        handle.Free();
    }

    /// <summary>Called on the system's audio thread when it needs more bytes.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnDataNeeded(nint handle, SDL_AudioStream* stream, int bytes, int total)
    {
        var output = (AudioOutput)GCHandle.FromIntPtr(handle).Target!;
        try
        {
            output.Feed(stream, bytes);
        }
        catch (Exception error)
        {
            // An exception that reaches native code would end the process without a message.
            output.failure ??= ExceptionDispatchInfo.Capture(error);
        }
    }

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
