/*
 * Tries each file below levels/pipes with the game's own readers and turns their FormatExceptions
 * into faults. Run lists the files and passes them to FaultOf, which treats the recipes apart and
 * reads the others as levels. FaultOf returns at most one fault a file, so a second one shows only
 * after the first is mended.
 */
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the levels, examples and recipes of the pipe puzzle that the game cannot read or never opens. A level may lack a file:
/// the game then generates it from a recipe.
/// </summary>
sealed class PipeLevelCheck : IContentCheck
{
    const string Folder = "levels/pipes";
    const string Recipes = "recipes.txt";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var folder = Path.Combine(content.Folder, Folder);
        // A missing folder counts as an empty one, so that the missing recipes are reported
        // instead of an exception.
        string[] files = Directory.Exists(folder) ? [.. TableLoader.ListFiles(folder)] : [];
        if (!files.Contains(Recipes)) yield return Fault(Recipes, "Without this file no level can be generated. Add it.");
        foreach (var file in files)
            if (file != "README.md" && FaultOf(folder, file) is { } fault) yield return fault;
    }

    static ContentFault? FaultOf(string folder, string file)
    {
        var path = Path.Combine(folder, file);
        try
        {
            if (file == Recipes)
            {
                PipeLevelRecipe.ReadAll(LineFile.Load(path));
                return null;
            }
            // The folder is dropped along with the extension, so "examples/3.txt" gives 3 and
            // passes through the same steps as a level.
            if (!int.TryParse(Path.GetFileNameWithoutExtension(file), out var number) || number > PipeOutRules.LastLevel)
                return Fault(file, $"The game opens only the levels 1 to {PipeOutRules.LastLevel}. Rename or delete this file.");

            var level = PipeLevelReader.Read(path);
            var example = $"examples/{level.MessagePopupIndex}.txt";
            if (level.MessagePopupIndex != Level.NoExample && !File.Exists(Path.Combine(folder, example)))
                return Fault(file, $"There is no {example}. Add it or name another example.");
            // With the level number as the seed, each run of the check draws the same random
            // numbers.
            var isSolved = new PipeGamePlayManager(level, new Random(number)).IsGameOver;
            return isSolved ? Fault(file, "The level is solved before it begins. Turn a pipe.") : null;
        }
        catch (FormatException error)
        {
            // For examples/3.txt the folder is levels/pipes/examples, to which ToFault adds the
            // file that the message names.
            return ReaderMessage.ToFault(error.Message, Path.GetDirectoryName($"{Folder}/{file}")!);
        }
    }

    static ContentFault Fault(string file, string message) => new($"{Folder}/{file}", 0, message);
}
