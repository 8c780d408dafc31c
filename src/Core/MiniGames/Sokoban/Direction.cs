namespace LanternStreet.Core.MiniGames.Sokoban;

public enum Direction
{
    DOWN,
    UP,
    LEFT,
    RIGHT,
}

/// <summary>A square of a level, counted from the top left corner.</summary>
public readonly record struct Square(int Row, int Column)
{
    public Square Next(Direction direction) => direction switch
    {
        Direction.DOWN => this with { Row = Row + 1 },
        Direction.UP => this with { Row = Row - 1 },
        Direction.LEFT => this with { Column = Column - 1 },
        _ => this with { Column = Column + 1 },
    };
}
