/*
 * Draws two scrolling layers: a sky with houses, and a ridge of tiles in front. They share no
 * state, so the owner sets Pace on both; given the same value, the houses move at .3 of the
 * ridge's speed. The houses form a ring in which each one that has left on the left rejoins at the
 * right end, while the ridge is one picture that shifts by less than a tile and starts again.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The evening sky above Lantern Street, and the houses that pass below, the far ones slower.</summary>
sealed class Rooftops : Node
{
    const float SkySize = 1.3f;
    const float FacadeSize = .94f;
    const float Between = 300;
    const float FarShare = .3f;

    static readonly SKColor Haze = Colors.Rgb(0x7a5a9e, .66f);

    /// <summary>
    /// Holds the facades, but what moves is the parent node of each.
    /// </summary>
    readonly List<Facade> houses = [];

    /// <summary>Units a second.</summary>
    public float Pace { get; set; }

    public Rooftops(GameData data, float width, float ground)
    {
        Width = width;
        Height = ground;
        Add(new Scenery("city/sky", Light.Dusk, Season.Autumn) { Pivot = default, Scale = SkySize, X = -1290, Y = -50 });
        // Takes every second spot, beginning with the first.
        foreach (var spot in Spot.All.Where((_, place) => place % 2 == 0))
        {
            var house = new Facade(spot, data, Light.Dusk, Season.Autumn, FacadeSize);
            // The count is read before the house is added, so the first stands at 0, the next at
            // 300. With .63 of its height above the ground line, the rest of the facade reaches
            // below it.
            var home = AddChild(new Node { X = houses.Count * Between, Y = ground - house.Height * .63f });
            home.Add(house.Dock(Alignment.Start, Alignment.Start));
            houses.Add(house);
        }
    }

    // Haze, so that what is far away is not taken for a chimney.
    protected override void DrawOver(SKCanvas canvas) => canvas.GradientBox(0, Height / 2, Width, Height / 2, Haze.Fade(0), Haze);

    protected override void Update(float seconds)
    {
        foreach (var house in houses)
        {
            // Relies on the constructor having put the facade directly into its home; moving the
            // home leaves the facade's docked place alone.
            var home = house.Parent!;
            home.X -= Pace * FarShare * seconds;
            // Adding the length of the whole ring keeps the spacing exact, overshoot included:
            // with 8 houses, -302 becomes 2098.
            if (home.X < -Between) home.X += houses.Count * Between;
        }
    }
}

/// <summary>A ridge of tiles without an end. Nobody should land on it.</summary>
sealed class MovingGround : Node
{
    const float Tile = 44;

    static readonly SKColor Clay = Colors.Rgb(0x5a4f96);

    float way;

    public float Pace { get; set; }

    public MovingGround(float width, float height)
    {
        Width = width;
        Height = height;
        // The extra tile covers the right edge while the ridge is shifted to the left.
        Add(new Ridge { Width = width + Tile, Height = height });
    }

    protected override void Update(float seconds)
    {
        // Stays below one tile: 43 plus a step of 3 gives 2, where the pattern looks the same as
        // at 46.
        way = (way + Pace * seconds) % Tile;
        // The ridge has to remain the first child, or something else would scroll.
        Children[0].X = -way;
    }

    sealed class Ridge : Node
    {
        public Ridge() => BitmapCacheMargin = 10;

        protected override void Draw(SKCanvas canvas)
        {
            canvas.GradientBox(0, 8, Width, Height - 8, Clay, Clay.Darken(.4f));
            for (var row = 1; row < 3; row++)
                for (var x = 0f; x < Width; x += Tile)
                    canvas.Dot(x + Tile / 2, 8 + row * 17, Tile / 2 - 2, Clay.Darken(.12f + .14f * (3 - row)));
            // The upper tiles come last, because they cover the top of the rounded rows below.
            for (var x = 0f; x < Width; x += Tile)
            {
                canvas.GradientBox(x + 1, 0, Tile - 2, 22, Clay.Lighten(.34f), Clay.Lighten(.06f), 10);
                canvas.Box(x + 8, 4, Tile - 18, 4, SKColors.White.Fade(.3f), 2);
            }
        }
    }
}
