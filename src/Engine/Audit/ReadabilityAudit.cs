using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Audit;

/// <summary>
/// Finds text that is too small, too faint or covered, and controls that are too small. It paints the stage with and without
/// its texts and compares the pixels, so it also sees text that a node draws by itself.
/// </summary>
public static class ReadabilityAudit
{
    const float LargeTextSize = 28;
    const float SizeTolerance = .6f;

    /// <summary>A text counts as covered when more than this share of it is hidden.</summary>
    const float MaxHiddenShare = .04f;

    /// <summary>A text that is hidden more than this lies behind a whole panel, where nobody tries to read it.</summary>
    const float FullyHiddenShare = .97f;

    const int MinPixelsToJudge = 12;

    static readonly SKSizeI PictureSize = new(1280, 720);

    /// <summary>Returns one message for each problem found.</summary>
    public static IReadOnlyList<string> FindProblems(Stage stage)
    {
        // Coins that fly past hide a text only for a moment.
        var flights = stage.Popups.Children.OfType<NodeEffects.SpriteFlight>().ToList();
        foreach (var flight in flights) flight.Visible = false;
        var problems = FindLastingProblems(stage);
        foreach (var flight in flights) flight.Visible = true;
        return problems;
    }

    static IReadOnlyList<string> FindLastingProblems(Stage stage)
    {
        using var background = Paint(stage, hidesText: true, out var texts);
        using var picture = Paint(stage, hidesText: false, out _);
        using var backgroundPixels = background.PeekPixels();
        using var picturePixels = picture.PeekPixels();
        var problems = new List<string>();
        var inkOwners = new Dictionary<SKPointI, DrawnText>();
        foreach (var text in WithoutShadows(texts).Where(text => IsMeantToBeRead(text.Owner)))
        {
            var pixels = TextPixels.Sample(text, picturePixels, backgroundPixels);
            if (pixels.Count < MinPixelsToJudge) continue;
            var problem = CheckCover(text, pixels);
            if (pixels.HiddenShare < FullyHiddenShare && !stage.Popups.Dims(text.Owner))
                problem ??= CheckOverlap(text, pixels, inkOwners) ?? CheckSize(text) ?? CheckContrast(text, pixels);
            if (problem != null) problems.Add($"'{text.Paragraph}' {problem} {StageAudit.DescribeLocation(text.Owner)}.");
        }
        problems.AddRange(FindSmallControls(stage));
        return [.. problems.Distinct()];
    }

    static SKImage Paint(Stage stage, bool hidesText, out List<DrawnText> texts)
    {
        stage.UpdateLayout();
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(PictureSize), useRTree: true);
        using (var capture = new TextCapture(canvas, hidesText))
        {
            stage.Paint(canvas, PictureSize);
            texts = capture.Texts;
        }
        using var recording = recorder.EndRecording();
        return ParallelRenderer.Paint(recording, SKMatrix.Identity, PictureSize);
    }

    /// <summary>Drops a text that the same node draws again right away in another colour: that is its shadow.</summary>
    static IEnumerable<DrawnText> WithoutShadows(List<DrawnText> texts) => texts.Where((text, index) =>
        !texts.Skip(index + 1)
            .TakeWhile(next => next.Owner == text.Owner && next.Paragraph == text.Paragraph)
            .Any(next => next.Color != text.Color));

    static bool IsMeantToBeRead(Node owner)
    {
        var isFading = Lineage(owner).Any(node => node.Opacity < 1 && node.Motions.Count > 0);
        if (isFading || Lineage(owner).Any(node => node.IsScenery || node == node.Stage.Overlay)) return false;
        return !owner.Stage.Popups.Dims(owner) || Lineage(owner).OfType<SpeechBubble>().Any();
    }

    static string? CheckCover(DrawnText text, TextPixels pixels)
    {
        if (pixels.HiddenShare <= MaxHiddenShare) return null;
        if (pixels.HiddenShare >= FullyHiddenShare && !LiesUnderMessage(text.Owner)) return null;
        return $"is covered by {pixels.HiddenShare:P0}";
    }

    /// <summary>Whether a speech bubble, a toast or a hint lies on a node of the active screen.</summary>
    static bool LiesUnderMessage(Node node)
    {
        var stage = node.Stage;
        if (!node.IsInSubtreeOf(stage.InputRoot)) return false;
        var bubbles = StageAudit.VisibleNodes(stage.InputRoot).OfType<SpeechBubble>();
        var notices = StageAudit.VisibleNodes(stage.Notices).OfType<LayoutGroup>().Where(group => group.Surface != null);
        return bubbles.Concat(notices)
            .Any(message => !node.IsInSubtreeOf(message) && message.StageBounds.Contains(node.StageCenter));
    }

    static string? CheckOverlap(DrawnText text, TextPixels pixels, Dictionary<SKPointI, DrawnText> inkOwners)
    {
        var shared = pixels.Visible.Where(point => !inkOwners.TryAdd(point, text)).ToList();
        return shared.Count > pixels.Count * MaxHiddenShare ? $"overlaps '{inkOwners[shared[0]].Paragraph}'" : null;
    }

    static string? CheckSize(DrawnText text) =>
        SizeOf(text) < TextStyle.MinSize - SizeTolerance ? $"is too small: {SizeOf(text):0.#}" : null;

    static string? CheckContrast(DrawnText text, TextPixels pixels)
    {
        if (Lineage(text.Owner).Any(node => node is Pressable { Disabled: true })) return null;
        var isLarge = SizeOf(text) >= LargeTextSize - SizeTolerance && text.Paragraph.Style.Bold;
        var needed = isLarge ? Contrast.MinimumForLargeText : Contrast.Minimum;
        var opacity = Lineage(text.Owner).Aggregate(1f, (product, node) => product * node.Opacity);
        var contrast = pixels.ContrastOf(text.Color.Fade(opacity));
        return contrast < needed - .05f ? $"is too faint: {contrast:0.0} : 1 instead of {needed}, colour {text.Color}" : null;
    }

    static IEnumerable<string> FindSmallControls(Stage stage) =>
        from control in StageAudit.VisibleNodes(stage.InputRoot).OfType<Pressable>()
        where control.Touchable && control.Height < Pressable.MinTargetSize - SizeTolerance
        select $"{control} is only {control.Height:0} high {StageAudit.DescribeLocation(control)}.";

    /// <summary>The font size in canvas units, after all scaling.</summary>
    static float SizeOf(DrawnText text)
    {
        var scale = new SKPoint(text.Matrix.SkewX, text.Matrix.ScaleY).Length;
        return text.Paragraph.Style.Size * scale * Stage.Width / PictureSize.Width;
    }

    /// <summary>A node and its ancestors.</summary>
    static IEnumerable<Node> Lineage(Node? node)
    {
        for (; node != null; node = node.Parent) yield return node;
    }
}
