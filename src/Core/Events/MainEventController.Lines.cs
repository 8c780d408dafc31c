namespace LanternStreet.Core.Events;

// The steps of the storylines, and the effects of their lines.
public sealed partial class MainEventController
{
    const int ByPhone = 1; // MainEvent.dialogueType
    const string NoImage = "0";

    // Values of CommentDialogue.itemType.
    internal const int GiftOfGoods = 1;
    internal const int GiftOfBook = 2;

    // Father's envelope grows with the people whom the player has met, apart from the parents.
    const int EnvelopePerContact = 500;
    const int ContactsAtBirth = 2;

    // What the tasks of the storylines require.
    const int CloseFriends = 2;
    const int HeartsOfCloseFriend = 2;
    const int WealthGoal = 150_000;
    const int PayoutGoal = 100;
    const int CashGoal = 8000;

    /// <summary>
    /// The values of <see cref="MainEvent.eventType"/> that differ from a plain event. An event by phone has a follow-up only with
    /// options or as a <see cref="Call"/>.
    /// </summary>
    enum MainEventType { Options = 1, Call = 2, InvestAmount = 3, Envelope = 4, CompanyName = 5, Insurance = 7 }

    /// <summary>The values of <see cref="MainEvent.triggerEventTask"/>.</summary>
    internal enum StoryTask { None, Phone, Friends, Wealth, Investment, Payout, Cash, Greetings }

    /// <summary>The values of <see cref="CommentDialogue.changeAnimation"/>. Each affects the line after its own.</summary>
    internal enum LineTransition { None, ToAside, FromAside, Fade }

    internal override EventStep ReadStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllMainEvents, run.stepId);
        var rows = row.dialogueId.Select(id => RequireRow(Tables.AllCommentDialogues, id)).ToList();
        if (rows.Count == 0) throw new BrokenEventException("The row has no lines.");
        if (HasOptions(row))
        {
            // The lines after the choice are never shown.
            var count = rows.FindIndex(line => line.options.Length > 1) + 1;
            rows = count > 0 ? rows[..count] : throw new BrokenEventException("No line has the options of the row.");
        }
        var lines = rows.Select((line, index) => ReadLine(line, index > 0 ? rows[index - 1] : null)).ToList();
        return new EventStep(row.id, row.dialogueType == ByPhone ? Presentation.Phone : Presentation.FaceToFace, lines)
        {
            Prompt = PromptOf(row, rows[^1]),
            Place = row.place,
            Picture = row.picture,
        };
    }

    internal override void EnterStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllMainEvents, run.stepId);
        if (IsFather(row)) Life.RemoveRemindByType(RemindType.FirstMonth);
        if (row.dialogueType == ByPhone) return;
        WeekEventCheck(row);
        run.passedTask = HasTask(row) && Passes((StoryTask)row.triggerEventTask);
        if (EnvelopeOf(row, run.passedTask) is { } amount) Player.getEnvelopeAmount = amount;
    }

    internal override void EnterLine(EventPage page)
    {
        var hours = RequireRow(Tables.AllCommentDialogues, page.Line.Id).time - Player.hour;
        if (hours > 0) Life.ChangeDate(0, 0, 0, hours, 0);
    }

    internal override void LeaveLine(EventPage page, EventReport report)
    {
        if (page.Step.Presentation == Presentation.Phone) return;
        var line = RequireRow(Tables.AllCommentDialogues, page.Line.Id);
        // All that these stories make the player pay for is a meal.
        if (line.changePro.Length > 1) report.Change += Life.ApplyEventEffect(StatChange.FromColumn(line.changePro), Booking.Food);
        if (line.effectNpcId != 0) Life.changeNpcCloseById(line.effectNpcId, line.close);
        if (line.addNpcId != 0) Life.changNpcSayHello(line.addNpcId);
        if (line.itemId != 0) GiveItem(line, report);
        else if (line.image != NoImage) GiveEnvelope(report);
    }

    static bool HasOptions(MainEvent row) =>
        (MainEventType)row.eventType is MainEventType.Options or MainEventType.InvestAmount or MainEventType.Insurance;

    static bool HasTask(MainEvent row) =>
        row is { triggerEventTask: > 0, eventTaskNext.Length: >= 2, dialogueType: not ByPhone } && !HasOptions(row)
        && (MainEventType)row.eventType is not (MainEventType.Envelope or MainEventType.CompanyName);

    EventLine ReadLine(CommentDialogue row, CommentDialogue? previous)
    {
        var words = PickWording(Tables.AllCommentDialogues, row, row.alternatives);
        var text = FillPlaceholders(row.textReplaceID, Tables.Pick(words.dialogue, words.dialogue_cht, words.dialogue_eng));
        var transition = (LineTransition)(previous?.changeAnimation ?? 0);
        var line = EventLine.From(words, row.id, row.diaLOR, row.npcID, text, words.dialogue_eng);
        return line with
        {
            Place = line.Place == "" ? PlaceBySprite(row, previous) : line.Place,
            IsAside = transition == LineTransition.ToAside,
            FollowsFade = transition != LineTransition.None,
        };
    }

    /// <summary>The column <see cref="CommentDialogue.bgSprite"/> puts the café behind its own line only.</summary>
    static string PlaceBySprite(CommentDialogue row, CommentDialogue? previous)
    {
        if (row.bgSprite != NoImage) return CafePlace;
        return previous is { bgSprite: not NoImage } ? StagedLine.None : "";
    }

    EventPrompt? PromptOf(MainEvent row, CommentDialogue lastLine)
    {
        if (HasOptions(row))
        {
            return new AnswerPrompt([.. lastLine.options.Take(MaxOptions)])
            {
                Offer = OfferOf(row),
                ClipAnswer = row.id == MainEventId.PhoneStall ? PhoneForClip : null,
            };
        }
        if ((MainEventType)row.eventType == MainEventType.CompanyName) return new NamePrompt();
        return (EndFunction)row.functionID == EndFunction.PayBill && !HasTask(row) ? new BillPrompt() : null;
    }

    EventOffer? OfferOf(MainEvent row) => ((MainEventType)row.eventType, row.investID, row.slideValue) switch
    {
        (MainEventType.Options, not 0, _) when RequireRow(Tables.AllInvests, row.investID).costMoney is var price =>
            new EventOffer(row.investID, price, price),
        (MainEventType.InvestAmount, not 0, [var min, var max]) when min <= max => new EventOffer(row.investID, min, max),
        (MainEventType.Insurance, 0, [var min, var max]) when min <= max => new EventOffer(0, min, max),
        (MainEventType.Options, _, _) or (MainEventType.InvestAmount, 0, _) or (MainEventType.Insurance, not 0, _) => null,
        _ => throw new BrokenEventException("slideValue needs a lowest and a highest price."),
    };

    /// <summary>Reports a visit to its week task, and the first visits to the statistics.</summary>
    void WeekEventCheck(MainEvent row)
    {
        if (row.taskID != 0) Life.SyncMyWeekTaskById(row.taskID, 1);
        switch (row.id)
        {
            case MainEventId.MonkeyFirstVisit or MainEventId.RichMonkeyFirstVisit:
                Life.Shell.TrackEvent("#FirstTimeMonkey");
                break;
            case MainEventId.DadFirstVisit or MainEventId.FatherFirstVisit:
                Life.Shell.TrackEvent("#FirstTimeDad");
                break;
            case MainEventId.DadSecondVisit or MainEventId.FatherSecondVisit:
                Life.Shell.TrackEvent("#SecondTimeDad");
                break;
            case MainEventId.InsurerFirstVisit:
                Life.Shell.TrackEvent("#FirstTimeInsurer");
                break;
        }
    }

    bool Passes(StoryTask task) => task switch
    {
        StoryTask.Phone => Life.checkPhone(),
        StoryTask.Friends => Life.getNpcNumByCloseLevel(HeartsOfCloseFriend) >= CloseFriends,
        StoryTask.Wealth => Player.bankAccount + Player.money >= WealthGoal,
        StoryTask.Investment => Player.myInvests.Count > 0,
        StoryTask.Payout => Player.previousDayCashFlow.investBonus >= PayoutGoal,
        StoryTask.Cash => Player.money >= CashGoal,
        StoryTask.Greetings => Life.GetNpcHelloNum() > 1,
        _ => throw new BrokenEventException($"There is no task {(int)task}."),
    };

    /// <summary>The money that a step puts into the envelope. Null leaves the envelope as it is.</summary>
    int? EnvelopeOf(MainEvent row, bool passedTask)
    {
        if (row.id == MainEventId.InsurancePayout) return Player.myInsurance?.pay ?? 0;
        if (!passedTask && (MainEventType)row.eventType != MainEventType.Envelope) return null;
        var bonus = row.id == MainEventId.FatherEnvelope ? EnvelopePerContact * (Life.GetNpcHelloNum() - ContactsAtBirth) : 0;
        return row.envelopeAmount.FirstOrDefault() + bonus;
    }

    void GiveEnvelope(EventReport report)
    {
        var amount = Player.getEnvelopeAmount;
        if (amount <= 0) return;
        Life.Earn(amount, Booking.Windfall);
        report.Gifts.Add(new EventGift(string.Format(Life.GetCommonContentById(Txt.Coins), amount), DataManager.MoneyIcon));
    }

    void GiveItem(CommentDialogue line, EventReport report)
    {
        if (line.itemType == GiftOfGoods)
        {
            var ownsIt = line.itemId == GoodsId.AlarmClock && Life.checkProp2(GoodsId.AlarmClock);
            GiveGoods(ownsIt ? GoodsId.EnergyDrink : line.itemId, report);
        }
        else if (line.itemType == GiftOfBook)
        {
            var book = RequireRow(Tables.AllBooks, line.itemId);
            Life.buyBookById(book.id);
            report.Gifts.Add(new EventGift(Life.GetBookName(book)) { Book = book });
        }
    }

    void GiveGoods(int goodsId, EventReport report)
    {
        report.Gifts.Add(GiftOf(goodsId));
        Life.GiveGoods(goodsId, 1);
    }
}
