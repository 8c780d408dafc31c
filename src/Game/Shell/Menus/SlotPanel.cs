namespace LanternStreet.Game.Shell.Menus;

/// <summary>Save slots: lanterns on an evening sky, and one burns for each life.</summary>
public abstract class SlotPanel : Sheet
{
    const float LanternWidth = 250;

    protected GameStage Game { get; }

    protected SlotPanel(GameStage game, string title, IReadOnlyCollection<int> slots)
    {
        Game = game;
        Surface = Evening;
        Body.Padding = new Padding(Gap.Wide, 0, Gap.Wide, Gap.Wide);
        AddSection(new Row(Gap.Block)
        {
            new Label(title, TextStyle.Title, SKColors.White).Grow(),
            AsCloseButton(new RoundButton("close")),
        }.WithSurface((_, _) => { }, (Gap.Wide, Gap.Edge)));
        AddSection(Body);
        FixedWidth = slots.Count * LanternWidth + 2 * Gap.Wide;
        var rope = new Grid(slots.Count, Gap.Block);
        foreach (var slot in slots) rope.Add(new SlotLantern(game, slot) { Name = $"slot {slot}", Pressed = () => Choose(slot) });
        Add(rope);
    }

    protected abstract void Choose(int slot);

    static readonly Surface Evening = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Panel, 26, .42f, 18);
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0x2a2a66), Colors.Rgb(0x8a669f), Corner.Panel);
        canvas.Frame(2, 2, on.Width - 4, on.Height - 4, SKColors.White.Fade(.16f), Corner.Panel - 2, 2);
        // Stars, the same ones in every frame.
        for (var i = 0; i < 46; i++)
            canvas.Dot(20 + i * .6180f % 1 * (on.Width - 40), 16 + i * .7548f % 1 * 200, 1 + i % 3 * .6f, SKColors.White.Fade(.6f));
    };
}
