namespace LanternStreet.Core.Data.Columns;

/// <summary>An animation of content/art/people/anim. "" is none.</summary>
public sealed class AnimationAttribute : ColumnRuleAttribute;
