/*
 * Enforces how the texts of CommonContent are split over files. Run takes the table's rows file by
 * file and hands each group to CheckFile, which derives the feature from the file name and
 * compares it with the owner that OwnerOf finds for each id in Ranges. An id outside all ranges
 * has no owner and may stand in any file.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Checks the folder CommonContent: one file per feature, sorted by id, no id from another feature's range.</summary>
sealed class TextFileCheck : IContentCheck
{
    const int IdsPerFeature = 5000;

    // The ids that each feature gives to its new texts. The name of a feature is the name of its file.
    static readonly Dictionary<string, TextRange> Ranges = new()
    {
        ["shared"] = new(710000, IdsPerFeature),
        ["start"] = new(715000, IdsPerFeature),
        ["exam"] = new(720000, IdsPerFeature),
        ["street"] = new(725000, IdsPerFeature),
        ["career"] = new(730000, IdsPerFeature),
        ["life"] = new(735000, IdsPerFeature),
        ["social"] = new(740000, IdsPerFeature),
        ["shopping"] = new(745000, IdsPerFeature),
        ["finance"] = new(750000, IdsPerFeature),
        ["events"] = new(755000, IdsPerFeature),
        ["company"] = new(760000, IdsPerFeature),
        ["gamecompany"] = new(765000, IdsPerFeature),
        ["ecommerce"] = new(770000, IdsPerFeature),
        ["minigames"] = new(775000, IdsPerFeature),
        ["clips"] = new(780000, IdsPerFeature),
        ["devtools"] = new(785000, IdsPerFeature),
    };

    /// <summary>
    /// Only files in a subfolder are checked. GroupBy keeps the rows of a file in their table
    /// order, which the sorting check relies on.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) => content.Table(TextTables.CommonContent).Rows
        .Where(row => row.File.Contains('/'))
        .GroupBy(row => row.File)
        .SelectMany(rows => CheckFile(rows.Key, rows));

    static IEnumerable<ContentFault> CheckFile(string file, IEnumerable<TableRow> rows)
    {
        var feature = Path.GetFileNameWithoutExtension(file);
        if (!Ranges.ContainsKey(feature))
            yield return new ContentFault(file, 0, $"The feature {feature} has no id range. Add one to {nameof(TextFileCheck)}.");

        var previousId = int.MinValue;
        foreach (var row in rows)
        {
            // Each row is compared with the one directly before it, so ids 5, 9, 3, 4 give one
            // fault, at 3. Equal ids pass.
            if (row.Id < previousId) yield return row.Fault($"Id {row.Id} comes after {previousId}. Sort the file by id.");
            previousId = row.Id;

            if (OwnerOf(row.Id) is { } owner && owner != feature)
                yield return row.Fault($"Id {row.Id} is in the range of {owner}. Move the row there or change its id.");
        }
    }

    /// <summary>
    /// The end is exclusive: shared owns 710000 to 714999, and 715000 belongs to start. Without a
    /// match, the default pair has a null key, so the result is null.
    /// </summary>
    static string? OwnerOf(int id) =>
        Ranges.FirstOrDefault(range => id >= range.Value.First && id < range.Value.First + range.Value.Count).Key;
}
