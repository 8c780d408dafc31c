namespace LanternStreet.Game.Exam.Birth;

/// <summary>A rocking cradle with the baby in it. A rich family has a golden one.</summary>
sealed class CradleView : Node
{
    const float ArtScale = 1.1f;
    const string RichColors = "--wood:#e0b04c;--cloth:#e4586a";

    readonly Artwork art;

    public CradleView(Mode mode)
    {
        art = Art.Get("birth/cradle", colors: mode == Mode.富人 ? RichColors : "");
        Width = art.ViewBox.Width * ArtScale;
        Height = art.ViewBox.Height * ArtScale;
        Pivot = new SKPoint(.5f, 1);
    }

    protected override void OnEnterStage() => Swing(3, 2.4f);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(ArtScale);
        canvas.Translate(-art.ViewBox.Left, -art.ViewBox.Top);
        canvas.DrawPicture(art.Picture);
    }
}
