namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>A piece of a limb in one colour: bare skin, a sleeve, a stocking.</summary>
    readonly record struct Tube(float From, float To, string Colour)
    {
        public float Wider { get; init; }
        public float Flare { get; init; }
        public bool RoundEnd { get; init; }

        /// <summary>The limb turned away from us lies in shadow as a whole.</summary>
        public bool Far { get; init; }
    }

    void DrawTube(SKCanvas canvas, Limb limb, Tube tube)
    {
        var shade = Shade(tube.Colour);
        Fill(canvas, limb.Tube(tube.From, tube.To, tube.Wider, tube.Flare, tube.RoundEnd), tube.Far ? shade : tube.Colour);
        if (!tube.Far) Fill(canvas, limb.Shadow(tube.From, tube.To, tube.Wider, tube.Flare), shade);
    }

    // Joining the names anew for every sleeve of every frame would be most of what a crowd allocates.
    string Shade(string colour)
    {
        if (shades.TryGetValue(colour, out var shade)) return shade;
        return shades[colour] = colour + "-d";
    }

    readonly Dictionary<string, string> shades = [];
}
