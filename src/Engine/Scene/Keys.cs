namespace LanternStreet.Engine.Scene;

/// <summary>The keys that the game listens to.</summary>
public enum Key
{
    Other, Enter, Escape, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, S, V, W, X, Y, Z, F11,

    /// <summary>Digit keys, on the top row or the numeric keypad.</summary>
    One, Two, Three, Four, Five, Six, Seven, Eight, Nine,
}

/// <summary>A key-down event with its modifiers. Command is Ctrl, or the Command key on a Mac.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Command = false, bool Repeated = false);

/// <summary>A node that receives text input. The window places the input method's candidate list at its caret.</summary>
public interface ITextTarget
{
    /// <summary>The caret's rectangle in the node's local coordinates.</summary>
    SKRect Caret { get; }

    /// <summary>Inserts typed text.</summary>
    void Type(string text);

    /// <summary>Shows text that an input method is still composing. It is not yet part of the field's value.</summary>
    void Compose(string text, int caret);
}

/// <summary>An in-memory clipboard. The window replaces it with the system clipboard.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
