namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// A person of content/art/people/people.json, by key or alias. An animation can follow, such as "27 read". An object takes the place
/// of a person, such as "prop/horse".
/// </summary>
public sealed class PersonAttribute : ColumnRuleAttribute;
