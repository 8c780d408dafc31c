namespace LanternStreet.Game.Shell.Shelves;

/// <summary>A thing on its board, with a paper label below it. A press takes it into the hand.</summary>
sealed class Stand : Pressable
{
    public const float Ground = 112;
    const float ThingSize = 88;
    const float LabelGap = 10;
    const float NameHeight = 25;

    readonly IconTile thing;
    readonly bool chosen;

    public Stand(Ware ware, bool chosen)
    {
        this.chosen = chosen;
        thing = new IconTile(ware.Icon, ThingSize, ware.Color) { Opacity = ware.Missing == "" ? 1 : .45f };
        CanShrink = true;
        CornerRadius = Corner.Picture;
        Add(new Column
        {
            new Column { Justify = Alignment.End, FixedHeight = Ground }.WithChildren(thing.AlignSelf(Alignment.Center)),
            new Column { FixedHeight = LabelGap },
            Label(ware),
        }.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (chosen) thing.Float(5, 2.4f);
    }

    Column Label(Ware ware) => new Column(0)
    {
        new Label(ware.Name, TextStyle.Note.Strong).Centered().ShrinkToFit().FixedHeight(NameHeight),
        new Row(Gap.Tiny)
        {
            new Icon(ware.Gems ? "gem" : "coin", 18, ware.Gems ? Theme.Gem : Theme.Gold),
            new Label(ware.Price, TextStyle.Body.Strong, ware.Gems ? Theme.Gem : Theme.Price),
        }.AlignSelf(Alignment.Center),
    }.WithSurface(DrawLabel, (Gap.Tight, Gap.Tiny));

    void DrawLabel(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Chip, 5, .18f, 3);
        canvas.Box(0, 0, on.Width, on.Height, chosen ? Colors.Rgb(0xfff1ea) : SKColors.White, Corner.Chip);
        if (!chosen && !Hovered) return;
        var rim = chosen ? Theme.Main : Theme.Main.Fade(.4f);
        canvas.Frame(1.5f, 1.5f, on.Width - 3, on.Height - 3, rim, Corner.Chip - 1, 3);
    }
}
