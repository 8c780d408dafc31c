using LanternStreet.Core.Save;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>Lists the save slots and loads the chosen one.</summary>
public sealed class LoadPanel(GameStage game) : SaveSlotPanel(game, game.Text(MenuTxt.Load), SlotsToShow(game))
{
    const float TipSeconds = 1.3f;

    protected override void OnSlotChosen(int slot)
    {
        var result = Game.DataManager.LoadByJson(slot);
        if (result == LoadResult.Loaded)
        {
            Game.LoadingPanel.CheckToSence();
            return;
        }
        var reason = result == LoadResult.EmptySlot ? Txt.SlotIsEmpty : Txt.SaveIsUnreadable;
        Game.GlobalTip.showTips(Game.Text(reason), TipSeconds);
    }

    /// <summary>The regular slots, preceded by the birth slot if it holds a save.</summary>
    static int[] SlotsToShow(GameStage game)
    {
        var hasBirthSave = game.DataManager.Slots?.IsTaken(SaveSlots.BirthSlot) == true;
        var first = hasBirthSave ? SaveSlots.BirthSlot : SaveSlots.BirthSlot + 1;
        return [.. Enumerable.Range(first, SaveSlots.Count + 1 - first)];
    }

    public static class Txt
    {
        public const int SlotIsEmpty = 15005;
        public const int SaveIsUnreadable = 15006;
    }
}
