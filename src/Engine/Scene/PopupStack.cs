using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Scene;

/// <summary>
/// The stack of open panels, dialogs and menus. Only the top one receives input. Between them lie the effects that a later
/// popup covers.
/// </summary>
public sealed class PopupStack : Node
{
    const float DimSeconds = .14f;

    /// <summary>A toast that is older than this when a popup opens has nothing to do with it.</summary>
    const double RelatedToastSeconds = .5;

    readonly List<PopupBackdrop> backdrops = [];

    /// <summary>Raised after a popup has closed and its owner has been told.</summary>
    public event Action PopupClosed = delegate { };

    public Node? Top => backdrops.Count == 0 ? null : backdrops[^1].Content;

    /// <summary>
    /// Opens a popup on top. A <paramref name="light"/> popup, such as a menu, does not dim the background and closes on a
    /// press outside it. For other popups, <paramref name="darkness"/> scales the dimming, and
    /// <paramref name="closesOutside"/> says whether such a press closes them, too.
    /// </summary>
    public T Open<T>(T content, Action? closed = null, bool light = false, float darkness = 1, bool closesOutside = false)
        where T : Node
    {
        var backdrop = new PopupBackdrop(this, content, closed, light, Stage.Focus)
        {
            FocusPlace = Stage.FocusPlace,
            Width = Width,
            Height = Height,
            ClosesOutside = light || closesOutside,
        };
        backdrops.Add(backdrop);
        Stage.MoveFocus(null);
        if (!light) CoverOlderToasts();
        Add(backdrop);
        if (!light) backdrop.Animate(DimSeconds, progress => backdrop.Darkness = progress * darkness).Unscaled();
        UpdateScreenCache();
        return content;
    }

    /// <summary>Closes a popup and all popups above it, the top one first.</summary>
    public void Close(Node content)
    {
        var index = backdrops.FindIndex(backdrop => backdrop.Content == content);
        for (var i = backdrops.Count - 1; index >= 0 && i >= index && i < backdrops.Count; i--)
        {
            var backdrop = backdrops[i];
            backdrops.RemoveAt(i);
            backdrop.Remove();
            backdrop.Clear();
            if (backdrop.Content.CoversStage) Stage.GuardAfterScene();
            UpdateScreenCache();

            // Without a previous focus there is none again. Otherwise, it would go to whatever stands behind the button that has closed the popup.
            Stage.ReturnFocus(backdrop.PreviousFocus, backdrop.FocusPlace);
            backdrop.Closed?.Invoke();
            PopupClosed();
        }
    }

    public void CloseAll()
    {
        if (backdrops.Count > 0) Close(backdrops[0].Content);
    }

    /// <summary>A dimmed screen hardly moves, so it is shown as a bitmap while popups open and move in front of it.</summary>
    void UpdateScreenCache() =>
        Stage.Screen.BitmapCacheMargin = backdrops.Exists(backdrop => !backdrop.IsLight) ? 0 : null;

    /// <summary>The frontmost popup that hides everything behind it, or null.</summary>
    internal Node? FindCover() => Visible
        ? backdrops.FindLast(backdrop => backdrop.Content is { CoversStage: true, Visible: true, Opacity: 1 })?.Content
        : null;

    /// <summary>Whether a node lies behind a popup that dims the screen.</summary>
    public bool Dims(Node node) => FindInFrontOf(node).Any(backdrop => backdrop.Darkness > 0);

    /// <summary>
    /// Adds an effect, such as flying sprites, in front of the popup or the screen that its nodes belong to. Popups in front of
    /// any of them cover it, and so do those that open later.
    /// </summary>
    public T AddEffect<T>(T effect, params Node[] nodes) where T : Node
    {
        var covering = nodes.Select(node => FindInFrontOf(node).FirstOrDefault()).OfType<PopupBackdrop>().ToHashSet();
        var inFront = Children.SkipWhile(child => child is not PopupBackdrop backdrop || !covering.Contains(backdrop)).ToList();
        effect.IsScenery = true;
        Add(effect);
        foreach (var node in inFront) node.BringToFront();
        return effect;
    }

    IEnumerable<PopupBackdrop> FindInFrontOf(Node node) => node.IsInSubtreeOf(Stage.Screen)
        ? backdrops
        : backdrops.SkipWhile(backdrop => !node.IsInSubtreeOf(backdrop)).Skip(1);

    void CoverOlderToasts()
    {
        var older = Stage.Notices.Children.OfType<Toast>().Where(toast => Stage.Time - toast.StageEntryTime > RelatedToastSeconds);
        foreach (var toast in older.ToList()) AddEffect(toast);
    }

    /// <summary>
    /// Closes the top popup if the press was outside it and it allows that. Returns true if that consumed the press.
    /// </summary>
    internal bool CloseOnOutsidePress(Node? pressed)
    {
        if (backdrops is not [.., { ClosesOutside: true } top]) return false;
        if (pressed != null && pressed.IsInSubtreeOf(top.Content)) return false;
        Close(top.Content);
        return true;
    }

    /// <summary>The parent of one popup. It dims everything behind the popup and blocks pointer input to it.</summary>
    sealed class PopupBackdrop : Node
    {
        readonly PopupStack stack;

        public Node Content { get; }
        public Action? Closed { get; }
        public bool IsLight { get; }
        public bool ClosesOutside { get; init; }
        public Node? PreviousFocus { get; }
        public SKPoint? FocusPlace { get; init; }
        public float Darkness { get; set => SetAndRedraw(ref field, value); }

        public PopupBackdrop(PopupStack stack, Node content, Action? closed, bool light, Node? previousFocus)
        {
            this.stack = stack;
            Content = content;
            Closed = closed;
            IsLight = light;
            PreviousFocus = previousFocus;
            Touchable = true;
            Add(content);
        }

        // A popup that removes itself is closed normally, so that its backdrop does not stay and block input.
        protected override void OnChildrenChanged()
        {
            base.OnChildrenChanged();
            if (OnStage && Content.Parent != this) stack.Close(Content);
        }

        protected override void Draw(SKCanvas canvas)
        {
            if (!IsLight) canvas.Box(0, 0, Width, Height, new SKColor(0x12, 0x0c, 0x2c, (byte)(150 * Darkness)));
        }
    }
}
