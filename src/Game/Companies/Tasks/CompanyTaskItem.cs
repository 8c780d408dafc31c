using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Tasks;

/// <summary>A task of the company: what to do, how far it is, and its reward.</summary>
sealed class CompanyTaskItem : Card
{
    const float IconSize = 72;
    const float ActionWidth = 270;
    const float ProgressWidth = 240;

    static readonly SKColor[] Colours =
        [Colors.Rgb(0xf08a5d), Colors.Rgb(0x5aa9e6), Colors.Rgb(0xa78bfa), Colors.Rgb(0x43b89a), Colors.Rgb(0xe0688e)];

    /// <summary>Called when the player claims the reward.</summary>
    public required Action ClaimPressed { get; init; }

    public CompanyTaskItem(GameStage game, MyCompanyTask task)
    {
        var rules = game.DataManager.CompanyTasks;
        var row = rules.RowOf(task);
        var isClaimed = task.status == CompanyTaskStatus.Claimed;
        var canClaim = rules.CanClaim(task);
        Add(new Row(Gap.Block)
        {
            new IconTile(isClaimed ? "check" : IconOf(row), IconSize, isClaimed ? Theme.Good : Colours[row.id % Colours.Length]),
            new Column(Gap.Tiny)
            {
                new Label(game.Text(row.nameID), TextStyle.Lead),
                new Label(game.Text(row.desID), TextStyle.Note, Theme.Soft),
                // A goal that was met stays so, also if the company has fallen behind it since.
                isClaimed || canClaim ? null
                    : rules.IsMissed(task) ? new Label(game.Text(Txt.IsMissed), TextStyle.Note.Strong, Theme.Soft)
                    : ProgressRow(game, row, rules.ProgressOf(task)),
            }.Grow(),
            new Column(Gap.Tight)
            {
                canClaim
                    ? new Button(game.Text(Txt.Claim)) { Name = $"task.{task.id}", Kind = ButtonKind.Good, Pressed = () => ClaimPressed!() }
                    : null,
                row.awardID == 0 ? null : new Label(game.Text(row.awardID), TextStyle.Note.Strong, Theme.Price).Centered(),
            }.FixedWidth(ActionWidth),
        });
    }

    static string IconOf(CompanyTask row) => row.Goal switch
    {
        CompanyGoal.Funds => "bank",
        CompanyGoal.Score => "star",
        CompanyGoal.GamesMade => "pad",
        CompanyGoal.CompanyType => "flag",
        _ => "case",
    };

    static Row? ProgressRow(GameStage game, CompanyTask row, (long Current, long Goal)? progress)
    {
        if (progress is not var (current, goal)) return null;

        // A larger office counts funds until it is offered.
        var isAboutFunds = row.Goal is CompanyGoal.ShopOffice or CompanyGoal.StudioOffice && goal != row.conditionPara;
        var text = string.Format(
            isAboutFunds ? game.Text(Txt.Funds) : "{0}/{1}",
            WalletView.FormatMoney(game, Math.Min(current, goal)), WalletView.FormatMoney(game, goal));
        return new Row(Gap.Inner)
        {
            new Meter((float)Math.Min(current, goal) / goal, Theme.BrightGood).FixedWidth(ProgressWidth),
            new Label(text, TextStyle.Note.Strong),
        };
    }

    static class Txt
    {
        public const int Claim = 11499;
        public const int IsMissed = 760588;
        public const int Funds = 760589;
    }
}
