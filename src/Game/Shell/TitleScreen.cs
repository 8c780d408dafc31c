using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>The street in the evening, and its name.</summary>
public sealed class TitleScreen : Node
{
    static readonly (Language Language, string Name)[] Languages =
        [(Language.Simplified, "简体中文"), (Language.Traditional, "繁體中文"), (Language.English, "English")];

    public TitleScreen(GameStage stage)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(new Town(stage.GameData, Light.Dusk, Season.Autumn, stage.Dice) { Strolls = true });
        Add(new Title());
        var choice = new Row(Gap.Inner) { Dock = (Place.Middle, Place.End), Margin = new Padding(0, 0, 0, 40) };
        foreach (var (language, name) in Languages)
            choice.Add(new Button(name, small: true) { Kind = ButtonKind.Quiet, Pressed = () => stage.Speak(language) });
        Add(choice);
    }

    /// <summary>The name of the game between two lanterns.</summary>
    sealed class Title : Element
    {
        static readonly TextStyle Large = new(150, Bold: true, Leading: 1.1f), Small = new(40, Bold: true, Leading: 1.2f);

        public Title() => Dock = (Place.Middle, Place.Middle);

        protected override SKSize Measure(float width) => new(1100, 320);

        protected override void Draw(SKCanvas canvas)
        {
            var (name, below) = Language switch
            {
                Language.English => ("Lantern Street", ""),
                Language.Traditional => ("燈火街", "Lantern Street"),
                _ => ("灯火街", "Lantern Street"),
            };
            canvas.Glow(Width / 2, Height / 2, Width * .42f, 110, 60, Colors.Rgb(0x1a1238, .62f));
            var title = Paragraph.Lay(name, Large, Language);
            var top = below == "" ? 70 : 30;
            title.Draw(canvas, Width / 2, top + 6, Colors.Rgb(0xc0502f), Align.Center);
            title.Draw(canvas, Width / 2, top, Colors.Rgb(0xfff3d0), Align.Center);
            if (below != "") Paragraph.Lay(below, Small, Language).Draw(canvas, Width / 2, top + title.Height + 6, Colors.Rgb(0xffc98f), Align.Center);
        }
    }
}
