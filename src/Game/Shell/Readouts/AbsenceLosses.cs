namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// Says what some days away from home cost from now on: what the player loses there, and the salaries of the game company. What is small
/// change for whoever pays it is left out.
/// </summary>
public static class AbsenceLosses
{
    /// <summary>Creates a warning for each loss.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="days">The number of days.</param>
    /// <param name="price">What the company pays first for what takes this time.</param>
    public static IEnumerable<Label> LabelsOf(GameStage game, int days, long price = 0)
    {
        // An owner reads of missed shifts in the plan of the week.
        var isEmployeeOnly = game.PlayerData.myCompanyType == CompanyType.None;
        var namesShifts = isEmployeeOnly && !DataManager.IsSmallChange(game.DataManager.Work.PayLostInDays(days).Won, game.PlayerData.money);
        return Of(game, days * DataManager.HoursPerDay, price, namesShifts).Select(Warning);
    }

    /// <summary>
    /// The same for the plan of a company's week, which may end at another hour than it begins. It names the missed shifts of a short week,
    /// too, if those of a whole one matter. A longer week would seem to be the only one that costs any.
    /// </summary>
    public static IEnumerable<Label> LabelsOfWeek(GameStage game, int hours)
    {
        var payOfWeek = game.DataManager.Work.PayLostInDays(DataManager.DaysPerWeek).Won;
        return Of(game, hours, price: 0, namesShifts: !DataManager.IsSmallChange(payOfWeek, game.PlayerData.money)).Select(Warning);
    }

    static Label Warning(string loss) => new(loss, TextStyle.Body.Strong, Theme.Bad);

    /// <summary>Whether the player comes back too late to pay an overdue rent. The agent may be closed by then.</summary>
    public static bool IncludesHome(DataManager life, int hours) =>
        hours > 0 && life.Homes.IsLostIn(life.Trips.MidnightsUntil(PlaceId.EstateAgent, hours));

    static IEnumerable<string> Of(GameStage game, int hours, long price, bool namesShifts)
    {
        if (hours == 0) yield break;
        var life = game.DataManager;
        if (namesShifts && ShiftWarning.OfDays(game, life.Work.PayLostInHours(hours)) is { } missedShifts) yield return missedShifts;
        if (IncludesHome(life, hours)) yield return game.Text(Txt.Eviction);
        if (life.Bank.MissesInstalmentIn(life.Trips.MidnightsUntil(PlaceId.Bank, hours))) yield return game.Text(Txt.MissedInstalment);
        var days = (life.PlayerData.hour + hours) / DataManager.HoursPerDay;
        if (days == 0) yield break;
        if (life.Personnel.PayDueIn(days) is > 0 and var salaries && !DataManager.IsSmallChange(salaries, life.CompanyAccount.Funds - price))
        {
            var closes = life.CompanyAccount.MissingFor(price + salaries) > 0;
            yield return string.Format(game.Text(closes ? Txt.SalariesClose : Txt.Salaries), salaries, life.CompanyAccount.Funds - price);
        }
        foreach (var pet in life.Pets.All.Where(PetRules.IsHungry))
        {
            var textId = PetRules.IsLostIn(pet, days) ? Txt.PetLeaves : Txt.PetLosesHearts;
            yield return string.Format(game.Text(textId), life.GetPropName(pet.id), days);
        }
        foreach (var partner in game.PlayerData.npcs.Where(npc => ClosenessRules.IsLostIn(npc, days)))
            yield return string.Format(game.Text(Txt.PartnerLeaves), life.GetContactNameById(partner.id));
    }

    public static class Txt
    {
        public const int PetLeaves = 736031;
        public const int PetLosesHearts = 736032;
        public const int PartnerLeaves = 736033;
        public const int Eviction = 736034;
        public const int MissedInstalment = 736035;
        public const int Salaries = 736036;
        public const int SalariesClose = 736037;
    }
}
