namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says what an illness takes each day and each hour.</summary>
static class IllnessEffects
{
    public static IEnumerable<EffectCaption> Of(GameStage game, Sick sick)
    {
        return
        [
            .. Effects(Txt.EachDay, SharedTxt.Health, sick.healthyByDay, "pulse"),
            .. Effects(Txt.EachDay, SharedTxt.Pressure, sick.pressByDay, "pressure"),
            .. Effects(Txt.EachHour, SharedTxt.Energy, -sick.energyByHour, "bolt"),
        ];

        IEnumerable<EffectCaption> Effects(int periodTextId, int statTextId, int change, string icon) =>
            EffectCaption.ForChange(game, statTextId, change, icon, isGood: false)
                .Select(effect => effect with { Text = string.Format(game.Text(periodTextId), effect.Text) });
    }

    static class Txt
    {
        public const int EachDay = 69309;
        public const int EachHour = 69310;
    }
}
