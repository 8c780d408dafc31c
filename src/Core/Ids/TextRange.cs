namespace LanternStreet.Core.Ids;

/// <summary>Texts with consecutive ids, such as the four seasons. The content check requires every one of them.</summary>
public readonly record struct TextRange(int First, int Count)
{
    /// <summary>The id of the text at an index, counted from 0.</summary>
    public int this[int index] => index >= 0 && index < Count
        ? First + index
        : throw new ArgumentOutOfRangeException(nameof(index), index, $"The texts from {First} on are only {Count}.");

    public IEnumerable<int> Ids => Enumerable.Range(First, Count);
}
