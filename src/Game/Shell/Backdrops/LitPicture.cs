namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A picture that is created again when the light or the season changes. The new one fades in over the old.</summary>
sealed class LitPicture(Func<Light, Season, Node> createPicture) : Node, IDaylightAware
{
    const float FadeSeconds = 1;

    (Light, Season)? daylight;
    Node? current;

    public void ApplyDaylight(Light light, Season season)
    {
        if (daylight != (light, season)) Repaint(light, season);
    }

    /// <summary>Creates the picture again even if the light and the season are the same.</summary>
    public void Repaint(Light light, Season season)
    {
        daylight = (light, season);
        var previous = current;
        current = AddChild(createPicture(light, season));
        if (previous == null || !OnStage) previous?.Remove();
        else current.FadeInWhenCached(FadeSeconds).Then(previous.Remove);
    }
}
