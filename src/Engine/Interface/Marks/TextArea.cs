namespace LanternStreet.Engine.Interface;

/// <summary>Marks where a picture shows a text, which the hand and the sentence of a <see cref="Pointer"/> then keep clear of.</summary>
public sealed class TextArea(SKRect bounds) : Node(bounds);
