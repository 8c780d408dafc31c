using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Events;

/// <summary>The toasts and popups of an event: its announcement, and what it has given or taken.</summary>
static class EventNotices
{
    const float ShakeSeconds = .9f;
    const double TipSeconds = 3;

    /// <summary>Stands for what is no thing, such as more leadership.</summary>
    const string IconOfPraise = "star";

    /// <summary>Announces a visitor or a call. Returns the toast, or null for an event that begins without that.</summary>
    public static Toast? Announce(GameStage game, EventPage page)
    {
        var life = game.DataManager;
        var beginsAtOnce = page.Kind == EventKind.Work || IsTalkOfPlayer(page) || (page.Kind == EventKind.Story && !life.IsAtHome);
        var isOnlyTold = page.Step.Presentation == Presentation.Narration
            || page.Step.Lines.All(line => line.Speaker == LineSpeaker.Narrator);
        // Only a visitor knocks. A scene that is set somewhere else has no door.
        var isElsewhere = page.Step.Presentation == Presentation.FaceToFace && page.Place != "";
        if (beginsAtOnce || isOnlyTold || isElsewhere) return null;

        var (icon, textId, sound) = page.Step switch
        {
            { Presentation: Presentation.Phone } => ("phone", Txt.PhoneRings, Sfx.PhoneRing),
            _ when page.Step.CallsOut || life.senceNow.id == PlaceId.Street => ("chat", Txt.SomebodyCalls, Sfx.Pop),
            _ => ("hand", Txt.SomebodyKnocks, Sfx.Knock),
        };
        var toast = new Toast(icon, Theme.Main, game.Text(textId)) { Seconds = ShakeSeconds };
        toast.Show(game);
        toast.Shake(seconds: ShakeSeconds);
        game.Sound.Play(sound);
        return toast;
    }

    /// <summary>Shows the tips and the changed values of a report, and writes its faults to the error output.</summary>
    public static void Show(GameStage game, EventReport report)
    {
        foreach (var fault in report.Faults) ErrorOutput.WriteLine(fault);
        foreach (var tip in report.Tips) game.GlobalTip.showTips(tip, TipSeconds);

        var change = report.Change;
        EffectCaption[] effects =
        [
            .. EffectCaption.ForChange(game, SharedTxt.Money, change.Money, "coin"),
            .. EffectCaption.OfResult(game, change),
            .. EffectCaption.ForChange(game, SharedTxt.Funds, report.CompanyChange.Funds, "bank"),
            .. EffectCaption.ForChange(game, SharedTxt.Fans, report.CompanyChange.Fans, "heart"),
            .. EffectCaption.ForChange(game, Txt.TeamMood, report.TeamChange.Mood, "smile"),
            .. EffectCaption.ForChange(game, Txt.TeamLoyalty, report.TeamChange.Loyalty, "heart"),
            .. EffectCaption.ForChange(game, Txt.TeamHealth, report.TeamChange.Health, "pulse"),
        ];
        if (effects is not [var first, ..]) return;
        new Toast(first.Icon, first.Color, string.Join(" · ", effects.Select(effect => effect.Text))).Show(game);
        game.Sound.Play(change.Money != 0 ? Sfx.Cash : Sfx.Pop);
    }

    public static void ShowGift(GameStage game, EventGift gift)
    {
        var panel = new GetRewardPanel(game);
        if (gift.Book is { } book) panel.ShowPicture(showTip: false, gift.Text, ItemPicture.PathOf(game.DataManager, book));
        else if (gift.Icon == "") panel.ShowItem(showTip: false, gift.Text, gift.Certificate?.icon ?? IconOfPraise);
        else panel.ShowPicture(showTip: false, gift.Text, ItemPicture.PathOfReward(gift.Icon));
    }

    /// <summary>Whether the player has begun the conversation, at an employee's desk or by phone.</summary>
    static bool IsTalkOfPlayer(EventPage page) =>
        page.Kind == EventKind.Staff && (page.Presentation != Presentation.Phone || page.Line.Speaker == LineSpeaker.Player);

    static class Txt
    {
        public const int SomebodyKnocks = 90004;
        public const int PhoneRings = 90005;
        public const int SomebodyCalls = 90006;
        public const int TeamMood = 769855;
        public const int TeamLoyalty = 769859;
        public const int TeamHealth = 769860;
    }
}
