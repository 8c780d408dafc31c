namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// No rule of the game reads the column, or any column of the table. It stays because it belongs to the format of the table, so
/// that rows which have it can be loaded.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class UnreadAttribute : Attribute;
