using System.Reflection;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the columns that do not say what they hold with an attribute of Core/Data/Columns. No other check would notice that a
/// row names something that does not exist. A table's id and a text in three languages need no attribute.
/// </summary>
/// <param name="declarations">Finds the lines of the columns in the source files.</param>
public sealed class UndeclaredColumnCheck(TextDeclarations declarations) : IContentCheck
{
    const string Message = "does not say what it holds. "
        + "Add [Row<T>], [Kind], [Amount] or another attribute of Core/Data/Columns.";

    static readonly Type[] CheckedTypes = [typeof(int), typeof(int[]), typeof(long), typeof(string), typeof(string[])];

    IEnumerable<ContentFault> IContentCheck.Run(CheckedContent content) => Run(content.Data.Tables);

    public IReadOnlyList<ContentFault> Run(IEnumerable<ITable> tables) =>
    [
        .. from table in tables
           where !table.RowType.IsDefined(typeof(UnreadAttribute))
           from column in table.RowType.GetFields(BindingFlags.Public | BindingFlags.Instance)
           where column.Name != table.IdColumn && CheckedTypes.Contains(column.FieldType)
           where !SaysWhatItHolds(column) && !TextColumns.Of(table.RowType).Any(languages => languages.Contains(column))
           select declarations.Fault(column, Message),
    ];

    static bool SaysWhatItHolds(FieldInfo column) =>
        column.IsDefined(typeof(UnreadAttribute))
        || column.IsDefined(typeof(UntranslatedAttribute))
        || column.GetCustomAttributes<ColumnRuleAttribute>()
            .Any(rule => rule is not (RequiredAttribute or LengthAttribute or UnusedAttribute));
}
