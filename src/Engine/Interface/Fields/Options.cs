namespace LanternStreet.Engine.Interface;

/// <summary>One of several things that are all in sight: the answers of a test, the terms of a loan, icons for a game.</summary>
public sealed class Options(int columns, float gap = Gap.Inner) : Grid(columns, gap)
{
    readonly List<Card> options = [];

    /// <summary>Called when the player chooses, not when code does.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The place of the chosen one, or -1.</summary>
    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < options.Count; i++) options[i].On = i == value;
        }
    } = -1;

    /// <summary>The card around one of them, to disable it or to give it a tip.</summary>
    public Card this[int index] => options[index];

    /// <summary>Whatever is added becomes a thing to choose.</summary>
    public override void Add(Node? child)
    {
        if (child is not Element thing) return;
        var index = options.Count;
        var option = new Card { Pressed = () => Choose(index), On = index == Chosen, Padding = (Gap.Inner, 10), MinHeight = 54 };
        option.Add(thing.At(Place.Middle));
        options.Add(option);
        base.Add(option);
    }

    public override void Clear()
    {
        base.Clear();
        options.Clear();
    }

    void Choose(int index)
    {
        if (index == Chosen) return;
        Chosen = index;
        Changed?.Invoke(index);
    }
}
