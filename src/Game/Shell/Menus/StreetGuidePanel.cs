using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>Lists all buildings with their purpose and opening hours.</summary>
public sealed class StreetGuidePanel : HeaderSheet
{
    const float FacadeScale = .42f;

    public StreetGuidePanel(GameStage game) : base(null, game.Text(MenuTxt.StreetGuide), "", Colors.Rgb(0xd9822b))
    {
        FixedWidth = 1860;
        Add(new Grid(4, Gap.Inner).WithChildren(BuildingInfo.All.Select(building => BuildingCard(game, building))));
    }

    static Row BuildingCard(GameStage game, BuildingInfo building)
    {
        var place = game.GameData.AllSences.Find(building.Id)!;
        return new Row(Gap.Inner)
        {
            new FacadePicture(building, game.GameData, Light.Dusk, Season.Summer, FacadeScale) { IsScenery = true },
            new Column
            {
                new Label(BuildingInfo.NameOf(game, place), TextStyle.Body.Strong),
                new Label(BuildingInfo.PurposeOf(game, place), TextStyle.Note, Theme.Soft),
                new Label(OpeningHoursText.Format(game, place), TextStyle.Note.Strong, Theme.Info),
            }.Grow(),
        }.WithSurface(Surfaces.Card, Gap.Tight);
    }
}
