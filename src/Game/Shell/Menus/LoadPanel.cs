using LanternStreet.Core.Save;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>Lists the save slots and loads the chosen one.</summary>
public sealed class LoadPanel(GameStage game) : SaveSlotPanel(game, game.Text(MenuTxt.Load), SlotsToShow(game))
{
    const float TipSeconds = 2.5f;

    /// <summary>Loads the only saved life, or lets the player choose among several.</summary>
    public static void Continue(GameStage game)
    {
        var panel = new LoadPanel(game);
        var taken = SlotsToShow(game).Where(slot => game.DataManager.Slots?.IsTaken(slot) == true).ToList();
        if (taken is [var only]) panel.Load(only);
        else panel.Open(game);
    }

    protected override void OnSlotChosen(int slot)
    {
        var life = Game.DataManager;
        if (life.Progress.IsInMainGame && life.Slots?.IsTaken(slot) == true) ConfirmLoading(slot);
        else Load(slot);
    }

    /// <summary>Asks first, because loading drops what the running life has not saved.</summary>
    void ConfirmLoading(int slot)
    {
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var loadButton = new Button(Game.Text(MenuTxt.Load)) { Kind = ButtonKind.Danger, Pressed = () => Load(slot) };
        var warning = Game.Text(Txt.UnsavedProgressIsLost);
        new ConfirmDialog("warn", Theme.Bad, Game.Text(Txt.LoadThisSave), warning, cancelButton, loadButton).Open(Game);
    }

    void Load(int slot)
    {
        var result = Game.DataManager.LoadByJson(slot);
        if (result == LoadResult.Loaded)
        {
            Game.LoadingPanel.CheckToSence();
            return;
        }
        if (result == LoadResult.Unreadable && Game.DataManager.Slots!.FindBackup(slot) is { } savedAt)
        {
            OfferBackup(slot, savedAt);
            return;
        }
        var reason = result switch
        {
            LoadResult.EmptySlot => Txt.SlotIsEmpty,
            LoadResult.TooNew => Txt.SaveIsTooNew,
            _ => Txt.SaveIsUnreadable,
        };
        Game.GlobalTip.showTips(Game.Text(reason), TipSeconds);
    }

    void OfferBackup(int slot, DateTime savedAt)
    {
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var loadButton = new Button(Game.Text(Txt.LoadBackup)) { Pressed = () => LoadBackup(slot) };
        var question = string.Format(Game.Text(Txt.BackupExists), SaveSlotCard.FormatTime(Game, savedAt));
        new ConfirmDialog("save", Theme.Info, Game.Text(Txt.SaveIsDamaged), question, cancelButton, loadButton).Open(Game);
    }

    void LoadBackup(int slot)
    {
        if (Game.DataManager.Slots!.RestoreBackup(slot)) Load(slot);
        else Game.GlobalTip.showTips(Game.Text(Txt.SaveIsUnreadable), TipSeconds);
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
        public const int LoadThisSave = 710100;
        public const int UnsavedProgressIsLost = 710101;
        public const int SaveIsTooNew = 710110;
        public const int SaveIsDamaged = 710115;
        public const int BackupExists = 710116;
        public const int LoadBackup = 710117;
    }
}
