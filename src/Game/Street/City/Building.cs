using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.City;

/// <summary>A building on the map: it rises a little under the pointer, and can be entered.</summary>
public sealed class Building : Node, ILit
{
    const float Risen = 1.045f;
    const float DoorHeight = 48;
    static readonly SKRect Walls = new(30, 100, 270, Facade.FullHeight);

    readonly LitPicture facade;
    readonly Node moon = new DoorSign { X = Facade.FullWidth / 2, Visible = false };
    readonly IconTile padlock = new IconTile("lock", 68, Theme.Gold, round: true).Margin(new Padding(0, 190, 0, 0));
    (Light Light, Season Season) look;

    public Spot Spot { get; }
    public Action? Pressed { get; set; }

    /// <summary>What is pointed at when somebody is shown the way: the house without the sky above it.</summary>
    public Node PointerTarget { get; }

    /// <summary>Called when the pointer or the focus comes to the building, and when it leaves.</summary>
    public Action<bool>? HighlightChanged { get; set; }

    /// <summary>The lamps are on behind the windows of an open building. On the door of a closed one hangs a moon.</summary>
    public bool IsOpen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            moon.Visible = !value;
            // By day one cannot tell.
            if (look.Light is Light.Dusk or Light.Night) facade.Repaint(look.Light, look.Season);
        }
    } = true;

    /// <summary>Whether a lock hangs on it.</summary>
    public bool IsLocked
    {
        get => padlock.Visible;
        set => padlock.Visible = value;
    }

    public Building(Spot spot, SKPoint doorstep, GameData data)
    {
        Spot = spot;
        Width = Facade.FullWidth;
        Height = Facade.FullHeight;
        X = doorstep.X - Width / 2;
        Y = doorstep.Y - Height;
        Pivot = new SKPoint(.5f, 1);
        Touchable = Focusable = true;
        facade = AddChild(new LitPicture((light, season) => new Facade(spot, data, light, season, dark: !IsOpen))
        {
            Width = Width,
            Height = Height,
        });
        PointerTarget = AddChild(new Node
        {
            Name = $"map.{spot.SenceId}",
            X = Walls.Left,
            Y = Walls.Top,
            Width = Walls.Width,
            Height = Walls.Height,
        });
        Add(moon);
        // A stall has its name where others have a door.
        var name = Art.Get($"city/{spot.Art}").Slot("sign");
        moon.Y = Height + (name.Bottom < -DoorHeight ? -DoorHeight : name.Top - 34);
        Add(padlock.Dock(Alignment.Center, Alignment.Start));
        padlock.Visible = false;
    }

    /// <summary>The lock comes off, and everybody sees it.</summary>
    public void PlayUnlock()
    {
        padlock.Visible = true;
        padlock.Tremble();
        padlock.After(.6f, () =>
        {
            padlock.Burst(ParticleStyle.Sparks, 30);
            padlock.Burst(ParticleStyle.Stars, 10);
            Stage.Sound.Play("ribbon-burst");
            Pop(.1f);
        });
        padlock.FadeTo(0, .4f).Delay(.7f).Then(() => (padlock.Visible, padlock.Opacity) = (false, 1));
    }

    /// <summary>The walls and the sign, not the sky beside the roof.</summary>
    public override bool Contains(SKPoint point) => Walls.Contains(point);

    /// <summary>Says in which light the lamps will be seen.</summary>
    public void Dress(Light light, Season season) => look = (light, season);

    protected override void OnHover(bool over)
    {
        Rise(over || Focused ? Risen : 1);
        HighlightChanged?.Invoke(over || Focused);
    }

    protected override void OnPress(Touch touch) => Rise(.97f);
    protected override void OnCancel() => Rise(1);

    protected override void OnFocus(bool focused)
    {
        Rise(focused ? Risen : 1);
        HighlightChanged?.Invoke(focused);
    }

    protected override void OnRelease(Touch touch)
    {
        Rise(1);
        base.OnRelease(touch);
    }

    protected override void OnClick() => Pressed?.Invoke();

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.Frame(Walls.Left, Walls.Top, Walls.Width, Walls.Height, Theme.Info, Corner.Card, 4);
    }

    void Rise(float scale)
    {
        if (!OnStage) return;
        StopMotions(nameof(Rise));
        ScaleTo(scale, .35f, Ease.OutBack).Named(nameof(Rise));
    }

    /// <summary>A small board on a string.</summary>
    sealed class DoorSign : Node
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
