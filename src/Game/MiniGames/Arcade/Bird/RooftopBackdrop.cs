using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The background of the sparrow game: an evening sky, and a row of houses that scrolls in a loop.</summary>
sealed class RooftopBackdrop : Node
{
    const float SkyScale = 1.3f;
    const float FacadeScale = .94f;
    const float HouseSpacing = 300;
    const float ParallaxFactor = .3f;

    static readonly SKColor HazeColor = Colors.Rgb(0x7a5a9e, .66f);

    readonly List<Node> houses = [];

    /// <summary>The speed of the foreground, in units a second. The houses move slower.</summary>
    public float Speed { get; set; }

    public RooftopBackdrop(GameData data, float width, float groundY)
    {
        Width = width;
        Height = groundY;
        IsScenery = true;
        Add(new SceneryPicture("city/sky", Light.Dusk, Season.Autumn) { Pivot = default, Scale = SkyScale, X = -1290, Y = -50 });
        foreach (var spot in BuildingInfo.All.Where((_, index) => index % 2 == 0))
        {
            var facade = new FacadePicture(spot, data, Light.Dusk, Season.Autumn, FacadeScale);
            var house = AddChild(new Node { X = houses.Count * HouseSpacing, Y = groundY - facade.Height * .63f });
            house.Add(facade.Dock(Alignment.Start, Alignment.Start));
            houses.Add(house);
        }
    }

    // Draws haze over the houses, so that they are not mistaken for obstacles.
    protected override void DrawOver(SKCanvas canvas) =>
        canvas.GradientBox(0, Height / 2, Width, Height / 2, HazeColor.Fade(0), HazeColor);

    protected override void Update(float seconds)
    {
        foreach (var house in houses)
        {
            house.X -= Speed * ParallaxFactor * seconds;
            if (house.X < -HouseSpacing) house.X += houses.Count * HouseSpacing;
        }
    }
}
