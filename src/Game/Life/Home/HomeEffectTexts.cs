using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Home;

/// <summary>Describes what sleep, rest and furniture do, for the captions in the home.</summary>
sealed class HomeEffectTexts(GameStage game)
{
    SleepRules Sleep => game.DataManager.Sleep;

    /// <summary>The length of a sleep that begins now, and what it restores.</summary>
    public string OfSleep()
    {
        var recovery = Sleep.RecoveryIn(Sleep.HoursToMorning);
        recovery = recovery with { Energy = Math.Min(recovery.Energy, game.DataManager.MaxEnergy) };
        return string.Format(game.Text(Txt.Sleep), Sleep.HoursToMorning, List(recovery));
    }

    public string OfRest()
    {
        var hour = SleepRules.HourOfRest;
        var effects = EffectCaption.PreviewVitals(game, hour.Energy, hour.Health, hour.Pressure);
        return string.Format(game.Text(Txt.EachHour), List(effects));
    }

    /// <summary>What a piece of furniture adds to a night's sleep, or that it is only decoration.</summary>
    public string OfFurniture(int goodsId)
    {
        var good = game.DataManager.GetGoodsDataById(goodsId);
        var effects = List(new StatChange(Pressure: good?.press ?? 0, Energy: good?.energy ?? 0));
        if (effects == "") return game.Text(Txt.Decoration);
        return string.Format(game.Text(Txt.EachHourOfSleep), effects, SleepRules.MaxHoursOfRelief);
    }

    string List(StatChange change) => List(EffectCaption.ForVitals(game, change.Energy, change.Health, change.Pressure));

    static string List(IEnumerable<EffectCaption> effects) => string.Join(" · ", effects.Select(effect => effect.Text));

    static class Txt
    {
        public const int Sleep = 735000;
        public const int EachHour = 735001;
        public const int EachHourOfSleep = 735002;
        public const int Decoration = 735003;
    }
}
