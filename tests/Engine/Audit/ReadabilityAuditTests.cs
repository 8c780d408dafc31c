using LanternStreet.Engine.Audit;

namespace LanternStreet.Tests.Audit;

public class ReadabilityAuditTests
{
    const string Words = "Wages 180 a day";

    static readonly SKColor Orange = Colors.Rgb(0xe8672c);

    public static TheoryData<string, Action<Stage, Column>, string> Cases => new()
    {
        { "body text", (_, _) => { }, "" },
        { "a small font", (_, page) => page.Add(new Label("Note", new TextStyle(17))), "too small: 17" },
        { "a panel that is scaled down", (_, page) => page.Scale = .75f, "too small: 18" },
        { "scenery", (_, page) => page.Add(new Label("Poster", new TextStyle(12)) { IsScenery = true }), "" },
        { "bright body text", (_, page) => page.Add(new Label("Price", TextStyle.Body, Orange)), "too faint" },
        { "a bright title", (_, page) => page.Add(new Label("Price", TextStyle.Head, Orange)), "" },
        { "a deepened accent", (_, page) => page.Add(new Label("Price", TextStyle.Body, Theme.Gold.ForText())), "" },
        { "a box over its end", (stage, _) => stage.Screen.Add(Cover(stage, left: 90)), "is covered" },
        { "a hint over all of it", (stage, _) => stage.Notices.Add(Cover(stage, left: -10)), "is covered" },
        { "a panel over all of it", (stage, _) => stage.Screen.Add(Cover(stage, left: -10)), "" },
        { "a dialog that dims it", (stage, _) => stage.Popups.Open(Cover(stage, left: 90)), "" },
        { "another text on it", (stage, _) => stage.Screen.Add(new Label("Closed on Sundays")), "overlaps" },
        { "a low control", (_, page) => page.Add(new IconButton("plus", size: 36)), "only 36 high" },
    };

    [Theory, MemberData(nameof(Cases))]
    public void Only_what_is_hard_to_read_is_reported(string name, Action<Stage, Column> change, string expected)
    {
        var stage = new Stage(seed: 1) { Language = Language.English };
        var page = stage.Screen.AddChild(new Column { new Label(Words) { Name = "text" } }.WithSurface(Surfaces.Card, Gap.Huge));
        stage.UpdateLayout();
        change(stage, page);
        stage.Advance(1);

        var problems = string.Join('\n', ReadabilityAudit.FindProblems(stage));
        Assert.True(expected == "" ? problems == "" : problems.Contains(expected), $"{name}: {problems}");
    }

    static Column Cover(Stage stage, float left)
    {
        var text = stage.Root.Find("text")!.StageBounds;
        return new Column { Surface = Surfaces.Card, FixedWidth = 400, FixedHeight = 120 }
            .Dock(Alignment.Start, Alignment.Start)
            .Margin(new Padding(text.Left + left, text.Top - 40, 0, 0));
    }
}
