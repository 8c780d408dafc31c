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
            new Flow(Gap.Tight).WithChildren(IllnessEffects.Of(game, sick).Select(effect => effect.ToChip())),
        }.Grow());
    }
}
