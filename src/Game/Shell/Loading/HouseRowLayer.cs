using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Loading;

/// <summary>The middle layer of the loading screen: buildings in random order, street lamps, pavement, road and grass.</summary>
sealed class HouseRowLayer : ParallaxLayer
{
    const float Top = 190;
    const float PavementY = 722 - Top;
    const float RoadY = 758 - Top;
    const float GrassY = 912 - Top;
    const float HouseScale = 1.5f;
    const float HouseSpacing = 450;
    const float FirstHouseX = -80;
    const float LampScale = 2.3f;
    const float DashLength = 70;
    const float DashGap = 50;

    /// <summary>From spring to winter.</summary>
    static readonly uint[] GrassColors = [0x7dbb7c, 0x6fae84, 0xa9ad62, 0xe6eefc];

    readonly Light light;
    readonly Season season;

    /// <param name="game">The stage.</param>
    /// <param name="light">The light that the houses stand in.</param>
    /// <param name="season">The season.</param>
    /// <param name="width">The length of the row.</param>
    /// <param name="destinationId">The <see cref="PlaceId"/> of the building that stands at <paramref name="destinationX"/>, or 0.</param>
    /// <param name="destinationX">A position in the row.</param>
    public HouseRowLayer(GameStage game, Light light, Season season, float width, int destinationId = 0, float destinationX = 0)
        : base(speed: 1, Top, width, Stage.Height - Top)
    {
        this.light = light;
        this.season = season;
        IsScenery = true;
        var buildings = BuildingInfo.All.Select(building => building.WithSign(game)).ToArray();
        game.Random.Shuffle(buildings);
        if (Array.FindIndex(buildings, building => building.Id == destinationId) is >= 0 and var index)
        {
            var destinationIndex = (int)((destinationX - FirstHouseX) / HouseSpacing);
            (buildings[index], buildings[destinationIndex]) = (buildings[destinationIndex], buildings[index]);
        }
        for (var i = 0; i * HouseSpacing < width + HouseSpacing; i++)
        {
            var left = i * HouseSpacing + FirstHouseX;
            var top = PavementY - FacadePicture.FullHeight * HouseScale;
            var facade = new FacadePicture(buildings[i], game.GameData, light, season, HouseScale);
            Add(facade.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(left, top, 0, 0)));
            Add(new SceneryPicture("city/streetlamp", light, season).StandAt(left, PavementY + 12, LampScale));
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, PavementY, Width, RoadY - PavementY, LitColor(0xdccdd8));
        canvas.Box(0, RoadY - 6, Width, 6, LitColor(0xb9a9bf));
        canvas.GradientBox(0, RoadY, Width, GrassY - RoadY, LitColor(0x4d476d), LitColor(0x5f5984));
        for (var x = 0f; x < Width; x += DashLength + DashGap) canvas.Box(x, RoadY + 34, DashLength, 6, LitColor(0xf6d9b0), 3);
        var grass = LitColor(GrassColors[(int)season]);
        canvas.GradientBox(0, GrassY, Width, Height - GrassY, grass, grass.Darken(.3f));
    }

    SKColor LitColor(uint color) => Art.ApplyLight(Colors.Rgb(color), light);
}
