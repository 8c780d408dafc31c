namespace LanternStreet.Game.Shell.Shelves;

/// <summary>The square picture of a good or a book.</summary>
public sealed class ItemPicture : Element
{
    /// <summary>The part of the picture's height that lies below the ground on which the object stands.</summary>
    public const float BelowGround = .07f;

    /// <summary>The size on the card of a selected item, and in a dialog.</summary>
    public const float CardSize = 168;

    readonly string path;
    readonly float size;

    /// <summary>The same picture as a particle, for letting the item fly.</summary>
    public ParticleShape Sprite => ParticleShapes.Picture(path);

    public ItemPicture(Shop good, float size) : this(PathOf(good), size) { }

    public ItemPicture(string path, float size)
    {
        this.path = path;
        this.size = size;
        CanShrink = false;
        BitmapCacheMargin = 0;
    }

    public static string PathOf(Shop good) => $"goods/{good.sprite}";

    public static string PathOf(DataManager life, Book book) => $"book/{life.GetBookIcon(book)}";

    /// <summary>The path for an icon from <see cref="DataManager.GetRewardIcon"/>: a good or coins.</summary>
    public static string PathOfReward(string icon) => icon switch
    {
        DataManager.MoneyIcon => "goods/coins",
        _ => $"goods/{icon}",
    };

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas) =>
        canvas.DrawArt(path, SKRect.Create((Width - size) / 2, (Height - size) / 2, size, size));
}
