namespace LanternStreet.Engine.Interface;

/// <summary>
/// The standard gaps. Use <see cref="Inner"/> or <see cref="Block"/> inside a row, <see cref="Block"/> between blocks, and
/// <see cref="Edge"/> at the edge of a panel.
/// </summary>
public static class Gap
{
    public const float Tiny = 4;
    public const float Tight = 8;
    public const float Inner = 12;
    public const float Block = 16;
    public const float Edge = 24;
    public const float Wide = 32;
    public const float Huge = 48;
}

/// <summary>The standard corner radii.</summary>
public static class Corner
{
    public const float Chip = 10;
    public const float Picture = 16;
    public const float Card = 22;
    public const float Panel = 36;
}

/// <summary>
/// The interface colours, named by purpose. All but <see cref="Gold"/> are dark enough for text on white and for white text on
/// them. Gold takes dark text.
/// </summary>
public static class Theme
{
    public static readonly SKColor Main = Colors.Rgb(0xcc4424);
    public static readonly SKColor Price = Colors.Rgb(0xb94714);
    public static readonly SKColor Good = Colors.Rgb(0x177d59);
    public static readonly SKColor Bad = Colors.Rgb(0xc7304e);
    public static readonly SKColor Info = Colors.Rgb(0x2f69b8);
    public static readonly SKColor Gem = Colors.Rgb(0x4c5fe0);
    public static readonly SKColor Gold = Colors.Rgb(0xf5a623);
    public static readonly SKColor Text = Colors.Rgb(0x35304f);

    /// <summary>Secondary text.</summary>
    public static readonly SKColor Soft = Colors.Rgb(0x655e87);

    // Brighter tones for pictures, bars and glows. Too light for text.
    public static readonly SKColor BrightMain = Colors.Rgb(0xf96c4b);
    public static readonly SKColor BrightGood = Colors.Rgb(0x2fb583);
    public static readonly SKColor BrightBad = Colors.Rgb(0xea5570);
    public static readonly SKColor BrightInfo = Colors.Rgb(0x4f94e8);

    /// <summary>Borders and dividers.</summary>
    public static readonly SKColor Line = Colors.Rgb(0xe7e0f0);

    /// <summary>The background of inputs and tracks.</summary>
    public static readonly SKColor Well = Colors.Rgb(0xf4eff9);

    /// <summary>The background of panels.</summary>
    public static readonly SKColor Paper = Colors.Rgb(0xfffbf5);
    public static readonly SKColor Card = SKColors.White;

    /// <summary>The background of toasts and tooltips.</summary>
    public static readonly SKColor Dark = Colors.Rgb(0x2d2750);
    public static readonly SKColor DarkHighlight = Colors.Rgb(0x40386d);

    /// <summary>Shadows and dimming.</summary>
    public static readonly SKColor Shadow = Colors.Rgb(0x1a1238);
}
