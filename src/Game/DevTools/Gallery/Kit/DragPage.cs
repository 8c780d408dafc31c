/*
 * Builds the gallery page for drag and drop: a board with three samples in cards, and a loose note
 * beside them. Make creates new nodes on each call, so no arrangement carries over to the next
 * page. The samples handle their own drops; only the note is configured here.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Drag and drop: swapping, snapping to a grid, copying, and a note that stays where it is dropped.</summary>
static class DragPage
{
    public static Node Make(GameStage game)
    {
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        page.Add(Board(game));
        page.Add(Note(game.Say("把我拖到哪儿，我就贴在哪儿。", "把我拖到哪兒，我就貼在哪兒。", "I stick wherever you put me.")));
        return page;
    }

    static Element Board(GameStage game) => KitSamples.Board(game.Say("拖一拖", "拖一拖", "Drag and drop"),
        KitSamples.Card(game.Say("拼图：两块可以互换", "拼圖：兩塊可以互換", "A jigsaw: pieces change places"),
            new FittedBox(new JigsawSample("place/cafe", game.Random))),
        KitSamples.Card(game.Say("七巧板：放得下才会亮", "七巧板：放得下才會亮", "Shapes: it lights up where one fits"),
            new FittedBox(new ShapeGridSample())),
        KitSamples.Card(game.Say("数字：盒子永远是满的", "數字：盒子永遠是滿的", "Numbers: the box is always full"),
            new FittedBox(new NumberGridSample())));

    static Element Note(string text)
    {
        var note = new Column { new Label(text, TextStyle.Body.Strong) }.WithSurface(Surfaces.Warm, Gap.Block)
            .Dock(Alignment.End, Alignment.Start).Margin(Gap.Wide);
        note.Touchable = true;
        // No target on this page is made for the note, so the drag itself has to let it stay.
        note.Drag = new Drag { StaysWhereDropped = true };
        return note;
    }
}
