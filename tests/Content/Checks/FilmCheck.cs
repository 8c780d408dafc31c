/*
 * Compares the cinema rows of Services with the script files in the film folder, in both
 * directions. Run picks the rows; CheckFile loads the script of each and passes its shots to a
 * FilmShotCheck, and FindUnusedFiles looks for files that no row claims. A script that cannot be
 * parsed becomes a fault, so the other films are still checked.
 */
using System.Text.Json;
using LanternStreet.Game.Life.Cinema;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the films that are missing, that the game cannot read, or that name something missing.</summary>
sealed class FilmCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var services = content.Table(typeof(Services));
        var films = services.Rows.Where(row => ((Services)row.Value).serviceType == PlaceId.Cinema).ToList();
        // One instance serves all films, because its construction reads the sound folder.
        var shots = new FilmShotCheck(content);
        return
        [
            .. films.SelectMany(film => CheckFile(film, content.Folder, shots)),

            // A row that cannot be read may show a film.
            .. services.Faults.Count > 0 ? [] : FindUnusedFiles(films, Path.Combine(content.Folder, FilmScript.Folder)),
        ];
    }

    /// <summary>
    /// A missing folder counts as an empty one here, since CheckFile already reports the file of
    /// each row. README.md may stay without a row.
    /// </summary>
    static IEnumerable<ContentFault> FindUnusedFiles(List<TableRow> films, string folder) =>
        from file in Directory.Exists(folder) ? TableLoader.ListFiles(folder) : []
        where file != "README.md" && !films.Exists(film => FilmScript.FileNameOf((Services)film.Value) == file)
        select new ContentFault($"{FilmScript.Folder}/{file}", 0, "No row of Services shows this film. Add one or delete it.");

    static IEnumerable<ContentFault> CheckFile(TableRow row, string folder, FilmShotCheck shots)
    {
        var file = $"{FilmScript.Folder}/{FilmScript.FileNameOf((Services)row.Value)}";
        var path = Path.Combine(folder, file);
        if (!File.Exists(path)) return [row.Fault($"The cinema shows this film, but there is no {file}. Add it or name another film in \"sprite\".")];
        try
        {
            // Load belongs inside the try, which turns its JsonException into a fault.
            var film = FilmScript.Load(path);
            var source = new SourceFile(file, File.ReadAllText(path));
            // Distinct compares text and message together, so a picture missing from five shots is
            // reported once for the film. The query is deferred: the shots are checked when Run
            // builds its list, after this method has returned.
            var faults = film.Shots.SelectMany(shots.FaultsOf).Distinct().Select(fault => source.FaultAt(fault.Text, fault.Message));
            // Both ends count as valid, so a poster may show the very first or the very last
            // moment of the film.
            return film.Poster.At is >= 0 and <= FilmScript.Seconds
                ? faults
                : faults.Append(source.FaultAt("poster", $"The poster shows the film at {film.Poster.At} s. A film lasts {FilmScript.Seconds} s."));
        }
        catch (JsonException error)
        {
            return [ReaderMessage.ToFault(error.Message, FilmScript.Folder)];
        }
    }
}
