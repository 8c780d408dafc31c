namespace LanternStreet.Game.Shell.Tips;

/// <summary>Something was given to the role: it stands in the light until it was seen. A press anywhere takes it.</summary>
public sealed class GetRewardPanel : Node
{
    const int Fanfare = 21;
    const int Title = 67411;
    const float ThingSize = 190;
    const float TipSeconds = 1.5f;

    readonly GameStage game;
    string tip = "";

    public GetRewardPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = Focusable = true;
    }

    /// <summary>Shows a thing by the name of its picture. Whoever has seen it is told more, if there is more to tell.</summary>
    public void ShowItem(bool showTip, string tipText, string icon)
    {
        tip = showTip ? tipText : "";
        Add(new Rays { X = Width / 2, Y = Height / 2 });
        var thing = AddChild(new IconTile(Art.Has($"icon/{icon}") ? icon : "gift", ThingSize, Theme.Gold)
            .Dock(Alignment.Center, Alignment.Center));
        Add(new Label(game.Text(Title), TextStyle.Title, SKColors.White)
            .Centered().Dock(Alignment.Center, Alignment.Center).Margin(new Padding(0, ThingSize * 1.9f, 0, 0)));
        game.Popups.Open(this);
        thing.Scale = 0;
        thing.ScaleTo(1, .5f, Ease.OutBack).Then(() => thing.Float());
        game.UpdateLayout();
        thing.Burst(ParticleStyle.Confetti, 60);
        game.Sound.Play(Fanfare);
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
        if (tip != "") game.GlobalTip.showTips(tip, TipSeconds);
    }

    /// <summary>Light that turns slowly behind the thing.</summary>
    sealed class Rays : Node
    {
        const int Count = 12;
        const int Reach = 1200;
        const int Softness = 6;

        protected override void OnEnterStage() => Spin(24);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Glow(0, 0, 260, 260, 80, Colors.Rgb(0xffd98a, .5f));
            for (var i = 0; i < Count; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 360f / Count);
                for (var reach = Reach / Softness; reach <= Reach; reach += Reach / Softness)
                    canvas.Polygon(Colors.Rgb(0xffe9b0, .035f), 0, 0, reach, -reach / 9, reach, reach / 9);
                canvas.Restore();
            }
        }
    }
}
