namespace LanternStreet.Core.MiniGames.Pattern;

/// <summary>The edge of the cloth at which a switcher waits.</summary>
public enum SwitcherSide
{
    Left,
    Right,
    Top,
    Bottom,
}

/// <summary>A roller that dyes whole rows or columns in one colour.</summary>
/// <param name="Side">At the left or right it rolls along rows, at the top or bottom along columns.</param>
/// <param name="First">The first row or column, from 0.</param>
/// <param name="Last">The last row or column.</param>
public readonly record struct ColorSwitcher(SwitcherSide Side, int First, int Last, DyeColor Color)
{
    public bool IsAlongRows => Side is SwitcherSide.Left or SwitcherSide.Right;

    /// <summary>Whether the roller dyes a tile.</summary>
    public bool Covers(int column, int row)
    {
        var line = IsAlongRows ? row : column;
        return line >= First && line <= Last;
    }
}
