using LanternStreet.Game.DevTools;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;
using LanternStreet.Game.MiniGames.Puzzle.OneLine;
using LanternStreet.Game.MiniGames.Puzzle.Pattern;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.MiniGames.Puzzle.Polygon;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Tiles;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.MiniGames;

/// <summary>Every game with a board can be played without a mouse, also by a player who has been to its buttons.</summary>
public sealed class BoardKeyboardTests
{
    readonly GameStage game = TestGame.Create();

    /// <param name="page">The gallery page that shows the game.</param>
    /// <param name="keys">Keys that make a move, pressed again and again until one has.</param>
    [Theory]
    [InlineData("sudoku", Key.Right, Key.Five)]
    [InlineData("numbers", Key.Five)]
    [InlineData("boxes", Key.Up, Key.Left, Key.Down, Key.Right)]
    [InlineData("match3", Key.Space, Key.Right, Key.Space, Key.Down, Key.Space, Key.Left, Key.Space, Key.Up, Key.Down)]
    [InlineData("oneline", Key.Right, Key.Enter)]
    [InlineData("polygon", Key.Down, Key.Enter, Key.Enter)]
    [InlineData("pattern", Key.Enter, Key.Right, Key.Enter, Key.Down)]
    [InlineData("pipes", Key.Down, Key.Enter)]
    [InlineData("stars", Key.Up, Key.Enter)]
    [InlineData("writing-level1", Key.Down, Key.Enter)]
    [InlineData("parcels", Key.Down, Key.Enter)]
    [InlineData("event-jigsaw", Key.Enter, Key.Left, Key.Left, Key.Left, Key.Enter)]
    public void Tab_leads_back_to_the_board_and_the_keys_play_it(string page, params Key[] keys)
    {
        var scene = GalleryPage.All.First(entry => entry.Name == page).CreateScene(game);
        if (scene is MiniGameScreen) game.Popups.Open(scene);
        else game.Screen.Add(scene);
        game.Advance(2);
        var screen = game.Root.All<MiniGameScreen>().Single();
        var frame = game.Get("game.board-focus");
        bool IsAtBoard() => frame.Visible || game.Focus?.IsInSubtreeOf(frame.Parent!.Children[0]) == true;

        var visits = 0;
        for (var tabs = 0; tabs < 50; tabs++)
        {
            game.PressKey(Key.Tab, thenWait: 0);
            Assert.True(frame.Visible == (game.Focus == null));
            if (IsAtBoard()) visits++;
        }
        Assert.InRange(visits, 2, 25);
        while (!IsAtBoard()) game.PressKey(Key.Tab, thenWait: 0);

        var before = StateOf(screen);
        for (var press = 0; press < 80 && StateOf(screen) == before; press++) game.PressKey(keys[press % keys.Length], thenWait: .4);
        Assert.NotEqual(before, StateOf(screen));
        Assert.Same(screen, game.Popups.Top);
    }

    /// <summary>What a move changes: the figures beside the board, or what lies on it.</summary>
    string StateOf(MiniGameScreen screen) => string.Join(' ',
    [
        .. screen.Texts(),
        .. game.PlayerData.NumGameDigits,
        .. screen.All<DigitKey>().Select(key => key.Missing),
        .. screen.All<WaysUI>().Select(way => way.connectTime),
        .. screen.All<TouchPoly>().Select(piece => piece.IsHeld),
        .. screen.All<PatternBoardView>().SelectMany(board => board.ShownTiles),
        .. screen.All<PipeCellView>().Select(view => view.Cell.RotationValue),
        .. screen.All<DragOnPicExam>().Select(piece => piece.X),
        .. screen.All<TileView>().Select(tile => tile.Touchable),
    ]);
}
