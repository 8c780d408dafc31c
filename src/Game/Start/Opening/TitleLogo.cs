using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// The name of the game. In English it is lettered in two lines, with a lantern on the L. In Chinese it stands on three lanterns
/// above the English name. The lanterns light up one after the other, in a loop.
/// </summary>
sealed class TitleLogo : Node
{
    const float CenterX = 420;
    const float LetteringScale = .8f;
    const float LetteringBottom = 456;
    const float SubtitleScale = .42f;
    const float SubtitleBottom = 480;
    const float LanternSpacing = 224;
    const float HookY = 84;
    const float SecondsPerLantern = 1;
    const float PauseSeconds = 3;
    const float SwingDelay = .7f;

    static readonly TextStyle CharacterStyle = new(108, Bold: true, Leading: 1.1f);

    readonly List<PaperLantern> lanterns = [];

    public TitleLogo(Language language)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        IsScenery = true;
        if (language == Language.English) AddEnglishName();
        else AddChineseName(language == Language.Simplified ? "灯火街" : "燈火街");
    }

    protected override void OnEnterStage() => Run(LightUp());

    protected override void Draw(SKCanvas canvas)
    {
        if (Stage.Language == Language.English) return;
        foreach (var lantern in lanterns)
        {
            var x = lantern.X + lantern.Width / 2;
            canvas.Line(x, 0, x, HookY + 20, Colors.Rgb(0x8a6aa0), 4);
        }
    }

    void AddEnglishName()
    {
        const string path = "title/logo";
        var lettering = AddLettering(path, LetteringBottom, LetteringScale);
        var artwork = Art.Get(path);
        var hook = artwork.Slot("lantern-hook");
        hook.Offset(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
        var toScreen = SKMatrix.CreateScaleTranslation(LetteringScale, LetteringScale, lettering.X, lettering.Y);
        lanterns.Add(AddChild(PaperLantern.InSlot(toScreen.MapRect(hook)).Lit()));
    }

    void AddChineseName(string name)
    {
        AddLettering("title/logo-line", SubtitleBottom, SubtitleScale);
        foreach (var (index, character) in name.Index())
        {
            var hook = new SKPoint(CenterX + (index - 1) * LanternSpacing, HookY);
            var lantern = new PaperLantern(hook, (canvas, _) => DrawCharacter(canvas, character), index * SwingDelay);
            lanterns.Add(AddChild(lantern.Lit()));
        }
    }

    SceneryPicture AddLettering(string path, float bottom, float scale) =>
        AddChild(new SceneryPicture(path, Light.Noon, Season.Summer).StandAt(CenterX, bottom, scale));

    IEnumerable<Wait> LightUp()
    {
        while (true)
        {
            yield return PauseSeconds;
            foreach (var lantern in lanterns)
            {
                lantern.LightUp();
                yield return SecondsPerLantern;
            }
        }
    }

    void DrawCharacter(SKCanvas canvas, char character)
    {
        var glyph = Paragraph.Layout(character.ToString(), CharacterStyle, Stage.Language);
        glyph.Draw(canvas, 0, 2 - glyph.Height / 2, Colors.Rgb(0xfff0c0, .7f), Align.Center);
        glyph.Draw(canvas, 0, -glyph.Height / 2, Colors.Rgb(0x6a1c34), Align.Center);
    }
}
