namespace LanternStreet.Tests.Life.Days;

/// <summary>Days as a player lives them: every deed is a touch of something that can be seen.</summary>
sealed class DaysOnScreen(GameStage game) : IDays
{
    const double Glance = .1;
    const double Patience = 12;

    public void Work()
    {
        Touch("hud.work");
        Touch("work.start");
        Touch("work.card");
        game.Advance(1);
        while (game.Root.Find("work.answer.0") != null)
        {
            Touch("work.answer.0");
            game.Advance(1);
        }
        Touch("payslip.close");
    }

    public void Train(int service)
    {
        Enter(10);
        Touch($"service.{service}");
        Touch("moment.end");
        Touch("leave");
    }

    public void Read(int hours)
    {
        Enter(5);
        Touch("library.read");
        for (; hours > 1; hours--) Touch("library.on");
        Touch("library.leave");
        Touch("leave");
    }

    public void Shop()
    {
        Enter(6);
        Touch("shop.buy");
        Touch("shop.use");
        Touch("leave");
    }

    public void Sleep()
    {
        Touch("hud.home");
        Touch("home.bed");
        Wait(() => game.PlayerData.hour == 7 && game.Popups.Top == null);
    }

    /// <summary>Some buildings stand on the second page of the street.</summary>
    void Enter(int building)
    {
        var door = $"map.{building}";
        Assert.True(Wait(() => game.Root.Find(door) != null), $"There is no {door}.");
        if (game.Root.Find(door)!.StageMiddle.X > Stage.Width) game.KeyPressed(new KeyPress(Key.Right));
        if (game.Root.Find(door)!.StageMiddle.X < 0) game.KeyPressed(new KeyPress(Key.Left));
        Touch(door);
    }

    /// <summary>Touches something as soon as it is there and nothing lies on it.</summary>
    void Touch(string name)
    {
        Node? found = null;
        if (!Wait(() => (found = game.Root.Find(name)) != null && CanBeTouched(found)))
            Assert.Fail($"Nobody can touch {name}: {Look()}");
        game.Click(found!);
        game.Advance(Glance);
    }

    string Look()
    {
        var texts = (game.Popups.Top ?? game.Screen).Tree().Concat(game.Notices.Tree()).OfType<Label>().Select(label => label.Text);
        return $"it is {game.PlayerData.hour}:{game.PlayerData.minute:00}, and one reads {string.Join(" · ", texts)}";
    }

    bool CanBeTouched(Node node) => node is not Pressable { Disabled: true } && !game.Curtain.IsDown
        && game.Root.Pick(node.StageMiddle) is { } hit && (hit.IsBelow(node) || node.Parent == hit);

    bool Wait(Func<bool> until)
    {
        for (var waited = 0.0; waited < Patience; waited += Glance)
        {
            if (until()) return true;
            game.Advance(Glance);
        }
        return until();
    }
}
