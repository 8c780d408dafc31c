namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before the way to the office that the annual meeting is held there, how long it lasts, and what it costs or pays.</summary>
static class AnnualMeetingNotice
{
    /// <summary>Returns null if no meeting is due.</summary>
    public static string? Of(GameStage game)
    {
        var meeting = game.DataManager.AnnualMeeting;
        return meeting.IsDue
            ? string.Format(game.Text(AnnualMeetingRules.Txt.HeldToday), AnnualMeetingRules.EndHour, OwnPartOf(game), Signed(meeting.FundsChange))
            : null;
    }

    /// <summary>The end and the player's part in short, for the price of a button.</summary>
    public static string PriceOf(GameStage game) => string.Format(game.Text(Txt.Price), AnnualMeetingRules.EndHour, OwnPartOf(game));

    /// <summary>What the player gets or pays.</summary>
    public static string OwnPartOf(GameStage game) => Signed(game.DataManager.AnnualMeeting.Dividend);

    static string Signed(long amount) => amount.ToString("+#,0;−#,0;0");

    static class Txt
    {
        public const int Price = 714108;
    }
}
