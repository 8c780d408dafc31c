namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// A column that changes in the player's copy of a row. A loaded life keeps its value, and reads all others again from the table:
/// see <see cref="Save.TableUpdate"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ProgressAttribute : Attribute;
