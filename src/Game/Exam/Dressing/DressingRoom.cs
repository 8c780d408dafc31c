using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>The tailor's shop: a mirror with lamps around it, and beside it everything that can be tried on.</summary>
sealed class DressingRoom : Node
{
    const float SheetWidth = 1120;
    const float Edge = 30;
    const float ArrowSize = 64;
    const float ArrowTop = 440;
    const int Surprise = 67867;
    const int Next = 11182;
    static readonly SKColor Violet = Colors.Rgb(0x7a6ad4);

    readonly LookChooser chooser;

    public RoleLook Look => chooser.Look;

    /// <param name="game">Where it is.</param>
    /// <param name="look">What the player wears when they come in. It is changed.</param>
    /// <param name="title">The text over the wardrobe.</param>
    /// <param name="remark">The tailor's, below it.</param>
    /// <param name="choose">The button that ends the visit with a choice, if there is anything to decide.</param>
    /// <param name="closer">A small button for the upper corner, if one may leave without a choice.</param>
    public DressingRoom(
        GameStage game, RoleLook look, int title, int remark, Element? choose = null, Element? closer = null)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new Scenery("place/tailor", Light.Dusk, Season.Summer));
        var glass = Art.Get("place/tailor", Light.Dusk).Slot("glass");
        var mirror = AddChild(new Mirror(glass, look));
        chooser = new LookChooser(game, look) { Changed = trait => Show(mirror, trait) };
        Add(new Row { new Label(game.PlayerData.name, TextStyle.Head, SKColors.White) }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Tight))
            .Dock(Alignment.Center, Alignment.End).Margin(new Padding(glass.Left, 0, Width - glass.Right, Gap.Block)));
        AddArrow("left", glass.Left, () => chooser.Step(-1));
        AddArrow("right", glass.Right, () => chooser.Step(1)).TooltipText = game.Text(Next);

        Add(new Column
        {
            new Row(Gap.Block)
            {
                new Column
                {
                    new Label(game.Text(title), TextStyle.Title, SKColors.White).ShrinkToFit(),
                    new Label(game.Text(remark), TextStyle.Note, SKColors.White.Fade(.85f)),
                }.Grow(),
                closer,
            }.WithSurface(Surfaces.Header(Violet), (Gap.Wide, 0)).FixedHeight(96),
            new Column(Gap.Block)
            {
                chooser,
                new Space(),
                new Row(Gap.Block)
                {
                    new Button(game.Text(Surprise)) { Kind = ButtonKind.Secondary, Icon = "dice", Pressed = Randomize },
                    new Space(),
                    choose,
                },
            }.WithSurface((_, _) => { }, Gap.Edge).Grow(),
        }.WithSurface(Surfaces.Sheet).FixedWidth(SheetWidth).Dock(Alignment.End, Alignment.Stretch).Margin(new Padding(0, Edge, Edge, Edge)));

        void Randomize() => chooser.PutOn(RoleLook.Random(game.Random));
    }

    Pressable AddArrow(string icon, float x, Action pressed)
    {
        var arrow = new IconButton(icon, pressed, size: ArrowSize)
        {
            Dock = (Alignment.Start, Alignment.Start),
            Margin = new Padding(x - ArrowSize / 2, ArrowTop, 0, 0),
        };
        Add(arrow);
        return arrow;
    }

    void Show(Mirror mirror, Trait changed)
    {
        mirror.Show(Look, changed);
        Stage.Sound.Play("pop");
    }
}
