namespace LanternStreet.Game.Shell.Tips;

/// <summary>A full-screen popup that presents an item the player has received. A click anywhere closes it.</summary>
public sealed class GetRewardPanel : Node
{
    const float IconSize = 190;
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
        Add(new Label(game.Text(Txt.ForYou), TextStyle.Title, SKColors.White)
            .Centered()
            .Dock(Alignment.Center, Alignment.Center)
            .Margin(new Padding(0, IconSize * 1.9f, 0, 0)));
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

    /// <summary>Rays of light that rotate slowly behind the item.</summary>
    sealed class LightRays : Node
    {
        const int RayCount = 12;
        const int RayLength = 1200;

        /// <summary>Each ray is this many translucent triangles of growing length, so that it fades outwards.</summary>
        const int LayerCount = 6;

        protected override void OnEnterStage() => Spin(24);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Glow(0, 0, 260, 260, 80, Colors.Rgb(0xffd98a, .5f));
            for (var i = 0; i < RayCount; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 360f / RayCount);
                for (var length = RayLength / LayerCount; length <= RayLength; length += RayLength / LayerCount)
                    canvas.Polygon(Colors.Rgb(0xffe9b0, .035f), 0, 0, length, -length / 9, length, length / 9);
                canvas.Restore();
            }
        }
    }

    static class Txt
    {
        public const int ForYou = 67411;
    }
}
