using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Tasks;

/// <summary>The goals of the player's company. The reward of each that is met can be claimed for the funds.</summary>
public sealed class CompanyTaskPanel : OfficeSheet
{
    const double TipSeconds = 2;

    static readonly SKColor HeaderColor = Colors.Rgb(0x43a08a);

    readonly Tabs tabs;

    public CompanyTaskPanel(GameStage game) : base(game, "list", HeaderColor, game.Text(Txt.Title))
    {
        tabs = new Tabs(game.Text(Txt.ToDo), game.Text(Txt.Done)) { Changed = _ => Refresh() };
    }

    bool ShowsClaimed => tabs.SelectedIndex == 1;

    /// <summary>The caption of a button that leads to the rewards, with the sum of those that can be claimed. Null without any.</summary>
    public static string? ClaimCaption(GameStage game)
    {
        var tasks = game.DataManager.CompanyTasks;
        if (tasks.ClaimableCount == 0) return null;
        return string.Format(game.Text(Txt.ClaimRewards), WalletView.FormatMoney(game, tasks.Tasks.Where(tasks.CanClaim).Sum(tasks.RewardOf)));
    }

    /// <summary>This button as an answer to a question, or none.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="closed">Called when the player comes back from the rewards.</param>
    public static Button[] ClaimButtons(GameStage game, Action? closed = null) => ClaimCaption(game) is { } caption
        ? [new Button(caption) { Name = "tasks.claim", Kind = ButtonKind.Good, Pressed = () => new CompanyTaskPanel(game) { Closed = closed }.Open(game) }]
        : [];

    protected override IEnumerable<Element?> Fill()
    {
        tabs.ShowCount(0, Life.CompanyTasks.ClaimableCount);
        var tasks = Life.CompanyTasks.Tasks
            .Where(task => task.status == CompanyTaskStatus.Claimed == ShowsClaimed)
            .OrderByDescending(Life.CompanyTasks.CanClaim)
            .ThenBy(Life.CompanyTasks.IsMissed)
            .ToList();
        yield return tabs;
        yield return new ScrollList<MyCompanyTask>(tasks, task => new CompanyTaskItem(Game, task) { ClaimPressed = () => Claim(task) })
        {
            EmptyText = Game.Text(ShowsClaimed ? Txt.NothingDone : Txt.AllDone),
        }.Grow();
    }

    void Claim(MyCompanyTask task)
    {
        if (!Life.CompanyTasks.Claim(task)) return;
        Game.Sound.Play(Sfx.Cash);
        Refresh();
        var row = Life.CompanyTasks.RowOf(task);
        if (row.diaIDs is [not 0, ..] pages) Tell(pages, then: () => ShowTip(row));
        else ShowTip(row);
    }

    void ShowTip(CompanyTask row)
    {
        if (row.awardID != 0) Game.GlobalTip.showTips(Game.Text(row.awardID), TipSeconds);
    }

    /// <summary>Shows the short story that belongs to a task, one page after the other.</summary>
    void Tell(IEnumerable<int> pages, Action then)
    {
        var remaining = new Queue<int>(pages);
        var talk = Game.Popups.Open(new SceneTalk());
        talk.NextRequested = ShowNext;
        ShowNext();

        void ShowNext()
        {
            if (remaining.TryDequeue(out var page))
            {
                talk.ShowNarration(Game.Text(page));
                return;
            }
            Game.Popups.Close(talk);
            then();
        }
    }

    public static class Txt
    {
        public const int ToDo = 11099;
        public const int Done = 11100;
        public const int Title = 760540;
        public const int AllDone = 760541;
        public const int NothingDone = 760542;
        public const int ClaimRewards = 770119;
    }
}
