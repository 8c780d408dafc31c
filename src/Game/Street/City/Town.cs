using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.City;

/// <summary>Lantern Street: two rows of houses, what drives and walks between them, and the sky above.</summary>
public sealed class Town : Node
{
    const float FullWidth = 2640;
    const float SkySpeed = .25f;
    const float StrollSeconds = 60;
    const float TowerSize = .93f;

    /// <summary>How far the street slides from one end to the other.</summary>
    public const float ScrollWidth = FullWidth - Stage.Width;

    readonly Node ground = new(), sky = new();
    readonly List<Building> buildings = [];

    public IReadOnlyList<Building> Buildings => buildings;

    public Building? Find(int senceId) => buildings.Find(building => building.Spot.SenceId == senceId);

    internal ClockTowerView Clock { get; }
    internal Rain Rain { get; }
    internal IEnumerable<PedestrianSprite> Pedestrians => ground.Subtree().OfType<PedestrianSprite>();

    public Light Light { get; private set; }
    public Season Season { get; private set; }

    /// <summary>What is seen: 0 the left end of the street, 1 the right one.</summary>
    public float Scroll
    {
        get;
        set
        {
            field = value;
            ground.X = -ScrollWidth * value;
            // What is far away moves less.
            sky.X = ground.X * SkySpeed;
        }
    }

    /// <summary>Slides to the other end and back, as if somebody took a walk: to be looked at, not to be entered.</summary>
    public bool Strolls { get; init; }

    /// <param name="data">Where buildings have their names.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">The season.</param>
    /// <param name="dice">Who passes, and what drives.</param>
    /// <param name="friends">People the role has met, who are seen more often than others.</param>
    public Town(GameData data, Light light, Season season, Random dice, params IReadOnlyList<Person> friends)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        ClipsChildren = true;
        Add(sky);
        Add(ground);
        sky.Add(new LitPicture((light, season) => new Scenery("city/sky", light, season)));
        sky.Add(new CloudLayer(dice));
        ground.Add(new LitPicture((light, season) => new Scenery("city/ground", light, season)));

        var places = Art.Get("city/ground", light, season);
        Clock = ground.AddChild(new ClockTowerView { X = places.Slot("tower").Left, Y = places.Slot("tower").Top, Scale = TowerSize });
        var crowd = PedestrianLayer.PickCrowd(friends, dice);
        // From the far row to the near one: each street lies in front of its houses.
        foreach (var row in Spot.All.GroupBy(spot => places.Slot(spot.Art).Top).OrderBy(row => row.Key))
        {
            foreach (var spot in row)
            {
                var building = new Building(spot, places.Slot(spot.Art).Location, data);
                buildings.Add(building);
                ground.Add(building);
            }
            ground.Add(new TrafficLayer(row.Key, FullWidth, dice));
            ground.Add(new PedestrianLayer(row.Key, FullWidth, crowd, dice));
        }
        ground.Add(new AnimalSprite("cat", places.Slot("cat")));
        ground.Add(new AnimalSprite("dog", places.Slot("dog"), pace: 42, hop: 5));
        ground.Add(new AnimalSprite("goat", places.Slot("goat"), pace: 12, hop: 2));
        ground.Add(new AnimalSprite("duck", places.Slot("duck"), pace: 14));
        ground.Add(new AnimalSprite("duck", places.Slot("duck2"), pace: 11));
        Add(new SeasonParticleLayer(dice));
        Rain = AddChild(new Rain());
        SetLight(light, season);
    }

    /// <summary>The light changes: before anybody looks at once, later from one part of the street to the next.</summary>
    public void SetLight(Light light, Season season)
    {
        Light = light;
        Season = season;
        foreach (var building in buildings) building.Dress(light, season);
        StopMotions(nameof(SetLight));
        if (OnStage) Run(DressSlowly()).Named(nameof(SetLight));
        else foreach (var part in Parts()) part.Dress(light, season);
    }

    List<ILit> Parts() => [.. Subtree().OfType<ILit>()];

    IEnumerable<Wait> DressSlowly()
    {
        // Reading all the pictures at once would hold up the street for a moment.
        var reading = Task.Run(ReadPictures);
        yield return Wait.Until(() => reading.IsCompleted);
        foreach (var part in Parts())
        {
            part.Dress(Light, Season);
            yield return Wait.Frame;
        }
    }

    void ReadPictures()
    {
        foreach (var path in new[] { "sky", "ground", "cloud", "tower" }) Art.Get($"city/{path}", Light, Season);
        foreach (var building in buildings) Facade.Picture(building.Spot, Light, Season, dark: !building.IsOpen);
    }

    protected override void OnEnterStage()
    {
        if (!Strolls) return;
        foreach (var building in buildings) building.Touchable = building.Focusable = false;
        Animate(StrollSeconds, at => Scroll = at, Ease.InOutSine).Repeat().Yoyo();
    }
}
