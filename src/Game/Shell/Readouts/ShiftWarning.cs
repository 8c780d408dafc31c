namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before an action how much of today's pay it costs because it takes time from the shift.</summary>
static class ShiftWarning
{
    /// <summary>Returns null if the action costs no pay.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="lostPay">See <see cref="WorkRules.PayLostIn"/>.</param>
    /// <param name="canWait">Whether the action is still possible after the shift.</param>
    public static string? Of(GameStage game, int lostPay, bool canWait = false) =>
        lostPay == 0 ? null : string.Format(game.Text(canWait ? Txt.CutsIntoShiftSoWait : Txt.CutsIntoShift), lostPay);

    static class Txt
    {
        public const int CutsIntoShift = 714100;
        public const int CutsIntoShiftSoWait = 714101;
    }
}
