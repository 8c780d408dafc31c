using LanternStreet.Engine.Drawing;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>The gaps. Inside a row Inner or Block, between blocks Block, at a panel's edge Edge.</summary>
public static class Gap
{
    public const float Hair = 4, Tight = 8, Inner = 12, Block = 16, Edge = 24, Wide = 32, Huge = 48;
}

/// <summary>How round corners are.</summary>
public static class Corner
{
    public const float Chip = 10, Picture = 16, Card = 22, Panel = 36;
}

/// <summary>Colours by what they are for.</summary>
public static class Role
{
    public static readonly SKColor
        Main = Colors.Rgb(0xf96c4b), Price = Colors.Rgb(0xcf5520), Good = Colors.Rgb(0x23996f), Bad = Colors.Rgb(0xd6405c),
        Info = Colors.Rgb(0x3c78c8), Gem = Colors.Rgb(0x5a6ff0), Gold = Colors.Rgb(0xf5a623),
        Text = Colors.Rgb(0x35304f), Soft = Colors.Rgb(0x726b93), Line = Colors.Rgb(0xe7e0f0), Well = Colors.Rgb(0xf4eff9),
        Paper = Colors.Rgb(0xfffbf5), Card = SKColors.White, Night = Colors.Rgb(0x2d2750), NightLight = Colors.Rgb(0x40386d),
        Shade = Colors.Rgb(0x1a1238);
}
