using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>Lists all buildings with their purpose and opening hours.</summary>
public sealed class StreetGuidePanel : HeaderSheet
{
    const float FacadeScale = .5f;

    public StreetGuidePanel(GameStage game) : base(null, game.Text(MenuTxt.StreetGuide), "", Colors.Rgb(0xd9822b))
    {
        FixedWidth = 1500;
        Add(new Grid(6, Gap.Block).WithChildren(BuildingInfo.All.Select(building => BuildingCard(game, building))));
    }

    static Card BuildingCard(GameStage game, BuildingInfo building)
    {
        var place = game.GameData.AllSences.Find(building.Id)!;
        return new Card(gap: Gap.Tiny)
        {
            new FacadePicture(building, game.GameData, Light.Dusk, Season.Summer, FacadeScale).AlignSelf(Alignment.Center),
            new Label(game.Text(building.PurposeTextId), TextStyle.Note).Centered(),
            new Label(OpeningHoursText.Format(game, place), TextStyle.Note.Strong, Theme.Soft).Centered(),
        };
    }
}
