namespace LanternStreet.Engine.Interface;

/// <summary>What happens to a line of text while somebody types: caret, selection, undo. Draws nothing.</summary>
public sealed class TextEditor(string text = "")
{
    readonly Stack<(string Text, int Caret)> undone = new(), done = new();

    public string Text { get; private set; } = text;
    public int Caret { get; private set; } = text.Length;

    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; } = text.Length;

    public int MostCharacters { get; set; } = int.MaxValue;

    /// <summary>Characters that are not welcome, such as letters in a sum, are left out.</summary>
    public Func<char, bool> Accepts { get; set; } = sign => !char.IsControl(sign);

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    /// <summary>Puts text in the place of the selection, as much of it as there is room for.</summary>
    public void Type(string typed)
    {
        typed = string.Concat(typed.Where(Accepts));
        var room = MostCharacters - (Text.Length - Selected.Length);
        if (typed.Length > room) typed = typed[..WholeCharacters(typed, Math.Max(0, room))];
        if (typed == "" && Selected == "") return;
        Change(Text[..Start] + typed + Text[End..], Start + typed.Length);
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

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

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
    }

    void Change(string text, int caret)
    {
        if (text != Text)
        {
            done.Push((Text, Caret));
            undone.Clear();
        }
        Text = text;
        Caret = Anchor = caret;
    }

    int Step(int way, bool word)
    {
        var at = Caret;
        do at = WholeCharacters(Text, Math.Clamp(at + way, 0, Text.Length), way);
        while (word && at > 0 && at < Text.Length && char.IsLetterOrDigit(Text[at]) && char.IsLetterOrDigit(Text[at - 1]));
        return at;
    }

    /// <summary>Some characters take two places in a string; the caret never stands between them.</summary>
    static int WholeCharacters(string text, int at, int way = -1) =>
        at > 0 && at < text.Length && char.IsSurrogatePair(text[at - 1], text[at]) ? at + way : at;
}
