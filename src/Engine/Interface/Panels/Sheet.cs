namespace LanternStreet.Engine.Interface;

/// <summary>
/// The base class of modal panels. <see cref="Add"/> adds to the <see cref="Body"/>; a subclass builds the header, body and
/// footer with <see cref="AddSection"/>.
/// </summary>
public abstract class Sheet : Column, IToastArea
{
    const int MaxPrepareFrames = 4;
    const float OpeningRise = 36;

    /// <summary>The close button, or null if the sheet has none. Escape presses it.</summary>
    protected internal Pressable? CloseButton { get; private set; }

    protected Column Body { get; } = new(Gap.Block) { Padding = Gap.Edge };

    /// <summary>
    /// Whether the player can close the sheet. False hides the close button, and Escape presses the <see cref="EscapeButton"/>.
    /// </summary>
    public bool Closable
    {
        get;
        set
        {
            field = value;
            if (CloseButton != null) CloseButton.Visible = value;
        }
    } = true;

    /// <summary>The only way on from a sheet that is not <see cref="Closable"/>, or null if there is something to decide.</summary>
    protected Button? EscapeButton { get; set; }

    /// <summary>How much the screen behind the sheet is dimmed, from 0 to 1.</summary>
    public float BackdropDimming { get; init; } = 1;

    /// <summary>Whether a press beside the sheet closes it. For sheets that are only read.</summary>
    public bool ClosesOutside { get; init; }

    /// <inheritdoc/>
    /// <remarks>For sheets that leave no room beside them.</remarks>
    public virtual SKRect? ToastArea => null;

    /// <summary>Called once when the sheet closes, for any reason.</summary>
    public Action? Closed { get; set; }

    protected Sheet()
    {
        Touchable = true;
        Surface = Surfaces.Sheet;
        Body.Grow = 1;
        // Cached as a bitmap, with enough margin for the shadow.
        BitmapCacheMargin = 80;
    }

    public sealed override void Add(Node? child) => Body.Add(child);
    public sealed override void Clear() => Body.Clear();

    /// <summary>Adds a header, the <see cref="Body"/> or a footer to the sheet itself.</summary>
    protected void AddSection(Node section) => base.Add(section);

    /// <summary>
    /// Makes a button the close button and returns it. It takes the keyboard focus only if there is nothing else, because Escape does the same.
    /// </summary>
    protected T AsCloseButton<T>(T button) where T : Pressable
    {
        CloseButton = button;
        button.Pressed = Close;
        button.Focusable = false;
        return button;
    }

    public virtual void Open(Stage stage) =>
        stage.Popups.Open(this, () => Closed?.Invoke(), darkness: BackdropDimming, closesOutside: ClosesOutside);

    public void Close()
    {
        if (OnStage) Stage.Popups.Close(this);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        // Renders the cached bitmap before the sheet appears, so that no frame stalls on it.
        PrepareCaches(MaxPrepareFrames).Then(AnimateOpening);
    }

    /// <summary>Plays the opening animation. The default fades in and rises: a scaled bitmap would be slow to paint.</summary>
    protected virtual void AnimateOpening()
    {
        Animate(.26f, progress => VisualOffset = new VisualOffset(Y: OpeningRise * (1 - progress)), Ease.OutBack).Unscaled();
        FadeTo(1, .12f).Unscaled();
    }

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (Closable) (CloseButton?.Pressed ?? Close)();
        else if (EscapeButton is { Disabled: false, Visible: true }) EscapeButton.Pressed?.Invoke();
        else return false;
        return true;
    }
}
