using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>A raise or a bonus for an employee, with what it costs and brings. It is given after a question.</summary>
sealed class StaffRewardRow : StaffActionRow
{
    const float PortraitSize = 110;
    const double ThanksSeconds = 3;

    readonly GameStage game;
    readonly GameCompanyStaff staff;
    readonly StaffReward reward;

    /// <summary>Called when the player has given it.</summary>
    public Action? Given { get; init; }

    public StaffRewardRow(GameStage game, GameCompanyStaff staff, StaffReward reward)
        : base(reward.IsRaise ? "rise" : "gift", Theme.Good, TitleOf(game, reward), CreateEffects(game, staff, reward), CreateButton(game, staff, reward, out var button))
    {
        this.game = game;
        this.staff = staff;
        this.reward = reward;
        button.Pressed = Ask;
    }

    /// <summary>Adds to a question that the company would close, if its funds do not cover the cost.</summary>
    public static string AddWarning(GameStage game, string question, int cost) =>
        game.DataManager.StudioAccount.CanPay(cost) ? question : $"{question}\n{game.Text(Txt.Bankruptcy)}";

    static string TitleOf(GameStage game, StaffReward reward) => game.Text(reward.IsRaise ? Txt.Raise : Txt.Bonus);

    static Button CreateButton(GameStage game, GameCompanyStaff staff, StaffReward reward, out Button button) =>
        button = new Button(TitleOf(game, reward), small: true)
        {
            Name = reward.IsRaise ? "staff.raise" : "staff.bonus",
            Kind = ButtonKind.Good,
            Price = reward.IsRaise ? null : $"{reward.CostFor(staff):N0}",
        };

    static IEnumerable<Chip> CreateEffects(GameStage game, GameCompanyStaff staff, StaffReward reward)
    {
        if (reward.IsRaise)
            yield return new Chip($"{game.StudioText(GameCommonTxt.Salary)} +{reward.RaiseFor(staff):N0}", Theme.Price, "coin");
        if (staff.rank != StaffRules.StarRank) yield return new Chip(Gain(GameCommonTxt.Loyalty, reward.Loyalty), Theme.Good, "heart");
        if (reward.Mood.Max > 0) yield return new Chip(Gain(GameCommonTxt.Mood, reward.Mood), Theme.Good, "smile");

        string Gain(int caption, (int Min, int Max) range) =>
            game.StudioText(caption) + (range.Min == range.Max ? $" +{range.Min}" : $" +{range.Min}–{range.Max}");
    }

    void Ask()
    {
        var name = game.DataManager.Staff.getStaffName(staff.Id);
        var cost = reward.CostFor(staff);
        var question = reward.IsRaise
            ? string.Format(game.Text(Txt.ConfirmRaise), name, staff.salary, staff.salary + reward.RaiseFor(staff))
            : game.StudioText(GameCommonTxt.ConfirmBonus);
        new ConfirmDialog(
            new Portrait(game.PersonOf(staff), PortraitSize), name, AddWarning(game, question, cost), null,
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(TitleOf(game, reward))
            {
                Name = "staff.confirm",
                Price = cost > 0 ? $"{cost:N0}" : null,
                Pressed = Give,
            }).Open(game);
    }

    void Give()
    {
        game.DataManager.Personnel.Give(staff, reward);
        game.Sound.Play(Sfx.Cash);
        game.GlobalTip.showTips(game.Text(Txt.Thanks[game.Random.Next(Txt.Thanks.Count)]), ThanksSeconds);
        Given?.Invoke();
    }

    static class Txt
    {
        public const int Bonus = 766140;
        public const int Raise = 766141;
        public const int ConfirmRaise = 766144;
        public const int Bankruptcy = 766146;
        public static readonly TextRange Thanks = new(766153, 5);
    }

    static class GameCommonTxt
    {
        public const int Loyalty = 43028;
        public const int Salary = 43029;
        public const int Mood = 43089;
        public const int ConfirmBonus = 50011;
    }
}
