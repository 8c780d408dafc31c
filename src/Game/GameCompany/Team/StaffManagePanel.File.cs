using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

// The file of one employee, with what the boss can do for them.
public sealed partial class StaffManagePanel
{
    const double NoticeSeconds = 3;

    StaffPortraitView? portrait;

    IEnumerable<Element?> FillFile(GameCompanyStaff staff)
    {
        var row = Game.GameData.AllStaffs.Find(staff.Id)!;
        var job = StaffJobStyle.Of(staff.jobId);
        portrait = new StaffPortraitView(Game.PersonOf(staff), job.Color);
        yield return new Row(Gap.Edge)
        {
            portrait.AlignSelf(Alignment.Stretch),
            new Column(Gap.Inner)
            {
                new Row(Gap.Tight)
                {
                    new Chip(Game.StudioText(staff.jobId), job.Color, job.Icon),
                    new Chip($"{Game.Text(Txt.Talent)} ×{TrainingRules.GainFactorOf(row.talent)}", Theme.Gem, "star"),
                    CreateStatus(staff),
                },
                new Label(Game.GameData.Pick(row.des, row.des_cht, row.des_eng), TextStyle.Body, Theme.Soft),
                new Grid(2, Gap.Inner).WithChildren(CreateBars(staff)),
                PayRow(staff),
            }.Grow(),
        };
        yield return StaffRewards.CreateRow(Game, staff, StaffReward.ListBonus, Cheer);
        yield return StaffRewards.CreateRow(Game, staff, StaffReward.ListRaise, Cheer);
        yield return TrainingRow(staff);
        yield return DismissalRow(staff);
    }

    IEnumerable<StatBar> CreateBars(GameCompanyStaff staff)
    {
        yield return Bar(StaffGameCommonTxt.Ability, "brain", Theme.BrightInfo, staff.ability, TrainingRules.MaxAbility);
        yield return Bar(StaffGameCommonTxt.Diligence, "bolt", Theme.BrightGood, staff.diligence, TrainingRules.MaxDiligence);
        var mood = Bar(StaffGameCommonTxt.Mood, "smile", Theme.Gold, staff.mp, StaffRules.MaxMp);
        mood.TooltipText = Game.Text(Txt.AboutMood);
        yield return mood;
        yield return Bar(StaffGameCommonTxt.Loyalty, "heart", Theme.BrightBad, staff.loyalty, StaffRules.MaxLoyalty);

        StatBar Bar(int caption, string icon, SKColor color, int value, int max) =>
            new(Game.StudioText(caption), icon, color, (float)value / max, $"{value:#,0}/{max:#,0}");
    }

    /// <summary>The salary beside what the employee expects, and what happens if it is lower.</summary>
    Row PayRow(GameCompanyStaff staff)
    {
        var isUnderpaid = PersonnelRules.IsUnderpaid(staff);
        var text = staff.rank == StaffRules.StarRank ? Txt.LoyaltyIsFixed : isUnderpaid ? Txt.ExpectsMore : Txt.IsContent;
        return new Row(Gap.Inner)
        {
            new IconTile(CompanyStyle.FundsIcon, 44, isUnderpaid ? Theme.Bad : Theme.Good, round: true),
            new Label(string.Format(Game.Text(text), staff.salary, PersonnelRules.ExpectedSalaryOf(staff)), TextStyle.Note.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Inner, Gap.Tight));
    }

    StaffActionRow TrainingRow(GameCompanyStaff staff)
    {
        var course = Life.Training.CurrentCourseOf(staff);
        var canTrain = course == null && Life.Training.CoursesFor(staff).Any();
        Element text = course == null
            ? new Label(Game.Text(canTrain ? Txt.CourseEffects : Txt.AllCoursesTaken), TextStyle.Note, Theme.Soft)
            : new Label(
                $"{Life.Training.NameOf(course)} · {string.Format(Game.Text(Txt.OnCourse), staff.devDays)}",
                TextStyle.Note.Strong, Theme.Info);
        var button = new Button(Game.Text(Txt.Train), small: true)
        {
            Name = "staff.train",
            Kind = canTrain ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = ShowCourses,
        };
        return new StaffActionRow("book", Theme.Info, Game.Text(Txt.Train), [text], button);
    }

    StaffActionRow DismissalRow(GameCompanyStaff staff)
    {
        var refusal = PersonnelRules.RefusalOfDismissal(staff);
        Element text = refusal == null
            ? new Chip($"−{staff.salary:N0}", Theme.Bad, CompanyStyle.FundsIcon)
            : new Label(Game.Text(refusal), TextStyle.Note, Theme.Soft);
        var button = new Button(Game.Text(Txt.Dismiss), small: true)
        {
            Name = "staff.dismiss",
            Kind = refusal == null ? ButtonKind.Secondary : ButtonKind.Locked,
            Pressed = () => ConfirmDismissal(staff),
        };
        return new StaffActionRow("exit", Theme.Soft, Game.Text(Txt.Dismiss), [text], button);
    }

    void ShowCourses()
    {
        showsCourses = true;
        Refresh();
    }

    void ConfirmDismissal(GameCompanyStaff staff)
    {
        var name = Life.Staff.getStaffName(staff.Id);
        var question = string.Format(Game.Text(Txt.ConfirmDismissal), name, staff.salary);
        if (Life.Studio.NeedsForNewWork(staff)) question += "\n" + Game.Text(Txt.NobodyElse);
        if (Life.Training.CostOfCoursesOf(staff) is > 0 and var cost)
            question += "\n" + string.Format(Game.Text(Txt.LosesTraining), cost, TrainingRules.Diamonds);
        new ConfirmDialog(
            new Portrait(Game.PersonOf(staff), PortraitInQuestion), name, StaffRewards.AddWarning(Game, question, staff.salary), null,
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Dismiss))
            {
                Name = "staff.confirm",
                Kind = ButtonKind.Danger,
                Price = $"{staff.salary:N0}",
                Pressed = () => Dismiss(staff),
            }).Open(Game);
    }

    void Cheer()
    {
        Refresh();
        portrait?.Figure.Play("cheer", 2);
    }

    void Dismiss(GameCompanyStaff staff)
    {
        Life.Personnel.Dismiss(staff);
        Game.GlobalTip.showTips(string.Format(Game.Text(Txt.Dismissed), Life.Staff.getStaffName(staff.Id)), NoticeSeconds);
        Refresh();
    }
}
