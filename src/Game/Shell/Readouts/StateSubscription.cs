namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// An invisible node that keeps its parent up to date. It calls <c>refresh</c> when it enters the stage, after every change that the
/// life announces, and when a panel has closed: what was done there, such as resigning, may have no event of its own.
/// </summary>
sealed class StateSubscription(GameStage game, Action refresh) : Node
{
    protected override void OnEnterStage()
    {
        game.DataManager.changePlayerEvent += refresh;
        game.DataManager.changeTimeEvent += refresh;
        game.DataManager.changeDiamondsEvent += refresh;
        game.DataManager.WeekTaskDoneEvent += refresh;
        game.Shell.RefreshRequested += refresh;
        game.Popups.PopupClosed += refresh;
        refresh();
    }

    protected override void OnExitStage()
    {
        game.DataManager.changePlayerEvent -= refresh;
        game.DataManager.changeTimeEvent -= refresh;
        game.DataManager.changeDiamondsEvent -= refresh;
        game.DataManager.WeekTaskDoneEvent -= refresh;
        game.Shell.RefreshRequested -= refresh;
        game.Popups.PopupClosed -= refresh;
    }
}
