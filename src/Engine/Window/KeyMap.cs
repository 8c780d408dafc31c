using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Maps SDL key codes to the engine's keys.</summary>
static class KeyMap
{
    public static Key ToKey(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_B => Key.B,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_D => Key.D,
        SDL_Keycode.SDLK_S => Key.S,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_W => Key.W,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_Z => Key.Z,
        SDL_Keycode.SDLK_1 or SDL_Keycode.SDLK_KP_1 => Key.One,
        SDL_Keycode.SDLK_2 or SDL_Keycode.SDLK_KP_2 => Key.Two,
        SDL_Keycode.SDLK_3 or SDL_Keycode.SDLK_KP_3 => Key.Three,
        SDL_Keycode.SDLK_4 or SDL_Keycode.SDLK_KP_4 => Key.Four,
        SDL_Keycode.SDLK_5 or SDL_Keycode.SDLK_KP_5 => Key.Five,
        SDL_Keycode.SDLK_6 or SDL_Keycode.SDLK_KP_6 => Key.Six,
        SDL_Keycode.SDLK_7 or SDL_Keycode.SDLK_KP_7 => Key.Seven,
        SDL_Keycode.SDLK_8 or SDL_Keycode.SDLK_KP_8 => Key.Eight,
        SDL_Keycode.SDLK_9 or SDL_Keycode.SDLK_KP_9 => Key.Nine,
        SDL_Keycode.SDLK_F11 => Key.F11,
        _ => Key.Other,
    };
}

/// <summary>The operating system's clipboard.</summary>
sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }
}
