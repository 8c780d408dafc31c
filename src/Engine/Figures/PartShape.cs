namespace LanternStreet.Engine.Figures;

/// <summary>One path of a part, with the name of its colour. It is filled if the stroke width is 0.</summary>
sealed record PartShape(SKPath Path, string ColourName, float StrokeWidth, float Alpha);
