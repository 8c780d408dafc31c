namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A picture that follows the light: the next one comes over the last, as soon as it has been painted.</summary>
sealed class LitPicture(Func<Light, Season, Node> paint) : Node, ILit
{
    const float Crossing = 1;

    (Light, Season)? look;
    Node? shown;

    public void Dress(Light light, Season season)
    {
        if (look != (light, season)) Repaint(light, season);
    }

    /// <summary>Paints it again, because something other than the light has changed.</summary>
    public void Repaint(Light light, Season season)
    {
        look = (light, season);
        var next = AddChild(paint(light, season));
        var last = shown;
        shown = next;
        if (last == null || !OnStage) last?.Remove();
        else Run(Cross(last, next));
    }

    static IEnumerable<Wait> Cross(Node last, Node next)
    {
        next.Opacity = 0;
        yield return next.PrepareCaches();
        yield return next.FadeTo(1, Crossing, Ease.Linear);
        last.Remove();
    }
}
