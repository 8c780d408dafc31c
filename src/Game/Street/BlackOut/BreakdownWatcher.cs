using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>
/// Starts a black-out when the pressure is too high or the energy is used up. It checks in the frame after a change, so that an
/// action is never interrupted.
/// </summary>
sealed class BreakdownWatcher(GameStage game) : Node
{
    bool hasChanged = true;

    protected override void OnEnterStage() => game.DataManager.changePlayerEvent += OnPlayerChanged;

    protected override void OnExitStage() => game.DataManager.changePlayerEvent -= OnPlayerChanged;

    void OnPlayerChanged() => hasChanged = true;

    protected override void Update(float seconds)
    {
        if (!hasChanged || game.DarkPanel.isShow) return;
        var life = game.DataManager;
        var player = game.PlayerData;
        var breaksDown = player.press >= life.Breakdowns.MaxPressure;
        var isTakenHome = !breaksDown && player.energy <= 0 && life.Breakdowns.IsTakenHome;

        // Who is taken home leaves what is open. The card after a shift, or goods in the rain, would be left without an answer.
        if (isTakenHome && game.Popups.Subtree().OfType<ISettlesOnQuit>().Any()) return;
        hasChanged = false;
        if (breaksDown)
        {
            game.DarkPanel.ShowPressDarkPanel();
        }
        else if (player.energy <= 0)
        {
            game.DarkPanel.showEnergyOverPanel(CurrentPlaceId);
        }
        else if (life.Breakdowns.MustWarnOfPressure())
        {
            game.GlobalTip.showTips(game.Text(Txt.PressureWarning), 3);
            game.Notices.Add(new PressureWarningOverlay());
        }
    }

    /// <summary>The open building, or else the current scene.</summary>
    int CurrentPlaceId =>
        game.Popups.Subtree().OfType<VenuePanel>().LastOrDefault()?.Sence.id ?? game.DataManager.senceNow.id;

    static class Txt
    {
        public const int PressureWarning = 15028;
    }
}
