namespace LanternStreet.Core.Rules;

/// <summary>Draws with the dice of this life.</summary>
public sealed partial class DataManager
{
    /// <summary>Draws different numbers among as many candidates as asked, counted up from the first one.</summary>
    public int[] getNumbersInRange(int first, int candidates, int count)
    {
        var pool = Enumerable.Range(first, candidates).ToArray();
        for (var drawn = 0; drawn < count; drawn++)
        {
            var place = random.Next(drawn, candidates);
            (pool[drawn], pool[place]) = (pool[place], pool[drawn]);
        }
        return pool[..count];
    }

    /// <summary>Mixes a list in place. Every entry changes places with any but the last; two entries always swap.</summary>
    public List<T> Shuffle<T>(List<T> list)
    {
        for (var place = 0; place < list.Count; place++)
        {
            var partner = random.Next(list.Count - 1);
            (list[place], list[partner]) = (list[partner], list[place]);
        }
        return list;
    }
}
