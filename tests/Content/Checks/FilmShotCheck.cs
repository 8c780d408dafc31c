/*
 * Checks one shot of a film against the content folder and yields pairs of a text and a message;
 * FilmCheck uses the text to place the fault in the script. The public FaultsOf looks at the
 * subtitle and the sound, then hands each layer to the private overload, which looks at its files,
 * person and colours. The sound names are read once at construction, while art files are looked up
 * at each call.
 */
using System.Text.RegularExpressions;
using LanternStreet.Engine.Sound;
using LanternStreet.Game.Life.Cinema;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Finds the pictures, colours, people, animations and sounds that a shot names and that do not exist.</summary>
sealed partial class FilmShotCheck(CheckedContent content)
{
    const int LanguageCount = 3;
    const string Remedy = "Add it or name another.";

    readonly HashSet<string> sounds =
        [.. new SoundFolder(Path.Combine(content.Folder, "sound")).Effects.Select(effect => effect.Name)];

    /// <summary>
    /// The lookahead demands a colon but leaves it out of the match. "--coat: red; --hat: blue"
    /// gives "--coat" and "--hat", while a name with no colon right behind it, as in "var(--coat)",
    /// is passed over.
    /// </summary>
    [GeneratedRegex(@"--[\w-]+(?=:)")]
    private static partial Regex ColorName { get; }

    /// <summary>Each fault has a message, and the text in the film's file that is wrong.</summary>
    public IEnumerable<(string Text, string Message)> FaultsOf(FilmShot shot)
    {
        // A subtitle without entries has no text to point at, so FirstOrDefault supplies an empty
        // one instead of null.
        if (shot.Subtitle.Length != LanguageCount)
            yield return (shot.Subtitle.FirstOrDefault(""), "A subtitle needs three languages.");
        if (!sounds.Contains(shot.Sound)) yield return (shot.Sound, $"There is no sound \"{shot.Sound}\" in sound/effects.txt. {Remedy}");
        foreach (var fault in shot.Layers.SelectMany(FaultsOf)) yield return fault;
    }

    IEnumerable<(string Text, string Message)> FaultsOf(FilmLayer layer)
    {
        (string? Name, string File)[] files =
        [
            (layer.Picture, $"art/{layer.Picture}.svg"),
            (layer.Do, $"art/people/anim/{layer.Do}.json"),
            (layer.Holds, $"art/people/parts/extra/{layer.Holds}.svg"),
        ];
        // The paths are built even for names that are null, which would give "art/.svg" for a
        // layer without a picture. The null test therefore has to come before the file test.
        foreach (var (name, file) in files)
            if (name != null && !File.Exists(Path.Combine(content.Folder, file))) yield return (name, $"There is no {file}. {Remedy}");

        if (layer.Person is { } person && !content.People.Has(person))
            yield return (person, $"There is no person \"{person}\" in {PeopleFile.Name}. {Remedy}");
        // There is no wrong name to point at, so the fault carries the key "layers" as its text.
        if (layer.Person == null && layer.Picture == null) yield return ("layers", "A layer has neither a picture nor a person. Name one.");
        foreach (var color in MissingColors(layer))
            yield return (layer.Colors, $"The picture {layer.Picture} does not use the colour {color}. Name one that it has.");
    }

    IEnumerable<string> MissingColors(FilmLayer layer)
    {
        var path = Path.Combine(content.Folder, $"art/{layer.Picture}.svg");
        // A missing picture file yields no colours here, because FaultsOf has already reported the
        // file itself.
        if (layer.Colors == "" || !File.Exists(path)) return [];

        var svg = File.ReadAllText(path);
        // The text searched for has no closing bracket, so a use with a fallback, such as
        // "var(--coat, red)", counts as well.
        return ColorName.Matches(layer.Colors).Select(name => name.Value).Where(name => !svg.Contains($"var({name}"));
    }
}
