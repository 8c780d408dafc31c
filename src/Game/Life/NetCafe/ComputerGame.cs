using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Reflex;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.MiniGames.Puzzle.Numbers;
using LanternStreet.Game.MiniGames.Puzzle.OneLine;
using LanternStreet.Game.MiniGames.Puzzle.Pattern;
using LanternStreet.Game.MiniGames.Puzzle.Polygon;
using LanternStreet.Game.MiniGames.Puzzle.Reflex;
using LanternStreet.Game.MiniGames.Puzzle.Sokoban;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.NetCafe;

/// <summary>A game on the computers of the internet café. To add one, add an entry to <see cref="All"/>.</summary>
/// <param name="Name">The name of its cover in art/computer. Its card is the node "computer.Name".</param>
/// <param name="Hours">The hours that the game itself charges, like <paramref name="Energy"/>.</param>
/// <param name="Gains">Describes what playing gives.</param>
/// <param name="Open">
/// Opens the game. Once settled, it calls its second argument with the closeness that it has earned, or null if the café's owner
/// does not watch it.
/// </param>
sealed record ComputerGame(string Name, int TitleTextId, int Hours, int Energy,
    Func<GameStage, IEnumerable<EffectCaption>> Gains, Action<GameStage, Action<int?>> Open)
{
    static readonly ComputerGame[] All =
    [
        new("bird", FBirdGame.Txt.Title, BirdGameRules.Hours, BirdGameRules.EnergyCost, BirdGameGains, showFBirdGame)
        {
            GuidedAction = TaskId.Guided.PlayBirdGame,
        },
        Puzzle("boxes", SokobanGame.Txt.Title, game => new SokobanGame(game), LeisureVisit.HostCloseness) with
        {
            GuidedAction = TaskId.Guided.PushBoxes,
        },
        new("numbers", NumGame.Txt.Title, NumGameRules.Hours, NumGameRules.EnergyCost, JustForFun, InitNumGame)
        {
            IsAtHome = true,
            IsInCafe = false,
        },
        Puzzle("sudoku", SudokuManager.Txt.Title, game => new SudokuManager(game)) with { IsAtHome = true },
        Puzzle("polygon", PolyPuzzleGame.Txt.Title, game => new PolyPuzzleGame(game)) with { IsAtHome = true },
        Puzzle("oneline", OneLineGame.Txt.Title, game => new OneLineGame(game)) with { IsAtHome = true },
        Puzzle("pattern", PatternGameManager.Txt.Title, game => new PatternGameManager(game)) with { IsAtHome = true },
        new("reflex", ZeroGamePanel.Txt.Title, LeisureVisit.Hours, LeisureVisit.EnergyCost, ReflexGains, OpenReflexGame)
        {
            GuidedAction = TaskId.Guided.PlayColourReflex,
            DailyTask = TaskId.Daily.PlayColourReflex,
        },
    ];

    /// <summary>Whether the computer at home has the game too.</summary>
    public bool IsAtHome { get; init; }

    /// <summary>Whether the computers of the café have the game.</summary>
    public bool IsInCafe { get; init; } = true;

    /// <summary>The <see cref="TaskId.Guided"/> action that playing it in the café counts for, or 0.</summary>
    public int GuidedAction { get; init; }

    /// <summary>The <see cref="TaskId.Daily"/> task that playing it in the café counts for, or 0.</summary>
    public int DailyTask { get; init; }

    public static IEnumerable<ComputerGame> At(ComputerPlace place) =>
        All.Where(entry => place == ComputerPlace.NetCafe ? entry.IsInCafe : entry.IsAtHome);

    /// <summary>Opens the game, or shows why it is refused. A player who is only too tired is offered an energy refill.</summary>
    /// <param name="ended">Called after the game has been settled, with the change of closeness to the café's owner.</param>
    public void Start(GameStage game, ComputerPlace place, Action<CloseChange?> ended)
    {
        var life = game.DataManager;
        if (game.GlobalTip.ShowIfRefused(life.Computers.RefusalOfGame(place))) return;
        var isInCafe = place == ComputerPlace.NetCafe;
        if (isInCafe) life.Computers.EndCafeHint();
        Open(game, closeness =>
        {
            if (isInCafe) life.Computers.FinishCafeGame(GuidedAction, DailyTask);
            ended(isInCafe && closeness is { } value ? life.Computers.addNpcClose(value) : null);
        });
    }

    /// <summary>Creates the entry of a leisure puzzle.</summary>
    /// <param name="closeness">The closeness to the café's owner that a visit earns, or null.</param>
    static ComputerGame Puzzle(string name, int titleTextId, Func<GameStage, LeisureGameScreen> create, int? closeness = null)
    {
        return new ComputerGame(name, titleTextId, LeisureVisit.Hours, LeisureVisit.EnergyCost, Gains, Open);

        IEnumerable<EffectCaption> Gains(GameStage game) => [.. PuzzleGains(game), .. ClosenessGain(game, closeness)];

        void Open(GameStage game, Action<int?> ended)
        {
            var screen = create(game);
            screen.gameOverAction = () => ended(closeness);
            screen.Open();
        }
    }

    static IEnumerable<EffectCaption> JustForFun(GameStage game) => [new(game.Text(Txt.JustForFun), "smile", Theme.Info)];

    static void InitNumGame(GameStage game, Action<int?> ended) => new NumGame(game) { gameOverAction = () => ended(null) }.Open();

    static IEnumerable<EffectCaption> ReflexGains(GameStage game)
    {
        var (money, points) = ZeroGameRules.AwardFor(hits: 1);
        return
        [
            new(string.Format(game.Text(Txt.MoneyPerHit), money), "coin", Theme.Good),
            new(string.Format(game.Text(Txt.PointsPerHit), points), "star", Theme.Good),
            .. ClosenessGain(game, LeisureVisit.HostCloseness),
        ];
    }

    static void OpenReflexGame(GameStage game, Action<int?> ended) =>
        new ZeroGamePanel(game) { gameOverAction = () => ended(LeisureVisit.HostCloseness) }.Open();

    static IEnumerable<EffectCaption> PuzzleGains(GameStage game) =>
    [
        new(string.Format(game.Text(Txt.MoneyPerLevel), LeisureAward.Level.Money), "coin", Theme.Good),
        new(string.Format(game.Text(Txt.PointsPerLevel), LeisureAward.Level.Points), "star", Theme.Good),
    ];

    static IEnumerable<EffectCaption> ClosenessGain(GameStage game, int? closeness)
    {
        if (closeness is { } value && game.DataManager.Computers.PreviewClose(value) is > 0 and var gain)
            yield return new EffectCaption($"+{gain}", "heart", Theme.Bad);
    }

    static IEnumerable<EffectCaption> BirdGameGains(GameStage game) =>
    [
        .. EffectCaption.ForAttributes(game, new Attributes(Foresight: BirdGameRules.ForesightGain)),
        new(string.Format(game.Text(FBirdGame.Txt.PayPerChimney), BirdGameRules.PayFor(1)), "coin", Theme.Good),
    ];

    static void showFBirdGame(GameStage game, Action<int?> ended)
    {
        FBirdGame? screen = null;
        screen = new FBirdGame(game) { gameOverAction = () => ended(BirdGameRules.ClosenessFor(screen!.count)) };
        screen.Open();
    }

    static class Txt
    {
        public const int MoneyPerLevel = 777006;
        public const int PointsPerLevel = 777007;
        public const int JustForFun = 777033;
        public const int MoneyPerHit = 777532;
        public const int PointsPerHit = 777533;
    }
}
