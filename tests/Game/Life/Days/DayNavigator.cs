using LanternStreet.Game.Companies;
using LanternStreet.Game.Events;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Starts and ends a day of random play: goes to a building in the morning, and to bed from any screen.</summary>
sealed class DayNavigator(GameStage game)
{
    const int MaxSteps = 600;
    const double StepSeconds = .4;
    const double MaxTravelSeconds = 10;

    /// <summary>What was done to end the day, for failure messages.</summary>
    public List<string> Steps { get; } = [];

    /// <summary>Whether the game was quit, or shows neither the street nor a place of the life.</summary>
    public bool HasLeftStreet =>
        game.QuitRequested || !game.Curtain.IsDown && game.Screen.Children.LastOrDefault() is not (HudScene or OfficeScene);

    /// <summary>Closes every popup, goes home and sleeps. Returns false if the next day does not come.</summary>
    public bool TryEndDay()
    {
        Steps.Clear();
        var today = game.DataManager.gameDate;
        for (var step = 0; step < MaxSteps; step++)
        {
            if (game.DataManager.gameDate != today && game.Popups.Top == null) return true;
            Step(step);
            game.Advance(StepSeconds);
        }
        return false;
    }

    /// <summary>Leaves home in the morning, and goes to a building.</summary>
    public void GoOut(int place)
    {
        for (var waited = 0.0; waited < MaxTravelSeconds; waited += StepSeconds)
        {
            if (!game.Curtain.IsDown && game.Popups.Top == null)
            {
                if (game.Root.Find("home.exit") is { } door) Click(door);
                else if (game.Root.Find($"map.{place}") is { } house && ShowsPageOf(house))
                {
                    Click(house);
                    return;
                }
            }
            game.Advance(StepSeconds);
        }
    }

    /// <summary>Closes every popup, and reads events to their end or until the condition holds.</summary>
    public void ClosePopups(Func<bool>? until = null)
    {
        for (var step = 0; step < MaxSteps && game.Popups.Top is { } popup && until?.Invoke() != true; step++)
        {
            if (!game.Curtain.IsDown) ClosePopup(popup);
            game.Advance(StepSeconds);
        }
    }

    void Step(int step)
    {
        if (game.Curtain.IsDown) return;
        var destination = step % 10 == 9 ? PlaceId.Hospital : PlaceId.Home;
        if (game.Popups.Top is { } popup) ClosePopup(popup);
        else if (game.Root.Find("home.bed") is { } bed) Click(bed);
        else if (game.DataManager.ShopStaff.MustHire && game.Root.Find("shop.next") is { } next) Click(next);
        else if (game.Root.Find("office.exit") is { } exit) Click(exit);
        else if (game.Root.Find($"map.{destination}") is { } house && ShowsPageOf(house)) Click(house);
    }

    /// <summary>Turns the street to the page on which a building stands.</summary>
    bool ShowsPageOf(Node house)
    {
        if (house.StageCenter.X is >= 0 and <= Stage.Width) return true;
        game.WheelTurned(new SKPoint(Stage.Width / 2, house.StageCenter.Y), house.StageCenter.X < 0 ? 1 : -1);
        return false;
    }

    void ClosePopup(Node popup)
    {
        Steps.Add($"closes {popup}");
        // Without a fare the game asks for a diamond, and without one it offers a clip that must run to its end.
        if (popup is ClipPlayer) game.Advance(ZumoVideo.Seconds);
        if (popup is ConfirmDialog) PressLastButton(popup);

        // A game on a trip can be declined, but not skipped. The report of a month stays until the player has left the office.
        if ((popup.Find("travel.decline") ?? popup.Find("month.leave")) is { } wayOut) Click(wayOut);
        // Nobody leaves a shop without the people whom it needs.
        if (game.DataManager.ShopStaff.MustHire && popup.AllVisible<Button>().FirstOrDefault(IsHireButton) is { } hire) Click(hire);
        // The first ones may only lead back to a panel's first page.
        for (var press = 0; press < 3 && game.Popups.Top == popup; press++) game.KeyPressed(new KeyPress(Key.Escape));
        if (game.Popups.Top == popup) PressLastButton(popup);
    }

    static bool IsHireButton(Button button) =>
        button.Kind == ButtonKind.Main && button.Name?.StartsWith("hire.", StringComparison.Ordinal) == true;

    void PressLastButton(Node popup)
    {
        // A story may ask for the company's name.
        if (popup.AllVisible<TextField>().LastOrDefault() is { } nameField && popup is EventScreen) nameField.Text = "Duck";

        // Without a button, a click shows the next line of a dialogue.
        Click(popup.AllVisible<Button>().LastOrDefault(button => button.Name != "event.forward") ?? popup);
    }

    void Click(Node node)
    {
        Steps.Add($"clicks {node}");
        game.Click(node);
    }
}
