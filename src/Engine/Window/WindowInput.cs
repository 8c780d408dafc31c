using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Translates SDL events into stage input.</summary>
sealed unsafe class WindowInput
{
    readonly Stage stage;
    readonly SDL_Window* window;
    readonly Action requestClose;
    bool composing;
    bool minimized;

    /// <summary>Set when the system asks for the window to be repainted.</summary>
    public bool NeedsRepaint { get; set; }

    public WindowInput(Stage stage, SDL_Window* window, Action requestClose)
    {
        this.stage = stage;
        this.window = window;
        this.requestClose = requestClose;
        stage.FocusMoved += () =>
        {
            composing = false;
            if (stage.Focus is ITextTarget) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        };
    }

    public void PollEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Handle(e);
        UpdateTextInputArea();
    }

    void Handle(SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                requestClose();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                NeedsRepaint = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                stage.PointerMoved(ToStage(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.PointerPressed(ToStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.PointerReleased(ToStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                stage.WheelTurned(ToStage(e.wheel.mouse_x, e.wheel.mouse_y), e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                composing = false;
                (stage.Focus as ITextTarget)?.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                var text = e.edit.GetText() ?? "";
                composing = text != "";
                var caret = e.edit.start < 0 ? text.Length : Math.Min(e.edit.start, text.Length);
                (stage.Focus as ITextTarget)?.Compose(text, caret);
                break;
            // During composition, keys are handled by the input method.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !composing:
                KeyDown(e.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                stage.KeyReleased(KeyMap.ToKey(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                stage.NotifyWindowFocusLost();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN:
                stage.IsFullScreen = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                stage.IsFullScreen = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                minimized = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED when minimized:
                minimized = false;
                stage.NotifyWindowRestored();
                break;
        }
    }

    void KeyDown(SDL_KeyboardEvent e)
    {
        var key = KeyMap.ToKey(e.key);
        if (key == Key.F11)
        {
            stage.IsFullScreen = !stage.IsFullScreen;
            return;
        }
        var shift = (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        var command = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        stage.KeyPressed(new KeyPress(key, shift, command, e.repeat));
    }

    /// <summary>Tells the input method where the caret is, so that its candidate list opens there.</summary>
    void UpdateTextInputArea()
    {
        if (stage.Focus is not ITextTarget target) return;
        var caret = target.Caret;
        var topLeft = ToWindow(stage.Focus.ToStage(new SKPoint(caret.Left, caret.Top)));
        var bottomRight = ToWindow(stage.Focus.ToStage(new SKPoint(caret.Right, caret.Bottom)));
        var size = bottomRight - topLeft;
        var area = new SDL_Rect { x = (int)topLeft.X, y = (int)topLeft.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(window, &area, 0);
    }

    SKPoint ToStage(float x, float y) => StageToWindow().Invert().MapPoint(x, y);
    SKPoint ToWindow(SKPoint stagePoint) => StageToWindow().MapPoint(stagePoint);

    /// <summary>The transform from stage to window coordinates. On a high-density screen, these are larger than pixels.</summary>
    SKMatrix StageToWindow()
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return Stage.ViewMatrix(new SKSizeI(Math.Max(width, 1), Math.Max(height, 1)));
    }
}
