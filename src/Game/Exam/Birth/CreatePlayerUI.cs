using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The slot in which a new life is saved from now on.</summary>
public sealed class CreatePlayerUI(GameStage game) : SlotPanel(game, game.Text(67869), [.. slots])
{
    static readonly IEnumerable<int> slots = Enumerable.Range(1, SaveSlots.Count);

    /// <summary>Leads a finished life to the street. The first one ever is not asked where to live.</summary>
    public static void Show(GameStage game)
    {
        if (slots.Any(slot => IsTaken(game, slot))) new CreatePlayerUI(game).Open(game);
        else ToMap(game, slot: 1);
    }

    protected override void Choose(int slot)
    {
        if (IsTaken(Game, slot)) Game.GlobalTip.ShowTipsAddEvent(Game.Text(15004), () => ToMap(Game, slot));
        else ToMap(Game, slot);
    }

    static bool IsTaken(GameStage game, int slot) => game.DataManager.Slots?.IsTaken(slot) == true;

    static void ToMap(GameStage game, int slot)
    {
        // The life goes on all the same: each evening tries to save it again.
        if (!game.DataManager.Birth.MoveToStreet(slot)) game.GlobalTip.showTips(game.Text(15007), 2);
        game.LoadingPanel.readyLoading(SceneName.Map);
    }
}
