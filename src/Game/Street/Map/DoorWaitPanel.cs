using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Map;

/// <summary>Animates the wait at a closed door with a running clock. A click or a key skips it.</summary>
sealed class DoorWaitPanel : Sheet
{
    const float SecondsPerPaidHour = 1;
    const int MinutesPerDay = 24 * 60;

    readonly Working progressView;
    readonly int startMinute;
    readonly int minutes;

    /// <summary>Called when the wait ends, unless something else closed the panel first.</summary>
    public Action? DoorOpened { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="place">The building that is closed.</param>
    /// <param name="startMinute">The minute of the day at which the wait began.</param>
    /// <param name="minutes">The length of the wait.</param>
    public DoorWaitPanel(GameStage game, Sence place, int startMinute, int minutes)
    {
        this.startMinute = startMinute;
        this.minutes = minutes;
        FixedWidth = 520;
        Closable = false;
        BitmapCacheMargin = null;
        AddSection(Body);
        var energy = TripRules.EnergyToWait(minutes);
        var cost = EffectCaption.ForVitals(game, -energy, health: 0, pressure: 0).Select(effect => effect.ToChip());
        var name = BuildingInfo.NameOf(game, place);
        var facade = new FacadePicture(
            BuildingInfo.Of(place.id).WithSign(game), game.GameData, Light.Night, Daylight.SeasonOf(game.PlayerData), dark: true);
        progressView = new Working(facade.AlignSelf(Alignment.Center), name, cost);
        Add(progressView);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(SecondsPerPaidHour * TripRules.PaidHoursAtDoor(minutes), ShowProgress, Ease.Linear).Then(Finish);
    }

    void Finish()
    {
        if (!OnStage) return;
        Close();
        DoorOpened?.Invoke();
    }

    protected override void OnClick() => Finish();

    protected override bool OnKey(KeyPress key)
    {
        if (key is not { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) return false;
        Finish();
        return true;
    }

    void ShowProgress(float progress)
    {
        var now = (startMinute + (int)(minutes * progress)) % MinutesPerDay;
        progressView.SetProgress(progress, $"{now / 60}:{now % 60:00}");
    }
}
