using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>Lists all buildings with their purpose and opening hours.</summary>
public sealed class StreetGuide : HeaderSheet
{
    const float FacadeScale = .5f;

    public StreetGuide(GameStage game) : base(null, game.Text(MenuTxt.StreetGuide), "", Colors.Rgb(0xd9822b))
    {
        FixedWidth = 1500;
        Add(new Grid(6, Gap.Block).WithChildren(Spot.All.Select(building => BuildingCard(game, building))));
    }

    static Card BuildingCard(GameStage game, Spot building)
    {
        var place = game.GameData.AllSences.Find(building.SenceId)!;
        return new Card(gap: Gap.Tiny)
        {
            new Facade(building, game.GameData, Light.Dusk, Season.Summer, FacadeScale).AlignSelf(Alignment.Center),
            new Label(game.Text(building.PurposeTextId), TextStyle.Note).Centered(),
            new Label(OpeningHoursText.Format(game, place), TextStyle.Note.Strong, Theme.Soft).Centered(),
        };
    }
}
