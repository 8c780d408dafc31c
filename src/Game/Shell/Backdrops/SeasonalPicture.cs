namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A full-screen picture that cross-fades when its season is changed.</summary>
public sealed class SeasonalPicture : Node
{
    const float FadeSeconds = .25f;

    readonly string path;
    readonly Light light;
    readonly Dictionary<Season, SceneryPicture> pictures = [];
    Season season;

    public Season Season
    {
        get => season;
        set
        {
            if (season == value) return;
            season = value;
            var isNew = !pictures.TryGetValue(value, out var earlier) || !earlier.Visible;
            var picture = Show(value);
            // A visible picture goes on as it is, so that there is always one that covers the screen.
            if (isNew) picture.FadeInWhenCached(FadeSeconds).Then(HideCoveredPictures);
            else HideCoveredPictures();
        }
    }

    public SeasonalPicture(string path, Light light, Season season = Season.Spring)
    {
        this.path = path;
        this.light = light;
        this.season = season;
        Width = Stage.Width;
        Height = Stage.Height;
        Show(season);
    }

    /// <summary>Brings a season's picture to the front. Pictures are kept, because the seasons may change quickly.</summary>
    SceneryPicture Show(Season season)
    {
        if (!pictures.TryGetValue(season, out var picture))
        {
            picture = AddChild(new SceneryPicture(path, light, season));
            pictures[season] = picture;
        }
        picture.Visible = true;
        picture.BringToFront();
        return picture;
    }

    void HideCoveredPictures()
    {
        var covering = Children.Last(picture => picture is { Visible: true, Opacity: 1 });
        foreach (var picture in Children.TakeWhile(picture => picture != covering)) picture.Visible = false;
    }
}
