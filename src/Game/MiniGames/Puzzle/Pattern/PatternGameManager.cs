/*
 * Runs the colour pattern puzzle: it loads a level, shows swatch and board, and ends the level
 * when the player confirms a matching cloth. The board reports each press through OnChanged, which
 * records a move and updates the hint on the check button. A match alone doesn't finish the level;
 * Check must be called by the button or a key. The isSolved flag then blocks further checks and
 * restarts until StartLevel resets it.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>The colour pattern puzzle: a cloth to dye with rollers until it looks like the pattern.</summary>
public sealed class PatternGameManager : LeisurePuzzleScreen
{
    const float SwatchWidth = 330;
    const float SecondsUntilAward = .8f;

    static readonly string folder = ContentFolder.PathOf(PatternLevel.Folder);

    readonly Node boardLayer;
    readonly Column patternPlace = new();
    readonly Button checkButton;
    PatternBoardView? board;
    bool isSolved;

    public PatternGameManager(GameStage game) : base(game, Txt.Title, LeisurePuzzle.ColourPattern)
    {
        Field.Add(new SceneryPicture("pattern/yard", Light.Noon, Season.Summer));
        // A layer of its own lets StartLevel clear the board without removing the scenery.
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        LeftColumn.Add(new Card(game.Text(Txt.Pattern)) { patternPlace });
        checkButton = new Button(game.Text(Txt.Check)) { Name = "pattern.check", Icon = "check", Pressed = Check };
        RightColumn.Add(new Space().FixedHeight(Gap.Edge));
        RightColumn.Add(checkButton.FixedWidth(PuzzleTool.Width).AlignSelf(Alignment.End));
        RightColumn.Add(PuzzleTool.CreateRestart(game, RestartLevel));
    }

    protected override void StartLevel(int level)
    {
        // Also runs on a restart, so it must first remove what the previous run left: board,
        // swatch, solved flag and the button's pulse.
        boardLayer.Clear();
        patternPlace.Clear();
        board = null;
        isSolved = false;
        checkButton.ResetVisualOffset();
        var pattern = PatternLevel.Load(folder, level);
        patternPlace.Add(new FittedBox(new PatternSwatch(pattern, SwatchWidth)).AlignSelf(Alignment.Center));
        board = boardLayer.AddChild(new PatternBoardView(pattern, BoardArea.Size)
        {
            X = BoardArea.Left,
            Y = BoardArea.Top,
            Changed = OnChanged,
        });
    }

    protected override MiniGameHelp CreateHelp() =>
        new(new PatternExampleView(PatternLevel.LoadExample(folder)), Game.Text(Txt.Rules), "brush", "up", "check");

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        // With a control in focus, Enter and Space are left to that control. Otherwise a focused
        // roller's key could check the cloth instead.
        if (key.Key is not (Key.Enter or Key.Space) || Stage.Focus != null) return false;
        // A held key checks just once, but its repeats still count as handled.
        if (!key.Repeated) Check();
        return true;
    }

    /// <summary>Ends the level if the cloth looks like the pattern. Otherwise shows where it differs.</summary>
    void Check()
    {
        if (board == null || isSolved) return;
        if (!board.IsMatching)
        {
            // A wrong check leaves the cloth as it is, and the player can go on from there.
            Game.Sound.Play(Sfx.Wrong);
            board.MarkWrongTiles();
            return;
        }
        // Set before the level is completed, so that a second check during the delay can't
        // complete it twice.
        isSolved = true;
        checkButton.ResetVisualOffset();
        Game.Sound.Play(Sfx.ColourSuccess);
        board.Celebrate();
        CompleteLevel(SecondsUntilAward);
    }

    void OnChanged()
    {
        // Counts each press, even one that changes no tile, since the board reports those too.
        RecordMove();
        PointToCheck();
    }

    /// <summary>Lets the button pulse once the cloth is right.</summary>
    void PointToCheck()
    {
        // A further press can spoil a matching cloth, so the pulse must also be taken back.
        if (board is { IsMatching: true }) checkButton.Pulse();
        else checkButton.ResetVisualOffset();
    }

    void RestartLevel()
    {
        // Once solved, the level is about to end, and a restart would clear the celebrating board.
        if (!isSolved) StartLevel(Level);
    }

    internal static class Txt
    {
        public const int Check = 11175;
        public const int Title = 777520;
        public const int Rules = 777521;
        public const int Pattern = 777522;
    }
}
