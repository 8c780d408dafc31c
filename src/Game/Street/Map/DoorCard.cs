using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// The tooltip of a building on the map: its host, name and opening hours, its purpose or a message, and the fare.
/// </summary>
public sealed class DoorCard : Node
{
    const float CardWidth = 600;
    const float CardTop = 440;
    const float LowestBottom = 700;
    const float HintMargin = 24;
    const float HoverDelaySeconds = .12f;
    const float MessageSeconds = 4.5f;

    readonly GameStage game;
    BuildingView? shownBuilding;
    Column? card;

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
        card = null;
        base.Clear();
    }

    // The street may scroll, and a hint may appear, while the card is shown.
    protected override void Update(float seconds) => Place();

    void Show(BuildingView building, string text, float delaySeconds)
    {
        Clear();
        shownBuilding = building;
        card = AddChild(CreateCard(building.Spot, text).Dock(Alignment.Start, Alignment.Start));
        Place();
        card.Opacity = 0;
        card.FadeTo(1, .15f).Delay(delaySeconds);
    }

    /// <summary>Puts the card on the road between the two rows of buildings, where it covers no sign.</summary>
    void Place()
    {
        if (card == null || shownBuilding == null) return;

        // The card of a new season lies at the same place.
        card.Visible = !Parent!.Children.OfType<SeasonCard>().Any();
        var left = Math.Clamp(shownBuilding.StageBounds.MidX - CardWidth / 2, Gap.Block, Width - CardWidth - Gap.Block);
        card.Margin = new Padding(AvoidHint(left), Math.Min(CardTop, LowestBottom - card.Height), 0, 0);
    }

    /// <summary>Moves the card beside the frame of a hint in the lower row, which would cross its text.</summary>
    float AvoidHint(float left)
    {
        foreach (var pointer in game.Notices.Children.OfType<Pointer>())
        {
            var frame = SKRect.Inflate(pointer.Target.StageBounds, HintMargin, HintMargin);
            if (frame.Bottom < CardTop || frame.Right <= left || frame.Left >= left + CardWidth) continue;
            float[] sides = [frame.Left - CardWidth, frame.Right];
            return sides.Where(side => side >= 0 && side + CardWidth <= Width).DefaultIfEmpty(left).MinBy(side => Math.Abs(side - left));
        }
        return left;
    }

    Column CreateCard(BuildingInfo spot, string text)
    {
        var place = game.GameData.AllSences.Find(spot.Id)!;
        var isLocked = game.DataManager.BuildingLocks.IsLocked(spot.Id);
        var refusal = isLocked ? null : game.DataManager.Entry.RefusalOf(spot.Id)?.TextFrom(game.DataManager);
        var waitMinutes = OpeningHours.GetWaitTime(place, game.PlayerData, game.DataManager.Trips.CostOfRide.Minutes);
        var getsIn = !isLocked && refusal == null && waitMinutes <= TripRules.MaxWaitMinutes;
        var warning = isLocked ? null : refusal ?? WarningAt(place, game.DataManager.Entry.IsOpen(place), waitMinutes);
        var isOpen = refusal == null ? waitMinutes == 0 : game.DataManager.Entry.IsOpen(place);
        var hours = OpeningHoursText.Format(game, place);
        var details = new Column(Gap.Tiny)
        {
            new Label(BuildingInfo.NameOf(game, place), TextStyle.Lead),
            new Label(text, TextStyle.Note, Theme.Soft),
            isLocked || spot.Id == PlaceId.Home ? null : CreateStateRow(isOpen, game.DataManager.Entry.IsOpen(place), isAdmitted: refusal == null, hours),
        };
        return new Column(Gap.Inner)
        {
            new Row(Gap.Block) { new Portrait(HostOf(spot), 92), details.Grow() },
            warning == null ? null : new Label(warning, TextStyle.Note.Strong, Theme.Bad),
            getsIn ? CreateFareRow(spot.Id) : null,
        }.WithSurface(Surfaces.Menu, Gap.Block).FixedWidth(CardWidth);
    }

    /// <summary>Creates the badge that says whether the player who sets out now gets in, and the opening hours if they decide about it.</summary>
    Row CreateStateRow(bool isOpen, bool isOpenNow, bool isAdmitted, string hours)
    {
        if (isOpen && !isAdmitted) return new Row { new Badge(game.Text(Txt.NoEntry), Theme.Bad) };
        return new Row(Gap.Tight)
        {
            isOpen ? new Badge(game.Text(isOpenNow ? Txt.Open : Txt.OpenOnArrival), Theme.Good) : new Badge(game.Text(Txt.Closed), Theme.Bad),
            new Label(hours, TextStyle.Note.Strong, Theme.Soft),
        };
    }

    /// <summary>Says why a visit now would be of no use, or returns null.</summary>
    string? WarningAt(Sence place, bool isOpen, int waitMinutes)
    {
        if (VisitInVain.ReasonFor(game, place.id) is { } reason) return reason;
        if (place.id == PlaceId.GameCompany && AnnualMeetingNotice.Of(game) is { } meeting) return meeting;
        if (waitMinutes <= TripRules.MaxWaitMinutes && game.DataManager.Entry.IsTooTiredFor(place.id))
            return string.Format(game.Text(Txt.NeedsEnergy), game.DataManager.Entry.EnergyForDayAt(place.id));
        return waitMinutes switch
        {
            0 => game.DataManager.Services.RefusalOnArrival(place)?.TextFrom(game.DataManager),
            <= TripRules.MaxWaitMinutes => game.Text(Txt.OpensSoon),
            _ => game.Text(isOpen ? SenceBtn.Txt.ClosesBeforeArrival : Txt.ClosedForLong),
        };
    }

    Row CreateFareRow(int placeId)
    {
        if (game.DataManager.Trips.RidesAreFree) return new Row { new Chip(game.Text(Txt.FreeOnFirstDay), Theme.Good, "bike") };
        return new Row(Gap.Tight)
        {
            new Label(game.Text(Txt.TheWay), TextStyle.Note.Strong, Theme.Soft),
            TripCostChips.Create(game, placeId).Grow(),
        };
    }

    string DescriptionOf(BuildingInfo spot)
    {
        if (game.DataManager.BuildingLocks.RefusalOf(spot.Id) is { } refusal) return game.Text(refusal);
        var comparesJobs = spot.Id == PlaceId.JobMarket && game.PlayerData.isEmployee;
        return comparesJobs ? game.Text(Txt.CompareJobs) : BuildingInfo.PurposeOf(game, game.GameData.AllSences.Find(spot.Id)!);
    }

    Person HostOf(BuildingInfo spot) =>
        spot.HostId == 0 ? PlayerAppearance.Of(game.PlayerData) : ContactAppearance.Of(spot.HostId);

    static class Txt
    {
        public const int Closed = 68130;
        public const int Open = 68131;
        public const int TheWay = 725021;
        public const int FreeOnFirstDay = 725022;

        /// <summary>{0} is the energy that the player needs.</summary>
        public const int NeedsEnergy = 725068;
        public const int CompareJobs = 730098;
        public const int NoEntry = 737201;
        public const int OpensSoon = 737202;
        public const int ClosedForLong = 737203;
        public const int OpenOnArrival = 737205;
    }
}
