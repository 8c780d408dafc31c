/*
 * Starts a program with both output streams redirected and drains each on its own thread, so the
 * program cannot stall on a full pipe. Output and Errors join the lines that have arrived so far;
 * they are complete only once WaitForExit has joined the readers. EndWith and Dispose both finish
 * through WaitForExit, so they share its timeout.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;

namespace LanternStreet.Tests.App.Shipped;

/// <summary>A running program whose output is collected. Disposing it kills the program.</summary>
sealed class ChildProcess : IDisposable
{
    public static readonly TimeSpan Timeout = TimeSpan.FromMinutes(2);

    readonly Process process;
    readonly ConcurrentQueue<string> output = new();
    readonly ConcurrentQueue<string> errors = new();
    readonly Thread[] readers;

    public ChildProcess(ProcessStartInfo start)
    {
        start.RedirectStandardOutput = true;
        start.RedirectStandardError = true;
        start.StandardErrorEncoding = Encoding.UTF8;
        process = Process.Start(start)!;
        readers = [BeginReading(process.StandardOutput, output), BeginReading(process.StandardError, errors)];
    }

    public string Output => string.Join('\n', output);
    public string Errors => string.Join('\n', errors);
    public bool HasExited => process.HasExited;
    public TimeSpan ProcessorTime => process.TotalProcessorTime;

    /// <summary>Returns the exit code.</summary>
    public int WaitForExit()
    {
        Assert.True(process.WaitForExit(Timeout), $"The program did not end.\n{Errors}");
        // The process can end before its last lines are queued, so a caller that reads Output
        // without this join could miss them.
        foreach (var reader in readers) reader.Join();
        return process.ExitCode;
    }

    /// <summary>Sends a signal, such as TERM, and returns the exit code.</summary>
    public int EndWith(string signal)
    {
        // The signal goes through the shell because Process.Kill offers no choice of signal.
        using var kill = Process.Start("sh", ["-c", $"kill -{signal} {process.Id}"]);
        kill.WaitForExit();
        return WaitForExit();
    }

    public void Dispose()
    {
        // Kill does nothing to a process that has already ended, so a test may wait for the exit
        // first.
        process.Kill();
        WaitForExit();
        process.Dispose();
    }

    // Not on the thread pool, which other tests keep busy.
    static Thread BeginReading(StreamReader stream, ConcurrentQueue<string> lines)
    {
        var thread = new Thread(() =>
        {
            while (stream.ReadLine() is { } line) lines.Enqueue(line);
        });
        thread.Start();
        return thread;
    }
}
