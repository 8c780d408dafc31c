namespace LanternStreet.Game.Shell.Buildings;

/// <summary>When the doors of the street are open.</summary>
public static class OpeningHours
{
    const int MinutesOfDay = 24 * 60;

    /// <summary>The errands of the first day: the building, and the last step of the day on which it is needed.</summary>
    static readonly (int SenceId, FirstDayStep LastStep)[] FirstErrands =
        [(12, FirstDayStep.FindRoom), (6, FirstDayStep.PostAndPaper), (2, FirstDayStep.LeaveMarket)];

    /// <summary>Whether a building can be entered. On the first day nobody closes before the new neighbour is served.</summary>
    public static bool IsOpen(Sence place, PlayerData life) =>
        IsExpected(place.id, life.gameStatus) || place.IsOpenAt(life.hour * 100 + life.minute);

    static bool IsExpected(int senceId, FirstDayStep step) =>
        step != FirstDayStep.Over && FirstErrands.Any(errand => errand.SenceId == senceId && step <= errand.LastStep);

    /// <summary>Minutes until a closed building opens.</summary>
    public static int GetWaitTime(Sence place, PlayerData life)
    {
        var opens = place.senceStartTime / 100 * 60 + place.senceStartTime % 100;
        return (opens - life.hour * 60 - life.minute + MinutesOfDay) % MinutesOfDay;
    }

    /// <summary>The hours as they stand on the door: 9:00 – 17:00.</summary>
    public static string Written(GameStage game, Sence place) => place is { senceStartTime: 0, senceEndTime: 2400 }
        ? game.Text(67406)
        : $"{Clock(place.senceStartTime)} – {Clock(place.senceEndTime)}";

    static string Clock(int time) => $"{time / 100}:{time % 100:00}";
}
