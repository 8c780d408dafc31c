namespace LanternStreet.Core.State;

/// <summary>
/// Marks a saved field that no rule reads. It stays because every build so far has written it, and the format of the saves keeps its
/// fields.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnreadAttribute : Attribute;
