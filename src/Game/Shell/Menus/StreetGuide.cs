using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>What there is in the street, when it is open, and what it is good for.</summary>
public sealed class StreetGuide : HeaderSheet
{
    const int Sentences = 67440;
    const float FacadeSize = .5f;

    public StreetGuide(GameStage game) : base(null, game.Text(67401), "", Colors.Rgb(0xd9822b))
    {
        FixedWidth = 1500;
        Add(new Grid(6, Gap.Block).WithChildren(Spot.All.Select(spot => Show(game, spot))));
    }

    static Card Show(GameStage game, Spot spot)
    {
        var sence = game.GameData.AllSences.Find(spot.SenceId)!;
        return new Card(gap: Gap.Tiny)
        {
            new Facade(spot, game.GameData, Light.Dusk, Season.Summer, FacadeSize).AlignSelf(Alignment.Center),
            new Label(game.Text(Sentences + spot.SenceId), TextStyle.Note).Centered(),
            new Label(OpeningHours.Written(game, sence), TextStyle.Note.Strong, Theme.Soft).Centered(),
        };
    }
}
