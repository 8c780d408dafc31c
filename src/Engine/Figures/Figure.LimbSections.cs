namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>A section of a limb in one colour, such as bare skin, a sleeve or a sock.</summary>
    readonly record struct LimbSection(float From, float To, string Colour)
    {
        public float ExtraWidth { get; init; }
        public float Flare { get; init; }
        public bool RoundEnd { get; init; }

        /// <summary>Whether the limb is turned away from the viewer. It is then drawn entirely in shade.</summary>
        public bool InShade { get; init; }
    }

    void DrawSection(SKCanvas canvas, Limb limb, LimbSection section)
    {
        var shade = ShadeName(section.Colour);
        var outline = limb.Outline(section.From, section.To, section.ExtraWidth, section.Flare, section.RoundEnd);
        FillAndDispose(canvas, outline, section.InShade ? shade : section.Colour);
        if (section.InShade) return;

        var shadow = limb.Shadow(section.From, section.To, section.ExtraWidth, section.Flare);
        FillAndDispose(canvas, shadow, shade);
    }

    // Cached, because joining these strings in every frame would be most of what a crowd allocates.
    string ShadeName(string colour)
    {
        if (shadeNames.TryGetValue(colour, out var shade)) return shade;
        return shadeNames[colour] = colour + "-d";
    }

    readonly Dictionary<string, string> shadeNames = [];
}
