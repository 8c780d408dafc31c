using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>The screen for choosing a look: a mirror that shows the player, and a <see cref="LookChooser"/> beside it.</summary>
sealed class DressingRoom : Node
{
    const float SheetWidth = 1120;
    const float HeaderHeight = 104;
    const float Edge = 30;
    const float ArrowSize = 56;
    const float StepperWidth = 340;
    static readonly SKColor Violet = Colors.Rgb(0x7a6ad4);

    readonly LookChooser chooser;

    public PlayerLook Look => chooser.Look;

    /// <param name="look">The look to start with. It is changed in place.</param>
    /// <param name="title">The text id of the title.</param>
    /// <param name="remark">The text id of the line below the title.</param>
    /// <param name="choose">The button that confirms the look, if any.</param>
    /// <param name="corner">The button in the upper corner, if any.</param>
    public DressingRoom(
        GameStage game, PlayerLook look, int title, int remark, Element? choose = null, Element? corner = null)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new SceneryPicture("place/tailor", Light.Dusk, Season.Summer));
        var glass = Art.Get("place/tailor", Light.Dusk).Slot("glass");
        var mirror = AddChild(new DressingMirrorView(glass, look));
        var trait = new Label("", TextStyle.Head, SKColors.White);
        chooser = new LookChooser(game, look) { Changed = changed => Show(mirror, changed), Opened = name => trait.Text = name };
        trait.Text = chooser.TraitName;

        // The arrows stand beside the name of what they change, because beside the figure they would seem to turn it.
        Add(new Row(Gap.Tight)
        {
            new IconButton("left", () => chooser.Step(-1), size: ArrowSize),
            trait.Centered().Grow(),
            new IconButton("right", () => chooser.Step(1), size: ArrowSize) { TooltipText = game.Text(Txt.Next) },
        }.WithSurface(Surfaces.Dark, Gap.Tight).FixedWidth(StepperWidth)
            .Dock(Alignment.Center, Alignment.End).Margin(new Padding(glass.Left, 0, Width - glass.Right, Gap.Block)));

        Add(new Column
        {
            new Row(Gap.Block)
            {
                new Column
                {
                    new Label(game.Text(title), TextStyle.Title, SKColors.White).ShrinkToFit(),
                    new HeaderNote(game.Text(remark)),
                }.Grow(),
                corner,
            }.WithSurface(Surfaces.Header(Violet), (Gap.Wide, 0)).FixedHeight(HeaderHeight),
            new Column(Gap.Block)
            {
                chooser,
                new Space(),
                new Row(Gap.Block)
                {
                    new Button(game.Text(Txt.RandomLook))
                    {
                        Kind = ButtonKind.Secondary,
                        Icon = "dice",
                        AllowsRapidPresses = true,
                        Pressed = Randomize,
                    },
                    new Space(),
                    choose,
                },
            }.WithSurface((_, _) => { }, Gap.Edge).Grow(),
        }.WithSurface(Surfaces.Sheet).FixedWidth(SheetWidth)
            .Dock(Alignment.End, Alignment.Stretch).Margin(new Padding(0, Edge, Edge, Edge)));

        void Randomize() => chooser.SetLook(PlayerLook.CreateRandom(game.Random));
    }

    void Show(DressingMirrorView mirror, LookTrait changed)
    {
        mirror.Show(Look, changed);
        Stage.Sound.Play(Sfx.Pop);
    }

    static class Txt
    {
        public const int Next = 11182;
        public const int RandomLook = 67867;
    }
}
