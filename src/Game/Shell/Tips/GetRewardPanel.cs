using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shell.Tips;

/// <summary>A full-screen popup that presents an item the player has received. A click anywhere closes it.</summary>
public sealed class GetRewardPanel : Node
{
    const float IconSize = 190;
    const float PictureSize = 300;
    const float DiscSize = 420;
    const float CaptionWidth = 900;
    const float TipSeconds = 1.5f;

    readonly GameStage game;
    string tipAfterClosing = "";

    /// <summary>Whether the player has bought the item. The heading then does not call it a gift.</summary>
    public bool IsPurchase { get; init; }

    public GetRewardPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Focusable = true;
    }

    /// <summary>Like <see cref="ShowItem"/>, with the picture of a good. The path comes from <see cref="ItemPicture"/>.</summary>
    public void ShowPicture(bool showTip, string tipText, string path)
    {
        var disc = new Column { new ItemPicture(path, PictureSize) }.WithSurface(DrawDisc, (DiscSize - PictureSize) / 2);
        disc.BitmapCacheMargin = 0;
        Show(disc, DiscSize, showTip, tipText);
    }

    /// <summary>Opens the popup with an icon, such as that of a certificate.</summary>
    /// <param name="showTip">Whether <paramref name="tipText"/> is shown as a toast after the popup closes.</param>
    public void ShowItem(bool showTip, string tipText, string icon) =>
        Show(new IconTile(icon, IconSize, Theme.Gold), IconSize, showTip, tipText);

    void Show(Element item, float itemSize, bool showTip, string tipText)
    {
        tipAfterClosing = showTip ? tipText : "";
        Add(new LightRays { X = Width / 2, Y = Height / 2 });
        Add(item.Dock(Alignment.Center, Alignment.Center));
        var captionY = (Height + itemSize) / 2 + Gap.Huge;
        Add(Caption(tipText).Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, captionY, 0, 0)));
        game.Popups.Open(this);
        item.Scale = 0;
        item.ScaleTo(1, .5f, Ease.OutBack).Then(() => item.Float());
        game.UpdateLayout();
        item.Burst(ParticleStyle.Confetti, 60);
        game.Sound.Play(Sfx.Buy);
    }

    protected override void OnClick() => HideRewardPanel();

    protected override bool OnKey(KeyPress key)
    {
        if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) HideRewardPanel();
        return true;
    }

    public void HideRewardPanel()
    {
        if (!OnStage) return;
        game.Popups.Close(this);
        if (tipAfterClosing != "") game.GlobalTip.showTips(tipAfterClosing, TipSeconds);
    }

    static void DrawDisc(SKCanvas canvas, Element disc)
    {
        const float Radius = DiscSize / 2;
        canvas.Dot(Radius, Radius, Radius, Theme.Gold);
        canvas.Dot(Radius, Radius, Radius - Gap.Tight, Theme.Paper);
    }

    Column Caption(string itemText) => new Column(Gap.Tight)
    {
        new Label(game.Text(IsPurchase ? Txt.Bought : Txt.ForYou), TextStyle.Title, SKColors.White).Centered(),
        itemText == "" ? null : new Label(itemText, TextStyle.Lead, SKColors.White) { MaxWidth = CaptionWidth }.Centered(),
        new Label(game.Text(SharedTxt.ClickToContinue), TextStyle.Note, SKColors.White.Fade(.8f)).Centered(),
    }.WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Block));

    /// <summary>Rays of light that rotate slowly behind the item, and fade outwards.</summary>
    sealed class LightRays : Node
    {
        const int RayCount = 12;
        const float RayLength = 420;
        const float RayHalfWidth = RayLength / 9;

        static readonly SKColor RayColor = Colors.Rgb(0xffe2a0, .7f);

        static readonly SKPaint RayPaint = new()
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(default, RayLength, [RayColor, RayColor.Fade(0)], SKShaderTileMode.Clamp),
        };

        static readonly SKPath RayPath = CreateRayPath();

        protected override void OnEnterStage() => Spin(24);

        protected override void Draw(SKCanvas canvas) => canvas.DrawPath(RayPath, RayPaint);

        static SKPath CreateRayPath()
        {
            using var builder = new SKPathBuilder();
            for (var i = 0; i < RayCount; i++)
            {
                var rotation = SKMatrix.CreateRotationDegrees(i * 360f / RayCount);
                builder.MoveTo(0, 0);
                builder.LineTo(rotation.MapPoint(RayLength, -RayHalfWidth));
                builder.LineTo(rotation.MapPoint(RayLength, RayHalfWidth));
                builder.Close();
            }
            return builder.Detach();
        }
    }

    static class Txt
    {
        public const int ForYou = 67411;
        public const int Bought = 747710;
    }
}
