namespace LanternStreet.Engine.Interface;

/// <summary>A single-line text input. Supports input methods (IME), selection, the clipboard and undo.</summary>
public sealed class TextField : Element, ITextTarget
{
    const float SidePadding = 16;
    const float DefaultFontSize = 24;
    const float DefaultHeight = 54;
    const double DoubleClickSeconds = .35;

    readonly TextEditor editor;

    /// <summary>
    /// The text that the input method is still composing. It is shown at the caret but is not part of <see cref="Text"/>.
    /// </summary>
    string composition = "";
    int compositionCaret;
    float scrollX;
    float blinkSeconds;
    double lastPressTime = -1;
    bool selectsAllOnRelease;

    /// <summary>The text style. The height of the field follows the font size.</summary>
    public TextStyle Style
    {
        get;
        set => SetAndRelayout(ref field, value with { Plain = true });
    } = new(DefaultFontSize, Plain: true);

    /// <summary>Shown while the field is empty.</summary>
    public string Placeholder { get; set => SetAndRedraw(ref field, value); } = "";

    /// <summary>Whether the field selects its text when it gets the focus, so that the next character replaces all of it.</summary>
    public bool SelectsAllOnFocus { get; init; }

    /// <summary>Called after every change the player makes.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Called when the field loses the focus, for example after Enter or a click elsewhere.</summary>
    public Action<string>? EditingEnded { get; set; }

    /// <summary>Called on Enter. If it is null, Enter moves the focus to the next control.</summary>
    public Action? Submitted { get; set; }

    public string Text
    {
        get => editor.Text;
        set
        {
            if (value == editor.Text) return;
            editor.Replace(value);
            ScrollToCaret();
            Redraw();
        }
    }

    /// <param name="text">The initial text.</param>
    /// <param name="room">The maximum length.</param>
    /// <param name="weigh">How much a character adds to the length. The default is 1.</param>
    /// <param name="accepts">The input filter. The default accepts everything except control characters.</param>
    public TextField(string text = "", int room = int.MaxValue, Func<char, int>? weigh = null, Func<char, bool>? accepts = null)
    {
        editor = new TextEditor(text) { MaxLength = room };
        if (weigh != null) editor.LengthOfChar = weigh;
        if (accepts != null) editor.Accepts = accepts;
        Touchable = true;
        AllowsRapidPresses = true;
        Focusable = true;
        MinWidth = 168;
    }

    public SKRect Caret => SKRect.Create(XOf(editor.Caret + compositionCaret), 8, 2, Height - 16);

    /// <summary>Shows a text that a button has proposed. What the player types next replaces it.</summary>
    public void Suggest(string text)
    {
        Text = text;
        // A click has taken the focus from the field. The keyboard keeps it on the button, so that Enter proposes the next text.
        if (Stage.Focus == null) Stage.MoveFocus(this);
        editor.SelectAll();
        RevealCaret();
    }

    /// <summary>Shakes, and lets the player correct the text at once.</summary>
    public void Refuse()
    {
        Shake();
        Stage.MoveFocus(this);
    }

    public void Type(string text)
    {
        composition = "";
        compositionCaret = 0;
        TypeOrShake(text);
    }

    public void Compose(string text, int caret)
    {
        if (text != "" && editor.SelectedText != "") Edit(() => editor.Type(""));
        composition = text;
        compositionCaret = caret;
        RevealCaret();
    }

    protected override SKSize Measure(float width) =>
        new(Math.Min(width, 360), MathF.Round(DefaultHeight * Style.Size / DefaultFontSize));

    protected internal override bool CapturesDrag => true;

    protected internal override void OnPress(Touch touch)
    {
        selectsAllOnRelease = SelectsAllOnFocus && !Focused;
        Stage.MoveFocus(this);
        // The caret must not move while the input method is composing text at its position.
        if (composition != "") return;
        var isDoubleClick = Stage.Time - lastPressTime < DoubleClickSeconds;
        lastPressTime = Stage.Time;
        if (isDoubleClick) editor.SelectWord(IndexAt(touch.X));
        else editor.MoveTo(IndexAt(touch.X));
        RevealCaret();
    }

    protected internal override void OnDrag(Touch touch)
    {
        editor.MoveTo(IndexAt(touch.X), select: true);
        RevealCaret();
    }

    protected internal override void OnRelease(Touch touch)
    {
        // Not on the press, from which a drag selects a part of the text.
        if (!selectsAllOnRelease || editor.SelectedText != "") return;
        editor.SelectAll();
        RevealCaret();
    }

    protected internal override void OnFocus(bool focused)
    {
        if (focused && SelectsAllOnFocus) editor.SelectAll();
        if (!focused)
        {
            composition = "";
            compositionCaret = 0;
            EditingEnded?.Invoke(Text);
        }
        RevealCaret();
    }

    protected internal override bool OnKey(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.Enter when Submitted != null:
                if (!key.Repeated) Submitted();
                return true;
            case Key.Enter:
                Stage.FocusNext(1);
                if (Focused) Stage.MoveFocus(null);
                if (Stage.Focus is { HasPrice: true } next)
                {
                    // A second Enter would spend something.
                    Stage.MoveFocus(null);
                    Stage.LeadTabTo(next);
                }
                return true;
            case Key.Escape:
                Stage.MoveFocus(null);
                return true;
            case Key.Backspace:
                Edit(() => editor.Delete(-1, key.Command));
                return true;
            case Key.Delete:
                Edit(() => editor.Delete(1, key.Command));
                return true;
            case Key.Left or Key.Right:
                editor.Move(key.Key == Key.Left ? -1 : 1, key.Command, key.Shift);
                break;
            case Key.Home or Key.End:
                editor.MoveTo(key.Key == Key.Home ? 0 : Text.Length, key.Shift);
                break;
            default:
                return key.Command && HandleShortcut(key);
        }
        RevealCaret();
        return true;
    }

    bool HandleShortcut(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.A:
                editor.SelectAll();
                RevealCaret();
                return true;
            case Key.C or Key.X when editor.SelectedText != "":
                Stage.Clipboard.Text = editor.SelectedText;
                if (key.Key == Key.X) Edit(() => editor.Type(""));
                return true;
            case Key.V:
                TypeOrShake(Stage.Clipboard.Text.ReplaceLineEndings(" "));
                return true;
            case Key.Z:
                Edit(key.Shift ? editor.Redo : editor.Undo);
                return true;
            case Key.Y:
                Edit(editor.Redo);
                return true;
            default:
                return false;
        }
    }

    protected override void Update(float seconds)
    {
        if (!Focused) return;
        var before = IsCaretVisible;
        blinkSeconds += seconds;
        if (before != IsCaretVisible) Redraw();
    }

    bool IsCaretVisible => Focused && blinkSeconds % 1 < .55f;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Focused ? Theme.Card : Theme.Well, Corner.Picture);
        canvas.Frame(1, 1, Width - 2, Height - 2, Focused ? Theme.Main : Theme.Line, Corner.Picture - 1, Focused ? 3 : 2);
        canvas.Save();
        canvas.ClipRect(new SKRect(SidePadding - 2, 0, Width - SidePadding + 2, Height));
        var line = LayOut(DisplayText);
        var top = (Height - line.Height) / 2;
        if (Focused && editor.SelectedText != "")
        {
            var selectionLeft = XOf(editor.SelectionStart);
            canvas.Box(selectionLeft, 11, XOf(editor.SelectionEnd) - selectionLeft, Height - 22, Colors.Rgb(0xffd9cb), 4);
        }
        if (DisplayText == "") LayOut(Placeholder).Draw(canvas, SidePadding, top, Theme.Soft);
        line.Draw(canvas, SidePadding - scrollX, top, Theme.Text);
        if (composition != "")
            canvas.Line(XOf(editor.Caret), Height - 12, XOf(editor.Caret + composition.Length), Height - 12, Theme.Main, 2);
        if (IsCaretVisible) canvas.Line(Caret.Left, 13, Caret.Left, Height - 13, Theme.Main, 2.5f);
        canvas.Restore();
    }

    string DisplayText => Text.Insert(editor.Caret, composition);

    Paragraph LayOut(string text) => Paragraph.Layout(text, Style, Language);

    float XOf(int index) => SidePadding - scrollX + LayOut(DisplayText).CaretAt(index);

    int IndexAt(float x)
    {
        var line = LayOut(Text);
        var nearest = 0;
        for (var i = 1; i <= Text.Length; i++)
            if (DistanceTo(i) < DistanceTo(nearest)) nearest = i;
        return nearest;

        float DistanceTo(int index) => MathF.Abs(SidePadding - scrollX + line.CaretAt(index) - x);
    }

    /// <summary>Types a text, and shakes if the field does not accept all of it.</summary>
    void TypeOrShake(string text)
    {
        var isComplete = true;
        Edit(() => isComplete = editor.Type(text));
        if (!isComplete) Shake();
    }

    void Edit(Action change)
    {
        var before = Text;
        change();
        RevealCaret();
        if (Text != before) Changed?.Invoke(Text);
    }

    /// <summary>Scrolls the caret into view and restarts its blinking.</summary>
    void RevealCaret()
    {
        blinkSeconds = 0;
        ScrollToCaret();
        Redraw();
    }

    /// <summary>Scrolls as little as is needed to show the caret, and never past the end of the text.</summary>
    void ScrollToCaret()
    {
        var innerWidth = Width - 2 * SidePadding;
        // A field can get the focus before its first layout.
        if (!OnStage || innerWidth <= 0) return;
        var line = LayOut(DisplayText);
        var caret = editor.Caret + compositionCaret;
        scrollX = Math.Clamp(scrollX, line.CaretAt(caret) - innerWidth, line.CaretAt(caret));
        scrollX = Math.Clamp(scrollX, 0, Math.Max(0, line.CaretAt(DisplayText.Length) - innerWidth));
    }
}
