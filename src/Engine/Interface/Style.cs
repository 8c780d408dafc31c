namespace LanternStreet.Engine.Interface;

/// <summary>The gaps. Inside a row Inner or Block, between blocks Block, at a panel's edge Edge.</summary>
public static class Gap
{
    public const float Hair = 4;
    public const float Tight = 8;
    public const float Inner = 12;
    public const float Block = 16;
    public const float Edge = 24;
    public const float Wide = 32;
    public const float Huge = 48;
}

/// <summary>How round corners are.</summary>
public static class Corner
{
    public const float Chip = 10;
    public const float Picture = 16;
    public const float Card = 22;
    public const float Panel = 36;
}

/// <summary>Colours by what they are for.</summary>
public static class Role
{
    public static readonly SKColor Main = Colors.Rgb(0xf96c4b);
    public static readonly SKColor Price = Colors.Rgb(0xcf5520);
    public static readonly SKColor Good = Colors.Rgb(0x23996f);
    public static readonly SKColor Bad = Colors.Rgb(0xd6405c);
    public static readonly SKColor Info = Colors.Rgb(0x3c78c8);
    public static readonly SKColor Gem = Colors.Rgb(0x5a6ff0);
    public static readonly SKColor Gold = Colors.Rgb(0xf5a623);
    public static readonly SKColor Text = Colors.Rgb(0x35304f);
    public static readonly SKColor Soft = Colors.Rgb(0x726b93);
    public static readonly SKColor Line = Colors.Rgb(0xe7e0f0);
    public static readonly SKColor Well = Colors.Rgb(0xf4eff9);
    public static readonly SKColor Paper = Colors.Rgb(0xfffbf5);
    public static readonly SKColor Card = SKColors.White;
    public static readonly SKColor Night = Colors.Rgb(0x2d2750);
    public static readonly SKColor NightLight = Colors.Rgb(0x40386d);
    public static readonly SKColor Shade = Colors.Rgb(0x1a1238);
}
