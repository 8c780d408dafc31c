using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Has had enough of the day: closes whatever is open, goes home and to bed.</summary>
sealed class Homebody(GameStage game)
{
    const int MostTouches = 150;
    const double Glance = .4;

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

    void Step(int touch)
    {
        if (game.Curtain.IsDown) return;
        if (game.Popups.Top is { } open) Leave(open);
        else if (game.Root.Find("home.bed") is { } bed) Touch(bed);
        else if (game.Root.Find("map.1") is { } home)
        {
            if (home.StageMiddle.X < 0) game.KeyPressed(new KeyPress(Key.Left));
            else Touch(touch % 10 == 9 ? game.Root.Find("map.3")! : home);
        }
    }

    void Leave(Node open)
    {
        Way.Add($"leaves {open}");
        // Whoever has no fare is offered a ride, and whoever has no diamonds a clip, which has to be seen to its end.
        if (open is Theatre) game.Advance(ZumoVideo.Seconds);
        if (open is Ask) Answer(open);
        if (game.Popups.Top == open) game.KeyPressed(new KeyPress(Key.Escape));
        if (game.Popups.Top == open) Answer(open);
    }

    void Answer(Node open)
    {
        if (open.Tree().OfType<Button>().LastOrDefault() is { } answer) Touch(answer);
    }

    void Touch(Node node)
    {
        Way.Add($"touches {node}");
        game.Click(node);
    }
}
