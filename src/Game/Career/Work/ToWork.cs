using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>The actions behind the buttons that lead to work. <see cref="WayToWorkRules"/> decides where that is.</summary>
static class ToWork
{
    const double TipSeconds = 2.5;

    /// <summary>Leads to the next work.</summary>
    public static void ToWorkLogic(GameStage game) => Go(game, () => game.DataManager.WayToWork.Next);

    /// <summary>Leads to the player's job, also if there is a company.</summary>
    public static void GoToJob(GameStage game) => Go(game, () => game.DataManager.WayToWork.ToJob);

    /// <summary>What a button that leads to work costs. Nothing if it only shows a message or a question.</summary>
    public static TripCost CostOf(WayToWork? way) => way is { IsOffered: false } ? way.Cost : default;

    /// <summary>Says why a way is in vain, asks whether to take it, or takes it. Only then does a due story come first.</summary>
    static void Go(GameStage game, Func<WayToWork?> getWay)
    {
        if (getWay() is not { } way) return;
        if (game.GlobalTip.ShowIfRefused(way.Refusal, TipSeconds) || game.Events.StartIfDue(resume: () => Go(game, getWay))) return;
        if (way.IsOffered) game.GlobalTip.ShowOffer(QuestionOf(game, way), new FareView(game, () => way.Cost), SetOut);
        else SetOut();

        void SetOut() => MapNavigation.GoTo(game, way.PlaceId, toWork: true);
    }

    /// <summary>The caption of a button that asks for the promotion the player can have now, with the new wage.</summary>
    public static string PromotionCaption(GameStage game) => string.Format(
        game.Text(Txt.GetPromotedTo), JobText.DailyWage(game, game.DataManager.Career.JobAfter(game.PlayerData.job!)!));

    static string QuestionOf(GameStage game, WayToWork way) => way.Step == WorkStep.FirstJob
        ? game.Text(Txt.NoJobYet)
        : string.Format(game.Text(Txt.GoAndWait), $"{game.PlayerData.job!.StartWorkHour}:00");

    /// <summary>
    /// Names the player's company or employer, for a button that leads there. Null if the player has only one of them, and so
    /// nothing to tell apart.
    /// </summary>
    public static string? PlaceToName(GameStage game, bool toCompany)
    {
        var player = game.PlayerData;
        if (player.CurrentJob == null || player.myCompanyType == CompanyType.None) return null;
        if (toCompany) return game.Text(player.myCompanyType == CompanyType.OnlineShop ? Txt.MyShop : Txt.MyStudio);
        return Employer.OfPlayer(game).Name(game);
    }

    /// <summary>The caption of a button that leads to the player's job.</summary>
    public static string JobCaption(GameStage game) => PlaceToName(game, toCompany: false) is { } employer
        ? string.Format(game.Text(Txt.WorkFor), employer)
        : game.Text(SharedTxt.Work);

    /// <summary>What the player lacks for a shift that is refused, or null if it is not.</summary>
    public static string? Obstacle(GameStage game, Refusal? refusal, int energyNeeded) =>
        refusal == null ? null
        : refusal == Refusal.TooTired ? string.Format(game.Text(Txt.NeedsEnergy), energyNeeded)
        : game.Text(Txt.NeedsHealth);

    /// <summary>What a player who leaves for work now would lack for the shift, or null.</summary>
    public static string? ObstacleIfLeavingNow(GameStage game)
    {
        var work = game.DataManager.Work;
        return Obstacle(game, work.RefusalOfShiftIfLeavingNow(), work.EnergyToBeginIfLeavingNow);
    }

    static class Txt
    {
        public const int NoJobYet = 15361;
        public const int MyShop = 730138;
        public const int MyStudio = 730139;
        public const int NeedsEnergy = 730013;
        public const int NeedsHealth = 730014;
        public const int GoAndWait = 734210;
        public const int GetPromotedTo = 734537;
        public const int WorkFor = 734301;
    }
}
