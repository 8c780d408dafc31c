using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>One of several things that are all in sight: the answers of a test, the terms of a loan, icons for a game.</summary>
public sealed class Options(int columns, float gap = Gap.Inner) : Grid(columns, gap)
{
    readonly List<Option> options = [];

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

    /// <summary>The button around one of them, to disable it or to give it a tip.</summary>
    public Pressable this[int index] => options[index];

    /// <summary>Whatever is added becomes a thing to choose.</summary>
    public override void Add(Node? child)
    {
        if (child is not Element thing) return;
        var index = options.Count;
        var option = new Option(thing) { Pressed = () => Choose(index), On = index == Chosen };
        options.Add(option);
        base.Add(option);
    }

    void Choose(int index)
    {
        if (index == Chosen) return;
        Chosen = index;
        Changed?.Invoke(index);
    }

    sealed class Option : Pressable
    {
        static readonly SKColor Warm = Colors.Rgb(0xfff1ea);

        public bool On { get; set => Set(ref field, value); }

        public Option(Element thing)
        {
            Padding = (Gap.Inner, 10);
            MinHeight = 54;
            Rounding = Corner.Picture;
            Surface = (canvas, _) =>
            {
                canvas.Box(0, 0, Width, Height, On ? Warm : Over ? Role.Well : Role.Card, Corner.Picture);
                canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, On ? Role.Main : Role.Line, Corner.Picture - 1.5f, On ? 3 : 2);
            };
            Add(thing);
        }

        protected override void OnDisabled() => Opacity = Disabled ? .5f : 1;
    }
}
