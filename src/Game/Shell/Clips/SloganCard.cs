using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>The end of a commercial: the shop, its name, the last word, and whoever had it.</summary>
sealed class SloganCard : Row
{
    const float HouseSize = 1.7f;
    const float OwnerSize = 1.35f;
    const float OwnerAt = 1600;
    const float Ground = 960;
    const int Jingle = 83;
    static readonly TextStyle Letters = new(64, Bold: true, Leading: 1.25f);

    public SloganCard(GameStage game, Spot spot, string[] slogan, Person? owner) : base(Gap.Huge)
    {
        Dock = (Place.Fill, Place.Fill);
        Padding = (150, 0);
        var sence = game.GameData.AllSences.Find(spot.SenceId)!;
        Surface = (canvas, on) =>
        {
            canvas.Grad(0, 0, on.Width, on.Height, spot.Color.Light(.2f), spot.Color.Dark(.25f));
            var glow = on.Height * 1.1f;
            canvas.Grad(80, -60, glow, glow, SKColors.White.Fade(.3f), SKColors.White.Fade(0), round: true);
        };
        Add(new Facade(spot, game.GameData, Light.Dusk, Season.Summer, HouseSize));
        Add(new Column(Gap.Edge)
        {
            new Label(game.GameData.Pick(sence.name, sence.name_cht, sence.name_eng), TextStyle.Title, SKColors.White.Fade(.85f)),
            new Label(game.GameData.Pick(slogan[0], slogan[1], slogan[2]), Letters, SKColors.White),
        }.Broad(760));
        if (owner == null) return;
        var person = Put(new PersonView(owner, OwnerSize).On(OwnerAt, Ground));
        person.Figure.Turn = -.3f;
        person.Play("wave");
    }

    protected override void Entered()
    {
        base.Entered();
        Stage.Sound.Play(Jingle);
        Opacity = 0;
        FadeTo(1, .25f);
        Children[0].Pop(.2f, .6f);
    }
}
