using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames;

/// <summary>A mini-game that pays nothing itself. It is played once, and its result chooses the branch of an event.</summary>
public abstract class EventGameScreen(GameStage game, int titleTextId) : MiniGameScreen(game, titleTextId)
{
    /// <summary>1 once the game is won, else 0.</summary>
    public int gamerResult { get; private set; }

    /// <summary>Called with <see cref="gamerResult"/> after the game has closed.</summary>
    public Action<int>? endAction { get; set; }

    protected bool IsDecided { get; private set; }

    protected override string? LeaveWarning => IsDecided ? null : Game.Text(MiniGamesTxt.LeavingLosesEventGame);

    public override string? QuitWarning => null;

    /// <summary>Reports a decided game. An undecided one is not lost by quitting: its event is played again.</summary>
    public override void SettleOnQuit()
    {
        if (IsDecided) Close();
    }

    protected override void Settle() => endAction?.Invoke(gamerResult);

    /// <summary>Ends the game, and shows the result after the board has had some seconds to show how it ended.</summary>
    protected void Decide(bool isWon, float delay, string icon, int titleTextId, string note)
    {
        StopSteps();
        IsDecided = true;
        gamerResult = isWon ? 1 : 0;
        var result = new MiniGameResultPanel(isWon, icon, Game.Text(titleTextId), isBesideBoard: true);
        result.AddNote(note);
        result.AddChoice(new Button(Game.Text(SharedTxt.Continue)) { Pressed = Close });
        After(delay, () => ShowResult(result));
    }
}
