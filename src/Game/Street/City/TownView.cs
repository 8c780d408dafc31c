using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.City;

/// <summary>The picture of the street: two rows of buildings, traffic, pedestrians, animals and the sky.</summary>
public sealed class TownView : Node
{
    const float FullWidth = 2640;
    const float SkyParallax = .25f;
    const float AutoScrollSeconds = 60;
    const float TowerScale = .93f;

    /// <summary>The distance in pixels that the street scrolls from one end to the other.</summary>
    public const float ScrollWidth = FullWidth - Stage.Width;

    readonly Node ground = new();
    readonly Node sky = new();
    readonly GreyClouds greyClouds = new(FullWidth);
    readonly RainOverlay rain = new();
    readonly List<BuildingView> buildings = [];

    // Hung between the two rows of buildings and across the side streets.
    readonly Node flags = CreateScenery("city/saturday");
    readonly Node washing = CreateScenery("city/sunday");

    public IReadOnlyList<BuildingView> Buildings => buildings;

    public BuildingView? Find(int placeId) => buildings.Find(building => building.Spot.Id == placeId);

    internal IEnumerable<PedestrianSprite> Pedestrians => ground.Subtree().OfType<PedestrianSprite>();

    public Light Light { get; private set; }
    public Season Season { get; private set; }

    /// <summary>The scroll position: 0 at the left end, 1 at the right end.</summary>
    public float Scroll
    {
        get;
        set
        {
            field = value;
            ground.X = -ScrollWidth * value;
            // Parallax: the sky scrolls more slowly than the ground.
            sky.X = ground.X * SkyParallax;
        }
    }

    public bool IsRaining
    {
        get => rain.IsRaining;
        set
        {
            if (rain.IsRaining == value) return;
            rain.IsRaining = value;
            DecorateForWeekend();
            foreach (var pedestrian in Pedestrians) pedestrian.HasUmbrella = value;
        }
    }

    /// <summary>1 for Monday to 7 for Sunday. The street has flags out on Saturdays, and its washing on Sundays without rain.</summary>
    public int Weekday
    {
        get;
        set
        {
            field = value;
            DecorateForWeekend();
        }
    }

    /// <summary>Whether clouds hide the sun.</summary>
    public bool IsGrey
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (OnStage) greyClouds.FadeTo(value ? 1 : 0, RainOverlay.FadeSeconds);
            else greyClouds.Opacity = value ? 1 : 0;
        }
    }

    /// <summary>Makes the street a backdrop: it scrolls back and forth, and its buildings cannot be clicked.</summary>
    public bool AutoScrolls { get; init; }

    /// <param name="data">The tables, for the names of the buildings.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">The season.</param>
    /// <param name="random">Picks the pedestrians, cars and clouds.</param>
    /// <param name="friends">People the player has met. They appear more often than others.</param>
    public TownView(GameData data, Light light, Season season, Random random, params IReadOnlyList<Person> friends)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        ClipsChildren = true;
        Add(sky);
        Add(ground);
        sky.Add(new LitPicture((light, season) => new SceneryPicture("city/sky", light, season)));
        sky.Add(greyClouds);
        sky.Add(new CloudLayer(random));
        ground.Add(new LitPicture((light, season) => new SceneryPicture("city/ground", light, season)));

        var layout = Art.Get("city/ground", light, season);
        var tower = layout.Slot("tower");
        ground.Add(new ClockTowerView { X = tower.Left, Y = tower.Top, Scale = TowerScale });
        var crowd = PedestrianLayer.PickCrowd(friends, random);
        // Back to front: each road is drawn over its row of buildings.
        var rows = BuildingInfo.All.GroupBy(spot => layout.Slot(spot.ArtName).Top).OrderBy(row => row.Key).ToList();
        foreach (var row in rows)
        {
            if (buildings.Count > 0)
            {
                ground.Add(flags);
                ground.Add(washing);
            }
            foreach (var spot in row.OrderBy(spot => layout.Slot(spot.ArtName).Left))
            {
                var building = new BuildingView(spot, layout.Slot(spot.ArtName).Location, data);
                buildings.Add(building);
                ground.Add(building);
            }
            ground.Add(new TrafficLayer(row.Key, FullWidth, random));
            ground.Add(new PedestrianLayer(row.Key, FullWidth, crowd, isFrontRow: row == rows[^1], random));
        }
        ground.Add(new AnimalSprite("cat", layout.Slot("cat")));
        ground.Add(new AnimalSprite("dog", layout.Slot("dog"), speed: 42, hopHeight: 5));
        ground.Add(new AnimalSprite("goat", layout.Slot("goat"), speed: 12, hopHeight: 2));
        ground.Add(new AnimalSprite("duck", layout.Slot("duck"), speed: 14));
        ground.Add(new AnimalSprite("duck", layout.Slot("duck2"), speed: 11));
        Add(new SeasonParticleLayer(random));
        Add(rain);
        var movingNodes = Subtree().Where(node => node is LoopingLayer or AnimalSprite or SeasonParticleLayer or RainOverlay);
        foreach (var node in movingNodes) node.PausesWhenDimmed = true;
        DecorateForWeekend();
        SetLight(light, season);
    }

    static LitPicture CreateScenery(string path) =>
        new((light, season) => new SceneryPicture(path, light, season).StandAtOrigin());

    void DecorateForWeekend()
    {
        flags.Visible = Weekday == WeekdayId.Saturday;
        washing.Visible = Weekday == WeekdayId.Sunday && !IsRaining;
    }

    /// <summary>Adds a node in front of everything that scrolls with the street.</summary>
    public T AddInFront<T>(T node) where T : Node => ground.AddChild(node);

    /// <summary>Changes the light and season: at once while off stage, otherwise one node per frame.</summary>
    public void SetLight(Light light, Season season)
    {
        Light = light;
        Season = season;
        foreach (var building in buildings) building.ApplyDaylight(light, season);
        StopMotions(nameof(SetLight));
        if (OnStage) Run(ApplyLightGradually()).Named(nameof(SetLight));
        else foreach (var node in LitNodes()) node.ApplyDaylight(light, season);
    }

    List<IDaylightAware> LitNodes() => [.. Subtree().OfType<IDaylightAware>()];

    IEnumerable<Wait> ApplyLightGradually()
    {
        // Loads the pictures on a background thread and updates one node per frame, to avoid a stutter.
        var loading = Task.Run(LoadPictures);
        yield return Wait.Until(() => loading.IsCompleted);
        foreach (var node in LitNodes())
        {
            node.ApplyDaylight(Light, Season);
            yield return Wait.Frame;
        }
    }

    void LoadPictures()
    {
        foreach (var path in new[] { "sky", "ground", "cloud", "tower" }) Art.Get($"city/{path}", Light, Season);
        foreach (var building in buildings) FacadePicture.LoadArtwork(building.Spot, Light, Season, dark: !building.IsOpen);
    }

    protected override void OnEnterStage()
    {
        if (!AutoScrolls) return;
        IsScenery = true;
        PausesWhenDimmed = true;
        foreach (var building in buildings)
        {
            building.Touchable = false;
            building.Focusable = false;
        }
        Animate(AutoScrollSeconds, progress => Scroll = progress, Ease.InOutSine).Repeat().Yoyo();
    }
}
