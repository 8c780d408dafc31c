/*
 * Hosts one TangramView at a time and links it to the shared puzzle screen. StartLevel replaces
 * the board; the board then reports each placed piece through Placed and the finished level
 * through Solved. The hint and restart tools are made once and act on the board of the moment.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>The polygon puzzle: pieces of coloured glass that fill the window of a lantern.</summary>
public sealed class PolyPuzzleGame : LeisurePuzzleScreen
{
    /// <summary>
    /// Longer than the .7 seconds in which TangramView lights the glass, so the lit lantern can be
    /// seen first.
    /// </summary>
    const float SecondsUntilAward = 1;

    static readonly string LevelFile = ContentFolder.PathOf(PolyPuzzleLevel.FilePath);

    readonly Node boardLayer;
    TangramView? board;

    protected override bool HasSeenRules => !Life.PolyPuzzle.IsFirstVisit;

    public PolyPuzzleGame(GameStage game) : base(game, Txt.Title, LeisurePuzzle.Polygons)
    {
        game.DataManager.PolyPuzzle.RecordVisit();
        Field.Add(new SceneryPicture("polygon/workshop", Light.Dusk, Season.Autumn));
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        RightColumn.Add(new Space().FixedHeight(Gap.Edge));
        // The lambdas read the field when they are called, so they follow a change of level.
        // GiveHint relies on CanGiveHint, which is false while there is no board.
        RightColumn.Add(new HintTool(game, PuzzleHints.Polygons)
        {
            CanGiveHint = () => board is { IsSolved: false },
            GiveHint = () => board!.GiveHint(),
        }.AlignSelf(Alignment.End));
        RightColumn.Add(PuzzleTool.CreateRestart(game, () => board?.clear()));
    }

    protected override void StartLevel(int level)
    {
        boardLayer.Clear();
        // If loading fails, the tools find no board instead of one that has left the screen.
        board = null;
        board = boardLayer.AddChild(new TangramView(PolyPuzzleLevel.Load(LevelFile, level), Game.Random)
        {
            Placed = RecordMove,
            Solved = () => CompleteLevel(SecondsUntilAward),
        });
    }

    protected override MiniGameHelp CreateHelp()
    {
        var example = PolyPuzzleLevel.Load(ContentFolder.PathOf(PolyPuzzleLevel.ExamplePath), level: 0);
        return new MiniGameHelp(new PolygonExampleView(example), Game.Text(Txt.Rules), "hand");
    }

    internal static class Txt
    {
        public const int Rules = 15309;
        public const int Title = 777510;
    }
}
