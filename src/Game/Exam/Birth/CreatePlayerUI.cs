using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The panel in which the player chooses the save slot for a new life.</summary>
public sealed class CreatePlayerUI(GameStage game) : SaveSlotPanel(game, game.Text(Txt.Title), [.. slots])
{
    static readonly IEnumerable<int> slots = Enumerable.Range(1, SaveSlots.Count);

    /// <summary>Opens the panel. If all slots are empty, takes the first one without asking and loads the map.</summary>
    public static void Show(GameStage game)
    {
        if (slots.Any(slot => IsTaken(game, slot))) new CreatePlayerUI(game).Open(game);
        else ToMap(game, slot: 1);
    }

    protected override void OnSlotChosen(int slot)
    {
        if (IsTaken(Game, slot)) Game.GlobalTip.ConfirmOverwrite(() => ToMap(Game, slot));
        else ToMap(Game, slot);
    }

    static bool IsTaken(GameStage game, int slot) => game.DataManager.Slots?.IsTaken(slot) == true;

    static void ToMap(GameStage game, int slot)
    {
        // The game goes on after a failed save, because the daily save tries again.
        var isSaved = game.DataManager.Birth.MoveToStreet(slot);
        if (!isSaved) game.GlobalTip.showTips(game.Text(SharedTxt.SaveFailed), 2);
        game.LoadingPanel.readyLoading(SceneName.Map);
    }

    static class Txt
    {
        public const int Title = 67869;
    }
}
