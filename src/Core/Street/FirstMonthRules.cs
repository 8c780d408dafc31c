namespace LanternStreet.Core.Street;

/// <summary>The first month reminds the player to stay at home for a visitor, and sends the player home in two nights.</summary>
public sealed class FirstMonthRules(DataManager life)
{
    // When the player is reminded to stay at home for tomorrow's visitor.
    const int ReminderWeekday = 6;
    const int ReminderFirstHour = 12;
    const int ReminderLastHour = 22;

    // When a player who is still outside is sent home.
    const int FirstCurfewDay = 14;
    const int SecondCurfewDay = 21;
    const int CurfewFirstHour = 3;
    const int CurfewLastHour = 6;

    PlayerData Player => life.PlayerData;

    /// <summary>On Saturdays, reminds the player to stay at home tomorrow morning, if a visitor can come then.</summary>
    internal void week1Check()
    {
        if (life.senceNow.id == PlaceId.ExamHall || !life.IsFirstMonth) return;
        if (Player.week != ReminderWeekday || Player.hour is < ReminderFirstHour or > ReminderLastHour) return;
        if (!life.MainEvents.CanFatherComeTomorrow) return;
        if (Player.remindList.Exists(remind => remind.type == RemindType.FirstMonth)) return;
        Player.remindList.Add(new Remind { type = RemindType.FirstMonth, infoID = Txt.SomebodyMayKnock });
        if (life.IsOnMap) life.Shell.StartRemindBlink();
    }

    /// <summary>In two nights, sends home a player who is still outside. It does not end the game.</summary>
    internal void gameOverCheck()
    {
        if (life.IsAtHome || life.DayOfFirstMonth is not (FirstCurfewDay or SecondCurfewDay)) return;
        if (Player.hour is < CurfewFirstHour or > CurfewLastHour) return;
        var text = $"{life.GetCommonContentById(Txt.OnlyYouAndACat)}\n{life.GetCommonContentById(Txt.BothGoHome)}";
        life.Shell.showDarkPanelNoTip(text, BlackOutKind.GoHome);
    }

    static class Txt
    {
        public const int SomebodyMayKnock = 11105;
        public const int OnlyYouAndACat = 25003;
        public const int BothGoHome = 25012;
    }
}
