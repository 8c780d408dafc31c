using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>Edits a look: a tab for each trait, a grid of its choices, and a row of colours.</summary>
sealed class LookChooser : Row
{
    const float TabsWidth = 214;
    const float TilesHeight = 676;

    /// <summary>The height of the tiles on a tab without colours, which leaves the size of the panel as it is.</summary>
    const float TilesHeightWithoutColours = 768;

    const float TileGap = 8;

    static readonly (LookTrait Trait, int Name)[] tabs =
    [
        (LookTrait.Body, Txt.Body), (LookTrait.Hair, Txt.Hair), (LookTrait.Face, Txt.Face), (LookTrait.Nose, Txt.Nose),
        (LookTrait.Eyebrow, Txt.Eyebrow), (LookTrait.Eye, Txt.Eye), (LookTrait.Clothes, Txt.Clothes),
        (LookTrait.Glasses, Txt.Glasses),
    ];

    readonly GameStage game;
    readonly Column tiles = new();
    readonly Column traits = new(Gap.Tight) { FixedWidth = TabsWidth };
    readonly Label colourName = new("", TextStyle.Note.Strong, Theme.Soft);
    readonly Row colours = new();

    /// <summary>Called with the trait that the player has changed.</summary>
    public required Action<LookTrait> Changed { get; init; }

    /// <summary>Called with the name of another trait when its tab has been opened.</summary>
    public required Action<string> Opened { get; init; }

    public PlayerLook Look { get; private set; }

    /// <summary>The trait of the open tab.</summary>
    public LookTrait Trait { get; private set; } = LookTrait.Hair;

    public string TraitName => game.Text(tabs.First(tab => tab.Trait == Trait).Name);

    public LookChooser(GameStage game, PlayerLook look) : base(Gap.Edge)
    {
        this.game = game;
        Look = look;
        AlignChildren = Alignment.Start;
        foreach (var (trait, name) in tabs)
            traits.Add(new TraitTab(look, trait, game.Text(name)) { Pressed = () => Open(trait) }.Grow());
        Add(traits.AlignSelf(Alignment.Stretch));
        Add(new Column(Gap.Tight) { tiles, colourName, colours }.Grow());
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
    public void SetLook(PlayerLook look)
    {
        Look = look;
        Refill();
        Changed(LookTrait.Body);
    }

    void Open(LookTrait trait)
    {
        Trait = trait;
        Refill();
        Opened?.Invoke(TraitName);
    }

    void Choose(LookTrait trait, int number)
    {
        if (trait == LookTrait.Body) Look.ChangeBody(number);
        else Look[trait] = number;
        // A change of any other trait shows in every tile, so they are all made again.
        if (trait == Trait) MarkSelection();
        else Refill();
        Changed(trait);
    }

    void Refill()
    {
        var first = PlayerLook.FirstChoice(Trait);
        var count = PlayerLook.ChoiceCount(Trait) + 1 - PlayerLook.FirstChoice(Trait);
        var columns = count switch { <= 4 => 2, <= 12 => 4, <= 15 => 5, _ => 7 };
        var rows = (count + columns - 1) / columns;
        var colour = ColourOf(Trait);
        var tilesHeight = colour == null ? TilesHeightWithoutColours : TilesHeight;
        var grid = new Grid(columns, TileGap);
        for (var number = first; number < first + count; number++)
        {
            var look = Look.Copy();
            var chosen = number;
            if (Trait == LookTrait.Body) look.ChangeBody(number);
            else look[Trait] = number;
            grid.Add(new LookTile(look, Trait) { Name = $"{Trait} {number}", Pressed = () => Choose(Trait, chosen) }
                .FixedHeight((tilesHeight - (rows - 1) * TileGap) / rows));
        }
        tiles.Clear();
        tiles.Add(grid.FixedHeight(tilesHeight));
        FillColours(colour);
        MarkSelection();
    }

    void FillColours((LookTrait Trait, int Name)? colour)
    {
        colours.Clear();
        colours.Visible = colourName.Visible = colour != null;
        if (colour is not var (trait, name)) return;
        colourName.Text = game.Text(name);
        for (var number = 1; number <= PlayerLook.ChoiceCount(trait); number++)
        {
            var chosen = number;
            colours.Add(new ColourButton(PlayerLook.ColourOf(trait, number)) { Pressed = () => Choose(trait, chosen) });
        }
    }

    void MarkSelection()
    {
        var number = PlayerLook.FirstChoice(Trait);
        foreach (var tile in tiles.Subtree().OfType<LookTile>()) tile.IsSelected = number++ == Look[Trait];
        number = 1;
        if (ColourOf(Trait) is var (colour, _))
        {
            foreach (var dot in colours.OfType<ColourButton>()) dot.IsSelected = number++ == Look[colour];
        }
        foreach (var tab in traits.OfType<TraitTab>()) tab.Show(Look, Trait);
    }

    /// <summary>The colour trait that is offered on a tab, and the text id of its name. Glasses have none.</summary>
    static (LookTrait Trait, int Name)? ColourOf(LookTrait trait) => trait switch
    {
        LookTrait.Hair or LookTrait.Eyebrow => (LookTrait.HairColour, Txt.HairColour),
        LookTrait.Clothes => (LookTrait.ClothesColour, Txt.ClothesColour),
        LookTrait.Glasses => null,
        _ => (LookTrait.Skin, Txt.Skin),
    };

    /// <summary>A tab: a trait's name and a picture of the current choice.</summary>
    sealed class TraitTab : Pressable
    {
        const float PictureSize = 58;

        readonly LookTrait trait;
        readonly LookPicture picture;
        readonly Label label;
        bool open;

        public TraitTab(PlayerLook look, LookTrait trait, string name) : base(Gap.Inner)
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

        public void Show(PlayerLook look, LookTrait chosen)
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
