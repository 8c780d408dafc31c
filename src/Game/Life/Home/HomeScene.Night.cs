using LanternStreet.Game.Finance.CashFlow;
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
        new ConfirmDialog("bed", Theme.Gem, Game.Text(Txt.SleepInDaytime), $"{Game.Text(Txt.DayIsLost)}\n{effectTexts.OfSleep()}",
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(effectTexts.SleepAction) { Name = "home.sleep", Pressed = AcceptLostDay }).Open(Game);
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
        Game.Events.StartIfDue();
        receipt?.Remove();
        if (Player.previousDayCashFlow is not { income: 0, outlay: 0 })
        {
            receipt = AddChild(new MorningReceipt(Game) { Name = "home.receipt" });
            captions.BringToFront();
        }
        // In the middle of the room, away from the receipt.
        playerView.GoTo(room.FreeFloorAt(Bounds), RemarkOnDay);
    }

    /// <summary>Lets the player say what matters most this morning.</summary>
    void RemarkOnDay()
    {
        if (DayPlanText.CureBeforeMonday(Game) is { } advice) playerView.Say(advice);
        else if (DayPlanText.DayOff(Game) is { } dayOff) ConsiderDayOff(dayOff);
        else RemarkOnSpending();
    }

    /// <summary>Lets the player say what a day off would cost, and what it could be used for. The receipt explains the spending.</summary>
    void ConsiderDayOff(string thought) =>
        playerView.Say(DayPlanText.IdeaForDayOff(Game) is { } idea ? $"{thought}\n{idea}" : thought);

    /// <summary>Lets the player say what yesterday's overspending does to the pressure, and why it was overspending.</summary>
    void RemarkOnSpending()
    {
        if (!Life.Sleep.OverspentYesterday) return;
        var yesterday = Player.previousDayCashFlow;
        var textId = Player.myCompanyType == CompanyType.None ? Txt.SleptBadly : Txt.SleptBadlyAsOwner;
        if (yesterday.Invested > 0) textId = Txt.SleptBadlyAfterInvesting;
        if (Life.Investments.WasFirstMadeYesterday) textId = Txt.StressOfFirstInvestment;
        if (Life.Sleep.MovedInYesterday) textId = Txt.StressOfMovingIn;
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
