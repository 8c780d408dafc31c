using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>Edits a look: a tab for each trait, a grid of its choices, and a row of colours.</summary>
sealed class LookChooser : Row
{
    const float TabsWidth = 214;
    const float TilesHeight = 724;
    const float TileGap = 8;

    static readonly (Trait Trait, int Name)[] tabs =
    [
        (Trait.Body, Txt.Body), (Trait.Hair, Txt.Hair), (Trait.Face, Txt.Face), (Trait.Nose, Txt.Nose),
        (Trait.Eyebrow, Txt.Eyebrow), (Trait.Eye, Txt.Eye), (Trait.Clothes, Txt.Clothes), (Trait.Glasses, Txt.Glasses),
    ];

    readonly GameStage game;
    readonly Column tiles = new();
    readonly Column traits = new(Gap.Tight) { FixedWidth = TabsWidth };
    readonly Row colours = new(Gap.Tiny) { MinHeight = 46 };

    /// <summary>Called with the trait that the player has changed.</summary>
    public required Action<Trait> Changed { get; init; }

    public RoleLook Look { get; private set; }

    /// <summary>The trait of the open tab.</summary>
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

    /// <summary>Selects the next or previous choice of the open tab.</summary>
    public void Step(int by)
    {
        var look = Look.Copy();
        look.Step(Trait, by);
        Choose(Trait, look[Trait]);
    }

    /// <summary>Replaces the whole look.</summary>
    public void SetLook(RoleLook look)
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
        // A change of any other trait shows in every tile, so they are all made again.
        if (trait == Trait) MarkSelection();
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
            colours.Add(new ColourButton(RoleLook.ColourOf(trait, number)) { Pressed = () => Choose(trait, chosen) });
        }
        MarkSelection();
    }

    void MarkSelection()
    {
        var number = RoleLook.First(Trait);
        foreach (var tile in tiles.Subtree().OfType<LookTile>()) tile.IsSelected = number++ == Look[Trait];
        number = 1;
        foreach (var dot in colours.OfType<ColourButton>()) dot.IsSelected = number++ == Look[ColourOf(Trait).Trait];
        foreach (var tab in traits.OfType<TraitTab>()) tab.Show(Look, Trait);
    }

    /// <summary>The colour trait that is offered on a tab, and the text id of its name.</summary>
    static (Trait Trait, int Name) ColourOf(Trait trait) => trait switch
    {
        Trait.Hair or Trait.Eyebrow => (Trait.HairColour, Txt.HairColour),
        Trait.Clothes => (Trait.ClothesColour, Txt.ClothesColour),
        _ => (Trait.Skin, Txt.Skin),
    };

    /// <summary>A tab: a trait's name and a picture of the current choice.</summary>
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
            Surface = (canvas, tab) =>
            {
                if (open) canvas.Shadow(0, 0, tab.Width, tab.Height, CornerRadius, 5, .14f, 2);
                canvas.Box(0, 0, tab.Width, tab.Height, open ? SKColors.White : Hovered ? Theme.Line : Theme.Well, CornerRadius);
                if (open) canvas.Frame(1.5f, 1.5f, tab.Width - 3, tab.Height - 3, Theme.Main, CornerRadius - 1.5f, 3);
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

    static class Txt
    {
        public const int Body = 67863;
        public const int Hair = 11012;
        public const int Face = 11013;
        public const int Nose = 11014;
        public const int Eyebrow = 11015;
        public const int Eye = 11016;
        public const int Clothes = 11017;
        public const int Glasses = 11018;
        public const int Skin = 67864;
        public const int HairColour = 67865;
        public const int ClothesColour = 67866;
    }
}
