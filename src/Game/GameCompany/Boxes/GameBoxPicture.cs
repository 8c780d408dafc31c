namespace LanternStreet.Game.GameCompany.Boxes;

/// <summary>
/// The box of a game: the theme, in the colours of the genre, on a background in the graphic style. An empty cover gives a white
/// box, which fills in as the game is planned.
/// </summary>
public sealed class GameBoxPicture : Element
{
    const float WidthShare = .76f;

    // Shares of the box's height.
    const float SpineWidth = .07f;
    const float TitleHeight = .2f;
    const float SubjectSize = .74f;
    const float BadgeSize = .17f;
    const float CornerRadius = .025f;
    const float ShadowWidth = .14f;

    /// <summary>A smaller box has no title, because nobody could read it.</summary>
    const float MinHeightWithTitle = 150;

    const float TitleSizeShare = .085f;

    readonly float boxHeight;

    public GameCover Cover { get; set => SetAndRedraw(ref field, value); }

    public GameBoxPicture(GameCover cover, float height)
    {
        Cover = cover;
        boxHeight = height;
        CanShrink = false;
        IsScenery = true;
        BitmapCacheMargin = height * ShadowWidth;
        Width = height * WidthShare;
        Height = height;
    }

    protected override SKSize Measure(float width) => new(boxHeight * WidthShare, boxHeight);

    protected override void Draw(SKCanvas canvas)
    {
        var radius = Height * CornerRadius;
        var color = GameCoverLook.ColorOfType(Cover.TypeId);
        var spine = Height * SpineWidth;
        canvas.Shadow(0, 0, Width, Height, radius, Height * .04f, .35f, Height * .02f);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, radius), antialias: true);
        canvas.Save();
        canvas.Translate(spine, 0);
        GameCoverLook.DrawBackground(canvas, new SKSize(Width - spine, Height), Cover.StyleId, color);
        canvas.Restore();
        canvas.GradientBox(0, 0, spine, Height, color.Darken(.12f), color.Darken(.35f));
        DrawSubject(canvas, spine);
        if (Height >= MinHeightWithTitle) DrawTitle(canvas, spine, color);
        canvas.Box(spine, 0, Height * .012f, Height, SKColors.White.Fade(.35f));
        canvas.Restore();
    }

    void DrawSubject(SKCanvas canvas, float left)
    {
        var hasTitle = Height >= MinHeightWithTitle;
        var center = new SKPoint(left + (Width - left) / 2, hasTitle ? Height * (1 + TitleHeight) / 2 : Height / 2);
        var size = Height * SubjectSize;
        if (Cover.Picture is { } art)
        {
            canvas.DrawOval(center.X, center.Y + size * .36f, size * .3f, size * .04f, Ink.Fill(Theme.Shadow.Fade(.2f)));
            var width = Math.Min(size, Width - left);
            canvas.DrawArt(art, SKRect.Create(center.X - width / 2, center.Y - size / 2, width, size), colors: "--tile:none");
        }
        else
        {
            canvas.Icon("help", center.X, center.Y, size * .5f, Theme.Soft.Fade(.35f));
        }
        if (GameCoverLook.IconOfType(Cover.TypeId) is not { } icon) return;
        var badge = Height * BadgeSize;
        var (x, y) = (Width - badge * .68f, Height - badge * .68f);
        canvas.Dot(x, y, badge / 2, SKColors.White);
        canvas.Icon(icon, x, y, badge * .7f, GameCoverLook.ColorOfType(Cover.TypeId));
    }

    void DrawTitle(SKCanvas canvas, float left, SKColor color)
    {
        var plateHeight = Height * TitleHeight;
        canvas.GradientBox(left, 0, Width - left, plateHeight, color, color.Darken(.15f));
        if (Cover.Name == "") return;
        var margin = Height * .03f;
        var style = new TextStyle(Height * TitleSizeShare, Bold: true, Leading: 1.05f, Plain: true);
        var text = Paragraph.Layout(Cover.Name, style, Language, Width - left - 2 * margin);
        while (text.Height > plateHeight - margin && style.Size > 8)
        {
            style = style with { Size = style.Size * .9f };
            text = Paragraph.Layout(Cover.Name, style, Language, Width - left - 2 * margin);
        }
        text.Draw(canvas, left + (Width - left) / 2, (plateHeight - text.Height) / 2, SKColors.White, Align.Center);
    }
}
