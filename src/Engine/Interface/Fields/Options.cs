namespace LanternStreet.Engine.Interface;

/// <summary>A radio group: a grid of cards of which the player selects one.</summary>
public sealed class Options(int columns, float gap = Gap.Inner) : Grid(columns, gap)
{
    readonly List<Card> options = [];

    /// <summary>Called when the player selects another option. Not called when code sets <see cref="SelectedIndex"/>.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The index of the selected option, or -1 for none.</summary>
    public int SelectedIndex
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < options.Count; i++) options[i].IsSelected = i == value;
        }
    } = -1;

    /// <summary>The card of an option, for example to disable it or to give it a tooltip.</summary>
    public Card this[int index] => options[index];

    /// <summary>Wraps the element in a card and adds it as an option.</summary>
    public override void Add(Node? child)
    {
        if (child is not Element content) return;
        var index = options.Count;
        var option = new Card
        {
            Pressed = () => SelectByPlayer(index),
            IsSelected = index == SelectedIndex,
            Padding = (Gap.Inner, 10),
            MinHeight = 60,
        };
        option.Add(content.AlignSelf(Alignment.Center));
        options.Add(option);
        base.Add(option);
    }

    public override void Clear()
    {
        base.Clear();
        options.Clear();
    }

    void SelectByPlayer(int index)
    {
        if (index == SelectedIndex) return;
        SelectedIndex = index;
        Changed?.Invoke(index);
    }
}
