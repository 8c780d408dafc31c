using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>A short talk at an employee's desk: how they are, and what the boss can do at once.</summary>
public sealed class StaffDeskPanel : Sheet
{
    const float PanelWidth = 1080;
    const float PortraitSize = 120;

    readonly GameStage game;
    readonly GameCompanyStaff staff;

    public StaffDeskPanel(GameStage game, GameCompanyStaff staff)
    {
        this.game = game;
        this.staff = staff;
        FixedWidth = PanelWidth;
        KeepsTop = true;
        BackdropDimming = .4f;
        AddSection(Body);
        Refresh();
    }

    void Refresh()
    {
        Clear();
        var life = game.DataManager;
        Add(new Row(Gap.Edge)
        {
            new Portrait(game.PersonOf(staff), PortraitSize, StaffJobStyle.Of(staff.jobId).CreateMark(44)),
            new Column(Gap.Inner)
            {
                new Row(Gap.Tight)
                {
                    new Label(life.Staff.getStaffName(staff.Id), TextStyle.Title).Grow(),
                    AsCloseButton(new IconButton("close")),
                },
                new Grid(2, Gap.Edge)
                {
                    Bar(StaffGameCommonTxt.Health, "pulse", Theme.BrightGood, staff.hp, StaffRules.MaxHp),
                    Bar(StaffGameCommonTxt.Mood, "smile", Theme.Gold, staff.mp, StaffRules.MaxMp),
                },
            }.Grow(),
        });
        Add(DrinkRow());
        foreach (var reward in StaffReward.All.Where(reward => PersonnelRules.Helps(staff, reward)))
            Add(StaffRewards.CreateRow(game, staff, reward, Refresh));
        Add(new Row(Gap.Block)
        {
            new Button(game.StudioText(GameCommonTxt.File))
            {
                Name = "staff.file",
                Kind = ButtonKind.Secondary,
                Icon = "user",
                Pressed = () => GoTo(new StaffManagePanel(game, staff)),
            },
            new Button(game.Text(Txt.Train))
            {
                Name = "staff.courses",
                Kind = ButtonKind.Secondary,
                Icon = "book",
                Pressed = () => GoTo(StaffManagePanel.WithCourses(game, staff)),
            },
        }.AlignSelf(Alignment.Center));
    }

    StatBar Bar(int caption, string icon, SKColor color, int value, int max) =>
        new(game.StudioText(caption), icon, color, (float)value / max, $"{value:#,0}/{max:#,0}");

    StaffActionRow DrinkRow()
    {
        var life = game.DataManager;
        var refusal = life.Personnel.RefusalOfDrink(staff);
        Element effect = refusal == null
            ? new Chip($"{game.StudioText(StaffGameCommonTxt.Health)} +{PersonnelRules.HealthFromDrink(staff)}", Theme.Good, "pulse")
            : new Label(game.Text(refusal), TextStyle.Note, Theme.Soft).Grow();
        var button = new Button(string.Format(game.Text(Txt.GiveDrink), life.Fridge.GetPropAmount()), small: true)
        {
            Name = "staff.drink",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            IsCostly = true,
            Pressed = GiveDrink,
        };
        return new StaffActionRow("soda", Theme.Info, life.GetPropName(GoodsId.EnergyDrink), [effect], button);
    }

    void GiveDrink()
    {
        game.DataManager.Personnel.GiveDrink(staff);
        game.Sound.Play(Sfx.Pop);
        Refresh();
        game.OfferAgain(Find("staff.drink"));
    }

    void GoTo(StaffManagePanel panel)
    {
        Close();
        panel.Open(game);
    }

    static class Txt
    {
        public const int Train = 766143;
        public const int GiveDrink = 766158;
    }

    static class GameCommonTxt
    {
        public const int File = 43281;
    }
}
