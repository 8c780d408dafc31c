namespace LanternStreet.Game.Companies;

/// <summary>The people at the talent market who would work for the player's game company.</summary>
public sealed class RecruitingPanel : HeaderSheet
{
    const float PanelWidth = 1440;
    const float PayWidth = 120;
    const float HireWidth = 104;
    const float PortraitSize = 110;
    const float NoteHeight = 56;

    readonly GameStage game;

    // They keep their places until the panel is closed, so that nobody moves under the mouse after a hire.
    readonly List<Staff> applicants;

    public RecruitingPanel(GameStage game)
        : base(null, string.Format(game.Text(Txt.Title), game.PlayerData.myCompanyName), game.Text(Txt.PayIsMonthly), Colors.Rgb(0x3f8fd0))
    {
        this.game = game;
        applicants = [.. Market.Applicants];
        FixedWidth = PanelWidth;
        Refresh();
    }

    StaffMarketRules Market => game.DataManager.StaffMarket;

    void Refresh()
    {
        Clear();
        var refusal = Market.RefusalOfHiring();
        var places = string.Format(game.Text(Txt.Places), Market.OrdinaryStaff, StaffMarketRules.MaxOrdinaryStaff);
        Add(new Row(Gap.Block) { new RequiredJobsView(game).Grow(), new Chip(places, Theme.Info, "chair") });

        // A reason stands in the place of the explanation, so that the buttons stay where they are.
        var note = refusal == null
            ? new Label(game.Text(Txt.Numbers), TextStyle.Note, Theme.Soft)
            : new Label(game.Text(refusal), TextStyle.Body.Strong, Theme.Price);
        Add(new Column { note }.FixedHeight(NoteHeight));
        foreach (var applicant in applicants) Add(CreateCard(applicant, canHire: refusal == null));
    }

    StaffCard CreateCard(Staff applicant, bool canHire)
    {
        StaffNumber[] numbers =
        [
            StaffNumbers.Ability(game, applicant.ability),
            StaffNumbers.Diligence(game, applicant.diligence),
            StaffNumbers.Talent(game, applicant.talent),
        ];
        var isHired = game.PlayerData.gameCompanyBase.staffs.Exists(staff => staff.Id == applicant.id);
        var action = new Row(Gap.Inner)
        {
            new CaptionedNumber(PayWidth)
                .Show(game.StudioText(StaffGameCommonTxt.Salary), $"{game.DataManager.Staff.GetAskedSalary(applicant.id):N0}", Theme.Price),
            new Button(game.Text(isHired ? Txt.Hired : Txt.Hire), small: true)
            {
                Name = $"hire.{applicant.id}",
                MinWidth = HireWidth,
                Kind = isHired ? ButtonKind.Secondary : canHire ? ButtonKind.Main : ButtonKind.Locked,
                Disabled = isHired || !canHire,
                IsCostly = true,
                Pressed = () => HireOrAsk(applicant),
            },
        };
        var description = game.GameData.Pick(applicant.des, applicant.des_cht, applicant.des_eng);
        var note = $"{game.StudioText(applicant.jobId)} · {description}";
        var name = game.DataManager.Staff.getStaffName(applicant.id);
        var isNeeded = game.DataManager.Studio.MissingJobs.Contains(applicant.jobId);
        var mark = isNeeded ? new Badge(game.Text(Txt.Needed), Theme.Gold) : null;
        return new StaffCard(Wardrobe.Shared.GetPerson(applicant.avatar), name, applicant.jobId, note, numbers, action, mark);
    }

    /// <summary>Warns before the last place goes to somebody whose job is not the missing one.</summary>
    void HireOrAsk(Staff applicant)
    {
        if (!Market.BlocksMissingJob(applicant))
        {
            Hire(applicant);
            return;
        }
        var stillMissing = game.DataManager.Studio.MissingJobs.Where(job => job != applicant.jobId);
        var missing = string.Join(game.Text(SharedTxt.ListSeparator), stillMissing.Select(job => game.StudioText(job)));
        new ConfirmDialog(
            new Portrait(Wardrobe.Shared.GetPerson(applicant.avatar), PortraitSize), game.DataManager.Staff.getStaffName(applicant.id),
            string.Format(game.Text(Txt.NoPlaceLeft), missing), null,
            new Button(game.Text(Txt.Hire)) { Kind = ButtonKind.Danger, Pressed = () => Hire(applicant) },
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary }).Open(game);
    }

    void Hire(Staff applicant)
    {
        Market.GetStaff(applicant);
        game.Sound.Play(Sfx.TaskDone);
        Refresh();
    }

    internal static class Txt
    {
        public const int Hire = 766121;
        public const int Hired = 769109;
        public const int Title = 766122;
        public const int PayIsMonthly = 766123;
        public const int Needed = 766127;
        public const int Numbers = 766200;
        public const int NoPlaceLeft = 766201;
        public const int Places = 769704;
    }
}
