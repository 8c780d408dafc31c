namespace LanternStreet.Engine.Interface;

/// <summary>A line to write in, in any language, with whatever input method the player uses.</summary>
public sealed class TextField : Element, ITextTarget
{
    const float Inset = 16;
    const float Usual = 21;
    const float UsualHeight = 54;

    readonly TextEditor editor;
    string composed = "";
    int composedCaret;
    float scroll, sinceTouch;
    double lastPress = -1;

    /// <summary>How its letters are set; the field is as high as they need.</summary>
    public TextStyle Style
    {
        get;
        set => Reset(ref field, value with { Plain = true });
    } = new(Usual, Plain: true);

    /// <summary>Shown while the field is empty.</summary>
    public string Hint { get; set => Set(ref field, value); } = "";

    /// <summary>Called after every change the player makes.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Called when the player is done: after Enter, or a touch elsewhere.</summary>
    public Action<string>? Finished { get; set; }

    /// <summary>What Enter does, where it is more than going on to the next field.</summary>
    public Action? Confirmed { get; set; }

    public string Text
    {
        get => editor.Text;
        set
        {
            if (value == editor.Text) return;
            editor.Replace(value);
            Scroll();
            Redraw();
        }
    }

    /// <param name="text">What stands in it.</param>
    /// <param name="room">How many characters fit in.</param>
    /// <param name="weigh">How much room each of them takes, where it is not always 1.</param>
    /// <param name="accepts">Which characters are welcome: all, unless said otherwise.</param>
    public TextField(string text = "", int room = int.MaxValue, Func<char, int>? weigh = null, Func<char, bool>? accepts = null)
    {
        editor = new TextEditor(text) { Room = room };
        if (weigh != null) editor.Weigh = weigh;
        if (accepts != null) editor.Accepts = accepts;
        Touchable = Focusable = true;
        MinWidth = 168;
    }

    public SKRect Caret => SKRect.Create(XOf(editor.Caret + composedCaret), 8, 2, Height - 16);

    public void Type(string text)
    {
        composed = "";
        composedCaret = 0;
        Edit(() => editor.Type(text));
    }

    public void Compose(string text, int caret)
    {
        if (text != "" && editor.Selected != "") Edit(() => editor.Type(""));
        composed = text;
        composedCaret = caret;
        Touched();
    }

    protected override SKSize Measure(float width) => new(Math.Min(width, 360), MathF.Round(UsualHeight * Style.Size / Usual));

    protected internal override bool KeepsDrag => true;

    protected internal override void OnPress(Touch touch)
    {
        Stage.MoveFocus(this);
        // The input method still holds the word that belongs at the present place.
        if (composed != "") return;
        var again = Stage.Time - lastPress < .35;
        lastPress = Stage.Time;
        if (again) editor.SelectWord(PlaceAt(touch.X));
        else editor.MoveTo(PlaceAt(touch.X));
        Touched();
    }

    protected internal override void OnDrag(Touch touch)
    {
        editor.MoveTo(PlaceAt(touch.X), select: true);
        Touched();
    }

    protected internal override void OnFocus(bool focused)
    {
        if (!focused)
        {
            composed = "";
            composedCaret = 0;
            Finished?.Invoke(Text);
        }
        Touched();
    }

    protected internal override bool OnKey(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.Enter when Confirmed != null:
                if (!key.Repeated) Confirmed();
                return true;
            case Key.Enter:
                Stage.FocusNext(1);
                if (Focused) Stage.MoveFocus(null);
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
                return key.Command && Command(key);
        }
        Touched();
        return true;
    }

    bool Command(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.A:
                editor.SelectAll();
                Touched();
                return true;
            case Key.C or Key.X when editor.Selected != "":
                Stage.Clipboard.Text = editor.Selected;
                if (key.Key == Key.X) Edit(() => editor.Type(""));
                return true;
            case Key.V:
                Edit(() => editor.Type(Stage.Clipboard.Text.ReplaceLineEndings(" ")));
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
        var before = CaretShows;
        sinceTouch += seconds;
        if (before != CaretShows) Redraw();
    }

    bool CaretShows => Focused && sinceTouch % 1 < .55f;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Focused ? Role.Card : Role.Well, Corner.Picture);
        canvas.Frame(1, 1, Width - 2, Height - 2, Focused ? Role.Main : Role.Line, Corner.Picture - 1, Focused ? 3 : 2);
        canvas.Save();
        canvas.ClipRect(new SKRect(Inset - 2, 0, Width - Inset + 2, Height));
        var shown = Lay(Shown);
        var top = (Height - shown.Height) / 2;
        if (editor.Selected != "")
            canvas.Box(XOf(editor.Start), 11, XOf(editor.End) - XOf(editor.Start), Height - 22, Colors.Rgb(0xffd9cb), 4);
        if (Shown == "") Lay(Hint).Draw(canvas, Inset, top, Role.Soft.Fade(.7f));
        shown.Draw(canvas, Inset - scroll, top, Role.Text);
        if (composed != "")
            canvas.Line(XOf(editor.Caret), Height - 12, XOf(editor.Caret + composed.Length), Height - 12, Role.Main, 2);
        if (CaretShows) canvas.Line(Caret.Left, 13, Caret.Left, Height - 13, Role.Main, 2.5f);
        canvas.Restore();
    }

    string Shown => Text.Insert(editor.Caret, composed);

    Paragraph Lay(string text) => Paragraph.Lay(text, Style, Language);

    float XOf(int place) => Inset - scroll + Lay(Shown).CaretAt(place);

    int PlaceAt(float x)
    {
        var line = Lay(Text);
        var nearest = 0;
        for (var i = 1; i <= Text.Length; i++)
            if (MathF.Abs(Inset - scroll + line.CaretAt(i) - x) < MathF.Abs(Inset - scroll + line.CaretAt(nearest) - x))
                nearest = i;
        return nearest;
    }

    void Edit(Action change)
    {
        var before = Text;
        change();
        Touched();
        if (Text != before) Changed?.Invoke(Text);
    }

    /// <summary>The caret stays in sight, and shows at once.</summary>
    void Touched()
    {
        sinceTouch = 0;
        Scroll();
        Redraw();
    }

    /// <summary>No further than the caret asks for, and never past the end of what is written.</summary>
    void Scroll()
    {
        var room = Width - 2 * Inset;
        // A field can have the focus before it has its place.
        if (!OnStage || room <= 0) return;
        var line = Lay(Shown);
        var caret = editor.Caret + composedCaret;
        scroll = Math.Clamp(scroll, line.CaretAt(caret) - room, line.CaretAt(caret));
        scroll = Math.Clamp(scroll, 0, Math.Max(0, line.CaretAt(Shown.Length) - room));
    }
}
