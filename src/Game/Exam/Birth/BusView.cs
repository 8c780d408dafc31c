using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The bus to Lantern Street, with its destination sign. It bobs as if its engine were running.</summary>
sealed class BusView : Node
{
    const string Picture = "birth/bus";

    public BusView(GameStage game, Light light)
    {
        var art = Art.Get(Picture, light);
        Width = art.ViewBox.Width;
        Height = art.ViewBox.Height;
        var signBounds = art.Slot("sign");
        signBounds.Offset(-art.ViewBox.Left, -art.ViewBox.Top);
        var street = game.GameData.AllSences.Find(PlaceId.Street)!;
        var name = game.GameData.Pick(street.name, street.name_cht, street.name_eng);
        Add(new SceneryPicture(Picture, light, Season.Summer));
        Add(new Node(signBounds) { new Label(name, TextStyle.Body.Strong, Colors.Rgb(0xffd98a)).ShrinkToFit() });
    }

    protected override void OnEnterStage() => Float(2, .5f);
}
