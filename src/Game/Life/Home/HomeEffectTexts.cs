using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Life.Home;

/// <summary>Describes what sleep, rest and furniture do, for the captions in the home.</summary>
sealed class HomeEffectTexts(GameStage game)
{
    SleepRules Sleep => game.DataManager.Sleep;

    /// <summary>
    /// The action of sleeping, with the time of waking, or the day if the player sleeps through the weekend. A sleep lasts whole hours, so the
    /// minutes stay.
    /// </summary>
    public string SleepAction => Sleep is { SleepsThroughWeekend: true, IsOwnersDayOff: true }
        ? game.Text(Txt.SleepUntilMonday)
        : string.Format(
            game.Text(Sleep.PassesMidnight ? Txt.SleepUntilTomorrow : Txt.SleepUntil),
            $"{SleepRules.WakeUpHour}:{game.PlayerData.minute:00}");

    /// <summary>
    /// Says that the player sleeps until Monday, and how to get up before. If that takes several nights, <see cref="OfSleep"/> is about the first.
    /// </summary>
    public string SleepThroughWeekend =>
        game.Text(game.PlayerData.week == WeekdayId.Sunday ? Txt.SleepsThroughWeekends : Txt.SleepsThroughWeekendsFromTonight);

    /// <summary>The length of a sleep that begins now, what it restores and what it costs, one line each.</summary>
    /// <param name="withLostPay">False if the pay that it costs is shown elsewhere.</param>
    public string OfSleep(bool withLostPay = true)
    {
        var night = Sleep.Forecast();
        var recovery = List(night.Recovery);
        var recoveryText = game.Text(recovery == "" ? Txt.SleepWithoutEffect : Txt.Sleep);
        List<string> lines = [string.Format(recoveryText, Sleep.HoursToMorning, recovery)];
        var lostPay = game.DataManager.Work.PayLostIn(Sleep.HoursToMorning);
        if (Sleep.SleepsThroughWeekend) lines.Insert(0, SleepThroughWeekend);
        if (withLostPay && !lostPay.IsNone) lines.Add(ShiftWarning.AmountOf(game, lostPay));
        if (night.MaxCost > 0)
            lines.Add(string.Format(game.Text(Txt.NightCost), AmountRange.Of(night.MinCost, night.MaxCost)));
        if (night.MayOverspend)
        {
            var warning = game.Text(night switch
            {
                { WillOverspend: false } => Txt.MayOverspend,
                { SavingsWouldHelp: true } => Txt.OverspendsWithoutSavings,
                _ => Txt.WillOverspend,
            });
            var calmPressure = game.PlayerData.press + night.Recovery.Pressure;
            var pressure = calmPressure + SleepRules.PressureForOverspending;
            lines.Add(string.Format(warning, pressure, calmPressure));
            if (pressure >= game.DataManager.Breakdowns.MaxPressure)
                lines.Add(string.Format(game.Text(Txt.CollapseAtLimit), BreakdownRules.HealthLoss));
        }
        if (game.PlayerData.hour >= SleepRules.WakeUpHour)
        {
            lines.AddRange(HungryPetWarnings());
            foreach (var partner in game.PlayerData.npcs.Where(npc => ClosenessRules.IsLostIn(npc, days: 1)))
                lines.Add(string.Format(game.Text(Txt.PartnerLeavesTonight), game.DataManager.GetContactNameById(partner.id)));
            if (InstalmentWarning.Today(game) is { } instalment) lines.Add(instalment);
        }
        if (DayPlanText.CureBeforeMonday(game) is { } advice) lines.Add(advice);
        return string.Join('\n', lines);
    }

    public string OfRest()
    {
        var effects = EffectCaption.OfOffer(game, SleepRules.HourOfRest);
        return string.Format(game.Text(Txt.EachHour), List(effects));
    }

    /// <summary>What a piece of furniture adds to a night's sleep, or that it is only decoration.</summary>
    public string OfFurniture(int goodsId)
    {
        var good = game.DataManager.GetGoodsDataById(goodsId);
        var effects = List(good?.Effect ?? default);
        if (effects == "") return game.Text(good?.shopType == GoodsKind.SmallPot ? Txt.PleasesDates : Txt.Decoration);
        return string.Format(game.Text(Txt.EachHourOfSleep), effects, SleepRules.MaxHoursOfRelief);
    }

    /// <summary>One line for each pet that a sleep across midnight would harm.</summary>
    IEnumerable<string> HungryPetWarnings()
    {
        foreach (var pet in game.DataManager.Pets.All.Where(PetRules.IsHungry))
        {
            var warning = PetRules.IsAboutToLeave(pet) ? PetRules.Txt.LeavesTonight : PetTxt.LosesHeartTonight;
            yield return string.Format(game.Text(warning), game.DataManager.GetPropName(pet.id));
        }
    }

    string List(StatChange change) => List(EffectCaption.OfResult(game, change));

    static string List(IEnumerable<EffectCaption> effects) => string.Join(" · ", effects.Select(effect => effect.Text));

    internal static class Txt
    {
        public const int SleepUntil = 11208;
        public const int Sleep = 735000;
        public const int EachHour = 735001;
        public const int EachHourOfSleep = 735002;
        public const int Decoration = 735003;
        public const int SleepWithoutEffect = 735006;
        public const int NightCost = 735007;
        public const int SleepUntilTomorrow = 735016;
        public const int PartnerLeavesTonight = 735017;
        public const int WillOverspend = 735008;
        public const int MayOverspend = 735009;
        public const int CollapseAtLimit = 14101;
        public const int PleasesDates = 739510;
        public const int OverspendsWithoutSavings = 739688;
        public const int SleepUntilMonday = 739768;
        public const int SleepsThroughWeekends = 739770;
        public const int SleepsThroughWeekendsFromTonight = 739771;
    }
}
