namespace LanternStreet.Game.Shell;

/// <summary>Tells the player, after loading, what an <see cref="ISettlesOnQuit"/> has settled.</summary>
static class QuitSettlementNotice
{
    public static void EnqueueIfAny(GameStage game)
    {
        if (game.PlayerData.quitSettlement != null) game.Interruptions.Enqueue(typeof(QuitSettlementNotice), () => Open(game));
    }

    static ConfirmDialog? Open(GameStage game)
    {
        if (game.DataManager.Progress.TakeQuitSettlement() is not { } settlement) return null;
        var amounts = new Row(Gap.Tight)
        {
            settlement.money == 0 ? null : AmountChip(settlement.money, "coin"),
            settlement.diamonds == 0 ? null : AmountChip(settlement.diamonds, "gem"),
        };
        amounts.Justify = Alignment.Center;
        var text = game.Text(settlement.textId == 0 ? Txt.Settled : settlement.textId);
        var dialog = new ConfirmDialog("info", Theme.Info, game.Text(Txt.Title), text, amounts, new Button(game.Text(SharedTxt.Continue)));
        dialog.Open(game);
        return dialog;
    }

    static Chip AmountChip(long amount, string icon) => new($"{amount:+#,0;−#,0}", amount > 0 ? Theme.Good : Theme.Bad, icon);

    static class Txt
    {
        public const int Title = 757205;
        public const int Settled = 757206;
    }
}
