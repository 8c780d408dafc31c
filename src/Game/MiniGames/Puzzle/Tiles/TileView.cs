using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.MiniGames.Puzzle.Tiles;

/// <summary>A tile, drawn as a slip of paper with a story idea. It is darker while another tile covers it.</summary>
public sealed class TileView : Node
{
    public const float Size = 116;

    const float Inset = 2;
    const float Thickness = 5;
    const float PictureMargin = 12;
    const float HoverRise = 4;

    bool isHovered;

    public GameItem Item { get; }

    public Action<TileView>? Pressed { get; init; }

    public bool IsCovered
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Focusable = Touchable && !value;
        }
    }

    public TileView(GameItem item)
    {
        Item = item;
        Width = Size;
        Height = Size;
        AllowsRapidPresses = true;
        BitmapCacheMargin = Gap.Tight;
    }

    public Tween MoveCenterTo(SKPoint center, float seconds) =>
        MoveTo(center.X - Size / 2, center.Y - Size / 2, seconds, Ease.OutQuad);

    protected override void OnHover(bool over) => SetAndRedraw(ref isHovered, over);

    protected override void OnPress(Touch touch) => Pressed?.Invoke(this);

    protected override bool OnKey(KeyPress key)
    {
        if (!Focused || key.Key is not (Key.Enter or Key.Space)) return base.OnKey(key);
        if (!key.Repeated) Pressed?.Invoke(this);
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        const float Side = Size - 2 * Inset;
        var idea = StoryIdea.All[Item.ItemType];
        var isLifted = (isHovered || Focused) && Touchable && !IsCovered;
        canvas.Box(Inset - 2, Inset + 1, Side + 4, Side + 4, Theme.Shadow.Fade(.32f), Corner.Chip + 2);
        if (isLifted) canvas.Translate(0, -HoverRise);
        canvas.Box(Inset, Inset, Side, Side, idea.PaperColor.Darken(.22f), Corner.Chip);
        canvas.GradientBox(Inset, Inset, Side, Side - Thickness, idea.PaperColor.Lighten(.25f), idea.PaperColor, Corner.Chip);

        const float PictureSize = Size - 2 * PictureMargin;
        canvas.DrawArt(idea.PicturePath, SKRect.Create(PictureMargin, PictureMargin - Thickness / 2, PictureSize, PictureSize));
        if (IsCovered) canvas.Box(Inset, Inset, Side, Side, Theme.Shadow.Fade(.46f), Corner.Chip);
        if (isLifted) canvas.Frame(Inset, Inset, Side, Side, Theme.Gold, Corner.Chip, 4);
    }
}
