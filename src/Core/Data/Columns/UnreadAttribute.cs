namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// No rule of the game reads the column, any column of the table, or the saved field, though a rule may still count in it. It stays
/// because it belongs to the format of the table or of the saves.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class UnreadAttribute : Attribute;
