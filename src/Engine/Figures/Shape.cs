namespace LanternStreet.Engine.Figures;

/// <summary>One filled or stroked outline of a part, with the name of its colour. A stroke of 0 fills it.</summary>
sealed record Shape(SKPath Path, string Tint, float Stroke, float Alpha);
