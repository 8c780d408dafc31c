namespace LanternStreet.Core.Data.Columns;

/// <summary>A person of content/art/people/people.json, by key or alias.</summary>
public sealed class PersonAttribute : ColumnRuleAttribute;
