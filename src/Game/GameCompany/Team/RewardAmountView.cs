namespace LanternStreet.Game.GameCompany.Team;

/// <summary>Asks how often an employee gets a raise or a bonus at once, and shows what that costs.</summary>
sealed class RewardAmountView : Column
{
    readonly GameStage game;
    readonly GameCompanyStaff staff;
    readonly StaffReward reward;
    readonly Button confirm;
    readonly Label terms = new("", TextStyle.Body);

    /// <summary>The number that the player has chosen.</summary>
    public int Times { get; private set; }

    /// <param name="game">The stage.</param>
    /// <param name="staff">The employee.</param>
    /// <param name="reward">The raise or the bonus.</param>
    /// <param name="confirm">The button that gives it. It shows the price of a bonus.</param>
    public RewardAmountView(GameStage game, GameCompanyStaff staff, StaffReward reward, Button confirm) : base(Gap.Inner)
    {
        this.game = game;
        this.staff = staff;
        this.reward = reward;
        this.confirm = confirm;
        var suggested = reward.IsRaise ? PersonnelRules.RaisesUntilContent(staff, reward) : 1;
        Add(new AmountField(suggested, 1, PersonnelRules.MostTimesOf(reward, staff)) { Name = "staff.times", Changed = Show });
        Add(terms.Centered());
        Show(suggested);
    }

    void Show(int times)
    {
        Times = times;
        if (reward.IsRaise)
        {
            var salary = PersonnelRules.SalaryAfter(staff, reward, times);
            terms.Text = string.Format(game.Text(Txt.Raise), staff.salary, salary, PersonnelRules.ExpectedSalaryOf(staff), times);
            return;
        }
        var cost = reward.CostFor(staff) * times;
        terms.Text = StaffRewards.AddWarning(game, string.Format(game.Text(Txt.Bonus), times), cost);
        confirm.Price = $"{cost:N0}";

        // A better mood would be gone before anybody works again.
        if (game.DataManager.Studio.Visit.IsOver) terms.Color = Theme.Bad;
    }

    static class Txt
    {
        public const int Raise = 766144;
        public const int Bonus = 769706;
    }
}
