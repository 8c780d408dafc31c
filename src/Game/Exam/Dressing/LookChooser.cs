using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>Everything that can be chosen about a look: a tab for each trait, and all there is as small pictures.</summary>
sealed class LookChooser : Row
{
    const float TabsWidth = 214;
    const float TilesHeight = 724;
    const float TileGap = 8;

    static readonly (Trait Trait, int Name)[] tabs =
    [
        (Trait.Body, 67863), (Trait.Hair, 11012), (Trait.Face, 11013), (Trait.Nose, 11014),
        (Trait.Eyebrow, 11015), (Trait.Eye, 11016), (Trait.Clothes, 11017), (Trait.Glasses, 11018),
    ];

    readonly GameStage game;
    readonly Column tiles = new(), traits = new(Gap.Tight) { FixedWidth = TabsWidth };
    readonly Row colours = new(Gap.Tiny) { MinHeight = 46 };

    /// <summary>Called with what the player has changed.</summary>
    public required Action<Trait> Changed { get; init; }

    public RoleLook Look { get; private set; }

    /// <summary>The trait that is being chosen.</summary>
    public Trait Trait { get; private set; } = Trait.Hair;

    public LookChooser(GameStage game, RoleLook look) : base(Gap.Edge)
    {
        this.game = game;
        Look = look;
        AlignChildren = Alignment.Start;
        foreach (var (trait, name) in tabs)
            traits.Add(new TraitTab(look, trait, game.Text(name)) { Pressed = () => Open(trait) }.Grow());
        Add(traits.AlignSelf(Alignment.Stretch));
        Add(new Column(Gap.Block) { tiles.FixedHeight(TilesHeight), colours }.Grow());
        Open(Trait);
    }

    /// <summary>Takes the next thing of the open tab, or the one before.</summary>
    public void Step(int by)
    {
        var look = Look.Copy();
        look.Step(Trait, by);
        Choose(Trait, look[Trait]);
    }

    /// <summary>Puts on a whole new look.</summary>
    public void PutOn(RoleLook look)
    {
        Look = look;
        Refill();
        Changed(Trait.Body);
    }

    void Open(Trait trait)
    {
        Trait = trait;
        Refill();
    }

    void Choose(Trait trait, int number)
    {
        if (trait == Trait.Body) Look.TakeBody(number);
        else Look[trait] = number;
        // The pictures of one tab differ in its trait alone: whatever else changes, changes all of them.
        if (trait == Trait) Mark();
        else Refill();
        Changed(trait);
    }

    void Refill()
    {
        var first = RoleLook.First(Trait);
        var count = RoleLook.Count(Trait) + 1 - RoleLook.First(Trait);
        var columns = count switch { <= 4 => 2, <= 12 => 4, <= 15 => 5, _ => 7 };
        var rows = (count + columns - 1) / columns;
        var grid = new Grid(columns, TileGap);
        for (var number = first; number < first + count; number++)
        {
            var look = Look.Copy();
            var chosen = number;
            if (Trait == Trait.Body) look.TakeBody(number);
            else look[Trait] = number;
            grid.Add(new LookTile(look, Trait) { Name = $"{Trait} {number}", Pressed = () => Choose(Trait, chosen) }
                .FixedHeight((TilesHeight - (rows - 1) * TileGap) / rows));
        }
        tiles.Clear();
        tiles.Add(grid);

        colours.Clear();
        var (trait, name) = ColourOf(Trait);
        colours.Add(new Label(game.Text(name), TextStyle.Note.Strong, Theme.Soft));
        colours.Add(new Element { FixedWidth = Gap.Tight });
        for (var number = 1; number <= RoleLook.Count(trait); number++)
        {
            var chosen = number;
            colours.Add(new ColourDot(RoleLook.ColourOf(trait, number)) { Pressed = () => Choose(trait, chosen) });
        }
        Mark();
    }

    void Mark()
    {
        var number = RoleLook.First(Trait);
        foreach (var tile in tiles.Subtree().OfType<LookTile>()) tile.On = number++ == Look[Trait];
        number = 1;
        foreach (var dot in colours.OfType<ColourDot>()) dot.On = number++ == Look[ColourOf(Trait).Trait];
        foreach (var tab in traits.OfType<TraitTab>()) tab.Show(Look, Trait);
    }

    /// <summary>The colour that matters most for a trait, and what it is called.</summary>
    static (Trait Trait, int Name) ColourOf(Trait trait) => trait switch
    {
        Trait.Hair or Trait.Eyebrow => (Trait.HairColour, 67865),
        Trait.Clothes => (Trait.ClothesColour, 67866),
        _ => (Trait.Skin, 67864),
    };

    /// <summary>The name of a trait, and what the player has chosen there.</summary>
    sealed class TraitTab : Pressable
    {
        const float PictureSize = 58;

        readonly Trait trait;
        readonly LookPicture picture;
        readonly Label label;
        bool open;

        public TraitTab(RoleLook look, Trait trait, string name) : base(Gap.Inner)
        {
            this.trait = trait;
            picture = new LookPicture(look, trait).FixedWidth(PictureSize).FixedHeight(PictureSize);
            label = new Label(name, TextStyle.Body.Strong).ShrinkToFit();
            Justify = Alignment.Start;
            Padding = (Gap.Tight, 0);
            Surface = (canvas, on) =>
            {
                if (open) canvas.Shadow(0, 0, on.Width, on.Height, CornerRadius, 5, .14f, 2);
                canvas.Box(0, 0, on.Width, on.Height, open ? SKColors.White : Hovered ? Theme.Line : Theme.Well, CornerRadius);
                if (open) canvas.Frame(1.5f, 1.5f, on.Width - 3, on.Height - 3, Theme.Main, CornerRadius - 1.5f, 3);
            };
            Add(picture);
            Add(label.Grow());
        }

        public void Show(RoleLook look, Trait chosen)
        {
            open = chosen == trait;
            label.Color = open ? Theme.Price : Theme.Text;
            picture.Show(look);
        }
    }
}
