namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>A piece on the field.</summary>
public sealed class FieldItem(int color, ItemsTypes type = ItemsTypes.NONE)
{
    /// <summary>The colour of pieces that have none.</summary>
    public const int NoColor = -1;

    public int Color { get; internal set; } = color;
    public ItemsTypes CurrentType { get; internal set; } = type;

    /// <summary>The moves until a time bomb fails the level.</summary>
    public int Timer { get; internal set; }

    public bool IsPlain => CurrentType == ItemsTypes.NONE;

    /// <summary>Whether it does something when it is hit or matched.</summary>
    public bool IsBonus => CurrentType is >= ItemsTypes.MULTICOLOR and <= ItemsTypes.HORIZONTAL_STRIPED;

    public bool IsStriped => CurrentType is ItemsTypes.VERTICAL_STRIPED or ItemsTypes.HORIZONTAL_STRIPED;

    public override string ToString() => $"{CurrentType} {Color}";
}
