namespace LanternStreet.Engine.Drawing;

/// <summary>
/// The hands of a painted clock. They are drawn pointing up, and turn around their own origin to the time in the named value
/// "--hands", in minutes since midnight.
/// </summary>
static class ClockHands
{
    const string HourHand = "hour-hand";
    const string MinuteHand = "minute-hand";

    /// <summary>The classes that make an element a hand.</summary>
    public static readonly string[] Classes = [HourHand, MinuteHand];

    /// <summary>The rotation of a hand, in degrees clockwise.</summary>
    public static float AngleOf(SvgElement hand, ColorScope? palette)
    {
        var time = ColorScope.Resolve(palette, "var(--hands)");
        if (time == null || SvgValues.Number(time) is not { } minutes)
            throw hand.Error($"--hands should be the minutes since midnight, not \"{time}\".");
        return hand.Classes.Contains(HourHand) ? minutes / 2 : minutes * 6;
    }
}
