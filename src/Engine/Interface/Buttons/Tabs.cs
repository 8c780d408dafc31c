namespace LanternStreet.Engine.Interface;

/// <summary>A tab bar. It only reports the selection; the owner shows the matching view.</summary>
public sealed class Tabs : Row
{
    readonly List<Tab> tabs = [];

    /// <summary>Called when the player selects another tab. Not called when code sets <see cref="SelectedIndex"/>.</summary>
    public Action<int>? Changed { get; set; }

    public int SelectedIndex
    {
        get;
        set
        {
            field = value;
            UpdateTabs();
        }
    }

    public Tabs(params IEnumerable<string> names) : base(Gap.Tiny)
    {
        Padding = 5;
        Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, Theme.Well, 18);
        foreach (var name in names)
        {
            var index = tabs.Count;
            tabs.Add(AddChild(new Tab(name) { Pressed = () => SelectByPlayer(index) }));
        }
        UpdateTabs();
    }

    /// <summary>Makes a tab pulse until the player selects it.</summary>
    public void PulseTab(int index) => tabs[index].Pulse(.12f);

    /// <summary>Shows a number beside a tab's name. 0 removes it.</summary>
    public void ShowCount(int index, int count) => tabs[index].ShowCount(count);

    void SelectByPlayer(int index)
    {
        if (index == SelectedIndex) return;
        tabs[index].ResetVisualOffset();
        SelectedIndex = index;
        Changed?.Invoke(index);
    }

    void UpdateTabs()
    {
        for (var i = 0; i < tabs.Count; i++) tabs[i].Selected = i == SelectedIndex;
    }

    sealed class Tab : Pressable
    {
        readonly Label label;
        Badge? badge;

        public bool Selected
        {
            get;
            set
            {
                field = value;
                label.Color = value ? Theme.Price : Theme.Soft;
                Redraw();
            }
        }

        public Tab(string name) : base(Gap.Tight)
        {
            label = AddChild(new Label(name, TextStyle.Body.Strong).ShrinkToFit());
            Grow = 1;
            MinHeight = MinTargetSize;
            Padding = (Gap.Tight, 0);
            Surface = DrawFace;
        }

        public void ShowCount(int count)
        {
            badge?.Remove();
            badge = count == 0 ? null : AddChild(new Badge($"{count}", Theme.Main));
        }

        void DrawFace(SKCanvas canvas, Element element)
        {
            if (Selected) canvas.Shadow(0, 0, Width, Height, 14, 4, .14f, 2);
            var color = Selected ? SKColors.White : SKColors.White.Fade(.5f);
            if (Selected || Hovered) canvas.Box(0, 0, Width, Height, color, 14);
        }
    }
}
