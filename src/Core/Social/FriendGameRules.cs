namespace LanternStreet.Core.Social;

/// <summary>Rock, paper, scissors against a contact, for a stake.</summary>
public sealed class FriendGameRules(DataManager life)
{
    /// <summary>What a win pays, whatever the stake.</summary>
    public const int Prize = 2000;

    /// <summary>What a loss costs in addition to the stake.</summary>
    public const int Forfeit = 1000;

    /// <summary>Says that closing the program has lost the match.</summary>
    public const int QuitNoticeTextId = Txt.LostOnQuit;

    public int StakeOf(Npc npc) => life.NpcActions.GetNpcAcitve(npc, ActionName.Game)?.gameMoney ?? 0;

    /// <summary>Asks a contact for a match, which uses up today's meeting. Nothing is paid yet.</summary>
    public NpcAnswer Game(Npc npc)
    {
        npc.Interacted = true;
        if (life.NpcActions.GetNpcAcitve(npc, ActionName.Game) is not { } row)
            return new NpcAnswer(Agrees: false, life.GetCommonContentById(Txt.NoGameToday));
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.PlayWithFriend, npc.id);
        var refusal = life.NpcActions.RollRefusal(row);
        return new NpcAnswer(Agrees: refusal == null, refusal ?? life.NpcActions.DrawDialogue(row.dialogueId));
    }

    /// <summary>Why no match can start, or null.</summary>
    public Refusal? RefusalOfStart(Npc npc) => life.PlayerData.money < StakeOf(npc) ? Refusal.Of(Txt.CannotPayStake) : null;

    /// <summary>Pays the stake and starts a match.</summary>
    public RpsMatch GameStart(Npc npc)
    {
        life.Pay(StakeOf(npc), Booking.Friends);
        life.SyncMyWeekTaskById(TaskId.Week.PlayWithFriend, 1);
        life.PlayerData.isPlayingRps = true;
        life.AutoSave();
        return new RpsMatch(npc, life.NpcActions.GetNpcAcitve(npc, ActionName.Game)!.changeClose, life.Random);
    }

    /// <summary>Plays a round of a match that is not over. The deciding round settles the match.</summary>
    public RpsRound Play(RpsMatch match, RpsHand hand)
    {
        var round = match.Play(hand);
        if (match.IsOver) GameEnd(match);
        return round;
    }

    /// <summary>Settles a match, only once. A match that is not over counts as lost.</summary>
    public RpsResult GameEnd(RpsMatch match)
    {
        if (match.Result is { } settled) return settled;
        life.PlayerData.isPlayingRps = false;
        var moneyBefore = life.PlayerData.money;
        if (match.IsWon) life.Earn(Prize, Booking.GameWinnings);
        else life.Pay(Forfeit, Booking.Friends);
        var money = (int)(life.PlayerData.money - moneyBefore);
        var change = match.IsWon ? life.Closeness.checkLock(match.Npc, match.CloseValue, CloseSource.Meeting) : null;
        match.Result = new RpsResult(match.IsWon, money, change, life.GetCommonContentById(match.IsWon ? Txt.YouWin : Txt.IWin));
        life.AutoSave();
        return match.Result;
    }

    /// <summary>Loses the match during which the program was closed.</summary>
    internal void LoseInterruptedMatch()
    {
        if (!life.PlayerData.isPlayingRps) return;
        life.PlayerData.isPlayingRps = false;
        life.Progress.RecordQuitSettlement(QuitNoticeTextId, () => life.Pay(Forfeit, Booking.Friends));
    }

    static class Txt
    {
        public const int NoGameToday = 11323;
        public const int CannotPayStake = 11324;
        public const int YouWin = 11326;
        public const int IWin = 11327;
        public const int LostOnQuit = 757211;
    }
}
