namespace LanternStreet.Game.MiniGames;

/// <summary>A large word of praise that scales up over a board and then fades.</summary>
sealed class Compliment(string text) : Node
{
    const float VisibleSeconds = 1;
    const float FadeSeconds = .2f;

    static readonly TextStyle Style = new(110, Bold: true, Leading: 1.1f);

    protected override void OnEnterStage()
    {
        Scale = 0;
        Rotation = -4;
        ScaleTo(1, .45f, Ease.OutBack);
        After(VisibleSeconds, () => FadeTo(0, FadeSeconds).Then(Remove));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var paragraph = Paragraph.Layout(text, Style, Stage.Language);
        var top = (Height - paragraph.Height) / 2;
        canvas.Glow(Width / 2, Height / 2, paragraph.Width * .56f, 60, 30, Colors.Rgb(0x1a1238, .7f));
        paragraph.Draw(canvas, Width / 2, top + 6, Colors.Rgb(0xb5432f), Align.Center);
        paragraph.Draw(canvas, Width / 2, top, Colors.Rgb(0xfff3d0), Align.Center);
    }
}
