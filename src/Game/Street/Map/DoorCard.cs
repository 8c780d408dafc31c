using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Street.Map;

/// <summary>What one should know before one goes to a building; or what somebody says through its door.</summary>
sealed class DoorCard : Node
{
    const int Purposes = 67440;
    const int Closed = 68130;
    const int Open = 68131;
    const float CardWidth = 440;
    const float BelowDoor = 10;
    const float AboveDock = 124;
    const float Patience = .12f;
    const float ReadingTime = 4.5f;

    readonly GameStage game;
    Building? shown;

    public DoorCard(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Introduces a building as long as somebody looks at it.</summary>
    public void Introduce(Building building, bool looked)
    {
        if (looked) Show(building, Purpose(building), Patience);
        else if (shown == building) Clear();
    }

    /// <summary>Somebody says something through the door.</summary>
    public void Say(Building building, string words)
    {
        Show(building, words, 0);
        After(ReadingTime, Clear).Named(nameof(Say));
    }

    public override void Clear()
    {
        StopMotions(nameof(Say));
        shown = null;
        base.Clear();
    }

    void Show(Building building, string words, float patience)
    {
        Clear();
        shown = building;
        var door = building.StageBounds;
        var left = Math.Clamp(door.MidX - CardWidth / 2, Gap.Block, Width - CardWidth - Gap.Block);
        // Below the door; in the lower row above what is on display at the edge of the screen.
        var isLow = door.Bottom > Height * .7f;
        var card = AddChild(Card(building.Spot, words).Dock(Alignment.Start, isLow ? Alignment.End : Alignment.Start));
        card.Margin = isLow ? new Padding(left, 0, 0, AboveDock) : new Padding(left, door.Bottom + BelowDoor, 0, 0);
        card.Opacity = 0;
        card.FadeTo(1, .15f).Delay(patience);
    }

    Row Card(Spot spot, string words)
    {
        var sence = game.GameData.AllSences.Find(spot.SenceId)!;
        var open = OpeningHours.IsOpen(sence, game.PlayerData);
        var locked = Padlock.IsLocked(spot.SenceId, game.PlayerData);
        return new Row(Gap.Block)
        {
            new Portrait(Host(spot), 76),
            new Column(Gap.Tiny)
            {
                new Label(game.GameData.Pick(sence.name, sence.name_cht, sence.name_eng), TextStyle.Lead).ShrinkToFit(),
                new Label(words, TextStyle.Note, Theme.Soft),
                locked ? null : new Row(Gap.Tight)
                {
                    new Badge(game.Text(open ? Open : Closed), open ? Theme.Good : Theme.Soft),
                    new Label(OpeningHoursText.Format(game, sence), TextStyle.Note.Strong, Theme.Soft),
                },
            }.Grow(),
        }.WithSurface(Surfaces.Menu, Gap.Block).FixedWidth(CardWidth);
    }

    string Purpose(Building building) => game.Text(Padlock.IsLocked(building.Spot.SenceId, game.PlayerData)
        ? Padlock.Of(building.Spot.SenceId)!.Refusal
        : Purposes + building.Spot.SenceId);

    Person Host(Spot spot) => spot.Host == 0 ? PlayerAppearance.Of(game.PlayerData) : Wardrobe.Shared.GetPerson(spot.Host.ToString());
}
