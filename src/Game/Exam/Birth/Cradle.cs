namespace LanternStreet.Game.Exam.Birth;

/// <summary>Somebody very small in a cradle that Dad has made, or that was delivered.</summary>
sealed class Cradle : Node
{
    const float Size = 1.1f;

    readonly Artwork art;

    public Cradle(Mode birth)
    {
        art = Art.Get("birth/cradle", colors: birth == Mode.富人 ? "--wood:#e0b04c;--cloth:#e4586a" : "");
        Width = art.ViewBox.Width * Size;
        Height = art.ViewBox.Height * Size;
        Pivot = new SKPoint(.5f, 1);
    }

    protected override void OnEnterStage() => Swing(3, 2.4f);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Size);
        canvas.Translate(-art.ViewBox.Left, -art.ViewBox.Top);
        canvas.DrawPicture(art.Picture);
    }
}
