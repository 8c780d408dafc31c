namespace LanternStreet.Game.Events;

/// <summary>A framed picture of what a line is about. It stands between the two people, or beside the phone.</summary>
sealed class EventPictureCard : Node
{
    const float Size = 400;
    const float Inset = 28;
    const float Top = 190;
    const float SideX = 160;
    const float TiltDegrees = -3;

    string path = "";

    public EventPictureCard()
    {
        Width = Size;
        Height = Size;
        Y = Top;
        Rotation = TiltDegrees;
        Visible = false;
        BitmapCacheMargin = Gap.Huge;
    }

    /// <summary>Shows the picture with an art path. An empty path hides the card.</summary>
    public void Show(string artPath, bool atSide)
    {
        X = atSide ? SideX : (Stage.Width - Size) / 2;
        if (artPath == path) return;
        path = artPath;
        Visible = path != "";
        if (!Visible) return;
        Redraw();
        Scale = .4f;
        ScaleTo(1, .35f, Ease.OutBack);
        Stage.Sound.Play(Sfx.Pop);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Size, Size, Corner.Card, 16, .35f, 8);
        canvas.Box(0, 0, Size, Size, SKColors.White, Corner.Card);
        const float InnerSize = Size - 2 * Gap.Inner;
        canvas.Box(Gap.Inner, Gap.Inner, InnerSize, InnerSize, Colors.Rgb(0xffeed6), Corner.Card - Gap.Tight);
        canvas.DrawArt(path, new SKRect(Inset, Inset, Size - Inset, Size - Inset));
    }
}
