namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// Keeps what shows the life true to it. Added to something on display, it refreshes that when it comes on the stage and after each
/// change of the life, until it goes.
/// </summary>
sealed class StateSubscription(GameStage game, Action refresh) : Node
{
    protected override void OnEnterStage()
    {
        game.DataManager.changePlayerEvent += refresh;
        game.DataManager.changeTimeEvent += refresh;
        game.DataManager.changeDiamondsEvent += refresh;
        game.DataManager.WeekTaskDoneEvent += refresh;
        game.Shell.Refreshed += refresh;
        refresh();
    }

    protected override void OnExitStage()
    {
        game.DataManager.changePlayerEvent -= refresh;
        game.DataManager.changeTimeEvent -= refresh;
        game.DataManager.changeDiamondsEvent -= refresh;
        game.DataManager.WeekTaskDoneEvent -= refresh;
        game.Shell.Refreshed -= refresh;
    }
}
