using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;

namespace LanternStreet.Game.Shell;

/// <summary>The street in the evening, and its name.</summary>
public sealed class TitleScreen : Scene
{
    static readonly (Language Language, string Name)[] Languages =
        [(Language.Simplified, "简体中文"), (Language.Traditional, "繁體中文"), (Language.English, "English")];

    public TitleScreen(GameStage stage) : base(stage, senceID: 22)
    {
        Add(new Town(stage.GameData, Light.Dusk, Season.Autumn, stage.Dice) { Strolls = true });
        Add(new Logo());
        var choice = new Row(Gap.Inner) { Dock = (Place.Middle, Place.End), Margin = new Padding(0, 0, 0, 40) };
        foreach (var (language, name) in Languages)
            choice.Add(new Button(name, small: true) { Kind = ButtonKind.Quiet, Pressed = () => stage.Speak(language) });
        Add(choice);
    }
}
