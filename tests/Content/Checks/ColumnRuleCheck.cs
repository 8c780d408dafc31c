using System.Collections;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that break a rule of a column. The rules are the attributes of Core/Data/Columns.</summary>
/// <param name="isForAllContent">Selects the rules that a few rows of a few tables cannot keep, or all others.</param>
sealed class ColumnRuleCheck(bool isForAllContent) : IContentCheck
{
    const string PropPrefix = "prop/";

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.In(content)
        where (rule.Attribute is RequiredAttribute or PersonAttribute) == isForAllContent
        from cell in rule.Cells()
        from entry in rule.EntriesOf(cell.Value)
        let error = FindError(rule, cell.Row.Value, entry, content)
        where error != ""
        select cell.Row.Fault(error);

    static string FindError(ColumnRule rule, object row, object entry, CheckedContent content)
    {
        var name = rule.Column.Name;
        return rule.Attribute switch
        {
            RequiredAttribute when entry is 0 or 0L or "" or Array { Length: 0 } =>
                $"The row has no \"{name}\". Every row of {rule.Table.Name} needs it.",
            LengthAttribute length when !LengthsFor(row, length).Contains(((Array)entry).Length) =>
                $"{name} has {((Array)entry).Length} entries. It needs {string.Join(" or ", LengthsFor(row, length))}.",
            KindAttribute or OneOfAttribute when !rule.AllowedValues.ContainsKey(entry) =>
                $"{name} is {entry}. Allowed values: {string.Join(", ", rule.AllowedValues.Values)}.",
            RangeAttribute range when (int)entry < range.Min || (int)entry > range.Max =>
                $"{name} is {entry}. Allowed values: {range.Min} to {range.Max}.",
            RowAttribute other when (int)entry >= other.From => FindMissingRow((int)entry, other),
            PictureAttribute picture when entry is string value && !(picture.IsStaged && value == StagedLine.None) =>
                FindMissingFile(value, $"{Path.Join("art", picture.Folder, picture.IsStaged ? StagedLine.ArtNameOf(value) : value)}.svg"),
            AnimationAttribute => FindMissingFile((string)entry, $"art/people/anim/{entry}.json"),
            PersonAttribute => FindErrorOfPerson((string)entry),
            _ => "",
        };

        string FindMissingRow(int id, RowAttribute other)
        {
            var tables = other.RowTypes.Select(content.Table).ToList();
            if (tables.Exists(table => content.IdsOf(table).Contains(id))) return "";
            return $"{name} names {id}, which is not in {string.Join(" or ", tables.Select(table => table.Name))}. Add it or name another.";
        }

        string FindMissingFile(string value, string file) => value == "" || File.Exists(Path.Combine(content.Folder, file))
            ? ""
            : $"{name} names {value}, but there is no {file}. Add it or name another.";

        // An entry of a cast: a person such as "27", with an animation such as "27 read", or an object such as "prop/horse".
        string FindErrorOfPerson(string value)
        {
            if (value.StartsWith(PropPrefix)) return FindMissingFile(value, $"art/{value}.svg");
            var words = value.Split(' ');
            if (value != "" && !content.People.Has(words[0]))
                return $"\"{words[0]}\" has no look in {PeopleFile.Name}. Add one or name another person.";
            return words is [_, var animation] ? FindMissingFile(animation, $"art/people/anim/{animation}.json") : "";
        }
    }

    static int[] LengthsFor(object row, LengthAttribute length) =>
        length.Column is null ? [.. length.Allowed] : row.GetType().GetField(length.Column)!.GetValue(row) switch
        {
            ICollection list => [list.Count],
            var number => [(int)number!],
        };
}
