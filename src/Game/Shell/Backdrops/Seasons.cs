namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A place through the year: one season melts into the next.</summary>
public sealed class Seasons : Node
{
    const float Melting = .25f;

    readonly string path;
    readonly Light light;
    readonly Dictionary<Season, Scenery> seen = [];
    Season season;

    public Season Season
    {
        get => season;
        set
        {
            if (season == value) return;
            season = value;
            var scenery = Show(value);
            scenery.Opacity = 0;
            scenery.FadeTo(1, Melting);
        }
    }

    public Seasons(string path, Light light, Season season = Season.Spring)
    {
        this.path = path;
        this.light = light;
        this.season = season;
        Width = Stage.Width;
        Height = Stage.Height;
        Show(season);
    }

    /// <summary>Each season is drawn once and kept, since time may fly.</summary>
    Scenery Show(Season season)
    {
        if (!seen.TryGetValue(season, out var scenery)) seen[season] = scenery = AddChild(new Scenery(path, light, season));
        scenery.BringToFront();
        return scenery;
    }
}
