using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>What the workplace shows after a resignation: where the next job is found, and the way there if the market is open.</summary>
sealed class FormerJobCard : Column
{
    const float IconSize = 132;

    /// <param name="game">The stage.</param>
    /// <param name="leave">Leaves the workplace for the street.</param>
    public FormerJobCard(GameStage game, Action leave) : base(Gap.Block)
    {
        var market = BuildingInfo.Of(PlaceId.JobMarket);
        var place = game.GameData.AllSences.Find(PlaceId.JobMarket)!;
        var directions = string.Format(
            game.Text(Txt.WhereJobsAre), BuildingInfo.NameOf(game, place), OpeningHoursText.Format(game, place));
        Justify = Alignment.Center;
        AlignChildren = Alignment.Center;
        Add(new IconTile(market.Icon, IconSize, market.Color, round: true));
        Add(new Label(game.Text(Txt.YouHaveLeft), TextStyle.Title).Centered());
        Add(new Label(directions, TextStyle.Lead, Theme.Soft).Centered());
        if (!game.DataManager.Trips.WouldGetIn(PlaceId.JobMarket))
        {
            Add(new Button(game.Text(SharedTxt.GoOut)) { Name = "work.out", Large = true, Pressed = leave });
            return;
        }
        Add(new Button(game.Text(CareerTxt.FindJob))
        {
            Name = "work.market",
            Large = true,
            Icon = "bike",
            Pressed = () => MapNavigation.GoTo(game, PlaceId.JobMarket),
        });
        Add(new FareView(game, () => MapNavigation.CostOf(game, PlaceId.JobMarket)));
    }

    static class Txt
    {
        public const int YouHaveLeft = 730054;
        public const int WhereJobsAre = 730055;
    }
}
