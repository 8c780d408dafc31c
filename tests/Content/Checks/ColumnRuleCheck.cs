/*
 * Tests the cells of the tables against the rule attributes of their columns and turns each breach
 * into a fault of the row. Run takes every rule from ColumnRule, which picks the rows it applies
 * to and splits a cell into entries. FindError then chooses the test by the type of the attribute
 * and of the entry, and hands ids, people and files to the helpers below it. Throughout, null
 * means that the entry keeps the rule.
 */
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that break a rule of a column. The rules are the attributes of Core/Data/Columns.</summary>
/// <param name="isForAllContent">Selects the rules that a few rows of a few tables cannot keep, or all others.</param>
sealed class ColumnRuleCheck(bool isForAllContent) : IContentCheck
{
    const string PropPrefix = "prop/";

    /// <summary>
    /// The comparison splits the rules between two instances without overlap: true takes the
    /// required values and the people, false everything else. A list without entries gives
    /// FindError nothing to test, except for the rules about length, presence and disuse, which
    /// receive the whole cell.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.In(content)
        where (rule.Attribute is RequiredAttribute or PersonAttribute) == isForAllContent
        from cell in rule.Cells()
        from entry in rule.EntriesOf(cell.Value)
        let error = FindError(rule, cell.Row, entry, content)
        where error != null
        select cell.Row.Fault(error);

    /// <summary>
    /// The order of the arms matters: a length taken from another column comes before fixed
    /// lengths, and StagedLine.None before other staged names. Values that pass a "when" test fall
    /// through to the last arm. Both 0 and 0L are listed because a boxed long does not match the
    /// constant 0.
    /// </summary>
    static string? FindError(ColumnRule rule, TableRow row, object entry, CheckedContent content) => (rule.Attribute, entry) switch
    {
        (RequiredAttribute, 0 or 0L or "" or Array { Length: 0 }) =>
            $"The row has no \"{rule.Column.Name}\". {RowsOf(rule, row)} needs it.",
        (UnusedAttribute, not (0 or 0L or "" or Array { Length: 0 })) =>
            $"{RowsOf(rule, row)} makes no use of \"{rule.Column.Name}\". Remove it from the row.",
        (LengthAttribute { Column: { } other }, Array list) => CheckLength(rule, list, [rule.NumberIn(other, row)]),
        (LengthAttribute length, Array list) => CheckLength(rule, list, length.Allowed),
        (KindAttribute or OneOfAttribute, _) when !rule.AllowedValues.ContainsKey(entry) =>
            $"{rule.Column.Name} is {entry}. Allowed values: {string.Join(", ", rule.AllowedValues.Values)}.",
        (RangeAttribute range, int number) when number < range.Min || number > range.Max =>
            $"{rule.Column.Name} is {number}. Allowed values: {range.Min} to {range.Max}.",
        (AmountAttribute, int or long) when Convert.ToInt64(entry) < 0 => $"{rule.Column.Name} is {entry}. It cannot be negative.",
        (RowAttribute target, _) => CheckId(rule, entry, target, content),
        (PictureAttribute { IsStaged: true }, StagedLine.None) => null,
        (PictureAttribute { IsStaged: true } picture, string name) => CheckPicture(rule, StagedLine.ArtNameOf(name), picture.Folder, content),
        (PictureAttribute picture, string name) => CheckPicture(rule, name, picture.Folder, content),
        (AnimationAttribute, string name) => CheckAnimation(rule, name, content),
        (ExtraAttribute, string name) => CheckFile(rule, name, $"art/people/parts/extra/{name}.svg", content),
        (PersonAttribute, string member) => CheckPerson(rule, member, content),
        _ => null,
    };

    /// <summary>
    /// Names the condition of a rule that has one, so that the message explains why this row is
    /// affected. If the other column is a list, the number shown is its length.
    /// </summary>
    static string RowsOf(ColumnRule rule, TableRow row) => rule.Attribute.When is { } other
        ? $"A row of {rule.Table.Name} whose {other} is {rule.NumberIn(other, row)}"
        : $"Every row of {rule.Table.Name}";

    /// <summary>
    /// With 0 and 4 allowed, a list of 3 entries gives "It needs 0 or 4."
    /// </summary>
    static string? CheckLength(ColumnRule rule, Array list, IReadOnlyList<int> allowed) => allowed.Contains(list.Length)
        ? null
        : $"{rule.Column.Name} has {list.Length} entries. It needs {string.Join(" or ", allowed)}.";

    /// <summary>
    /// The id is an int, or a text that EntriesOf could not parse as a number. Such a text skips
    /// the number tests and is reported as unknown at the end.
    /// </summary>
    static string? CheckId(ColumnRule rule, object id, RowAttribute target, CheckedContent content)
    {
        var tables = target.RowTypes.Select(content.Table).ToList();
        var names = string.Join(" or ", tables.Select(table => table.Name));
        if (id is int number)
        {
            if (number < target.From)
            {
                // Numbers below From are not looked up. Without Others they all pass. With From 1
                // and Others holding only -1, -1 passes and 0 is a fault.
                return target.Others?.Contains(number) != false
                    ? null
                    : $"{rule.Column.Name} is {number}. It needs {string.Join(" or ", [.. target.Others, $"an id of {names}"])}.";
            }
            // One table that has the id is enough. IdsOf also knows the ids of unreadable rows, so
            // a row with a parse error does not cause a second fault at each place that names it.
            if (tables.Exists(table => content.IdsOf(table).Contains(number))) return CheckNamedRow(rule, number, target, tables);
        }
        return $"{rule.Column.Name} names {id}, which is not in {names}. Add it or name another.";
    }

    static string? CheckNamedRow(ColumnRule rule, int id, RowAttribute target, List<ITable> tables)
    {
        if (target.With.Length == 0) return null;
        // An id known only from an unreadable line has no row to inspect, so nothing is reported
        // here.
        if (tables.SelectMany(table => table.Rows).FirstOrDefault(row => row.Id == id).Value is not { } row) return null;
        // Collects the columns of the named row that hold the int 0. The names in With must be
        // public fields of the row type, or the lookup fails with an exception.
        var empty = target.With.Where(column => row.GetType().GetField(column)!.GetValue(row) is 0).ToArray();
        return empty.Length == 0
            ? null
            : $"{rule.Column.Name} names {id}, which has no {string.Join(" and no ", empty)} in {tables[0].Name}. Add it there or name another.";
    }

    /// <summary>Checks a person such as "27", a person with an animation such as "27 read", or an object such as "prop/horse".</summary>
    static string? CheckPerson(ColumnRule rule, string member, CheckedContent content)
    {
        // The name already contains its folder, so the folder passed on is empty and "prop/horse"
        // becomes art/prop/horse.svg.
        if (member.StartsWith(PropPrefix)) return CheckPicture(rule, member, "", content);
        var words = member.Split(' ');
        // An empty member splits into one empty word. It skips this test and has no animation, so
        // it passes.
        if (member != "" && !content.People.Has(words[0]))
            return $"\"{words[0]}\" has no look in {PeopleFile.Name}. Add one or name another person.";
        return words is [_, var animation] ? CheckAnimation(rule, animation, content) : null;
    }

    static string? CheckPicture(ColumnRule rule, string name, string folder, CheckedContent content) =>
        CheckFile(rule, name, $"{Path.Join("art", folder, name)}.svg", content);

    static string? CheckAnimation(ColumnRule rule, string name, CheckedContent content) =>
        CheckFile(rule, name, $"art/people/anim/{name}.json", content);

    /// <summary>
    /// The path is relative to the content folder, and the message shows it in that form. An empty
    /// name passes, because only a RequiredAttribute demands a value.
    /// </summary>
    static string? CheckFile(ColumnRule rule, string name, string file, CheckedContent content) =>
        name == "" || File.Exists(Path.Combine(content.Folder, file))
            ? null
            : $"{rule.Column.Name} names {name}, but there is no {file}. Add it or name another.";
}
