namespace LanternStreet.Game.DevTools;

/// <summary>Three small games to try what can be picked up, swapped, snapped and copied; and a note that stays anywhere.</summary>
static class DragPage
{
    public static Node Make(GameStage stage)
    {
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        page.Add(Board(stage));
        page.Add(Note(stage.Say("把我拖到哪儿，我就贴在哪儿。", "把我拖到哪兒，我就貼在哪兒。", "I stick wherever you put me.")));
        return page;
    }

    static Element Board(GameStage stage) => Samples.Board(stage.Say("拖一拖", "拖一拖", "Drag and drop"),
        Samples.Card(stage.Say("拼图：两块可以互换", "拼圖：兩塊可以互換", "A jigsaw: pieces change places"),
            new Inset(new Jigsaw("place/cafe", stage.Dice))),
        Samples.Card(stage.Say("七巧板：放得下才会亮", "七巧板：放得下才會亮", "Shapes: it lights up where one fits"), new Inset(new Shapes())),
        Samples.Card(stage.Say("数字：盒子永远是满的", "數字：盒子永遠是滿的", "Numbers: the box is always full"), new Inset(new Numbers())));

    static Element Note(string words)
    {
        var note = new Column { new Label(words, TextStyle.Body.Strong) }.On(Surfaces.Warm, Gap.Block)
            .Docked(Place.End, Place.Start).Apart(Gap.Wide);
        note.Touchable = true;
        note.Drag = new Drag { Stays = true };
        return note;
    }
}
