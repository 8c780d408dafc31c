using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The player's illness, with its daily and hourly effects.</summary>
sealed class DiagnosisCard : Row
{
    const float IconSize = 92;

    public DiagnosisCard(GameStage game, Sick sick) : base(Gap.Block)
    {
        this.WithSurface(Surfaces.Warm, Gap.Block);
        var description = game.GameData.Pick(sick.description, sick.description_cht, sick.description_eng);
        Add(new IconTile("bandage", IconSize, Theme.Bad, round: true));
        Add(new Column(Gap.Tiny)
        {
            new Label(game.DataManager.Hospital.GetSickName(sick), TextStyle.Head).ShrinkToFit(),
            new Label(description, TextStyle.Body, Theme.Soft),
            new Flow(Gap.Tight).WithChildren(
            [
                .. EffectChips(Txt.EachDay, SharedTxt.Health, sick.healthyByDay, "pulse"),
                .. EffectChips(Txt.EachDay, SharedTxt.Pressure, sick.pressByDay, "pressure"),
                .. EffectChips(Txt.EachHour, SharedTxt.Energy, -sick.energyByHour, "bolt"),
            ]),
        }.Grow());

        IEnumerable<Chip> EffectChips(int periodTextId, int statTextId, int change, string icon) =>
            EffectCaption.ForChange(game, statTextId, change, icon, isGood: false)
                .Select(effect => effect with { Text = string.Format(game.Text(periodTextId), effect.Text) })
                .Select(effect => effect.ToChip());
    }

    static class Txt
    {
        public const int EachDay = 69309;
        public const int EachHour = 69310;
    }
}
