namespace LanternStreet.Game.Street.Map;

/// <summary>Says before the ride that a building is open, but not for what most people come for.</summary>
public static class VisitInVain
{
    /// <summary>Asks whether to go, if the visit would probably be in vain. Otherwise the player goes at once.</summary>
    public static void AskBefore(GameStage game, int placeId, Action go)
    {
        if (ReasonFor(game, placeId) is not { } reason)
        {
            go();
            return;
        }
        var claims = placeId is PlaceId.GameCompany or PlaceId.OnlineShop ? game.Views.CreateClaimButtons() : [];
        game.GlobalTip.ShowOffer(
            string.Format(game.Text(Txt.GoAnyway), reason), TripCostChips.Create(game, placeId).AlignSelf(Alignment.Center), go, others: claims);
    }

    /// <summary>Why a visit now would probably be in vain, or null.</summary>
    public static string? ReasonFor(GameStage game, int placeId)
    {
        var life = game.DataManager;
        return placeId switch
        {
            PlaceId.TravelClub when game.GameData.AllTravels.All(travel => life.TravelClub.RefusalOfDestination(travel) != null) =>
                game.Text(Txt.NoTripsYet),
            PlaceId.NightStall when life.Stall.Goods.Count == 0 => game.Text(Txt.NoStallGoods),
            PlaceId.NightStall when life.Stall.Goods.All(good => good.propHeld < StallRules.PiecesForGoodEvening) =>
                string.Format(game.Text(Txt.FewStallGoods), StallRules.PiecesForGoodEvening),
            PlaceId.GameCompany when life.AnnualMeeting.ClosesOnArrival => EndOfCompany(game),
            PlaceId.OnlineShop when life.OnlineShop.IsOpen && life.CompanyAccount.Funds <= 0 => life.ShopReports.SalaryWarning,
            PlaceId.JobMarket when life.StaffMarket.IsClosedForWeekend => game.Text(life.StaffMarket.RefusalOfRecruiting()),
            _ => null,
        };
    }

    /// <summary>Says why the studio would close, and whether its sales can save it.</summary>
    static string EndOfCompany(GameStage game)
    {
        var funds = game.DataManager.CompanyAccount.Funds;
        var reason = funds < 0
            ? string.Format(game.Text(Txt.CompanyIsInDebt), -funds)
            : string.Format(game.Text(Txt.CompanyCannotPay), funds, game.DataManager.AnnualMeeting.DueOnArrival);
        var hasSales = game.PlayerData.gameCompanyBase.onSaleProjects.Count > 0;
        return $"{reason}\n{game.Text(hasSales ? Txt.SalesMayHelp : Txt.NoIncome)}";
    }

    public static class Txt
    {
        /// <summary>{0} is the reason why the visit is probably in vain.</summary>
        public const int GoAnyway = 725070;

        public const int NoTripsYet = 737204;
        public const int NoStallGoods = 749805;
        public const int FewStallGoods = 749806;

        /// <summary>{0} are the company's funds, and {1} what it has to pay.</summary>
        public const int CompanyCannotPay = 736038;

        /// <summary>{0} is the debt.</summary>
        public const int CompanyIsInDebt = 736039;
        public const int SalesMayHelp = 736040;
        public const int NoIncome = 736041;
    }
}
