using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternStreet.Core.MiniGames.OneLine;

/// <summary>A figure that can be drawn in one line. content/levels/oneline/README.md describes its file.</summary>
public sealed class OneLineLevel
{
    /// <summary>The level files in the content folder.</summary>
    public const string Folder = "levels/oneline";

    const char Separator = '=';

    public IReadOnlyList<Ways> Ways { get; }

    /// <summary>A way to draw the figure, in order.</summary>
    public IReadOnlyList<SolutionStep> Solution { get; }

    /// <summary>The grid points that the connections join.</summary>
    public IReadOnlyList<int> Dots { get; }

    /// <exception cref="FormatException">The solution does not draw every connection in one line.</exception>
    public OneLineLevel(IReadOnlyList<Ways> ways)
    {
        Ways = ways;
        Dots = [.. ways.SelectMany(way => (int[])[way.startingGridPosition, way.endGridPositon]).Distinct().Order()];
        if (Dots.FirstOrDefault(dot => dot is < 1 or > GridManager.PointCount) is not 0 and var outside)
            throw new FormatException($"there is no grid point {outside}");
        Solution = [.. ways.SelectMany(way => way.SolutionSteps()).OrderBy(step => step.Number)];
        CheckSolution();
    }

    public static string FileNameOf(int level) => $"level_{level}.txt";

    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static OneLineLevel Load(string folder, int level) => LevelFile.Load(folder, FileNameOf(level), Parse);

    /// <exception cref="FormatException">The text is not a level. The message names the line.</exception>
    public static OneLineLevel Parse(string text)
    {
        var ways = new List<Ways>();
        var line = 1;
        foreach (var record in text.TrimEnd().Split(Separator))
        {
            // The record begins after the line break that follows the separator.
            var recordLine = line + record.TakeWhile(char.IsWhiteSpace).Count(character => character == '\n');
            try
            {
                var way = JsonSerializer.Deserialize(record, WaysJsonContext.Default.Ways);
                ways.Add(way ?? throw new JsonException("the record is empty"));
            }
            catch (JsonException error)
            {
                throw new FormatException($"line {recordLine}: not a connection ({error.Message})", error);
            }
            line += record.Count(character => character == '\n');
        }
        try
        {
            return new OneLineLevel(ways);
        }
        catch (FormatException error)
        {
            throw new FormatException($"line {line}: {error.Message}", error);
        }
    }

    /// <summary>The text of the level file.</summary>
    public override string ToString() =>
        string.Join($"{Separator}\n", Ways.Select(way => JsonSerializer.Serialize(way, WaysJsonContext.Default.Ways))) + "\n";

    void CheckSolution()
    {
        var path = new PathReader(this);
        foreach (var (index, step) in Solution.Index())
        {
            if (step.Number != index + 1) throw new FormatException($"the solution has no step {index + 1}, or has it twice");
            if (path.Draw(step.From, step.To) == null)
                throw new FormatException($"step {step.Number} of the solution cannot be drawn");
        }
        if (!path.CheckForWins()) throw new FormatException("the solution leaves a connection open");
    }
}

[JsonSourceGenerationOptions(
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectNullableAnnotations = true,
    AllowDuplicateProperties = false,
    DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
[JsonSerializable(typeof(Ways))]
sealed partial class WaysJsonContext : JsonSerializerContext;
