namespace LanternStreet.Core.State;

/// <summary>
/// Marks a saved field that no rule reads, though some rules still count in one. It stays, because the format of the saves keeps
/// its fields.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnreadAttribute : Attribute;
