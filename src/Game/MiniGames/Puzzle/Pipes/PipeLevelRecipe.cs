using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The parameters from which levels without a file are generated: one line of recipes.txt.</summary>
/// <param name="FirstLevel">The first level that uses this recipe.</param>
/// <param name="Bridges">The number of crossings that the generator aims for.</param>
/// <param name="Decoys">The number of pipes that are not part of the solution.</param>
/// <param name="Networks">The separate pipe networks of the solution.</param>
public sealed record PipeLevelRecipe(
    int FirstLevel, int Columns, int Rows, int Bridges, int Decoys, IReadOnlyList<RecipeNetwork> Networks)
{
    /// <summary>Parses all recipes. Throws a <see cref="FormatException"/> with file and line at the first error.</summary>
    public static IReadOnlyList<PipeLevelRecipe> ReadAll(LineFile file)
    {
        var recipes = new List<PipeLevelRecipe>();
        foreach (var line in file.Lines)
        {
            var recipe = line.Parse(Read);
            if (recipes is [.., var previous] && recipe.FirstLevel <= previous.FirstLevel)
                throw line.Error($"the first level should be greater than {previous.FirstLevel}");
            recipes.Add(recipe);
        }
        return recipes.Count > 0 ? recipes : throw file.ErrorAtEnd("there is no recipe");
    }

    static PipeLevelRecipe Read(WordReader words)
    {
        var firstLevel = words.NextInteger("the first level", min: 1);
        var columns = words.NextInteger("the number of columns", min: 1);
        var rows = words.NextInteger("the number of rows", min: 1);
        var bridges = words.NextInteger("the number of bridges");
        var decoys = words.NextInteger("the number of decoys");
        var networks = new List<RecipeNetwork>();
        do networks.Add(RecipeNetwork.Read(words.Next("a network")));
        while (words.HasMore);
        return new PipeLevelRecipe(firstLevel, columns, rows, bridges, decoys, networks);
    }
}

/// <summary>One pipe network of a recipe: lamps connected to lanterns that need the mix of their colours.</summary>
public sealed record RecipeNetwork(IReadOnlyList<PipeColor> Lamps, int Lanterns)
{
    /// <summary>Parses a word such as "ab2": a letter for each lamp, then the number of lanterns.</summary>
    internal static RecipeNetwork Read(string word)
    {
        PipeColor[] lamps = [.. word.TakeWhile(char.IsAsciiLetter).Select(letter => PipeLevelReader.ParseColor($"{letter}"))];
        if (lamps.Length == 0 || lamps.Length == word.Length) throw new FormatException($"'{word}' is not a network such as ab2");
        return new RecipeNetwork(lamps, WordReader.ParseInteger(word[lamps.Length..], "the number of lanterns", min: 1));
    }
}
