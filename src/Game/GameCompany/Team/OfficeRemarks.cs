using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>Lets somebody say a few words now and then while the company works. The mood decides which.</summary>
sealed class OfficeRemarks(GameStage game, RoomView room, Func<int, PersonView?> getFigure) : Node
{
    const float MinPause = 6;
    const float MaxPause = 13;

    // The space that a short bubble takes above a head.
    const float BubbleWidth = 420;
    const float BubbleHeight = 90;

    float pause = MinPause;

    protected override void Update(float seconds)
    {
        if (game.Popups.Top != null || game.DataManager.Studio.Visit.Next != StudioStep.Work) return;
        pause -= seconds;
        if (pause > 0) return;
        pause = float.Lerp(MinPause, MaxPause, game.Random.NextSingle());
        var speakers = game.PlayerData.gameCompanyBase.staffs.Where(CanSpeak).ToList();
        if (speakers.Count == 0) return;
        var speaker = speakers[game.Random.Next(speakers.Count)];
        var remarks = speaker.mp switch
        {
            < StaffRules.LowMood => Txt.Tired,
            > StaffRules.HighMood => Txt.Happy,
            _ => Txt.Usual,
        };
        getFigure(speaker.stationId)!.Say(game.TextInTurn(remarks));
    }

    /// <summary>Whether a bubble above somebody's head would cover neither the whiteboard nor another bubble.</summary>
    bool CanSpeak(GameCompanyStaff staff)
    {
        if (getFigure(staff.stationId) is not { } figure || StaffTalkRules.BubbleOf(staff) != null) return false;
        var head = figure.Y + figure.HeadTop;
        var center = figure.X + figure.HeadTopPoint.X;
        var bubble = new SKRect(center - BubbleWidth / 2, head - BubbleHeight, center + BubbleWidth / 2, head);
        return !bubble.IntersectsWith(room.Slot("chart"));
    }

    static class Txt
    {
        public static readonly int[] Usual = [.. new TextRange(766226, 16).Ids, .. new TextRange(766300, 16).Ids];
        public static readonly int[] Tired = [.. new TextRange(766242, 8).Ids, .. new TextRange(766320, 8).Ids];
        public static readonly int[] Happy = [.. new TextRange(766250, 8).Ids, .. new TextRange(766330, 8).Ids];
    }
}
