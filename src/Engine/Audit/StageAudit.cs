using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Audit;

/// <summary>Checks what a stage currently shows for layout, text and asset problems.</summary>
public static class StageAudit
{
    static readonly SKRect CanvasBounds = SKRect.Inflate(new SKRect(0, 0, Stage.Width, Stage.Height), 1, 1);

    /// <summary>Returns one message for each problem found.</summary>
    public static IReadOnlyList<string> FindProblems(Stage stage)
    {
        stage.UpdateLayout();
        var visible = VisibleNodes(stage.Root).ToList();
        return
        [
            .. visible.OfType<Label>().SelectMany(CheckLabel),
            .. visible.OfType<Element>().SelectMany(CheckBounds),
            .. visible.Where(node => node.Focusable && node.IsInSubtreeOf(stage.InputRoot)).SelectMany(CheckReachable),
            .. AssetProblems.Collect(stage),
        ];
    }

    /// <summary>Reports only texts that are cut off. Unlike the full audit, this is also valid during animations.</summary>
    public static IEnumerable<string> FindTruncatedTexts(Stage stage)
    {
        stage.UpdateLayout();
        return VisibleNodes(stage.Root).OfType<Label>().SelectMany(CheckTruncation);
    }

    static IEnumerable<string> CheckTruncation(Label label) =>
        label.LayoutError is { } problem ? [$"'{label.Text}' {problem} {DescribeLocation(label)}."] : [];

    static IEnumerable<string> CheckLabel(Label label)
    {
        foreach (var problem in CheckTruncation(label)) yield return problem;
        if (!CanvasBounds.Contains(label.StageBounds))
            yield return $"'{label.Text}' runs off the canvas {DescribeLocation(label)}.";
    }

    static IEnumerable<string> CheckBounds(Element element)
    {
        if (element is LayoutGroup { Surface: not null } && !CanvasBounds.Contains(element.StageBounds))
            yield return $"{element} runs off the canvas {DescribeLocation(element)}.";
        var bounds = SKRect.Create(element.X, element.Y, element.Width, element.Height);
        if (element.Parent is LayoutGroup parent && !SKRect.Inflate(parent.ContentBounds, 2, 2).Contains(bounds))
            yield return $"{element}, {DescribeSize(element)}, reaches out of "
                + $"{parent}, {DescribeSize(parent)} {DescribeLocation(element)}.";
    }

    static IEnumerable<string> CheckReachable(Node node)
    {
        var center = node.StageCenter;
        if (!CanvasBounds.Contains(center))
        {
            yield return $"{node} can't be touched: it lies off the canvas {DescribeLocation(node)}.";
            yield break;
        }
        if (!ContainsCenter()) yield break;
        var hit = node.Stage.Root.HitTest(center);
        // A board may handle the clicks on its parts itself.
        var isHandledByBoard = !node.Touchable && hit != null && node.IsInSubtreeOf(hit);
        if (!isHandledByBoard && hit?.IsInSubtreeOf(node) != true)
            yield return $"{node} can't be touched: {hit} lies on it {DescribeLocation(node)}.";

        // A puzzle piece may have a gap there, or a corner.
        bool ContainsCenter() => new SKPoint[] { new(-2, -2), new(2, -2), new(-2, 2), new(2, 2) }
            .All(offset => node.Contains(node.FromStage(center + offset)));
    }

    internal static string DescribeLocation(Node node)
    {
        var bounds = node.StageBounds;
        var path = string.Join(" › ", NotableAncestors(node).Reverse().Select(ancestor => ancestor.ToString()));
        return $"(at {bounds.Left:0}, {bounds.Top:0}, in {path})";
    }

    static string DescribeSize(Node node) => $"{node.Width:0} × {node.Height:0}";

    /// <summary>The ancestors that help to identify a node. Generic interface elements such as rows are left out.</summary>
    static IEnumerable<Node> NotableAncestors(Node node)
    {
        for (var ancestor = node.Parent; ancestor?.Parent != null; ancestor = ancestor.Parent)
            if (ancestor.GetType().Namespace != typeof(Element).Namespace || ancestor is Sheet) yield return ancestor;
    }

    /// <summary>The nodes of a subtree that are visible and not even partly clipped by an ancestor.</summary>
    internal static IEnumerable<Node> VisibleNodes(Node node, SKRect? clip = null)
    {
        if (!node.Visible || node.Opacity < .05f) yield break;
        var insideClip = clip is not { } clipBounds || SKRect.Inflate(clipBounds, 1, 1).Contains(node.StageBounds);
        if (insideClip) yield return node;
        if (node.ClipsChildren) clip = SKRect.Intersect(node.StageBounds, clip ?? node.StageBounds);
        foreach (var child in node)
            foreach (var descendant in VisibleNodes(child, clip))
                yield return descendant;
    }
}
