using System.Globalization;

namespace LanternStreet.Engine.Interface;

/// <summary>The editing logic of one line of text: caret, selection, undo and redo. Draws nothing.</summary>
public sealed class TextEditor(string text = "")
{
    readonly Stack<(string Text, int Caret)> undoStack = new();
    readonly Stack<(string Text, int Caret)> redoStack = new();

    /// <summary>The caret index after the last typed text, or -1 after any other edit.</summary>
    int lastTypedEnd = -1;

    public string Text { get; private set; } = text;
    public int Caret { get; private set; } = text.Length;

    /// <summary>The other end of the selection. Equals <see cref="Caret"/> when nothing is selected.</summary>
    public int Anchor { get; private set; } = text.Length;

    /// <summary>The maximum length of the text, counted with <see cref="LengthOfChar"/>.</summary>
    public int MaxLength { get; set; } = int.MaxValue;

    /// <summary>How much a character adds to the length, for example 2 for a Chinese character.</summary>
    public Func<char, int> LengthOfChar { get; set; } = _ => 1;

    /// <summary>The input filter. Typed characters for which it returns false are dropped.</summary>
    public Func<char, bool> Accepts { get; set; } = character => !char.IsControl(character);

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public string SelectedText => Text[SelectionStart..SelectionEnd];

    /// <summary>
    /// Replaces the selection with the typed text, truncated to the maximum length. Returns whether all of it was accepted.
    /// </summary>
    public bool Type(string typed)
    {
        var accepted = string.Concat(typed.Where(Accepts));
        var keptLength = Text.Remove(SelectionStart, SelectionEnd - SelectionStart).Sum(LengthOfChar);
        var fitting = Truncate(accepted, MaxLength - keptLength);
        var isComplete = fitting == typed;
        typed = fitting;
        if (typed == "" && SelectedText == "") return isComplete;
        // Consecutive letters form one undo step. A space starts a new step.
        var mergeUndo = SelectedText == "" && Caret == lastTypedEnd && !string.IsNullOrWhiteSpace(typed);
        ApplyEdit(Text[..SelectionStart] + typed + Text[SelectionEnd..], SelectionStart + typed.Length, mergeUndo);
        lastTypedEnd = Caret;
        return isComplete;
    }

    public void Replace(string text) => ApplyEdit(text, text.Length);

    /// <summary>
    /// Deletes the selection. Without one, deletes the character or word before (direction -1) or after (1) the caret.
    /// </summary>
    public void Delete(int direction, bool word = false)
    {
        if (SelectedText == "") Anchor = NextStop(direction, word);
        if (SelectedText != "") ApplyEdit(Text[..SelectionStart] + Text[SelectionEnd..], SelectionStart);
    }

    /// <summary>Moves the caret one character or word to the left (direction -1) or right (1).</summary>
    public void Move(int direction, bool word = false, bool select = false)
    {
        // Without Shift, an arrow key collapses the selection to the end that it points to.
        if (!select && SelectedText != "" && !word) MoveTo(direction < 0 ? SelectionStart : SelectionEnd);
        else MoveTo(NextStop(direction, word), select);
    }

    public void MoveTo(int index, bool select = false)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!select) Anchor = Caret;
    }

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    public void SelectWord(int index)
    {
        MoveTo(index);
        Anchor = NextStop(-1, word: true);
        Caret = NextStop(1, word: true);
    }

    public void Undo() => RestoreState(undoStack, redoStack);
    public void Redo() => RestoreState(redoStack, undoStack);

    void RestoreState(Stack<(string, int)> from, Stack<(string, int)> to)
    {
        if (!from.TryPop(out var state)) return;
        to.Push((Text, Caret));
        (Text, Caret) = state;
        Anchor = Caret;
        lastTypedEnd = -1;
    }

    void ApplyEdit(string text, int caret, bool mergeUndo = false)
    {
        if (text != Text && !mergeUndo)
        {
            undoStack.Push((Text, Caret));
            redoStack.Clear();
        }
        Text = text;
        Caret = caret;
        Anchor = caret;
        lastTypedEnd = -1;
    }

    /// <summary>The index one character or one word away from the caret.</summary>
    int NextStop(int direction, bool word)
    {
        var index = Caret;
        do index = direction < 0 ? PreviousBoundary(index) : NextBoundary(index);
        while (word && IsInsideWord(index));
        return index;
    }

    bool IsInsideWord(int index) =>
        index > 0 && index < Text.Length && char.IsLetterOrDigit(Text[index]) && char.IsLetterOrDigit(Text[index - 1]);

    // One visible character (a grapheme cluster) can be several chars long. The caret never stops inside one.
    int NextBoundary(int index) => index + StringInfo.GetNextTextElementLength(Text, Math.Min(index, Text.Length));

    int PreviousBoundary(int index)
    {
        var start = 0;
        for (var next = NextBoundary(0); next < index; next = NextBoundary(next)) start = next;
        return start;
    }

    string Truncate(string typed, int freeLength)
    {
        var end = 0;
        while (end < typed.Length)
        {
            var length = StringInfo.GetNextTextElementLength(typed, end);
            freeLength -= typed.Substring(end, length).Sum(LengthOfChar);
            if (freeLength < 0) break;
            end += length;
        }
        return typed[..end];
    }
}
