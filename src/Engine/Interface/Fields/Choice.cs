namespace LanternStreet.Engine.Interface;

/// <summary>One of several words; pressing it opens the list of them.</summary>
public sealed class Choice : Pressable
{
    const int MostRows = 8;

    readonly IReadOnlyList<string> options;
    readonly Label label;

    /// <summary>Called when the player chooses, not when code does.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen
    {
        get;
        set
        {
            field = value;
            label.Text = options[value];
        }
    }

    public Choice(IReadOnlyList<string> options, int chosen = 0) : base(Gap.Tight)
    {
        this.options = options;
        Padding = (Gap.Block, 0);
        MinHeight = 54;
        MinWidth = 168;
        GivesWay = true;
        Surface = Surfaces.Well;
        label = Put(new Label("", new TextStyle(21)).Fitted().Wide());
        Add(new Icon("down", 20, Role.Soft));
        Chosen = chosen;
    }

    protected override void Press()
    {
        base.Press();
        var corner = ToStage(new SKPoint(0, Height + 6));
        var menu = new Column { FixedWidth = Width, Padding = 6, Surface = Surfaces.Menu };
        var rows = new ScrollList<int>([.. Enumerable.Range(0, options.Count)], index => Option(menu, index), gap: 0);
        rows.FixedHeight = Math.Min(options.Count, MostRows) * 48;
        menu.Add(rows);
        // Where there is no room below, the list opens upwards.
        var height = rows.FixedHeight.Value + 12;
        var top = corner.Y + height > Scene.Stage.Height ? corner.Y - Height - height - 12 : corner.Y;
        menu.Dock = (Place.Start, Place.Start);
        menu.Margin = new Padding(corner.X, top, 0, 0);
        Stage.Popups.Open(menu, light: true);
    }

    Pressable Option(Column menu, int index)
    {
        var on = index == Chosen;
        var row = new Pressable { MinHeight = 48, Padding = (14, 0), Pressed = () => Choose(menu, index) };
        row.Surface = (canvas, _) =>
        {
            if (on || row.Over) canvas.Box(0, 0, row.Width, row.Height, on ? Colors.Rgb(0xffe6dc) : Role.Well, Corner.Chip);
        };
        var (style, color) = on ? (TextStyle.Body.Strong, Role.Price) : (TextStyle.Body, Role.Text);
        row.Add(new Label(options[index], style, color).Fitted().Wide());
        return row;
    }

    void Choose(Column menu, int index)
    {
        Stage.Popups.Close(menu);
        if (index == Chosen) return;
        Chosen = index;
        Changed?.Invoke(index);
    }
}
