using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Tips;

/// <summary>
/// The one voice in which the game says that something can't be done, was done, or has to be decided. Notices go by
/// themselves; of questions there is one at a time, and only its answer or another question closes it.
/// </summary>
public sealed class GlobalTip(GameStage game)
{
    const int Yes = 18004;
    const int No = 14200;
    const int GoOn = 19195;
    const int WaitForIt = 11160;
    const int MostNotices = 3;

    readonly List<Toast> notices = [];
    ConfirmDialog? question;

    /// <summary>A notice that goes by itself.</summary>
    public void showTips(string text, double seconds)
    {
        notices.RemoveAll(notice => !notice.OnStage);
        // Said twice it is still one thing, and whoever reads four at once reads none.
        var old = notices.Find(notice => notice.Text == text) ?? (notices.Count < MostNotices ? null : notices[0]);
        old?.Remove();
        var notice = new Toast("lantern", Theme.Main, text) { Seconds = (float)seconds };
        notice.Show(game);
        notices.Add(notice);
    }

    /// <summary>A message that waits until it was read.</summary>
    public void ShowTipsNoClose(string text) => Ask(Lantern(), text, Answer(Yes));

    /// <summary>A question.</summary>
    public void ShowTipsAddEvent(string text, Action yes) => Ask(Lantern(), text, Answer(No), Answer(Yes, yes));

    /// <summary>News after which only one thing can be done. It asks for attention.</summary>
    public void ShowTipsAddEventGuide(string text, Action yes)
    {
        var lantern = Lantern();
        lantern.Add(new RippleRings(Theme.Gold));
        var answer = Answer(Yes, yes);
        Ask(lantern, text, answer);
        answer.Pulse(.05f);
    }

    /// <summary>An offer to pass the time.</summary>
    public void ShowWaitTips(string text, Action wait) => Ask(Lantern(), text, Answer(GoOn), Answer(WaitForIt, wait));

    /// <summary>A building is closed, and one could wait for it to open.</summary>
    public void ShowBuildingTip(string name, string time, string text, Action wait) =>
        Ask(Closed(name, time), text, Answer(GoOn), Answer(WaitForIt, wait));

    /// <summary>A building is closed.</summary>
    public void ShowBuildingTip2(string name, string time, string text) => Ask(Closed(name, time), text, Answer(Yes));

    /// <summary>Takes away whatever is being said.</summary>
    public void hideTips()
    {
        foreach (var notice in notices) notice.Remove();
        notices.Clear();
        question?.Close();
        question = null;
    }

    void Ask(Element top, string text, params Button[] answers)
    {
        question?.Close();
        question = new ConfirmDialog(top, "", "", new Label(text, TextStyle.Lead).Centered(), answers);
        question.Open(game);
    }

    static IconTile Lantern() => new("lantern", 72, Theme.Main, round: true);

    /// <summary>The building with its lights out, and a strip that says when they go on.</summary>
    Column Closed(string name, string time)
    {
        var spot = Spot.All.FirstOrDefault(spot => game.GameData.AllSences.Find(spot.SenceId) is { } sence
            && game.GameData.Pick(sence.name, sence.name_cht, sence.name_eng) == name);
        var season = Daylight.SeasonOf(game.PlayerData);
        return new Column(Gap.Inner)
        {
            spot == null ? null : new Facade(spot, game.GameData, Light.Night, season, .75f, dark: true).AlignSelf(Alignment.Center),
            new Row(Gap.Inner)
            {
                new Icon("clock", 24, Theme.Price),
                new Label(name, TextStyle.Body.Strong),
                new Label(time, TextStyle.Body, Theme.Price),
            }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Tight)).AlignSelf(Alignment.Center),
        };
    }

    Button Answer(int text, Action? action = null) =>
        new(game.Text(text)) { Kind = text is No or GoOn ? ButtonKind.Secondary : ButtonKind.Main, Pressed = action };
}
