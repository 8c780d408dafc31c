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
        if (game.DataManager.Birth.MoveToStreet(slot)) Begin(game);
        else OfferOtherSlot(game);
    }

    static void Begin(GameStage game) => game.LoadingPanel.readyLoading(SceneName.Map);

    /// <summary>Says that the life could not be saved. The player can choose another slot or begin all the same: each night tries again.</summary>
    static void OfferOtherSlot(GameStage game)
    {
        if (!game.Popups.Subtree().OfType<CreatePlayerUI>().Any()) new CreatePlayerUI(game).Open(game);
        var goOn = new Button(game.Text(SharedTxt.Continue)) { Name = "slot.skip", Kind = ButtonKind.Secondary, Pressed = () => Begin(game) };
        var choose = new Button(game.Text(Txt.Title)) { Name = "slot.other" };
        new ConfirmDialog("warn", Theme.Bad, game.Text(SaveFailedDialog.Txt.SavingFailed), "", goOn, choose).Open(game);
    }

    static class Txt
    {
        public const int Title = 67869;
    }
}
