namespace LanternStreet.Game.Shell.Tips;

/// <summary>A full-screen popup that presents an item the player has received. A click anywhere closes it.</summary>
public sealed class GetRewardPanel : Node
{
    const float IconSize = 190;
    const float CaptionY = 700;
    const float CaptionWidth = 900;
    const float TipSeconds = 1.5f;

    readonly GameStage game;
    string tipAfterClosing = "";

    public GetRewardPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Focusable = true;
    }

    /// <summary>Opens the popup with an item's icon.</summary>
    /// <param name="showTip">Whether <paramref name="tipText"/> is shown as a toast after the popup closes.</param>
    public void ShowItem(bool showTip, string tipText, string icon)
    {
        tipAfterClosing = showTip ? tipText : "";
        Add(new LightRays { X = Width / 2, Y = Height / 2 });
        var shownIcon = Art.Has($"icon/{icon}") ? icon : "gift";
        var iconTile = AddChild(new IconTile(shownIcon, IconSize, Theme.Gold).Dock(Alignment.Center, Alignment.Center));
        Add(Caption(tipText).Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, CaptionY, 0, 0)));
        game.Popups.Open(this);
        iconTile.Scale = 0;
        iconTile.ScaleTo(1, .5f, Ease.OutBack).Then(() => iconTile.Float());
        game.UpdateLayout();
        iconTile.Burst(ParticleStyle.Confetti, 60);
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

    Column Caption(string itemText) => new Column(Gap.Tight)
    {
        new Label(game.Text(Txt.ForYou), TextStyle.Title, SKColors.White).Centered(),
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
    }
}
