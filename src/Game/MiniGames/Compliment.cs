namespace LanternStreet.Game.MiniGames;

/// <summary>A word of praise that jumps out of the board.</summary>
sealed class Compliment(string praise) : Node
{
    static readonly TextStyle Letters = new(110, Bold: true, Leading: 1.1f);

    protected override void OnEnterStage()
    {
        Scale = 0;
        Rotation = -4;
        ScaleTo(1, .45f, Ease.OutBack);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var word = Paragraph.Layout(praise, Letters, Stage.Language);
        var top = (Height - word.Height) / 2;
        canvas.Glow(Width / 2, Height / 2, word.Width * .56f, 60, 30, Colors.Rgb(0x1a1238, .7f));
        word.Draw(canvas, Width / 2, top + 6, Colors.Rgb(0xb5432f), Align.Center);
        word.Draw(canvas, Width / 2, top, Colors.Rgb(0xfff3d0), Align.Center);
    }
}
