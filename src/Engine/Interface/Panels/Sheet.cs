namespace LanternStreet.Engine.Interface;

/// <summary>
/// A sheet that opens above the screen and closes again. What is added to it goes into its body;
/// the kinds of panel put their own head and frame around that.
/// </summary>
public abstract class Sheet : Column
{
    const int LongestWait = 4;

    /// <summary>The button that closes it, if it has one.</summary>
    protected Pressable? CloseButton { get; private set; }

    protected Column Body { get; } = new(Gap.Block) { Padding = Gap.Edge };

    /// <summary>Closes with the Escape key and its own close button, which is not there otherwise.</summary>
    public bool Closable
    {
        get;
        set
        {
            field = value;
            if (CloseButton != null) CloseButton.Visible = value;
        }
    } = true;

    /// <summary>How dark it gets behind it, from 0 to 1. What has to be read meanwhile stays in the light.</summary>
    protected float Darkness { get; init; } = 1;

    /// <summary>Called once, however it is closed.</summary>
    public Action? Closed { get; set; }

    protected Sheet()
    {
        Touchable = true;
        Surface = Surfaces.Sheet;
        Body.Grow = 1;
        // Wide enough for the shadow.
        Frozen = 80;
    }

    public sealed override void Add(Node? child) => Body.Add(child);
    public sealed override void Clear() => Body.Clear();

    /// <summary>Adds to the panel itself: its head, its body, its foot.</summary>
    protected void AddPart(Node part) => base.Add(part);

    /// <summary>
    /// Makes a button the one that closes the panel. The keyboard does not stop at it, since it has the Escape key.
    /// </summary>
    protected T Closer<T>(T button) where T : Pressable
    {
        CloseButton = button;
        button.Pressed = Close;
        button.Focusable = false;
        return button;
    }

    public virtual void Open(Stage stage) => stage.Popups.Open(this, () => Closed?.Invoke(), darkness: Darkness);

    public void Close()
    {
        if (OnStage) Stage.Popups.Close(this);
    }

    protected override void Entered()
    {
        base.Entered();
        Opacity = 0;
        // No frame has to wait for all of its texts.
        Prepare(LongestWait).Then(Arrive);
    }

    /// <summary>How it comes in: rising a little out of the screen, unless it says otherwise.</summary>
    protected virtual void Arrive()
    {
        Scale = .94f;
        ScaleTo(1, .28f, Ease.OutBack).Unscaled();
        FadeTo(1, .16f).Unscaled();
    }

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || !Closable) return false;
        Close();
        return true;
    }
}
