using LanternStreet.Core.Save;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>The saved lives, to go on with one of them.</summary>
public sealed class LoadPanel(GameStage game) : SlotPanel(game, game.Text(11029), SlotsOf(game))
{
    const int Loaded = 0;
    const int NoData = 1;
    const float TipSeconds = 1.3f;

    // A life that is still on its way to the street has no slot yet. It comes first.
    static int[] SlotsOf(GameStage game)
    {
        var first = game.DataManager.Slots?.IsTaken(SaveSlots.BirthSlot) == true ? SaveSlots.BirthSlot : SaveSlots.BirthSlot + 1;
        return [.. Enumerable.Range(first, SaveSlots.Count + 1 - first)];
    }

    protected override void Choose(int slot)
    {
        var result = Game.DataManager.LoadByJson(slot);
        if (result == Loaded) Game.LoadingPanel.CheckToSence();
        else Game.GlobalTip.showTips(Game.Text(result == NoData ? 15005 : 15006), TipSeconds);
    }
}
