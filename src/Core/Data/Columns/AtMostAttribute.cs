namespace LanternStreet.Core.Data.Columns;

/// <summary>A number of a saved record that is never above another field of the record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AtMostAttribute(string upperLimit) : Attribute
{
    /// <summary>The name of the other field.</summary>
    public string UpperLimit => upperLimit;
}
