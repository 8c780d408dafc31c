namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// An invisible node that keeps its parent up to date. It calls <c>refresh</c> when it enters the stage and after every change of
/// the life, and unsubscribes when it leaves the stage.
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
        refresh();
    }

    protected override void OnExitStage()
    {
        game.DataManager.changePlayerEvent -= refresh;
        game.DataManager.changeTimeEvent -= refresh;
        game.DataManager.changeDiamondsEvent -= refresh;
        game.DataManager.WeekTaskDoneEvent -= refresh;
        game.Shell.RefreshRequested -= refresh;
    }
}
