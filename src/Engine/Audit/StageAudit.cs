using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Audit;

/// <summary>Looks at the picture that a stage shows and says what is wrong with it, a sentence for each fault.</summary>
public static class StageAudit
{
    public static IReadOnlyList<string> Look(Stage stage)
    {
        stage.Settle();
        var shown = Shown(stage.Root).ToList();
        return
        [
            .. shown.OfType<Label>().SelectMany(Texts),
            .. shown.OfType<Element>().SelectMany(Boxes),
            .. shown.Where(node => node.Focusable && node.IsBelow(stage.Foreground)).SelectMany(Targets),
            .. Troubles.Of(stage),
        ];
    }

    /// <summary>Only the texts that are cut off. That can be asked in the middle of any motion.</summary>
    public static IEnumerable<string> CutTexts(Stage stage)
    {
        stage.Settle();
        return Shown(stage.Root).OfType<Label>().SelectMany(Cut);
    }

    static IEnumerable<string> Cut(Label label) =>
        label.Trouble is { } trouble ? [$"'{label.Text}' {trouble} {Where(label)}."] : [];

    static IEnumerable<string> Texts(Label label)
    {
        foreach (var trouble in Cut(label)) yield return trouble;
        if (!Canvas.Contains(label.StageBounds)) yield return $"'{label.Text}' runs off the canvas {Where(label)}.";
    }

    static IEnumerable<string> Boxes(Element element)
    {
        if (element is Group { Surface: not null } && !Canvas.Contains(element.StageBounds))
            yield return $"{element} runs off the canvas {Where(element)}.";
        var box = SKRect.Create(element.X, element.Y, element.Width, element.Height);
        if (element.Parent is Group around && !SKRect.Inflate(around.Inside, 2, 2).Contains(box))
            yield return $"{element}, {Size(element)}, reaches out of {around}, {Size(around)} {Where(element)}.";
    }

    static IEnumerable<string> Targets(Node node)
    {
        var middle = node.StageMiddle;
        if (!Canvas.Contains(middle)) yield return $"{node} can't be touched: it lies off the canvas {Where(node)}.";
        else if (node.Stage.Root.Pick(middle) is not { } hit || !hit.IsBelow(node))
            yield return $"{node} can't be touched: {node.Stage.Root.Pick(middle)} lies on it {Where(node)}.";
    }

    static readonly SKRect Canvas = SKRect.Inflate(new SKRect(0, 0, Stage.Width, Stage.Height), 1, 1);

    static string Where(Node node)
    {
        var box = node.StageBounds;
        var path = string.Join(" › ", Above(node).Reverse().Select(above => above.ToString()));
        return $"(at {box.Left:0}, {box.Top:0}, in {path})";
    }

    static string Size(Node node) => $"{node.Width:0} × {node.Height:0}";

    static IEnumerable<Node> Above(Node node)
    {
        for (var above = node.Parent; above?.Parent != null; above = above.Parent)
            if (above.GetType().Namespace != typeof(Element).Namespace || above is Sheet) yield return above;
    }

    /// <summary>What can be seen whole: not what is hidden, nor what a list or a map has moved out of its window.</summary>
    internal static IEnumerable<Node> Shown(Node node, SKRect? window = null)
    {
        if (!node.Visible || node.Opacity < .05f) yield break;
        if (window is not { } edges || SKRect.Inflate(edges, 1, 1).Contains(node.StageBounds)) yield return node;
        if (node.Clips) window = SKRect.Intersect(node.StageBounds, window ?? node.StageBounds);
        foreach (var child in node)
            foreach (var below in Shown(child, window))
                yield return below;
    }
}
