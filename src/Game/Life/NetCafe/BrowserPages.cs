using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Life.NetCafe;

/// <summary>Creates what the browser shows: articles of the web, and posts of the street's forum. The pages repeat.</summary>
sealed class BrowserPages(GameStage game)
{
    const float PortraitSize = 104;

    /// <summary>The picture in art/goods of each article.</summary>
    static readonly string[] Illustrations =
    [
        "small-chair", "telescope", "bicycle", "professor-cat", "slider-phone", "pork-bun",
        "rooster-clock", "paper-lantern", "apple", "sergeant-dog", "fountain-pen", "beef-noodles",
    ];

    /// <summary>The author of each post.</summary>
    static readonly int[] Authors =
    [
        ContactId.Librarian, ContactId.Coach, ContactId.NetCafeOwner, ContactId.Doctor,
        ContactId.Projectionist, ContactId.TravelGuide, ContactId.CafeOwner, ContactId.Banker,
        ContactId.Barkeeper, ContactId.AuntieHua, ContactId.Courier, ContactId.Dad,
    ];

    static readonly SKColor[] Tints = [Theme.BrightInfo, Theme.Gold, Theme.BrightGood, Theme.BrightBad];

    /// <summary>The number of different articles.</summary>
    public static int Count => Illustrations.Length;

    public Element CreateArticle(int pageNumber)
    {
        var index = pageNumber % Count;
        return new Column(Gap.Inner)
        {
            new IllustrationView($"goods/{Illustrations[index]}", Tints[index % Tints.Length]).Grow(),
            new Label(game.Text(Txt.Headlines[index]), TextStyle.Title),
            new Label(game.Text(Txt.Articles[index]), TextStyle.Lead with { Bold = false }, Theme.Soft),
        }.WithSurface(Surfaces.Card, Gap.Block);
    }

    public Element CreatePosts(int pageNumber, int count) =>
        new Column(Gap.Inner).WithChildren(Enumerable.Range(pageNumber * count, count).Select(CreatePost));

    Row CreatePost(int postNumber)
    {
        var index = postNumber % Authors.Length;
        var author = Authors[index];
        return new Row(Gap.Edge)
        {
            new Portrait(ContactAppearance.Of(author), PortraitSize),
            new Column(Gap.Tiny)
            {
                new Label(game.DataManager.GetContactNameById(author), TextStyle.Body.Strong, Theme.Info),
                new Label(game.Text(Txt.Posts[index]), TextStyle.Lead with { Bold = false }),
            }.Grow(),
        }.WithSurface(Surfaces.Card, (Gap.Edge, Gap.Inner)).Grow();
    }

    /// <summary>An object in front of coloured rays.</summary>
    sealed class IllustrationView(string path, SKColor tint) : Element
    {
        const float MinPictureHeight = 180;
        const int Rays = 14;

        protected override SKSize Measure(float width) => new(width, MinPictureHeight);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
            canvas.GradientBox(0, 0, Width, Height, Colors.Mix(tint, SKColors.White, .4f), Colors.Mix(tint, SKColors.White, .7f));
            canvas.Save();
            canvas.Translate(Width / 2, Height / 2);
            for (var ray = 0; ray < Rays; ray++)
            {
                canvas.RotateDegrees(360f / Rays);
                canvas.Polygon(SKColors.White.Fade(.18f), 0, 0, Width, -Width * .11f, Width, Width * .11f);
            }
            canvas.Restore();
            canvas.Dot(Width / 2, Height / 2, Height * .46f, SKColors.White.Fade(.5f));
            canvas.DrawArt(path, SKRect.Inflate(Bounds, 0, -Height * ItemPicture.BelowGround));
        }
    }

    static class Txt
    {
        public static readonly TextRange Headlines = new(736540, 12);
        public static readonly TextRange Articles = new(736560, 12);
        public static readonly TextRange Posts = new(736600, 12);
    }
}
