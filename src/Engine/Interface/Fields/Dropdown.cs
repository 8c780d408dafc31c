namespace LanternStreet.Engine.Interface;

/// <summary>A drop-down list. It shows the selected option and opens the list when pressed.</summary>
public sealed class Dropdown : Pressable
{
    const int MaxVisibleRows = 8;
    const float RowHeight = 52;

    readonly IReadOnlyList<string> options;
    readonly Label label;

    /// <summary>Called when the player selects another option. Not called when code sets <see cref="SelectedIndex"/>.</summary>
    public Action<int>? Changed { get; set; }

    public int SelectedIndex
    {
        get;
        set
        {
            field = value;
            label.Text = options[value];
        }
    }

    public Dropdown(IReadOnlyList<string> options, int selectedIndex = 0) : base(Gap.Tight)
    {
        this.options = options;
        Padding = (Gap.Block, 0);
        MinHeight = 60;
        MinWidth = 168;
        CanShrink = true;
        Surface = Surfaces.Well;
        label = AddChild(new Label("", TextStyle.Body).ShrinkToFit().Grow());
        Add(new Icon("down", 20, Theme.Soft));
        SelectedIndex = selectedIndex;
    }

    protected override void Press()
    {
        base.Press();
        var anchor = ToStage(new SKPoint(0, Height + 6));
        var menu = new Column { FixedWidth = Width, Padding = 6, Surface = Surfaces.Menu };
        var rows = new ScrollList<int>([.. Enumerable.Range(0, options.Count)], index => OptionRow(menu, index), gap: 0);
        rows.FixedHeight = Math.Min(options.Count, MaxVisibleRows) * RowHeight;
        menu.Add(rows);
        var height = rows.FixedHeight.Value + 12;
        var opensUpwards = anchor.Y + height > Scene.Stage.Height;
        var top = opensUpwards ? anchor.Y - Height - height - 12 : anchor.Y;
        menu.Dock = (Alignment.Start, Alignment.Start);
        menu.Margin = new Padding(anchor.X, top, 0, 0);
        Stage.Popups.Open(menu, light: true);
    }

    Pressable OptionRow(Column menu, int index)
    {
        var selected = index == SelectedIndex;
        var row = new Pressable { MinHeight = RowHeight, Padding = (14, 0), Pressed = () => SelectByPlayer(menu, index) };
        row.Surface = (canvas, _) =>
        {
            var fill = selected ? Colors.Rgb(0xffe6dc) : Theme.Well;
            if (selected || row.Hovered) canvas.Box(0, 0, row.Width, row.Height, fill, Corner.Chip);
        };
        var style = selected ? TextStyle.Body.Strong : TextStyle.Body;
        var color = selected ? Theme.Price : Theme.Text;
        row.Add(new Label(options[index], style, color).ShrinkToFit().Grow());
        return row;
    }

    void SelectByPlayer(Column menu, int index)
    {
        Stage.Popups.Close(menu);
        if (index == SelectedIndex) return;
        SelectedIndex = index;
        Changed?.Invoke(index);
    }
}
