using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Leisure;

/// <summary>
/// A leisure game with levels. It starts the current level when it opens, and the next one after an award. A level whose file is
/// missing or damaged is reported, and the next one is offered.
/// </summary>
public abstract class LeisurePuzzleScreen(GameStage game, int titleTextId, LeisurePuzzle puzzle)
    : LeisureGameScreen(game, titleTextId)
{
    bool hasMoved;

    protected override bool HasBegun => hasMoved;

    /// <summary>The number of the level, as the puzzle counts it.</summary>
    protected int Level => puzzle.LevelOf(Game.PlayerData);

    /// <summary>Shows a level that begins.</summary>
    /// <exception cref="FormatException">The level's file is damaged.</exception>
    /// <exception cref="IOException">The level's file cannot be read.</exception>
    protected abstract void StartLevel(int level);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        StartCurrentLevel();
    }

    /// <summary>Notes that the player has made a move. From the first one on, leaving takes the time and the energy of the visit.</summary>
    protected void RecordMove()
    {
        if (hasMoved) return;
        hasMoved = true;
        ShowEarnings();
    }

    /// <summary>Counts the level as solved, and shows the award after the board has had some seconds to show its end.</summary>
    protected void CompleteLevel(float delay)
    {
        var award = Visit.CompleteLevel(puzzle);
        var nextButton = new Button(Game.Text(MiniGamesTxt.NextLevel)) { Name = "puzzle.next", Icon = "next", Pressed = StartCurrentLevel };
        var leaveButton = new Button(Game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = Close };
        After(delay, () => ShowAward(award, Game.Text(Txt.Done), note: null, nextButton, leaveButton));
    }

    void StartCurrentLevel()
    {
        ShowLevel(Level - puzzle.FirstLevel + 1);
        try
        {
            StartLevel(Level);
        }
        catch (Exception error) when (error is IOException or FormatException or UnauthorizedAccessException)
        {
            ErrorOutput.WriteLine($"Level {Level} of {GetType().Name}: {error.Message}");
            OfferNextLevel();
        }
    }

    void OfferNextLevel()
    {
        var leaveButton = new Button(Game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = Close };
        var nextButton = new Button(Game.Text(MiniGamesTxt.NextLevel)) { Name = "puzzle.next", Pressed = SkipLevel };
        new ConfirmDialog("warn", Theme.Bad, Game.Text(Txt.LevelDamaged), Game.Text(Txt.TryNext), leaveButton, nextButton).Open(Game);

        void SkipLevel()
        {
            Visit.SkipLevel(puzzle);
            StartCurrentLevel();
        }
    }

    static class Txt
    {
        public const int Done = 11100;
        public const int LevelDamaged = 777004;
        public const int TryNext = 777005;
    }
}
