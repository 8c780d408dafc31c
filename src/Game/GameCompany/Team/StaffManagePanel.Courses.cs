using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

// The courses that the chosen employee can take.
public sealed partial class StaffManagePanel
{
    const float GainWidth = 215;
    const float DaysWidth = 134;
    const float PriceWidth = 205;
    const float PortraitInQuestion = 110;

    IEnumerable<Element?> FillCourses(GameCompanyStaff staff)
    {
        var courses = Life.Training.CoursesFor(staff).ToList();
        yield return new Row(Gap.Inner)
        {
            new Portrait(Game.PersonOf(staff), 64),
            new Label(courses.Count > 0 ? Game.StudioText(GameCommonTxt.EachCourseOnce) : Game.Text(Txt.AllCoursesTaken), TextStyle.Body).Grow(),
            new Chip($"{Game.StudioText(StaffGameCommonTxt.Ability)} {staff.ability:#,0}", Theme.Info, "brain"),
            new Chip($"{Game.StudioText(StaffGameCommonTxt.Diligence)} {staff.diligence}", Theme.Good, "bolt"),
        };
        foreach (var course in courses) yield return CourseCard(staff, course);
    }

    Card CourseCard(GameCompanyStaff staff, StaffCourse course)
    {
        var refusal = Life.Training.RefusalOfCourse(staff, course);
        var isLocked = refusal is { IsFinal: true };
        var card = new Card { Padding = (Gap.Block, 10) };
        card.Add(new Row(Gap.Inner)
        {
            new IconTile("book", 56, StaffJobStyle.Of(staff.jobId).Color),
            new Column(Gap.Tiny)
            {
                new Label(Life.Training.NameOf(course.Row), TextStyle.Lead),
                isLocked ? new Label(Game.Text(refusal), TextStyle.Note.Strong, Theme.Bad) : null,
            }.Grow(),
            new Column(Gap.Tiny)
            {
                GainChip(StaffGameCommonTxt.Ability, TrainingRules.AbilityFrom(course, staff), "brain"),
                GainChip(StaffGameCommonTxt.Diligence, TrainingRules.DiligenceFrom(course, staff), "bolt"),
            }.FixedWidth(GainWidth),
            new Chip(string.Format(Game.Text(Txt.Days), course.Days), Theme.Info, "clock").FixedWidth(DaysWidth),
            new Button($"{course.Row.trainingCost:N0}", small: true)
            {
                Name = $"course.{course.Row.id}",
                Kind = isLocked ? ButtonKind.Locked : ButtonKind.Gem,
                Icon = isLocked ? null : CompanyStyle.FundsIcon,
                Price = $"{TrainingRules.Diamonds}",
                Pressed = () => ConfirmCourse(staff, course),
            }.FixedWidth(PriceWidth),
        });
        return card;
    }

    Chip? GainChip(int caption, int gain, string icon) =>
        gain == 0 ? null : new Chip($"{Game.StudioText(caption)} {gain:+0;−0}", gain > 0 ? Theme.Good : Theme.Bad, icon);

    void ConfirmCourse(GameCompanyStaff staff, StaffCourse course)
    {
        if (Game.GlobalTip.ShowIfRefused(Life.Training.RefusalOfCourse(staff, course))) return;
        new ConfirmDialog(
            new Portrait(Game.PersonOf(staff), PortraitInQuestion), Life.Staff.getStaffName(staff.Id), Life.Training.NameOf(course.Row),
            new Column(Gap.Inner)
            {
                new Row(Gap.Tight)
                {
                    new Chip(string.Format(Game.Text(Txt.Days), course.Days), Theme.Info, "clock"),
                    new Chip($"−{course.Row.trainingCost:N0}", Theme.Price, CompanyStyle.FundsIcon),
                    new Chip($"−{TrainingRules.Diamonds}", Theme.Gem, "gem"),
                }.AlignSelf(Alignment.Center),
                PersonnelRules.HigherSalaryAfter(staff, course) is { } salary
                    ? new Label(string.Format(Game.Text(Txt.WillExpect), salary, staff.salary), TextStyle.Note.Strong, Theme.Price).Centered()
                    : null,
            },
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Train)) { Name = "course.confirm", Pressed = () => StartCourse(staff, course) }).Open(Game);
    }

    void StartCourse(GameCompanyStaff staff, StaffCourse course)
    {
        Life.Training.DevLogic(staff, course);
        showsCourses = false;
        Game.Sound.Play(Sfx.Cash);
        Refresh();
        Game.GlobalTip.showTips(
            string.Format(Game.Text(Txt.CourseStarted), Life.Staff.getStaffName(staff.Id), Life.Training.NameOf(course.Row)), NoticeSeconds);
    }
}
