using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.Map;

/// <summary>Waiting at a closed door: the hands of the clock run, and then it opens. A press opens it at once.</summary>
sealed class DoorWaitPanel : Sheet
{
    const float Shortest = 1.2f;
    const float EachHour = .8f;
    const int MinutesOfDay = 24 * 60;

    readonly Working working;
    readonly int begin, minutes;

    /// <summary>Called when the door opens, unless something has led the role away before.</summary>
    public Action? Opens { get; init; }

    /// <param name="game">The life that waits.</param>
    /// <param name="sence">The building that is closed.</param>
    /// <param name="begin">The minute of the day at which the wait began.</param>
    /// <param name="minutes">How long it took.</param>
    /// <param name="energy">What it has cost.</param>
    public DoorWaitPanel(GameStage game, Sence sence, int begin, int minutes, int energy)
    {
        this.begin = begin;
        this.minutes = minutes;
        FixedWidth = 460;
        Closable = false;
        BitmapCacheMargin = null;
        AddSection(Body);
        IEnumerable<Chip> cost = energy > 0 ? [new Chip($"{game.Text(81010)}-{energy}", Theme.Info, "bolt")] : [];
        var name = game.GameData.Pick(sence.name, sence.name_cht, sence.name_eng);
        var house = new Facade(Spot.Of(sence.id), game.GameData, Light.Night, Daylight.SeasonOf(game.PlayerData), dark: true);
        working = new Working(house.AlignSelf(Alignment.Center), name, cost);
        Add(working);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Animate(Shortest + EachHour * minutes / 60, Show, Ease.Linear).Then(End);
    }

    void End()
    {
        if (!OnStage) return;
        Close();
        Opens?.Invoke();
    }

    protected override void OnClick() => End();

    protected override bool OnKey(KeyPress key)
    {
        if (key is not { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) return false;
        End();
        return true;
    }

    void Show(float done)
    {
        var now = (begin + (int)(minutes * done)) % MinutesOfDay;
        working.SetProgress(done, $"{now / 60}:{now % 60:00}");
    }
}
