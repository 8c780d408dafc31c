namespace LanternStreet.Engine.Scene;

/// <summary>What lies on top of the screen: panels, questions, menus. Only the uppermost can be worked.</summary>
public sealed class PopupStack : Node
{
    readonly List<Veil> veils = [];

    public Node? Top => veils.Count == 0 ? null : veils[^1].Content;

    /// <summary>
    /// Opens a node on top. A <paramref name="light"/> one, such as a menu, neither darkens what is behind it
    /// nor needs an answer: a touch beside it closes it. <paramref name="darkness"/> says how dark the rest gets behind others.
    /// </summary>
    public T Open<T>(T content, Action? closed = null, bool light = false, float darkness = 1) where T : Node
    {
        var veil = new Veil(this, content, closed, light, Stage.Focus) { Width = Width, Height = Height };
        veils.Add(veil);
        Stage.MoveFocus(null);
        Add(veil);
        if (!light) veil.Animate(.2f, at => veil.Darkness = at * darkness).Unscaled();
        return content;
    }

    /// <summary>Closes a node and whatever was opened above it, the uppermost first.</summary>
    public void Close(Node content)
    {
        var from = veils.FindIndex(veil => veil.Content == content);
        for (var i = veils.Count - 1; from >= 0 && i >= from && i < veils.Count; i--)
        {
            var veil = veils[i];
            veils.RemoveAt(i);
            veil.Remove();
            veil.Clear();
            if (veil.FocusBefore is { OnStage: true } before) Stage.MoveFocus(before);
            veil.Closed?.Invoke();
        }
    }

    public void CloseAll()
    {
        if (veils.Count > 0) Close(veils[0].Content);
    }

    /// <summary>A press beside an open menu closes it, and does nothing else.</summary>
    internal bool ClosesFor(Node? pressed)
    {
        if (veils.Count == 0 || !veils[^1].Light || pressed != null && pressed.IsBelow(veils[^1].Content)) return false;
        Close(veils[^1].Content);
        return true;
    }

    /// <summary>Lies between an open node, which it holds, and all that waits below.</summary>
    sealed class Veil : Node
    {
        readonly PopupStack stack;

        public Node Content { get; }
        public Action? Closed { get; }
        public bool Light { get; }
        public Node? FocusBefore { get; }
        public float Darkness { get; set => Set(ref field, value); }

        public Veil(PopupStack stack, Node content, Action? closed, bool light, Node? focusBefore)
        {
            this.stack = stack;
            Content = content;
            Closed = closed;
            Light = light;
            FocusBefore = focusBefore;
            Touchable = true;
            Add(content);
        }

        // A panel that removes itself is closed like any other: nothing may stay dark and locked behind it.
        protected override void ChildrenChanged()
        {
            base.ChildrenChanged();
            if (OnStage && Content.Parent != this) stack.Close(Content);
        }

        protected override void Draw(SKCanvas canvas)
        {
            if (!Light) canvas.Box(0, 0, Width, Height, new SKColor(0x12, 0x0c, 0x2c, (byte)(150 * Darkness)));
        }
    }
}
