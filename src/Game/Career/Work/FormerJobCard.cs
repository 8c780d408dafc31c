using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>What the workplace shows after a resignation: where the next job is found, and the way there if the market is open.</summary>
sealed class FormerJobCard : Row
{
    /// <param name="game">The stage.</param>
    /// <param name="leave">Leaves the workplace for the street.</param>
    public FormerJobCard(GameStage game, Action leave) : base(Gap.Wide)
    {
        AlignChildren = Alignment.Stretch;
        Add(new JobChairView(game, game.PlayerData.job!, animateRise: false));
        var market = game.GameData.AllSences.Find(PlaceId.JobMarket)!;
        var directions = string.Format(
            game.Text(Txt.WhereJobsAre), BuildingInfo.NameOf(game, market), OpeningHoursText.Format(game, market));
        Add(new Column(Gap.Block) { Justify = Alignment.Center }.WithChildren(
        [
            new Label(game.Text(Txt.YouHaveLeft), TextStyle.Title),
            new Label(directions, TextStyle.Lead, Theme.Soft),
            game.DataManager.Trips.WouldGetIn(PlaceId.JobMarket) ? WayToMarket(game) : WayOut(game, leave),
        ]).Grow());
    }

    static Column WayToMarket(GameStage game) => new Column(Gap.Tiny)
    {
        new Button(game.Text(CareerTxt.FindJob))
        {
            Name = "work.market",
            Large = true,
            Icon = "bike",
            IsCostly = true,
            Pressed = () => MapNavigation.GoTo(game, PlaceId.JobMarket),
        },
        new FareView(game, PlaceId.JobMarket),
    }.AlignSelf(Alignment.Start);

    static Element WayOut(GameStage game, Action leave) =>
        new Button(game.Text(SharedTxt.GoOut)) { Name = "work.out", Large = true, Pressed = leave }.AlignSelf(Alignment.Start);

    static class Txt
    {
        public const int YouHaveLeft = 730054;
        public const int WhereJobsAre = 730055;
    }
}
