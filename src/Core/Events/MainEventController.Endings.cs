namespace LanternStreet.Core.Events;

// What happens when an event of a storyline ends or an option is chosen: its effects, and its follow-up.
public sealed partial class MainEventController
{
    const int MaxOptions = 3;

    // The options at the phone stall.
    const int PhoneForWork = 0;
    const int PhoneForClip = 1;
    const int AttributeCostOfPhone = 50;

    /// <summary>The values of <see cref="MainEvent.functionID"/>. Most choose between two follow-ups.</summary>
    internal enum EndFunction { None, Phone = 1, PayBill = 3, Stop = 4, InsuranceClaim = 5, Stall = 6, OwnHome = 7 }

    /// <summary>The reason why an offer cannot be accepted for this amount, or null.</summary>
    public Refusal? RefusalOf(EventOffer offer, int amount)
    {
        if (Life.checkMyInvest(offer.InvestId)) return Refusal.Of(Txt.AlreadyInvested);
        if (Player.money >= offer.PriceOf(amount)) return null;
        return Refusal.Of(offer.MinPrice == offer.MaxPrice ? Txt.CannotInvest : Txt.NoMoney);
    }

    internal override int LeaveStep(RunningEvent run, EventStep step, StepResult result, EventReport report)
    {
        var row = RequireRow(Tables.AllMainEvents, run.stepId);
        if (row.dialogueType == ByPhone && !HasOptions(row) && (MainEventType)row.eventType != MainEventType.Call) return 0;
        if (step.Prompt is AnswerPrompt prompt) ChooseOption(row, prompt, result, report);
        else if (HasTask(row)) Queue(row.eventTaskNext[run.passedTask ? 0 : 1]);
        else return FunctionFinal(row, result.Branch, report);
        return TakeNextDue(row, report);
    }

    void ChooseOption(MainEvent row, AnswerPrompt prompt, StepResult result, EventReport report)
    {
        var option = result.Branch;
        if (row.id == MainEventId.PhoneStall && option == PhoneForWork)
        {
            const int Loss = -AttributeCostOfPhone;
            report.Change += Life.ChangePlayerPro(new StatChange(Attributes: new Attributes(Loss, Loss, Loss, Loss, Loss)));
        }
        UnlockShopStall(row.id, report);
        if (option == 0 && prompt.Offer is { } offer) Accept(offer, offer.PriceOf(result.Amount), report);

        // After the third option, a night that passes counts towards the follow-up's days.
        if (option == MaxOptions - 1)
        {
            Queue(Draw(row.nextEvent_3, report));
            ChangeDateByList(row.changeDate);
            return;
        }
        ChangeDateByList(row.changeDate);
        var followUps = option == 0 ? row.nextEvent_1 : row.nextEvent_2;
        if ((Storyline)row.lineType == Storyline.Monkey && followUps is [not 0 and var withPhone, var withoutPhone])
            Queue(Life.checkPhone() ? withPhone : withoutPhone);
        else
            Queue(Draw(followUps, report));
    }

    void Accept(EventOffer offer, int price, EventReport report)
    {
        if (offer.IsInsurance)
        {
            var payout = price * EventOffer.InsurancePayoutFactor;
            Life.Pay(price, Booking.Hospital);
            Player.myInsurance = new Insurance { days = EventOffer.InsuranceDays, amount = price, pay = payout };
            report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.Insured), EventOffer.InsuranceDays, payout));
        }
        else
        {
            Life.Pay(price, Booking.Investment);
            Life.AddInvest(offer.InvestId, price);
            report.Tips.Add(Life.GetCommonContentById(SharedTxt.Invested));
        }
        report.Change += new StatChange(Money: -price);
    }

    /// <summary>Ends an event that has no options and no task. Returns the event that follows at once, or 0.</summary>
    int FunctionFinal(MainEvent row, int gameResult, EventReport report)
    {
        ApplyFixedEffect(row.id, report);
        ChangeDateByList(row.changeDate);
        if (report.BadEndingText != null || (EndFunction)row.functionID == EndFunction.Stop) return 0;

        // These follow-ups are the answer to what has just happened, so they ignore the hour and the weekday.
        if (BranchOfFunction((EndFunction)row.functionID, gameResult) is { } branch)
        {
            var answerId = RequireBranch(row.nextEvent_Normal, branch);
            if (answerId == 0 || RequireRow(Tables.AllMainEvents, answerId).remainingDays <= 0) return answerId;
            Queue(answerId);
            return 0;
        }

        var nextId = ChooseFollowUp(row, report);
        if (nextId is MainEventId.AuntReturns or MainEventId.AuntReturnsWithSoup)
        {
            report.BeginsVisit = true;
            return nextId;
        }
        Queue(nextId);
        return TakeNextDue(row, report);
    }

    int TakeNextDue(MainEvent previous, EventReport report)
    {
        if (FindNext((Storyline)previous.lineType) is not { StepId: var id }) return 0;
        Take(id);
        report.BeginsVisit = Tables.AllMainEvents.Find(id)?.lineType != previous.lineType;
        return id;
    }

    int? BranchOfFunction(EndFunction function, int gameResult)
    {
        switch (function)
        {
            case EndFunction.PayBill:
                return gameResult;
            case EndFunction.InsuranceClaim:
                if (Player.myInsurance is not { triggerDialogue: true } insurance) return 0;
                insurance.triggerDialogue = false;
                return 1;
            case EndFunction.Stall:
                Life.RemoveRemindByType(RemindType.Story);
                return Player.SetStall ? 1 : 0;
            case EndFunction.OwnHome:
                return Player.hasHome ? 1 : 0;
            default:
                return null;
        }
    }

    int ChooseFollowUp(MainEvent row, EventReport report)
    {
        if (row.nextEvent_Normal is [] or [0, ..]) return 0;
        bool? takesSecond = row.id switch
        {
            MainEventId.AuntFirstInspection or MainEventId.AuntSecondInspection => Player.hasHome,
            MainEventId.AuntAsksForPhone => Life.checkPhone(),
            MainEventId.AuntAsksForPapers => Player.testResult == ExamResult.Admitted && !Life.checkComputer(),
            _ when (EndFunction)row.functionID == EndFunction.Phone && (Storyline)row.lineType != Storyline.Aunt =>
                Life.checkPhone(),
            _ => null,
        };
        return takesSecond is { } second ? RequireBranch(row.nextEvent_Normal, second ? 1 : 0) : Draw(row.nextEvent_Normal, report);
    }

    int Draw(int[] followUps, EventReport report)
    {
        if (followUps is [] or [0, ..]) return 0;
        if (followUps is [var only]) return only;
        report.IsDecidedByChance = true;
        return Life.Random.DrawInTurn(followUps, Player.heardLines);
    }

    void ApplyFixedEffect(int id, EventReport report)
    {
        UnlockShopStall(id, report);
        switch (id)
        {
            case MainEventId.PhoneStall:
                report.BadEndingText = Life.GetCommonContentById(Txt.AsleepInTheNoodles);
                Life.Progress.EndLife();
                break;
            case MainEventId.MonkeyPledges or MainEventId.RichMonkeyPledges:
                Pledge(ContactId.Hopper, report);
                break;
            case MainEventId.GrannyHouPledges or MainEventId.RichGrannyHouPledges:
                Pledge(ContactId.Hopper, report);
                Pledge(ContactId.GrannyHou, report);
                break;
            case MainEventId.AuntieHuaPledges or MainEventId.RichAuntieHuaPledges:
                Pledge(ContactId.AuntieHua, report);
                break;
            case MainEventId.SellMarrows:
                Player.remindList.Add(new Remind { type = RemindType.Story, infoID = Txt.MarrowReminder });
                Life.Shell.StartRemindBlink();
                break;
            case MainEventId.PhoneEarned or MainEventId.PhoneFromDad:
                GiveGoods(GoodsId.BrickPhone, report);
                break;
        }
    }

    void Pledge(int contactId, EventReport report)
    {
        if (Life.GetNpcById(contactId) is not { toRaise: PledgeState.NotAsked }) return;
        Life.raiseByNpc(contactId, PledgeState.Invests);
        report.Tips.Add(string.Format(Life.GetCommonContentById(Txt.Pledged), Life.GetContactNameById(contactId)));
    }

    void UnlockShopStall(int id, EventReport report)
    {
        var givesCart = id is MainEventId.DadGivesCart or MainEventId.FatherEnvelope;
        if (!givesCart || Player.UnlockStall != UnlockState.Locked) return;
        Player.UnlockStall = UnlockState.JustUnlocked;
        Player.remindList.Add(new Remind { type = RemindType.Story, infoID = StallStockRules.Txt.BuyFirstStock });
        report.Tips.Add(Life.GetCommonContentById(StallStockRules.Txt.BuyFirstStock));
        Life.Shell.StartRemindBlink();
    }

    static class Txt
    {
        public const int MarrowReminder = 11521;
        public const int NoMoney = 15016;
        public const int CannotInvest = 15018;
        public const int AsleepInTheNoodles = 25004;
        public const int AlreadyInvested = 755000;
        public const int Coins = 755001;
        public const int Insured = 755002;
        public const int Pledged = 755003;
    }
}
