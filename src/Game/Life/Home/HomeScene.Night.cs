using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Life.Home;

// Sleeping and resting.
public sealed partial class HomeScene
{
    const double RefusalSeconds = 4;

    Node? receipt;

    public override bool RoleIsBusy => playerView.IsInBed;

    /// <summary>Goes to bed. It asks first if the rest of the day would be lost.</summary>
    internal void ConfirmSleep()
    {
        if (Game.GlobalTip.ShowIfRefused(Life.Sleep.RefusalOfSleep(), RefusalSeconds)) return;
        if (Game.Events.StartIfDue(resume: ConfirmSleep)) return;
        if (!Life.Sleep.AsksAboutLostDay)
        {
            GoToBed();
            return;
        }

        // Whoever has a company is told, too, because its plan of the week says nothing about days on which it is closed.
        var lostPay = Life.Sleep.IsOwnersDayOff ? default : Life.DaysOff.LostPay;
        var sleepsUntilMonday = Life.Sleep.CanSleepUntilMonday;
        var loss = sleepsUntilMonday ? effectTexts.SleepThroughWeekend : Game.Text(Txt.DayIsLost);
        new ConfirmDialog("bed", Theme.Gem, Game.Text(Txt.SleepInDaytime), $"{loss}\n{effectTexts.OfSleep(withLostPay: false)}",
            lostPay.IsNone ? null : new Row().WithChildren(DurationText.LostPayChips(Game, lostPay)),
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(sleepsUntilMonday ? Game.Text(HomeEffectTexts.Txt.SleepUntilMonday) : effectTexts.SleepAction)
            {
                Name = "home.sleep",
                Kind = lostPay.IsNone ? ButtonKind.Main : ButtonKind.Secondary,
                Pressed = AcceptLostDay,
            }).Open(Game);
    }

    void AcceptLostDay()
    {
        Life.Sleep.AcceptLostDay();
        GoToBed();
    }

    void GoToBed()
    {
        if (room.Slot("bed") is not { } bed) return;
        var blanket = new FurniturePicture($"place/home/bed_{Player.sheet_id}", bed, room.Light, room.Season);
        playerView.LieDown(bed, blanket);
        var night = new NightAnimation(Game, new SKPoint(bed.Left + .8f * bed.Width, bed.Top));
        Game.Popups.Open(night, WakeUp, darkness: 0);
    }

    void WakeUp()
    {
        playerView.GetUp();
        ShowMorning();
    }

    /// <summary>Shows yesterday's cash flow, a remark if the player overspent, and a visitor who is due.</summary>
    void ShowMorning()
    {
        // The keys begin the day with what there is to do, and not with the bed again.
        Game.MoveFocus(null);

        // A visitor comes first, so that nobody talks into the knocking.
        var hasVisitor = Game.Events.StartIfDue(resume: () =>
        {
            if (OnStage) RemarkOnDay();
        });
        receipt?.Remove();
        if (Player.previousDayCashFlow is not { income: 0, outlay: 0 })
        {
            receipt = AddChild(new MorningReceipt(Game) { Name = "home.receipt" });
            captions.BringToFront();
        }
        // In the middle of the room, away from the receipt.
        playerView.GoTo(room.FreeFloorAt(Bounds), hasVisitor ? null : RemarkOnDay);
    }

    /// <summary>Lets the player say what matters most this morning.</summary>
    void RemarkOnDay()
    {
        if (Life.Sleep.SleepsOn) SleepOn();
        else if (DayPlanText.CureBeforeMonday(Game) is { } advice) playerView.Say(advice);
        // The receipt explains the spending, and the street has an idea for the day.
        else if (DayPlanText.DayOff(Game) is { } dayOff) playerView.Say(dayOff);
        else RemarkOnSpending();
    }

    /// <summary>Lets the player go back to bed once nothing else is shown, unless the day has begun in the meantime.</summary>
    void SleepOn() => Game.Interruptions.Enqueue(nameof(SleepOn), () =>
    {
        if (!OnStage || !Life.Sleep.SleepsOn || room.Slot("bed") is not { } bed) return null;
        playerView.Say(Game.Text(Txt.SleepsOn));
        return Game.Popups.Open(new BackToBedView(Game, bed, ConfirmSleep), darkness: 0);
    });

    /// <summary>Lets the player say what yesterday's overspending does to the pressure, and why it was overspending.</summary>
    void RemarkOnSpending()
    {
        // Whoever only keeps too much cash reads on the receipt what would help.
        if (!Life.Sleep.OverspentYesterday || Life.Sleep.SavingsWouldHaveHelped) return;
        var yesterday = Player.previousDayCashFlow;
        var textId = Player.myCompanyType == CompanyType.None ? Txt.SleptBadly : Txt.SleptBadlyAsOwner;
        if (yesterday.Invested > 0) textId = Txt.SleptBadlyAfterInvesting;
        if (Life.Investments.WasFirstMadeYesterday) textId = Txt.StressOfFirstInvestment;
        playerView.Say(string.Format(
            Game.Text(textId),
            SleepRules.PressureForOverspending,
            $"{yesterday.outlay:#,0}",
            $"{yesterday.income:#,0}",
            $"{yesterday.Invested:#,0}"));
    }

    internal void Rest()
    {
        if (Game.Events.StartIfDue(resume: Rest)) return;
        if (room.Slot("chair") is not { } chair) return;
        playerView.Sit(chair, "sit");
        new RestPanel(Game) { Closed = playerView.GetUp }.Open(Game);
    }
}
