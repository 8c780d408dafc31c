using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Carries what the player does in a window to the stage.</summary>
sealed unsafe class WindowInput
{
    readonly Stage stage;
    readonly SDL_Window* window;
    bool composing, away;

    public bool Closed { get; private set; }

    /// <summary>The system has forgotten the window's picture.</summary>
    public bool PictureLost { get; set; }

    public WindowInput(Stage stage, SDL_Window* window)
    {
        this.stage = stage;
        this.window = window;
        stage.FocusMoved += () =>
        {
            composing = false;
            if (stage.Focus is ITextTarget) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        };
    }

    public void Take()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Take(e);
        PlaceCandidates();
    }

    void Take(SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Closed = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                PictureLost = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                stage.PointerMoved(OnStage(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.PointerPressed(OnStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.PointerReleased(OnStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                stage.WheelTurned(OnStage(e.wheel.mouse_x, e.wheel.mouse_y), e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                composing = false;
                (stage.Focus as ITextTarget)?.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                var text = e.edit.GetText() ?? "";
                composing = text != "";
                (stage.Focus as ITextTarget)?.Compose(text, e.edit.start < 0 ? text.Length : Math.Min(e.edit.start, text.Length));
                break;
            // While a word is being composed its keys belong to the input method.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !composing:
                KeyDown(e.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                stage.KeyReleased(Keyboard.Read(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                stage.ReleaseKeys();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                away = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED when away:
                away = false;
                stage.ComeBack();
                break;
        }
    }

    void KeyDown(SDL_KeyboardEvent e)
    {
        var key = Keyboard.Read(e.key);
        if (key == Key.F11)
        {
            SDL_SetWindowFullscreen(window, !SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
            return;
        }
        var command = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI;
        stage.KeyPressed(new KeyPress(key, (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, (e.mod & command) != 0, e.repeat));
    }

    /// <summary>The input method's list opens at the caret.</summary>
    void PlaceCandidates()
    {
        if (stage.Focus is not ITextTarget target) return;
        var caret = target.Caret;
        var corner = ToWindow(stage.Focus.ToStage(new SKPoint(caret.Left, caret.Top)));
        var end = ToWindow(stage.Focus.ToStage(new SKPoint(caret.Right, caret.Bottom)));
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)(end.X - corner.X), h = (int)(end.Y - corner.Y) };
        SDL_SetTextInputArea(window, &area, 0);
    }

    SKPoint OnStage(float x, float y) => View().Invert().MapPoint(x, y);
    SKPoint ToWindow(SKPoint onStage) => View().MapPoint(onStage);

    /// <summary>From the stage to the units that the mouse is told in, which are larger than pixels on a dense screen.</summary>
    SKMatrix View()
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return Stage.View(new SKSizeI(Math.Max(width, 1), Math.Max(height, 1)));
    }
}
