using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Street.Map;

/// <summary>The tooltip of a building on the map: its host, name and opening hours, and its purpose or a message.</summary>
sealed class DoorCard : Node
{
    const float CardWidth = 440;
    const float GapBelowDoor = 10;
    const float BottomMargin = 124;
    const float HoverDelaySeconds = .12f;
    const float MessageSeconds = 4.5f;

    readonly GameStage game;
    BuildingView? shownBuilding;

    public DoorCard(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Shows the card while a building is hovered or focused.</summary>
    public void SetHighlighted(BuildingView building, bool highlighted)
    {
        if (highlighted) Show(building, DescriptionOf(building.Spot), HoverDelaySeconds);
        else if (shownBuilding == building) Clear();
    }

    /// <summary>Shows the card with a message for a few seconds.</summary>
    public void ShowMessage(BuildingView building, string text)
    {
        Show(building, text, 0);
        After(MessageSeconds, Clear).Named(nameof(ShowMessage));
    }

    public override void Clear()
    {
        StopMotions(nameof(ShowMessage));
        shownBuilding = null;
        base.Clear();
    }

    void Show(BuildingView building, string text, float delaySeconds)
    {
        Clear();
        shownBuilding = building;
        var door = building.StageBounds;
        var left = Math.Clamp(door.MidX - CardWidth / 2, Gap.Block, Width - CardWidth - Gap.Block);
        // The card goes below the door. For the lower row of buildings it goes just above the HUD's dock.
        var isLowerRow = door.Bottom > Height * .7f;
        var edge = isLowerRow ? Alignment.End : Alignment.Start;
        var card = AddChild(CreateCard(building.Spot, text).Dock(Alignment.Start, edge));
        card.Margin = isLowerRow
            ? new Padding(left, 0, 0, BottomMargin)
            : new Padding(left, door.Bottom + GapBelowDoor, 0, 0);
        card.Opacity = 0;
        card.FadeTo(1, .15f).Delay(delaySeconds);
    }

    Row CreateCard(BuildingInfo spot, string text)
    {
        var place = game.GameData.AllSences.Find(spot.Id)!;
        var isOpen = OpeningHours.IsOpen(place, game.PlayerData);
        var isLocked = game.DataManager.BuildingLocks.IsLocked(spot.Id);
        return new Row(Gap.Block)
        {
            new Portrait(HostOf(spot), 76),
            new Column(Gap.Tiny)
            {
                new Label(game.GameData.Pick(place.name, place.name_cht, place.name_eng), TextStyle.Lead).ShrinkToFit(),
                new Label(text, TextStyle.Note, Theme.Soft),
                isLocked ? null : new Row(Gap.Tight)
                {
                    new Badge(game.Text(isOpen ? Txt.Open : Txt.Closed), isOpen ? Theme.Good : Theme.Soft),
                    new Label(OpeningHoursText.Format(game, place), TextStyle.Note.Strong, Theme.Soft),
                },
            }.Grow(),
        }.WithSurface(Surfaces.Menu, Gap.Block).FixedWidth(CardWidth);
    }

    string DescriptionOf(BuildingInfo spot) => game.Text(game.DataManager.BuildingLocks.RefusalOf(spot.Id) ?? spot.PurposeTextId);

    Person HostOf(BuildingInfo spot) =>
        spot.HostId == 0 ? PlayerAppearance.Of(game.PlayerData) : Wardrobe.Shared.GetPerson(spot.HostId.ToString());

    static class Txt
    {
        public const int Closed = 68130;
        public const int Open = 68131;
    }
}
