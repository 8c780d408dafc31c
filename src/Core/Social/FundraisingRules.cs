namespace LanternStreet.Core.Social;

/// <summary>Asking a contact to invest in the next company that the player founds. A run of quick sums decides, once and for all.</summary>
public sealed class FundraisingRules(DataManager life)
{
    /// <summary>The right answers in a row that convince a contact.</summary>
    public const int SumsToPass = 8;

    /// <summary>The sum that a contact pledges, or would pledge.</summary>
    public int PledgeOf(Npc npc) => life.GetContactById(npc.id)?.raisedAmount.ElementAtOrDefault(npc.raiseNum) ?? 0;

    /// <summary>The share of the company that a contact's pledge buys, but not more than is left.</summary>
    public int SharePercentOf(Npc npc)
    {
        var percent = PledgeOf(npc) / (DataManager.funds / ShareholderRules.WholeCompanyPercent);
        var percentLeft = ShareholderRules.WholeCompanyPercent - life.PlayerData.npcs.Sum(other => other.Shares);
        return Math.Min(percent, percentLeft);
    }

    /// <summary>What a contact says before the player decides to ask. It does not use up the meeting.</summary>
    public string Preview(Npc npc) => life.NpcActions.GetNpcAcitve(npc, ActionName.Fundraising) is { dialogueId: [_, ..] lines }
        ? life.NpcActions.DrawDialogue(lines)
        : life.GetCommonContentById(Txt.TooEarly);

    /// <summary>Asks a contact, which uses up today's meeting. A contact who agrees sets the sums.</summary>
    public NpcAnswer Fundraising(Npc npc)
    {
        npc.Interacted = true;
        if (life.NpcActions.GetNpcAcitve(npc, ActionName.Fundraising) is not { } row)
            return new NpcAnswer(Agrees: false, life.GetCommonContentById(Txt.TooEarly));
        if (npc.toRaise != PledgeState.NotAsked) return new NpcAnswer(Agrees: false, life.GetCommonContentById(Txt.HasAnswered));
        var agrees = row.SuccessRate[0] >= 0;
        return new NpcAnswer(agrees, life.NpcActions.DrawDialogue(agrees ? row.dialogueId : row.failId));
    }

    /// <summary>Records the contact's decision after the last run of sums.</summary>
    public NpcAnswer FundRaisingGameEnd(Npc npc, int rightAnswers)
    {
        life.raiseByNpc(npc.id, rightAnswers >= SumsToPass ? PledgeState.Invests : PledgeState.Declined);
        var invests = npc.toRaise == PledgeState.Invests;
        var row = life.NpcActions.GetNpcAcitve(npc, ActionName.Fundraising)!;
        return new NpcAnswer(invests, life.NpcActions.GetDialogue(invests ? row.eventId : row.TreatDateFailId));
    }

    static class Txt
    {
        public const int TooEarly = 11328;
        public const int HasAnswered = 11329;
    }
}
