namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>A level as its file describes it.</summary>
public sealed class LevelData
{
    /// <summary>The number of piece colours that have a picture.</summary>
    public const int MaxColors = 6;

    public required int LevelNum { get; init; }
    public LIMIT LimitType { get; set; }

    /// <summary>The moves or seconds of the level.</summary>
    public int Limit { get; set; } = 25;

    /// <summary>The number of piece colours in play.</summary>
    public int ColorLimit { get; set; } = 5;

    /// <summary>The scores for one, two and three stars.</summary>
    public int[] Stars { get; set; } = [100, 300, 500];

    /// <summary>Whether two by two pieces of one colour match, and make a <see cref="ItemsTypes.MARMALADE"/> piece.</summary>
    public bool EnableMarmalade { get; set; }

    /// <summary>Whether play goes on until the limit is used up, although the targets are reached.</summary>
    public bool NotFinishUntilMoveOut { get; set; }

    /// <summary>The moves until a time bomb fails the level.</summary>
    public int BombTimer { get; set; } = 15;

    /// <summary>The fields in play order. The limit counts for all of them together.</summary>
    public List<FieldData> Fields { get; } = [];
}
