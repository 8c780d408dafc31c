using System.Runtime.InteropServices;

namespace LanternStreet.Game.App;

/// <summary>Catches SIGTERM, SIGINT and SIGHUP until it is disposed, so that the game can save before it ends.</summary>
sealed class ExitSignals : IDisposable
{
    /// <summary>A game that hangs for this long after a signal is ended without saving.</summary>
    static readonly TimeSpan Timeout = TimeSpan.FromSeconds(30);

    static readonly PosixSignal[] Signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    readonly PosixSignalRegistration[] registrations;
    readonly TaskCompletionSource disposed = new();
    volatile bool received;

    public ExitSignals() => registrations = [.. Signals.Select(signal => PosixSignalRegistration.Create(signal, OnSignal))];

    public bool Received => received;

    public void Dispose()
    {
        disposed.TrySetResult();
        foreach (var registration in registrations) registration.Dispose();
    }

    /// <summary>Runs on another thread. It blocks, because Windows ends the process as soon as the handler returns.</summary>
    void OnSignal(PosixSignalContext context)
    {
        received = true;
        context.Cancel = disposed.Task.Wait(Timeout);
    }
}
