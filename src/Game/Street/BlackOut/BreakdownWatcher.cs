using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>
/// Looks whether the role can still stand. It does not happen in the middle of an action, but as soon as that is complete.
/// </summary>
sealed class BreakdownWatcher(GameStage game) : Node
{
    const int PressureWarning = 15028;

    bool hasChanged = true;

    protected override void OnEnterStage() => game.DataManager.changePlayerEvent += Look;

    protected override void OnExitStage() => game.DataManager.changePlayerEvent -= Look;

    void Look() => hasChanged = true;

    protected override void Update(float seconds)
    {
        if (!hasChanged || game.DarkPanel.isShow) return;
        hasChanged = false;
        var rules = game.DataManager;
        var life = game.PlayerData;
        if (life.press >= rules.Breakdowns.MaxPressure)
        {
            game.DarkPanel.ShowPressDarkPanel();
        }
        else if (life.energy <= 0)
        {
            game.DarkPanel.showEnergyOverPanel(Place);
        }
        else if (rules.Breakdowns.MustWarnOfPressure())
        {
            game.GlobalTip.showTips(game.Text(PressureWarning), 3);
            game.Notices.Add(new PressureWarningOverlay());
        }
    }

    int Place => game.Popups.Subtree().OfType<VenuePanel>().LastOrDefault()?.Sence.id ?? game.DataManager.senceNow.id;
}
