using System.Collections;
using System.Reflection;
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.Save;

/// <summary>Lives that are loaded with other tables than they were saved with.</summary>
public sealed class TableUpdateTests : IDisposable
{
    const int Slot = 1;

    static readonly GameData NoRows = ContentFixture.Tables();

    /// <summary>The types whose copies in a save are whole rows.</summary>
    static readonly HashSet<Type> RowTypes = [.. NoRows.Tables.Select(table => table.RowType)];

    readonly string folder = Directory.CreateTempSubdirectory("lives").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Only_progress_is_kept_of_the_rows_in_a_save()
    {
        var player = new PlayerData();
        SaveTestData.FillAllFields(player);
        player.SetDate(month: 3, day: 12);
        foreach (var (_, row) in RowsIn(player)) IdOf(row.GetType()).SetValue(row, 1);
        player.job!.JobTaskStates[0].id = 5;
        var tables = ContentFixture.Tables([.. NoRows.Tables.Select(table => (table.Name, FirstRow(table)))]);

        var loaded = Load(player, tables).PlayerData;

        var kept =
            from entry in RowsIn(loaded)
            let row = tables.Tables.Single(table => table.RowType == entry.Row.GetType()).Rows[0].Value
            from column in row.GetType().GetFields()
            where !Equals(column.GetValue(row), column.GetValue(entry.Row))
            select $"{entry.Field}.{column.Name}";
        Assert.Equal(
            [
                "cer.levels", "cers.levels", "getLetters.arriveDay", "job.JobTaskStates", "job.value", "letters.arriveDay",
                "mainEvent.remainingDays", "sentLetter.arriveDay", "setMainEvent.remainingDays",
            ],
            kept.Distinct().Order(StringComparer.Ordinal));

        static string FirstRow(ITable table)
        {
            var columns = table.RowType == typeof(Job) ? ""","limitValue":1000000,"upTaskIds":[5]""" : "";
            return $$"""{"{{IdOf(table.RowType).Name}}":1{{columns}}}""";
        }
    }

    DataManager Load(PlayerData player, GameData tables)
    {
        var slots = new SaveSlots(folder, new MemorySettings());
        Assert.True(slots.Write(Slot, player));
        var life = DataManager.NewLife(tables, new SilentShell(), new StoppedClock(), new Random(1), slots);
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(Slot));
        return life;
    }

    static FieldInfo IdOf(Type rowType) => rowType.GetFields()[0];

    /// <summary>Finds all whole rows in a part of the saved state, each with the name of the field that holds it.</summary>
    static IEnumerable<(string Field, object Row)> RowsIn(object record) =>
        from field in record.GetType().GetFields()
        where !field.IsDefined(typeof(UnreadAttribute))
        from value in field.GetValue(record) switch
        {
            null or string or ValueType => [],
            IEnumerable list => list.Cast<object>().Where(entry => entry is not (string or ValueType)),
            var single => [single],
        }
        from entry in RowTypes.Contains(value.GetType()) ? [(field.Name, value)] : RowsIn(value)
        select entry;
}
