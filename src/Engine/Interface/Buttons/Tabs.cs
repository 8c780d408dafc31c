namespace LanternStreet.Engine.Interface;

/// <summary>One of a few views, chosen at the top.</summary>
public sealed class Tabs : Row
{
    readonly List<Tab> tabs = [];

    /// <summary>Called when the player chooses, not when code does.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen
    {
        get;
        set
        {
            field = value;
            Mark();
        }
    }

    public Tabs(params IEnumerable<string> names) : base(Gap.Hair)
    {
        Padding = 5;
        Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Role.Well, 18);
        foreach (var name in names)
        {
            var index = tabs.Count;
            tabs.Add(Put(new Tab(name) { Pressed = () => Choose(index) }));
        }
        Mark();
    }

    /// <summary>Asks the player to look behind a tab.</summary>
    public void Hint(int index) => tabs[index].Pulse(.12f);

    void Choose(int index)
    {
        if (index == Chosen) return;
        tabs[index].Rest();
        Chosen = index;
        Changed?.Invoke(index);
    }

    void Mark()
    {
        for (var i = 0; i < tabs.Count; i++) tabs[i].On = i == Chosen;
    }

    sealed class Tab : Pressable
    {
        readonly Label label;

        public bool On
        {
            get;
            set
            {
                field = value;
                label.Color = value ? Role.Price : Role.Soft;
                Redraw();
            }
        }

        public Tab(string name)
        {
            label = Put(new Label(name, TextStyle.Body.Strong).Fitted());
            Grow = 1;
            MinHeight = 44;
            Padding = (Gap.Tight, 0);
            Surface = DrawFace;
        }

        void DrawFace(SKCanvas canvas, Element on)
        {
            if (On) canvas.Shadow(0, 0, Width, Height, 14, 4, .14f, 2);
            if (On || Over) canvas.Box(0, 0, Width, Height, On ? SKColors.White : SKColors.White.Fade(.5f), 14);
        }
    }
}
