using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.City;

/// <summary>A clickable building on the map. It grows a little while hovered or focused.</summary>
public sealed class BuildingView : Node, IDaylightAware
{
    const float HighlightScale = 1.045f;
    const float DoorHeight = 48;
    static readonly SKRect WallBounds = new(30, 100, 270, FacadePicture.FullHeight);

    readonly LitPicture facade;
    readonly Node closedSign = new ClosedSignView { X = FacadePicture.FullWidth / 2, Visible = false };
    readonly IconTile padlock = new IconTile("lock", 68, Theme.Gold, round: true).Margin(new Padding(0, 132, 0, 0));
    (Light Light, Season Season) daylight;
    BuildingInfo look;

    public BuildingInfo Spot { get; }
    public Action? Pressed { get; set; }

    /// <summary>The target of hint pointers: the walls without the empty space above the roof.</summary>
    public Node PointerTarget { get; }

    /// <summary>Called with true when the building is hovered or focused, and with false when that ends.</summary>
    public Action<bool>? HighlightChanged { get; set; }

    /// <summary>An open building has lit windows. A closed one has a sign with a moon on its door.</summary>
    public bool IsOpen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            closedSign.Visible = !value;
            // Lit windows are only visible at dusk and at night.
            if (daylight.Light is Light.Dusk or Light.Night) facade.Repaint(daylight.Light, daylight.Season);
        }
    } = true;

    /// <summary>The building as it looks in this life: <see cref="BuildingInfo.WithSign"/>.</summary>
    public BuildingInfo Look
    {
        get => look;
        set
        {
            if (look == value) return;
            look = value;
            facade.Repaint(daylight.Light, daylight.Season);
        }
    }

    /// <summary>Whether the padlock icon is shown.</summary>
    public bool IsLocked
    {
        get => padlock.Visible;
        set => padlock.Visible = value;
    }

    public BuildingView(BuildingInfo spot, SKPoint doorstep, GameData data)
    {
        Spot = spot;
        look = spot;
        Width = FacadePicture.FullWidth;
        Height = FacadePicture.FullHeight;
        X = doorstep.X - Width / 2;
        Y = doorstep.Y - Height;
        Pivot = new SKPoint(.5f, 1);
        Touchable = true;
        Focusable = true;
        IsCostly = true;
        facade = AddChild(new LitPicture((light, season) => new FacadePicture(look, data, light, season, dark: !IsOpen))
        {
            Width = Width,
            Height = Height,
        });
        PointerTarget = AddChild(new Node
        {
            Name = NodeNameOf(spot.Id),
            X = WallBounds.Left,
            Y = WallBounds.Top,
            Width = WallBounds.Width,
            Height = WallBounds.Height,
        });
        Add(closedSign);
        closedSign.Y = Height - DoorHeight;
        Add(padlock.Dock(Alignment.Center, Alignment.Start));
        padlock.Visible = false;
    }

    /// <summary>The node name of a building's <see cref="PointerTarget"/>.</summary>
    public static string NodeNameOf(int placeId) => $"map.{placeId}";

    /// <summary>Plays the animation of the padlock bursting.</summary>
    public void PlayUnlock()
    {
        padlock.Visible = true;
        padlock.Tremble();
        padlock.After(.6f, () =>
        {
            padlock.Burst(ParticleStyle.Sparks, 30);
            padlock.Burst(ParticleStyle.Stars, 10);
            Stage.Sound.Play(Sfx.RibbonBurst);
            Pop(.1f);
        });
        padlock.FadeTo(0, .4f).Delay(.7f).Then(() =>
        {
            padlock.Visible = false;
            padlock.Opacity = 1;
        });
    }

    /// <summary>Hit-tests the walls only, not the empty space beside the roof.</summary>
    public override bool Contains(SKPoint point) => WallBounds.Contains(point);

    /// <summary>Stores the light and season for the repaint when <see cref="IsOpen"/> changes.</summary>
    public void ApplyDaylight(Light light, Season season) => daylight = (light, season);

    protected override void OnHover(bool over)
    {
        AnimateScale(over || Focused ? HighlightScale : 1);
        HighlightChanged?.Invoke(over || Focused);
    }

    protected override void OnPress(Touch touch) => AnimateScale(.97f);
    protected override void OnCancel() => AnimateScale(1);

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        AnimateScale(focused ? HighlightScale : 1);
        HighlightChanged?.Invoke(focused);
    }

    protected override void OnRelease(Touch touch)
    {
        AnimateScale(1);
        base.OnRelease(touch);
    }

    protected override void OnClick()
    {
        Stage.Sound.Play(Sfx.Click);
        Pressed?.Invoke();
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.DrawFocusRing(WallBounds, Corner.Card);
    }

    void AnimateScale(float scale)
    {
        if (!OnStage) return;
        StopMotions(nameof(AnimateScale));
        ScaleTo(scale, .35f, Ease.OutBack).Named(nameof(AnimateScale));
    }

    /// <summary>The sign on the door of a closed building.</summary>
    sealed class ClosedSignView : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Line(-14, 0, 0, -12, Theme.Shadow, 1.5f);
            canvas.Line(14, 0, 0, -12, Theme.Shadow, 1.5f);
            canvas.Box(-20, 1, 40, 24, Theme.Shadow.Fade(.4f), 6);
            canvas.Box(-20, -1, 40, 24, Colors.Rgb(0xfff1dc), 6);
            canvas.Icon("moon", 0, 11, 17, Theme.Price);
        }
    }
}
