using System.Runtime.InteropServices;

namespace LanternStreet.Tests.App.Shipped;

/// <summary>
/// An X server that the game's window fills. Tests know what the window should show, and where its buttons are, from a stage
/// without a window. They act when the pixels agree, so they do not depend on how fast the game runs.
/// </summary>
sealed class VirtualScreen
{
    /// <summary>Pictures are compared in square blocks, because a cached panel may be drawn half a pixel to the side.</summary>
    const int BlockSize = 4;

    /// <summary>Two blocks agree if the mean of no colour channel differs by more than this.</summary>
    const int ChannelTolerance = 24;

    /// <summary>The share of blocks that may differ where people move, leaves fall or a control has round corners.</summary>
    const double LooseTolerance = .15;

    static readonly SKSizeI Size = new(960, 540);

    readonly TestMachine machine;
    readonly ChildProcess server;

    /// <summary>Starts the server under a free display number. The machine's later processes use it.</summary>
    public VirtualScreen(TestMachine machine)
    {
        this.machine = machine;
        server = machine.Start(
            "Xvfb", "-displayfd", "1", "-noreset", "-screen", "0", $"{Size.Width}x{Size.Height}x24", "-fbdir", machine.Home);
        machine.WaitUntil(() => server.Output != "", "the virtual screen");
        machine.Variables["DISPLAY"] = ":" + server.Output;
        MovePointerAway();
    }

    /// <summary>Ends the server, which also ends the programs that it shows.</summary>
    public void Break() => server.EndWith("KILL");

    /// <summary>A rectangle of the screen, and the pixels that the whole screen is expected to have.</summary>
    public sealed record View(SKRectI Area, uint[] Pixels);

    /// <summary>Captures how a stage, or one node of it, looks now in a window that fills the screen, or in a smaller one.</summary>
    public static View ViewOf(Stage stage, Node? node = null, SKSizeI? window = null)
    {
        var size = window ?? Size;
        using var image = stage.Screenshot(size);
        using var bitmap = new SKBitmap(Size.Width, Size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        image.ReadPixels(bitmap.Info, bitmap.GetPixels());
        var area = Stage.ViewMatrix(size).MapRect((node ?? stage.Root).StageBounds);
        return new View(SKRectI.Round(area), MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ToArray());
    }

    /// <summary>The share of a view's blocks that the screen does not show.</summary>
    public double DifferenceFrom(View view)
    {
        var shown = ReadPixels();
        var columns = view.Area.Width / BlockSize;
        var rows = view.Area.Height / BlockSize;
        var different = 0;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                if (!BlocksAgree(shown, view.Pixels, view.Area.Left + column * BlockSize, view.Area.Top + row * BlockSize))
                    different++;
            }
        }
        return (double)different / (columns * rows);
    }

    public bool Shows(View view) => DifferenceFrom(view) < LooseTolerance;

    /// <summary>Clicks whichever of the controls is showing, the later ones first, until the goal is reached.</summary>
    public void ClickUntil(Func<bool> goal, string description, params View[] controls) => machine.WaitUntil(() =>
    {
        if (goal()) return true;
        if (controls.LastOrDefault(Shows) is not { Area: var area }) return false;
        Xdotool("mousemove", $"{area.MidX}", $"{area.MidY}", "click", "1");
        MovePointerAway();
        return false;
    }, description);

    /// <summary>Waits for a window of the game, and returns its id.</summary>
    public string FindWindow() => Xdotool("search", "--sync", "--onlyvisible", "--name", "Lantern").Split('\n')[0];

    public string Xdotool(params string[] arguments)
    {
        var tool = machine.Start("xdotool", arguments);
        tool.WaitForExit();
        return tool.Output;
    }

    // A control under the pointer is highlighted.
    void MovePointerAway() => Xdotool("mousemove", "0", $"{Size.Height / 2}");

    static bool BlocksAgree(uint[] first, uint[] second, int left, int top)
    {
        var (red, green, blue) = (0, 0, 0);
        for (var i = 0; i < BlockSize * BlockSize; i++)
        {
            var index = (top + i / BlockSize) * Size.Width + left + i % BlockSize;
            SKColor one = first[index];
            SKColor other = second[index];
            red += one.Red - other.Red;
            green += one.Green - other.Green;
            blue += one.Blue - other.Blue;
        }
        return Math.Max(Math.Abs(red), Math.Max(Math.Abs(green), Math.Abs(blue))) <= ChannelTolerance * BlockSize * BlockSize;
    }

    /// <summary>The server keeps the screen in a file: a header, then four bytes for each pixel.</summary>
    uint[] ReadPixels()
    {
        var pixels = new uint[Size.Width * Size.Height];
        var bytes = MemoryMarshal.AsBytes(pixels.AsSpan());
        var path = Path.Combine(machine.Home, "Xvfb_screen0");
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        file.Seek(-bytes.Length, SeekOrigin.End);
        file.ReadExactly(bytes);
        return pixels;
    }
}
