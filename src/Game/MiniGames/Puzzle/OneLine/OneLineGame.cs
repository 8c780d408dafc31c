using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>The one-line puzzle: figures of lights above the roofs, each to be drawn without lifting the pen.</summary>
public sealed class OneLineGame : LeisurePuzzleScreen
{
    const float SecondsUntilAward = 1;
    const double TipSeconds = 1.5;

    static readonly string Folder = ContentFolder.PathOf(OneLineLevel.Folder);

    /// <summary>The figure that the rules draw. It is no level, so that it gives no solution away.</summary>
    static readonly OneLineLevel Diamond = new(
    [
        new Ways { startingGridPosition = 43, endGridPositon = 15, solutionPosition = 1 },
        new Ways { startingGridPosition = 15, endGridPositon = 47, solutionPosition = 2 },
        new Ways { startingGridPosition = 47, endGridPositon = 43, solutionPosition = 3 },
        new Ways { startingGridPosition = 43, endGridPositon = 85, solutionPosition = 4 },
        new Ways { startingGridPosition = 85, endGridPositon = 47, solutionPosition = 5 },
    ]);

    readonly Node boardLayer;
    readonly Element undoButton;
    readonly Column legend = new(Gap.Tight);
    OneLineBoardView? board;

    public OneLineGame(GameStage game) : base(game, Txt.Title, LeisurePuzzle.OneLine)
    {
        Field.Add(new SceneryPicture("oneline/roofs", Light.Night, Season.Summer));
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        undoButton = PuzzleTool.CreateUndo(game, () => board?.revertConnection());
        LeftColumn.Add(legend);
        RightColumn.Add(new Space().FixedHeight(Gap.Edge));
        RightColumn.Add(new HintTool(game, PuzzleHints.OneLine)
        {
            CanGiveHint = () => board is { CanGiveHint: true },
            GiveHint = () => board!.GiveHint(),
        }.AlignSelf(Alignment.End));
        RightColumn.Add(undoButton);
        RightColumn.Add(PuzzleTool.CreateRestart(game, () => board?.Restart()));
    }

    protected override void StartLevel(int level)
    {
        boardLayer.Clear();
        legend.Clear();
        board = null;
        var figure = OneLineLevel.Load(Folder, level);
        if (figure.Ways.Any(way => way.IsOneWay)) legend.Add(CreateNote("right", Txt.OneWay));
        if (figure.Ways.Any(way => way.Passes > 1)) legend.Add(CreateNote("again", Txt.TwoPasses));
        var theme = ThemeO.Themes[Game.Random.Next(ThemeO.Themes.Count)];
        board = boardLayer.AddChild(new OneLineBoardView(figure, theme, BoardArea.Size)
        {
            Name = "oneline.board",
            X = BoardArea.Left,
            Y = BoardArea.Top,
            Connected = RecordMove,
            Solved = () => CompleteLevel(SecondsUntilAward),
            Stuck = ShowStuck,
            Refused = () => Game.GlobalTip.showTips(Game.Text(Txt.NoWayThere), TipSeconds),
        });
    }

    protected override MiniGameHelp CreateHelp() =>
        new(new OneLineExampleView(Diamond), Game.Text(Txt.Rules), "hand", "right", "again");

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        if (key.Key is not (Key.Z or Key.Backspace)) return false;
        board?.revertConnection();
        return true;
    }

    void ShowStuck()
    {
        undoButton.Pop();
        Game.GlobalTip.showTips(Game.Text(Txt.DeadEnd), TipSeconds);
    }

    Row CreateNote(string icon, int textId) => new Row(Gap.Tight)
    {
        new Icon(icon, 26, SKColors.White),
        new Label(Game.Text(textId), TextStyle.Note, SKColors.White).Grow(),
    }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight));

    internal static class Txt
    {
        public const int Title = 777500;
        public const int Rules = 777501;
        public const int OneWay = 777503;
        public const int TwoPasses = 777504;
        public const int DeadEnd = 777505;
        public const int NoWayThere = 779200;
    }
}
