namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A star on a <see cref="StarBoard"/>. Rows count from the bottom and columns from the left, both from 0.</summary>
public sealed class Star(AttrEnum attr, int column, int row)
{
    public AttrEnum Attr { get; internal set; } = attr;
    public int Column { get; internal set; } = column;
    public int Row { get; internal set; } = row;

    /// <summary>Whether the other star is directly above, below or beside this one.</summary>
    public bool IsAdjacentTo(Star other) => Math.Abs(Column - other.Column) + Math.Abs(Row - other.Row) == 1;
}
