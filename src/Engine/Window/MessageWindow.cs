using LanternStreet.Engine.Interface;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>
/// A message box in a window of its own, for when the game's window is not open. The engine draws it, because the system's
/// message box cannot show Chinese on many Linux desktops.
/// </summary>
public static unsafe class MessageWindow
{
    const int WindowWidth = 640;
    const int WindowHeight = 360;

    /// <summary>The window is small, so its contents are enlarged on the canvas.</summary>
    const float Zoom = 2.4f;

    static readonly TimeSpan FrameTime = TimeSpan.FromMilliseconds(20);

    /// <summary>Shows the message until the player closes it or the time is over. Does nothing if there is no screen.</summary>
    public static void Show(string title, string message, string buttonText, Language language, double timeoutSeconds)
    {
        try
        {
            var isClosed = false;
            var stage = new Stage(seed: 0) { Language = language };
            stage.Screen.Add(new MessagePage(message, buttonText, () => isClosed = true));
            var settings = new WindowSettings(title) { Width = WindowWidth, Height = WindowHeight, Painter = PainterKind.Cpu };
            using var window = new GameWindow(stage, settings);
            window.CloseRequested += () => isClosed = true;

            // It sleeps instead of waiting for events. On X11 that wait is woken over a second connection, and a wake-up that
            // arrives after the window is gone ends the process with the wrong exit code.
            while (!isClosed && stage.Time < timeoutSeconds)
            {
                Thread.Sleep(FrameTime);
                window.RunFrame(FrameTime.TotalSeconds);
            }
        }
        catch (WindowException)
        {
            // There is no screen.
        }
        catch (Exception)
        {
            // The error that is being reported may have broken drawing too.
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
        }
    }

    sealed class MessagePage : Node
    {
        readonly Action close;

        public MessagePage(string message, string buttonText, Action close)
        {
            this.close = close;
            Width = Stage.Width / Zoom;
            Height = Stage.Height / Zoom;
            Pivot = SKPoint.Empty;
            Scale = Zoom;
            Add(new Column(Gap.Wide)
            {
                new Label(message, TextStyle.Lead).Centered(),
                new Button(buttonText) { Pressed = close, MinWidth = 240 }.AlignSelf(Alignment.Center),
            }.Dock(Alignment.Stretch, Alignment.Center).Margin(Gap.Huge));
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Paper);

        protected internal override bool OnKey(KeyPress key)
        {
            // A key that is still held from the game must not close the message.
            if (key is not { Key: Key.Enter or Key.Escape, Repeated: false }) return false;
            close();
            return true;
        }
    }
}
