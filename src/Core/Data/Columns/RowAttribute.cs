namespace LanternStreet.Core.Data.Columns;

/// <summary>The id of a row of another table. 0 and negative numbers name none.</summary>
public abstract class RowAttribute(params Type[] rowTypes) : ColumnRuleAttribute
{
    /// <summary>The types of the rows that the column can name. The row must be in one of their tables.</summary>
    public IReadOnlyList<Type> RowTypes => rowTypes;

    /// <summary>The lowest number that is an id, for a column whose lower numbers have a meaning of their own.</summary>
    public int From { get; init; } = 1;

    /// <summary>The numbers below <see cref="From"/> that the column can hold. By default, all.</summary>
    public int[]? Others { get; init; }

    /// <summary>Columns that the named row must fill.</summary>
    public string[] With { get; init; } = [];

    /// <summary>The only entry of a list that is an id, counted from 0. By default, all are.</summary>
    public int Entry { get; init; } = -1;
}

/// <inheritdoc/>
public sealed class RowAttribute<T>() : RowAttribute(typeof(T));

/// <summary>The id of a row of either table.</summary>
public sealed class RowAttribute<T1, T2>() : RowAttribute(typeof(T1), typeof(T2));

/// <summary>The id of a text of CommonContent. The game company and the online shop have texts of their own.</summary>
public sealed class TextAttribute() : RowAttribute(typeof(commonContent));
