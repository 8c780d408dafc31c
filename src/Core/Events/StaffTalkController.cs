namespace LanternStreet.Core.Events;

/// <summary>
/// Plays the talks with the game company's staff, and its phone calls. <see cref="StaffTalkRules"/> says which can begin. The
/// effect of the row on which a talk ends is applied here.
/// </summary>
public sealed class StaffTalkController(DataManager life) : EventSource(life)
{
    /// <summary>The <see cref="GameCompanyEventDialogue.roleId"/> of the employee who talks.</summary>
    const int EventStaff = 1;

    /// <summary>The <see cref="GameCompanyEventDialogue.textReplaceID"/> for the cost and the amount of an order.</summary>
    internal const int OrderPlaceholders = 7;

    const int AcceptsInvitation = 1;

    /// <summary>The answers among which an employee draws lots.</summary>
    const int LotCount = 3;

    /// <summary>The values of <see cref="GameCompanyEvent.eventType"/>.</summary>
    internal enum RowEnding { Linear, Answers, RandomStep, DrawsLots, Order }

    /// <summary>The values of <see cref="GameCompanyEvent.effect"/>.</summary>
    internal enum Effect { None, Leave, Resignation, Loyalty, Mood, Health, Raise, FridgeOrder, ShowAnswer, ShowBegins }

    GameCompanyBase Company => Player.gameCompanyBase;

    internal override void Begin(RunningEvent run)
    {
        if (StaffOf(run) is { } staff) Life.StaffTalks.Begin(staff, run.stepId);
    }

    internal override EventStep ReadStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllGCEvent, run.stepId);
        var isCall = row.mode >= (int)StaffTalkKind.FridgeOrder;
        var lines = ReadLinkedLines(Tables.AllGCEventDialogues, row.dialogueId, line => line.nextID).ConvertAll(ReadLine);
        return new EventStep(row.id, isCall ? Presentation.Phone : Presentation.FaceToFace, lines)
        {
            Prompt = (RowEnding)row.eventType switch
            {
                RowEnding.Answers => new AnswerPrompt(row.optionIds) { UsesGameCommon = true },
                RowEnding.Order => new OrderPrompt(),
                _ => null,
            },
        };

        EventLine ReadLine(GameCompanyEventDialogue line)
        {
            var text = Tables.Pick(line.content, line.content_cht, line.content_eng);
            var cost = Life.Fridge.CostOf(run.amount);
            text = line.textReplaceID == OrderPlaceholders
                ? Life.ReplaceTextLogic2(text, cost, run.amount)
                : Life.ReplaceTextLogic(line.textReplaceID, text, cost);
            return EventLine.From(line, line.id, line.diaLOR, isCall ? line.roleId : 0, text, line.content_eng) with
            {
                StaffId = isCall ? 0 : line.roleId == EventStaff ? run.triggerId : line.roleId,
            };
        }
    }

    internal override int LeaveStep(RunningEvent run, EventStep step, StepResult result, EventReport report)
    {
        var row = RequireRow(Tables.AllGCEvent, run.stepId);
        var ending = (RowEnding)row.eventType;
        if (ending == RowEnding.Answers) run.answer = result.Branch;
        if (ending == RowEnding.Order) run.amount = result.Amount;
        report.IsDecidedByChance = ending is RowEnding.RandomStep or RowEnding.DrawsLots;
        var nextId = RequireBranch(row.nextEventId, ending switch
        {
            RowEnding.Answers => result.Branch,
            RowEnding.RandomStep => Life.Random.Next(row.nextEventId.Length),
            RowEnding.DrawsLots => DrawLots(run.answer),
            _ => 0,
        });
        if (nextId == 0) effectLogic(row, run, report);
        return nextId;
    }

    GameCompanyStaff? StaffOf(RunningEvent run) => Company.staffs.Find(staff => staff.Id == run.triggerId);

    /// <summary>Returns 0 if the lot is the player's answer. The other two lots lead to 1 or 2, and to 3 or 4.</summary>
    int DrawLots(int answer)
    {
        var lot = Life.Random.Next(LotCount);
        if (lot == answer) return 0;
        var isLowerOfOthers = lot == (answer == 0 ? 1 : 0);
        return (isLowerOfOthers ? 1 : 3) + Life.Random.Next(2);
    }

    void effectLogic(GameCompanyEvent row, RunningEvent run, EventReport report)
    {
        var value = row.effectValue;
        switch ((Effect)row.effect)
        {
            case Effect.Mood:
                foreach (var member in Company.staffs.Where(member => member.onWork)) StaffRules.changeMp(member, value);
                report.Tips.Add(Describe(Txt.MoodOfAll, value));
                break;
            case Effect.Health:
                foreach (var member in Company.staffs.Where(member => member.onWork)) StaffRules.changeHp(member, value);
                report.Tips.Add(Describe(Txt.HealthOfAll, value));
                break;
            case Effect.FridgeOrder:
                Life.Fridge.Buy(run.amount);
                break;
            case Effect.ShowAnswer:
                Company.gameShowProcess = value == AcceptsInvitation ? GameShowProcess.Accepted : GameShowProcess.Declined;
                break;
            case Effect.ShowBegins:
                report.Ceremony = Life.GameShow.Hold();
                report.IsDecidedByChance = true;
                break;
            default:
                if (StaffOf(run) is { } staff) ApplyTo(staff, (Effect)row.effect, value, report);
                break;
        }
    }

    void ApplyTo(GameCompanyStaff staff, Effect effect, int value, EventReport report)
    {
        var name = Life.Staff.getStaffName(staff.Id);
        switch (effect)
        {
            case Effect.Leave:
                StaffRules.leaveLogic(staff, value);
                report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.IsOnLeave), name, value));
                break;
            case Effect.Resignation:
                Life.Staff.Resign(staff);
                report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.HasLeft), name));
                break;
            case Effect.Loyalty:
                var before = staff.loyalty;
                StaffRules.changeLoyalty(staff, value);
                if (staff.loyalty != before) report.Tips.Add(Describe(Txt.LoyaltyOfOne, staff.loyalty - before, name));
                else if (before == StaffRules.MaxLoyalty) report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.LoyaltyIsFull), name));
                break;
            case Effect.Raise:
                Total.Add(ref staff.salary, StaffReward.RaiseOf(staff.salary, value));
                StaffRules.changeLoyalty(staff, value);
                report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.HasRaise), name, staff.salary));
                break;
        }
    }

    string Describe(int textId, int change, string name = "") =>
        string.Format(Life.GetCommonContentById(textId), change.ToString("+0;−0"), name);

    static class Txt
    {
        public const int MoodOfAll = 766110;
        public const int HealthOfAll = 766111;
        public const int IsOnLeave = 766112;
        public const int HasLeft = 766113;
        public const int LoyaltyOfOne = 766114;
        public const int HasRaise = 766115;
        public const int LoyaltyIsFull = 769741;
    }
}
