namespace LanternStreet.Engine.Scene;

/// <summary>The keys that the game listens to.</summary>
public enum Key
{
    Other, Enter, Escape, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, S, V, W, X, Y, Z, F1, F11, F12,

    /// <summary>The figures, above the letters or beside them.</summary>
    One, Two, Three, Four,
}

/// <summary>A key going down, with what was held beside it. Command is Ctrl, or the Command key on a Mac.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Command = false, bool Repeated = false);

/// <summary>A node that text can be typed into. The window places the input method's list at its caret.</summary>
public interface ITextTarget
{
    /// <summary>The caret, in the node's own coordinates.</summary>
    SkiaSharp.SKRect Caret { get; }

    void Type(string text);

    /// <summary>Text that an input method is still putting together: shown in the field, not yet part of it.</summary>
    void Compose(string text, int caret);
}

/// <summary>Cut, copied and pasted text. The window replaces it with the system's own.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
