using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>The closing card of a clip: the shop's facade, name and owner, and the slogan.</summary>
sealed class SloganCard : Row
{
    const float FacadeScale = 1.7f;
    const float OwnerScale = 1.35f;
    const float OwnerX = 1600;
    const float OwnerY = 960;
    static readonly TextStyle SloganStyle = new(64, Bold: true, Leading: 1.25f);

    public SloganCard(GameStage game, BuildingInfo building, string[] slogan, Person? owner) : base(Gap.Huge)
    {
        Dock = (Alignment.Stretch, Alignment.Stretch);
        Padding = (150, 0);
        var place = game.GameData.AllSences.Find(building.Id)!;
        var color = building.Color.ForText();
        Surface = (canvas, bounds) =>
        {
            canvas.GradientBox(0, 0, bounds.Width, bounds.Height, color, color.Darken(.3f));
            var glowSize = bounds.Height * 1.1f;
            canvas.GradientBox(80, -60, glowSize, glowSize, SKColors.White.Fade(.3f), SKColors.White.Fade(0), round: true);
        };
        Add(new FacadePicture(building, game.GameData, Light.Dusk, Season.Summer, FacadeScale) { IsScenery = true });
        var shopName = game.GameData.Pick(place.name, place.name_cht, place.name_eng);
        Add(new Column(Gap.Edge)
        {
            new Label(shopName, TextStyle.Title, SKColors.White),
            new Label(game.GameData.Pick(slogan[0], slogan[1], slogan[2]), SloganStyle, SKColors.White),
        }.FixedWidth(760));
        if (owner == null) return;
        var person = AddChild(new PersonView(owner, OwnerScale).StandAt(OwnerX, OwnerY));
        person.Figure.Turn = -.3f;
        person.Play("wave");
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.Sound.Play(Sfx.Good);
        Opacity = 0;
        FadeTo(1, .25f);
        Children[0].Pop(.2f, .6f);
    }
}
