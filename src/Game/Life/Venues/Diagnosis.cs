using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>What the role has, and what it costs every day that nothing is done about it.</summary>
sealed class Diagnosis : Row
{
    const int EachDay = 69309;
    const int EachHour = 69310;
    const int Health = 81008;
    const int Pressure = 81009;
    const int Energy = 81010;
    const float SignSize = 92;

    public Diagnosis(GameStage game, Sick sick) : base(Gap.Block)
    {
        this.WithSurface(Surfaces.Warm, Gap.Block);
        var about = game.GameData.Pick(sick.description, sick.description_cht, sick.description_eng);
        Add(new IconTile("bandage", SignSize, Theme.Bad, round: true));
        Add(new Column(Gap.Tiny)
        {
            new Label(game.DataManager.Hospital.GetSickName(sick), TextStyle.Head).ShrinkToFit(),
            new Label(about, TextStyle.Body, Theme.Soft),
            new Flow(Gap.Tight).WithChildren(
            [
                .. Toll(EachDay, Health, sick.healthyByDay, "pulse"),
                .. Toll(EachDay, Pressure, sick.pressByDay, "pressure"),
                .. Toll(EachHour, Energy, -sick.energyByHour, "bolt"),
            ]),
        }.Grow());

        IEnumerable<Chip> Toll(int when, int what, int change, string icon) =>
            Outcome.Change(game, what, change, icon, isGood: false)
                .Select(outcome => (outcome with { Text = game.Text(when) + outcome.Text }).ToChip());
    }
}
