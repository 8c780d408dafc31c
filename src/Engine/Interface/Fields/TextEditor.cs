using System.Globalization;

namespace LanternStreet.Engine.Interface;

/// <summary>What happens to a line of text while somebody types: caret, selection, undo. Draws nothing.</summary>
public sealed class TextEditor(string text = "")
{
    readonly Stack<(string Text, int Caret)> undone = new(), done = new();
    int typedUntil = -1;

    public string Text { get; private set; } = text;
    public int Caret { get; private set; } = text.Length;

    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; } = text.Length;

    /// <summary>How much there is room for, as <see cref="Weigh"/> counts.</summary>
    public int Room { get; set; } = int.MaxValue;

    /// <summary>How much room a character takes: where Chinese ones count twice, say so here.</summary>
    public Func<char, int> Weigh { get; set; } = _ => 1;

    /// <summary>Characters that are not welcome, such as letters in a sum, are left out.</summary>
    public Func<char, bool> Accepts { get; set; } = sign => !char.IsControl(sign);

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    /// <summary>Puts text in the place of the selection, as much of it as there is room for.</summary>
    public void Type(string typed)
    {
        typed = FirstThatFit(string.Concat(typed.Where(Accepts)), Room - Text.Remove(Start, End - Start).Sum(Weigh));
        if (typed == "" && Selected == "") return;
        // Letters typed in one go are undone in one go, word by word.
        var goesOn = Selected == "" && Caret == typedUntil && !string.IsNullOrWhiteSpace(typed);
        Change(Text[..Start] + typed + Text[End..], Start + typed.Length, goesOn);
        typedUntil = Caret;
    }

    public void Replace(string text) => Change(text, text.Length);

    /// <summary>Takes away the selection, or else the character before or after the caret.</summary>
    public void Delete(int way, bool word = false)
    {
        if (Selected == "") Anchor = Step(way, word);
        if (Selected != "") Change(Text[..Start] + Text[End..], Start);
    }

    public void Move(int way, bool word = false, bool select = false)
    {
        // Without Shift, an arrow first drops the selection, at the end it points to.
        if (!select && Selected != "" && !word) MoveTo(way < 0 ? Start : End);
        else MoveTo(Step(way, word), select);
    }

    public void MoveTo(int place, bool select = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select) Anchor = Caret;
    }

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    public void SelectWord(int at)
    {
        MoveTo(at);
        Anchor = Step(-1, word: true);
        Caret = Step(1, word: true);
    }

    public void Undo() => Travel(done, undone);
    public void Redo() => Travel(undone, done);

    void Travel(Stack<(string, int)> from, Stack<(string, int)> to)
    {
        if (!from.TryPop(out var moment)) return;
        to.Push((Text, Caret));
        (Text, Caret) = moment;
        Anchor = Caret;
        typedUntil = -1;
    }

    void Change(string text, int caret, bool goesOn = false)
    {
        if (text != Text && !goesOn)
        {
            done.Push((Text, Caret));
            undone.Clear();
        }
        Text = text;
        Caret = Anchor = caret;
        typedUntil = -1;
    }

    int Step(int way, bool word)
    {
        var at = Caret;
        do at = way < 0 ? Before(at) : After(at);
        while (word && at > 0 && at < Text.Length && char.IsLetterOrDigit(Text[at]) && char.IsLetterOrDigit(Text[at - 1]));
        return at;
    }

    // What readers see as one character may take several places in a string; the caret never stands between them.
    int After(int at) => at + StringInfo.GetNextTextElementLength(Text, Math.Min(at, Text.Length));

    int Before(int at)
    {
        var start = 0;
        for (var next = After(0); next < at; next = After(next)) start = next;
        return start;
    }

    string FirstThatFit(string typed, int room)
    {
        var end = 0;
        while (end < typed.Length)
        {
            var length = StringInfo.GetNextTextElementLength(typed, end);
            room -= typed.Substring(end, length).Sum(Weigh);
            if (room < 0) break;
            end += length;
        }
        return typed[..end];
    }
}
