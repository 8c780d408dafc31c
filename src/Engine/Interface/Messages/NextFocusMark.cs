namespace LanternStreet.Engine.Interface;

/// <summary>
/// Shows the key that leads to the <see cref="Stage.TabTarget"/>, as a key cap: on a button or at its edge, where it covers no text and no
/// other control, or below a picture, such as a building.
/// </summary>
sealed class NextFocusMark : Row
{
    const float MinCapWidth = 60;
    const float PlacementSeconds = .25f;

    /// <summary>What another place must cover less before the mark moves there. It keeps the mark from jittering.</summary>
    const float MoveCost = 100;

    Node? target;
    int placeIndex;
    float secondsToPlacement;

    /// <summary>Whether the last key was for the focus, and not for a talk or a game.</summary>
    public bool IsOn { get; set; }

    public NextFocusMark()
    {
        Padding = new Padding(Gap.Tight, Gap.Tiny, Gap.Tight, Gap.Tight);
        MinWidth = MinCapWidth;
        Justify = Alignment.Center;
        Surface = DrawKeyCap;
        Dock = (Alignment.Start, Alignment.Start);
        Opacity = 0;
        Add(new Label("Tab", TextStyle.Tiny.Strong));
    }

    protected override void Update(float seconds)
    {
        var next = Stage.TabTarget;
        // The question at the end of a talk needs the mark again.
        if (next != null && !IsOn && Stage.KeyboardField != null) next = null;
        Opacity = next == null ? 0 : 1;
        var isNew = next != target;
        target = next;
        if (next == null) return;
        if (isNew) Pop();
        var places = PlacesAt(next);
        // The search is repeated, because the page around the control may still be sliding in or changing.
        secondsToPlacement -= seconds;
        if (isNew || secondsToPlacement <= 0)
        {
            secondsToPlacement = PlacementSeconds;
            placeIndex = FindPlace(next, places, current: isNew ? null : placeIndex);
        }
        Margin = new Padding(places[placeIndex].Left, places[placeIndex].Top, 0, 0);
    }

    SKRect[] PlacesAt(Node control)
    {
        var target = control.StageBounds;
        if (control is not Element) return [PlaceAt(target.MidX - Width / 2, target.Bottom)];
        var (right, above, middle) = (target.Right - Width, target.Top - Height, target.MidY - Height / 2);
        return
        [
            PlaceAt(target.Left + Gap.Tight, middle), PlaceAt(target.Left, above), PlaceAt(right, above),
            PlaceAt(target.Left, target.Bottom), PlaceAt(right, target.Bottom), PlaceAt(target.Left - Width, middle), PlaceAt(target.Right, middle),
        ];
    }

    /// <summary>Finds the place that covers least, or the current one if no other is much better.</summary>
    int FindPlace(Node control, SKRect[] places, int? current)
    {
        if (places.Length == 1) return 0;
        var obstacles = Stage.InputRoot.Subtree().Where(node => IsObstacle(node, control)).Select(node => node.StageBounds).ToList();
        return Enumerable.Range(0, places.Length).MinBy(CostOf);

        float CostOf(int index) =>
            obstacles.Sum(obstacle => AreaOf(SKRect.Intersect(places[index], obstacle))) - (index == current ? MoveCost : 0);
    }

    /// <summary>Whether a node is something to read, such as a text, an icon or the letter of an answer, or another control.</summary>
    bool IsObstacle(Node node, Node control) =>
        (node is Element and not (LayoutGroup or Space) || (node.Focusable && !control.IsInSubtreeOf(node)))
        && node.Parent != this && Scene.Stage.IsShown(node);

    SKRect PlaceAt(float x, float y) =>
        SKRect.Create(Math.Clamp(x, 0, Scene.Stage.Width - Width), Math.Clamp(y, 0, Scene.Stage.Height - Height), Width, Height);

    static float AreaOf(SKRect rect) => rect.Width * rect.Height;

    static void DrawKeyCap(SKCanvas canvas, Element element)
    {
        canvas.Box(0, 0, element.Width, element.Height, Theme.Info, Corner.Chip);
        canvas.Box(2, 2, element.Width - 4, element.Height - 8, SKColors.White, Corner.Chip - 2);
    }
}
