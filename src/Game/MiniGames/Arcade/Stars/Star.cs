namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A star as the rules know it. Rows are counted from below, columns from the left.</summary>
public sealed class Star(AttrEnum attr, int column, int row)
{
    public AttrEnum Attr { get; internal set; } = attr;
    public int Column { get; internal set; } = column;
    public int Row { get; internal set; } = row;

    public bool Touches(Star other) => Math.Abs(Column - other.Column) + Math.Abs(Row - other.Row) == 1;
}
