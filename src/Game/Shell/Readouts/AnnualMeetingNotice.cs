namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before the way to the office that the annual meeting is held there, how long it lasts, and what it costs or pays.</summary>
static class AnnualMeetingNotice
{
    /// <summary>Returns null if no meeting is due.</summary>
    public static string? Of(GameStage game)
    {
        var meeting = game.DataManager.AnnualMeeting;
        if (!meeting.IsDue) return null;
        var notice = string.Format(game.Text(AnnualMeetingRules.Txt.HeldToday), AnnualMeetingRules.EndHour, AnnualMeetingRules.Cost);
        if (meeting.Dividend != 0)
        {
            var share = game.Text(meeting.Dividend > 0 ? Txt.GetsProfit : Txt.CoversLoss);
            notice += $"\n{string.Format(share, Math.Abs(meeting.Dividend))}";
        }
        return LostPay(game) is { IsNone: false } lostPay ? $"{notice}\n{ShiftWarning.AmountOf(game, lostPay)}" : notice;
    }

    /// <summary>The pay for the shift that the player misses.</summary>
    public static PayLoss LostPay(GameStage game) =>
        game.DataManager.Work.PayLostInHours(AnnualMeetingRules.HoursFrom(game.PlayerData.hour));

    /// <summary>The hours and the player's share in short, for the price of a button.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="minutesOfWay">The length of the way to the office.</param>
    public static string PriceOf(GameStage game, int minutesOfWay)
    {
        var player = game.PlayerData;
        var hours = AnnualMeetingRules.HoursFrom(player.hour + (player.minute + minutesOfWay) / 60);
        return string.Format(game.Text(Txt.HoursAndShare), hours, game.DataManager.AnnualMeeting.Dividend.ToString("+#,0;−#,0;0"));
    }

    /// <summary>Says what the player will get or pay at the next meeting, and of which year's result. The amount is shown beside it.</summary>
    public static string NextShareCaption(GameStage game)
    {
        var meeting = game.DataManager.AnnualMeeting;
        var captions = meeting.IsNextAboutLastYear ? Txt.PartsOfLastYear : Txt.PartsOfThisYear;
        return game.Text(captions[meeting.NextShare < 0 ? 1 : 0]);
    }

    static class Txt
    {
        public const int HoursAndShare = 714108;
        public const int GetsProfit = 714109;
        public const int CoversLoss = 714110;

        // After a profit, and after a loss.
        public static readonly TextRange PartsOfThisYear = new(714595, 2);
        public static readonly TextRange PartsOfLastYear = new(714597, 2);
    }
}
