using LanternStreet.Engine.Drawing;
using SkiaSharp;

namespace LanternStreet.Engine.Scene;

/// <summary>What lies on top of the screen: panels, questions, menus. Only the uppermost can be worked.</summary>
public sealed class PopupStack : Node
{
    sealed record Layer(Node Content, Veil Veil, Action? Closed, bool Light, Node? FocusBefore);

    readonly List<Layer> layers = [];

    public Node? Top => layers.Count == 0 ? null : layers[^1].Content;

    /// <summary>
    /// Opens a node on top. A <paramref name="light"/> one, such as a menu, neither darkens what is behind it
    /// nor needs an answer: a touch beside it closes it.
    /// </summary>
    public T Open<T>(T content, Action? closed = null, bool light = false) where T : Node
    {
        var veil = new Veil(light) { Width = Width, Height = Height };
        layers.Add(new Layer(content, veil, closed, light, Stage.Focus));
        Stage.MoveFocus(null);
        Add(veil);
        Add(content);
        if (!light) veil.Animate(.2f, at => veil.Darkness = at);
        return content;
    }

    /// <summary>Closes a node and whatever was opened above it, the uppermost first.</summary>
    public void Close(Node content)
    {
        var from = layers.FindIndex(layer => layer.Content == content);
        for (var i = layers.Count - 1; from >= 0 && i >= from && i < layers.Count; i--)
        {
            var layer = layers[i];
            layers.RemoveAt(i);
            layer.Content.Remove();
            layer.Veil.Remove();
            if (layer.FocusBefore is { OnStage: true } before) Stage.MoveFocus(before);
            layer.Closed?.Invoke();
        }
    }

    public void CloseAll()
    {
        if (layers.Count > 0) Close(layers[0].Content);
    }

    /// <summary>A press beside an open menu closes it, and does nothing else.</summary>
    internal bool ClosesFor(Node? pressed)
    {
        if (layers.Count == 0 || !layers[^1].Light || pressed != null && pressed.IsBelow(layers[^1].Content)) return false;
        Close(layers[^1].Content);
        return true;
    }

    sealed class Veil : Node
    {
        readonly bool clear;
        public float Darkness { get; set => Set(ref field, value); }

        public Veil(bool clear)
        {
            this.clear = clear;
            Touchable = true;
        }

        protected override void Draw(SKCanvas canvas)
        {
            if (!clear) canvas.Box(0, 0, Width, Height, new SKColor(0x12, 0x0c, 0x2c, (byte)(150 * Darkness)));
        }
    }
}
