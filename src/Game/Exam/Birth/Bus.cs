using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The bus to Lantern Street. It hums while it waits.</summary>
sealed class Bus : Node
{
    const int LanternStreet = 17;

    public Bus(GameStage game, Light light)
    {
        var art = Art.Get("birth/bus", light);
        Width = art.ViewBox.Width;
        Height = art.ViewBox.Height;
        var sign = art.Slot("sign");
        sign.Offset(-art.ViewBox.Left, -art.ViewBox.Top);
        var street = game.GameData.AllSences.Find(LanternStreet)!;
        var name = game.GameData.Pick(street.name, street.name_cht, street.name_eng);
        Add(new Scenery("birth/bus", light, Season.Summer));
        Add(new Nook(sign) { new Label(name, TextStyle.Lead, Colors.Rgb(0xffd98a)).ShrinkToFit() });
    }

    protected override void OnEnterStage() => Float(2, .5f);
}
