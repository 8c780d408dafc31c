using LanternStreet.Engine.Interface;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The Hundred Trades Market: seven stalls that hire. In front stand those who take beginners, behind them those who ask for a
/// certificate first. Uncle Bai guards the door and sees a talent in everyone, wrongly.
/// </summary>
public sealed class TalentMarketPanel : VenuePanel
{
    const int Building = 2, Bai = 41;
    const int FindWork = 8, Leave = 9, SeeMap = 10; // PlayerData.gameStatus
    const int FirstTalent = 68960, Talents = 5, ToldYou = 68965, NotYet = 16001;

    const float MarkSize = 40;

    static readonly int[] Back = [2, 5, 7, 8], Front = [1, 4, 6];

    bool hadWork;

    public TalentMarketPanel(GameStage game) : base(game, Building, Bai) => hadWork = game.PlayerData.isEmployee;

    protected override void Entered()
    {
        base.Entered();
        After(.6f, () => Say(Game.Text(FirstTalent + Game.Dice.Next(Talents))));
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Grid(Back.Length, Gap.Block).Holding(Back.Select(line => StallOf(line, isNear: false)));
        yield return new Grid(Front.Length, Gap.Wide).Holding(Front.Select(line => StallOf(line, isNear: true)));
    }

    Stall StallOf(int line, bool isNear)
    {
        var employer = Employer.All.First(employer => employer.Line == line);
        var job = employer.Rungs(Game.GameData).First();
        var works = Game.PlayerData is { isEmployee: true } life && life.job!.jobType == line;
        var refusal = Game.DataManager.RefusalOf(job);
        return new Stall(Game, employer, isNear, refusal == NotYet ? Game.Text(68973) : null,
            works ? new Tile("user", MarkSize, Role.Gold, round: true)
            : refusal == 0 ? new Tile("check", MarkSize, Role.Good, round: true) : null)
        {
            Name = Game.PlayerData.gameStatus == FindWork && refusal == 0 ? "market.job" : null,
            Tip = works ? Game.Text(68972) : refusal == 0 ? Game.Text(68977) : null,
            Pressed = () => new JobInfoPanel(Game, employer) { Closed = ComeBack }.Open(Game),
        };
    }

    void ComeBack()
    {
        Refresh();
        if (!hadWork && Game.PlayerData.isEmployee) Say(Game.Text(ToldYou));
        hadWork = Game.PlayerData.isEmployee;
    }

    /// <summary>Whoever has found work on the first day is shown the street next.</summary>
    public override void Close()
    {
        if (Game.PlayerData.gameStatus == Leave) Game.PlayerData.gameStatus = SeeMap;
        base.Close();
    }
}
