using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A building on the map: it rises a little under the pointer, and can be entered.</summary>
public sealed class Building : Node
{
    public Spot Spot { get; }
    public Action? Pressed { get; set; }

    public Building(Spot spot, SKPoint doorstep, GameData data, Light light, Season season)
    {
        Spot = spot;
        (Width, Height) = (Facade.FullWidth, Facade.FullHeight);
        (X, Y) = (doorstep.X - Width / 2, doorstep.Y - Height);
        Pivot = new SKPoint(.5f, 1);
        Touchable = Focusable = true;
        Add(new Facade(spot, data, light, season));
    }

    /// <summary>The walls and the sign, not the sky beside the roof.</summary>
    public override bool Contains(SKPoint point) => point.X is > 30 and < 270 && point.Y is > 100 and < Facade.FullHeight;

    protected override void OnHover(bool over) => Rise(over ? 1.045f : 1);
    protected override void OnPress(Touch touch) => Rise(.97f);
    protected override void OnCancel() => Rise(1);

    protected override void OnRelease(Touch touch)
    {
        Rise(1);
        if (touch.Inside) Pressed?.Invoke();
    }

    void Rise(float scale)
    {
        if (!OnStage) return;
        StopMotions(nameof(Rise));
        ScaleTo(scale, .35f, Ease.OutBack).Named(nameof(Rise));
    }
}
