using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Life.Days;

/// <summary>
/// Knows where to begin the day, and when it has had enough of it: then it closes whatever is open, and goes home to bed.
/// </summary>
sealed class Homebody(GameStage game)
{
    const int MostTouches = 150;
    const double Glance = .4;
    const double LongestWay = 10;

    /// <summary>What it has touched.</summary>
    public List<string> Way { get; } = [];

    /// <summary>Whether another day has come.</summary>
    public bool EndsDay()
    {
        Way.Clear();
        var today = game.DataManager.gameDate;
        for (var touch = 0; touch < MostTouches; touch++)
        {
            if (game.DataManager.gameDate != today && game.Popups.Top == null) return true;
            Step(touch);
            game.Advance(Glance);
        }
        return false;
    }

    /// <summary>Leaves home in the morning, and goes to a building.</summary>
    public void GoOut(int place)
    {
        for (var waited = 0.0; waited < LongestWay; waited += Glance)
        {
            if (!game.Curtain.IsDown && game.Popups.Top == null)
            {
                if (game.Root.Find("home.exit") is { } door) Touch(door);
                else if (game.Root.Find($"map.{place}") is { } house && ShowsPageOf(house))
                {
                    Touch(house);
                    return;
                }
            }
            game.Advance(Glance);
        }
    }

    void Step(int touch)
    {
        if (game.Curtain.IsDown) return;
        if (game.Popups.Top is { } open) Leave(open);
        else if (game.Root.Find("home.bed") is { } bed) Touch(bed);
        else if (game.Root.Find(touch % 10 == 9 ? "map.3" : "map.1") is { } house && ShowsPageOf(house)) Touch(house);
    }

    /// <summary>Turns the street to the page on which a building stands.</summary>
    bool ShowsPageOf(Node house)
    {
        if (house.StageCenter.X is >= 0 and <= Stage.Width) return true;
        game.KeyPressed(new KeyPress(house.StageCenter.X < 0 ? Key.Left : Key.Right));
        return false;
    }

    void Leave(Node open)
    {
        Way.Add($"leaves {open}");
        // Whoever has no fare is offered a ride, and whoever has no diamonds a clip, which has to be seen to its end.
        if (open is ClipPlayer) game.Advance(ZumoVideo.Seconds);
        if (open is ConfirmDialog) Answer(open);
        if (game.Popups.Top == open) game.KeyPressed(new KeyPress(Key.Escape));
        if (game.Popups.Top == open) Answer(open);
    }

    void Answer(Node open)
    {
        if (open.Subtree().OfType<Button>().LastOrDefault() is { } answer) Touch(answer);
    }

    void Touch(Node node)
    {
        Way.Add($"touches {node}");
        game.Click(node);
    }
}
