using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>Offers a raise or a bonus with what it costs and brings, and gives it after a question.</summary>
static class StaffRewards
{
    const float PortraitSize = 110;
    const double ThanksSeconds = 3;

    /// <param name="given">Called when the player has given the reward.</param>
    public static StaffActionRow CreateRow(GameStage game, GameCompanyStaff staff, StaffReward reward, Action given)
    {
        var refusal = PersonnelRules.RefusalOf(staff, reward);
        var helps = PersonnelRules.Helps(staff, reward);
        var button = new Button(ActionOf(game, reward), small: true)
        {
            Name = reward.IsRaise ? "staff.raise" : "staff.bonus",
            Kind = refusal != null ? ButtonKind.Locked : helps ? ButtonKind.Good : ButtonKind.Secondary,
            Price = reward.IsRaise ? null : $"{reward.CostFor(staff):N0}",
            Pressed = () => CreateQuestion(game, staff, reward, given).Open(game),
        };
        var icon = reward.IsRaise ? "rise" : "gift";
        IEnumerable<Element> effects = refusal == null
            ? CreateEffects(game, staff, reward)
            : [new Label(game.Text(refusal), TextStyle.Note, Theme.Soft).Grow()];
        return new StaffActionRow(icon, helps ? Theme.Good : Theme.Soft, TitleOf(game, reward), effects, button);
    }

    /// <summary>Adds to a question that the company would close, if its funds do not cover the cost.</summary>
    public static string AddWarning(GameStage game, string question, long cost) =>
        game.DataManager.StudioAccount.CanPay(cost) ? question : $"{question}\n{game.Text(Txt.Bankruptcy)}";

    /// <summary>A name that tells the rewards at the desk from those in the staff list.</summary>
    static string TitleOf(GameStage game, StaffReward reward) => reward switch
    {
        { IsRaise: true } => string.Format(game.Text(Txt.RaiseTitle), reward.RaisePercent),
        { Salaries: > 0 } => string.Format(game.Text(Txt.SalariesTitle), reward.Salaries),
        _ => game.Text(Txt.SmallBonusTitle),
    };

    static string ActionOf(GameStage game, StaffReward reward) => game.Text(reward.IsRaise ? Txt.Raise : Txt.Bonus);

    static IEnumerable<Chip> CreateEffects(GameStage game, GameCompanyStaff staff, StaffReward reward)
    {
        if (reward.IsRaise)
            yield return new Chip($"{game.StudioText(StaffGameCommonTxt.Salary)} +{reward.RaiseFor(staff):N0}", Theme.Price, CompanyStyle.FundsIcon);
        if (!PersonnelRules.Helps(staff, reward))
        {
            yield return new Chip(game.Text(Txt.BringsNothing), Theme.Bad, "warn");
            yield break;
        }
        var loyalty = PersonnelRules.LoyaltyFrom(reward, staff);
        if (loyalty.Max > 0) yield return new Chip(Gain(StaffGameCommonTxt.Loyalty, loyalty), Theme.Good, "heart");
        else if (staff.loyalty == StaffRules.MaxLoyalty) yield return new Chip(game.Text(Txt.FullLoyalty), Theme.Soft, "heart");
        var mood = PersonnelRules.MoodFrom(reward, staff);
        if (mood.Max == 0) yield break;
        // A bonus is paid for the mood, and a raise mostly for the seasons to come.
        var better = Gain(StaffGameCommonTxt.Mood, mood);
        yield return new Chip(reward.IsRaise ? better : string.Format(game.Text(Txt.ThisVisit), better), Theme.Good, "smile");

        string Gain(int caption, (int Min, int Max) range) =>
            game.StudioText(caption) + (range.Min == range.Max ? $" +{range.Min}" : $" +{range.Min}–{range.Max}");
    }

    /// <summary>Asks how much to give, and gives it.</summary>
    public static ConfirmDialog CreateQuestion(GameStage game, GameCompanyStaff staff, StaffReward reward, Action given)
    {
        var confirm = new Button(ActionOf(game, reward)) { Name = "staff.confirm" };
        var amount = new RewardAmountView(game, staff, reward, confirm);
        confirm.Pressed = Give;
        return new ConfirmDialog(
            new Portrait(game.PersonOf(staff), PortraitSize), game.DataManager.Staff.getStaffName(staff.Id), TitleOf(game, reward), amount,
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary }, confirm);

        void Give()
        {
            game.DataManager.Personnel.Give(staff, reward, amount.Times);
            game.Sound.Play(Sfx.Cash);
            game.GlobalTip.showTips(game.TextInTurn(Txt.Thanks.Ids), ThanksSeconds);
            given();
        }
    }

    static class Txt
    {
        public const int RaiseTitle = 766167;
        public const int SmallBonusTitle = 766168;
        public const int SalariesTitle = 766169;
        public const int Bonus = 766140;
        public const int Raise = 766141;
        public const int Bankruptcy = 766146;
        public const int FullLoyalty = 769740;
        public const int BringsNothing = 769749;

        /// <summary>{0} is the gain of mood. Moods are drawn anew at the next visit.</summary>
        public const int ThisVisit = 769752;

        public static readonly TextRange Thanks = new(766153, 5);
    }
}
