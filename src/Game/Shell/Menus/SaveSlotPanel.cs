namespace LanternStreet.Game.Shell.Menus;

/// <summary>The base of the panels in which the player chooses a save slot: a row of cards in front of an evening sky.</summary>
public abstract class SaveSlotPanel : Sheet
{
    const float CardWidth = 290;
    const int StarCount = 46;

    protected GameStage Game { get; }

    protected SaveSlotPanel(GameStage game, string title, IReadOnlyCollection<int> slots)
    {
        Game = game;
        Surface = DrawEveningSky;
        Body.Padding = new Padding(Gap.Wide, 0, Gap.Wide, Gap.Wide);
        AddSection(new Row(Gap.Block)
        {
            new Label(title, TextStyle.Title, SKColors.White).Grow(),
            AsCloseButton(new RoundButton("close")),
        }.WithSurface((_, _) => { }, (Gap.Wide, Gap.Edge)));
        AddSection(Body);
        FixedWidth = slots.Count * CardWidth + 2 * Gap.Wide;
        var cards = new Grid(slots.Count, Gap.Block);
        foreach (var slot in slots)
            cards.Add(new SaveSlotCard(game, slot) { Name = $"slot {slot}", Pressed = () => OnSlotChosen(slot) });
        Add(cards);
    }

    /// <summary>Called when the player presses a slot's card.</summary>
    protected abstract void OnSlotChosen(int slot);

    static void DrawEveningSky(SKCanvas canvas, Element panel)
    {
        canvas.Shadow(0, 0, panel.Width, panel.Height, Corner.Panel, 26, .42f, 18);
        canvas.GradientBox(0, 0, panel.Width, panel.Height, Colors.Rgb(0x2a2a66), Colors.Rgb(0x64497f), Corner.Panel);
        canvas.Frame(2, 2, panel.Width - 4, panel.Height - 4, SKColors.White.Fade(.16f), Corner.Panel - 2, 2);
        for (var i = 0; i < StarCount; i++)
        {
            // The two factors scatter the stars evenly without random numbers, so they are the same in every frame.
            var x = 20 + i * .6180f % 1 * (panel.Width - 40);
            var y = 16 + i * .7548f % 1 * 200;
            var radius = 1 + i % 3 * .6f;
            canvas.Dot(x, y, radius, SKColors.White.Fade(.6f));
        }
    }
}
