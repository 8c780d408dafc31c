using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Three small games to try what can be picked up, swapped, snapped and copied.</summary>
static class DragPage
{
    public static Node Make(GameStage stage) => Samples.Board(stage.Say("拖一拖", "拖一拖", "Drag and drop"),
        Samples.Card(stage.Say("拼图：两块可以互换", "拼圖：兩塊可以互換", "A jigsaw: pieces change places"),
            new Inset(new Jigsaw("place/cafe", stage.Dice))),
        Samples.Card(stage.Say("七巧板：放得下才会亮", "七巧板：放得下才會亮", "Shapes: it lights up where one fits"), new Inset(new Shapes())),
        Samples.Card(stage.Say("数字：盒子永远是满的", "數字：盒子永遠是滿的", "Numbers: the box is always full"), new Inset(new Numbers())));
}
