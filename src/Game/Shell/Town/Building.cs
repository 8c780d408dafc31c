using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>A building on the map: it rises a little under the pointer, and can be entered.</summary>
public sealed class Building : Node, ILit
{
    const float Risen = 1.045f;
    static readonly SKRect Walls = new(30, 100, 270, Facade.FullHeight);

    readonly Dressed facade;
    (Light Light, Season Season) look;

    public Spot Spot { get; }
    public Action? Pressed { get; set; }

    /// <summary>Called when the pointer or the focus comes to the building, and when it leaves.</summary>
    public Action<bool>? LookedAt { get; set; }

    /// <summary>The lamps are on behind the windows of an open building.</summary>
    public bool Open
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            // By day one cannot tell.
            if (look.Light is Light.Dusk or Light.Night) facade.Dress(look.Light, look.Season);
        }
    } = true;

    public Building(Spot spot, SKPoint doorstep, GameData data)
    {
        Spot = spot;
        Name = $"map.{spot.SenceId}";
        (Width, Height) = (Facade.FullWidth, Facade.FullHeight);
        (X, Y) = (doorstep.X - Width / 2, doorstep.Y - Height);
        Pivot = new SKPoint(.5f, 1);
        Touchable = Focusable = true;
        facade = Put(new Dressed((light, season) => new Facade(spot, data, light, season, dark: !Open)) { Width = Width, Height = Height });
    }

    /// <summary>The walls and the sign, not the sky beside the roof.</summary>
    public override bool Contains(SKPoint point) => Walls.Contains(point);

    void ILit.Dress(Light light, Season season) => look = (light, season);

    protected override void OnHover(bool over)
    {
        Rise(over || Focused ? Risen : 1);
        LookedAt?.Invoke(over || Focused);
    }

    protected override void OnPress(Touch touch) => Rise(.97f);
    protected override void OnCancel() => Rise(1);

    protected override void OnFocus(bool focused)
    {
        Rise(focused ? Risen : 1);
        LookedAt?.Invoke(focused);
    }

    protected override void OnRelease(Touch touch)
    {
        Rise(1);
        base.OnRelease(touch);
    }

    protected override void OnClick() => Pressed?.Invoke();

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.Frame(Walls.Left, Walls.Top, Walls.Width, Walls.Height, Role.Info, Corner.Card, 4);
    }

    void Rise(float scale)
    {
        if (!OnStage) return;
        StopMotions(nameof(Rise));
        ScaleTo(scale, .35f, Ease.OutBack).Named(nameof(Rise));
    }
}
