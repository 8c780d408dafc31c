/*
 * Checks writing as a side job: sessions that turn a tile game into words, and manuscripts that
 * turn the words into money, fans and titles. A session started by `StartSession` changes clock,
 * energy and player only when `Settle` succeeds, and that works once. The words then wait in
 * `WritingNumber` until `HandIn` pays for them and sets them back to 0. The constructor gives the
 * player just enough reading hours and closeness for a commission, and tests change these on the
 * shared `life`.
 */
using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Tests.Core.Exam;
using LanternStreet.Tests.Core.MiniGames;

namespace LanternStreet.Tests.Core.Career;

public class WritingTests
{
    // Ten triples: 600 words an hour and 10 points for each cleared level.
    static readonly TileLayout[] Layouts = [TileGameTests.OpenLayout(tiles: 30)];

    /// <summary>
    /// The fixed seed and the stopped clock keep the games the same in each run.
    /// </summary>
    readonly DataManager life = DataManager.NewLife(ExamFixture.Tables, new SilentShell(), new StoppedClock(), new Random(1));

    public WritingTests()
    {
        life.senceNow = new Sence { id = PlaceId.Street };
        Player.SetDate(month: 1, day: 9);
        Player.energy = 100;
        Player.libraryHour = 10;
        Editor.Level = 1;
    }

    PlayerData Player => life.PlayerData;

    Npc Editor => life.GetNpcById(ContactId.Librarian)!;

    /// <summary>
    /// A unit takes two hours and 16 energy for two units must leave something over, so 17 is
    /// enough and 16 is not. Five units from 13:00 end at 23:00 and are allowed, but from 14:00
    /// they would reach midnight. At 22:00 not even one unit fits, which is refused for 0 units
    /// too.
    /// </summary>
    [Theory]
    [InlineData(13, 100, 5, 0)]
    [InlineData(14, 100, 5, WritingRules.Txt.TooLate)]
    [InlineData(21, 100, 1, 0)]
    [InlineData(22, 100, 0, WritingRules.Txt.TooLate)]
    [InlineData(9, 17, 2, 0)]
    [InlineData(9, 16, 2, SharedTxt.TooTired)]
    public void A_session_ends_before_midnight_and_leaves_some_energy(int hour, int energy, int units, int refusal)
    {
        Player.hour = hour;
        Player.energy = energy;

        Assert.Equal(TestLife.RefusalWith(refusal), life.Writing.RefusalOfSession(units));
        Assert.Equal(refusal == 0, life.Writing.StartSession(units, Layouts) != null);
    }

    /// <summary>
    /// Four units are eight hours: 8 × 600 = 4800 words, 17:00 on the clock and 8 × 4 = 32 energy.
    /// The kind decides which attributes grow, and without a kind none do.
    /// </summary>
    [Theory]
    [InlineData(NovelKind.None, 0, 0, 0)]
    [InlineData(NovelKind.Shop, 2, 0, 2)]
    [InlineData(NovelKind.Game, 0, 2, 2)]
    public void A_session_is_settled_once_by_the_kind_of_novel(int kind, int leader, int passion, int socialAndIq)
    {
        Player.WritingType = kind;
        // Attributes and points are read before the session, as settling changes them.
        var expected = Player.Attributes + new Attributes(leader, socialAndIq, 0, passion, socialAndIq);
        var points = Player.point;
        var session = Play(units: 4);

        Assert.True(session.Settle());
        Assert.False(session.Settle());

        Assert.Equal((4800, ManuscriptStatus.Written), (Player.WritingNumber, Player.WritingStatus));
        Assert.Equal((17, 68, points + 10, 600), (Player.hour, Player.energy, Player.point, Player.WritingBestScore));
        Assert.Equal(expected, Player.Attributes);
    }

    /// <summary>
    /// The first game clears two levels and sets the best score of 1200. The sixth clears one,
    /// which over two hours gives 1200 words and, doubled, 20 points. Of nine attempts to replay,
    /// five succeed.
    /// </summary>
    [Fact]
    public void Only_the_last_of_six_games_counts_and_doubled_points_stay_doubled()
    {
        var session = Play(units: 1);
        TileGameTests.ClearLevel(session.Game);
        session.DoublePoints();

        Assert.Equal(5, Enumerable.Range(0, 9).Count(_ => session.Replay()));
        TileGameTests.ClearLevel(session.Game);

        Assert.Equal((1200, 20, 1200), (session.Words, session.Points, Player.WritingBestScore));
    }

    [Fact]
    public void The_writing_task_of_a_job_counts_only_sessions_with_words()
    {
        life.Hiring.Employ(life.GameData.AllJobs.First(job => job.upTaskIds.Contains(TaskId.Promotion.WritingSessions)));
        var task = Player.job!.JobTaskStates.Single(state => state.id == TaskId.Promotion.WritingSessions);

        // Without a cleared level there are no words, so settling is refused and takes neither
        // time nor energy.
        Assert.False(life.Writing.StartSession(1, Layouts)!.Settle());
        Assert.Equal((0, 9, 100), (task.current, Player.hour, Player.energy));

        Play(units: 1).Settle();
        Assert.Equal(1, task.current);
    }

    /// <summary>
    /// The accepted row sits exactly on the limits, and each of the others breaks one condition.
    /// </summary>
    [Theory]
    [InlineData(0, 10, ManuscriptStatus.None, ManuscriptRules.Txt.EditorIsStranger)]
    [InlineData(1, 9, ManuscriptStatus.None, ManuscriptRules.Txt.ReadFirst)]
    [InlineData(1, 10, ManuscriptStatus.Written, ManuscriptRules.Txt.HasManuscript)]
    [InlineData(1, 10, ManuscriptStatus.None, 0)]
    public void A_commission_needs_a_heart_ten_hours_and_an_empty_desk(int hearts, int hours, int status, int refusal)
    {
        Editor.Level = hearts;
        Player.libraryHour = hours;
        Player.WritingStatus = status;

        Assert.Equal(TestLife.RefusalWith(refusal), life.Manuscripts.RefusalOfCommission());
        Assert.Equal(refusal == 0, life.Manuscripts.TakeCommission(NovelKind.Shop));
    }

    /// <summary>
    /// One heart and ten hours bring 10 coins and one fan for a thousand words. The highest title
    /// raises that to 30 fans, doubled for the kind of the own company: 10 × 30 × 2 = 600. In the
    /// last row, words times the fee of 2000 for a thousand make 100,000,000,000 before the
    /// division.
    /// </summary>
    [Theory]
    [InlineData(2000, 1, 10, NovelKind.Shop, 0, 20, 2)]
    [InlineData(2000, 1, 10, NovelKind.None, 0, 20, 0)]
    [InlineData(10_000, 6, 300, NovelKind.Game, CertificateId.LastWritingTitle, 6040, 600)] // the kind of the own company
    [InlineData(50_000_000, 6, 998, NovelKind.Shop, 0, 100_000_000, 50_000)] // the product exceeds 32 bits
    public void A_manuscript_is_paid_once(int words, int hearts, int hours, int kind, int title, long fee, int fans)
    {
        // Opened first, so that the fee can also be checked in the cash flow of the day.
        life.OpenCashFlow();
        life.GetCerById(title);
        Editor.Level = hearts;
        Player.money = 0;
        Player.credit = 50;
        Player.myCompanyType = CompanyType.GameCompany;
        Player.libraryHour = hours;
        Player.WritingType = kind;
        Player.WritingNumber = words;

        Assert.NotNull(life.Manuscripts.HandIn());
        Assert.Null(life.Manuscripts.HandIn());

        Assert.Equal((fee, fee), (Player.money, Player.dayCashFlow.write));
        Assert.Equal((54, 1, 0), (Player.credit, Player.writingSubmissions, Player.WritingNumber));
        // Fans are kept by kind, shop first and game second. A novel without a kind is paid but
        // wins no fans and is left out of `writingNums`.
        Assert.Equal([kind == NovelKind.Shop ? fans : 0, kind == NovelKind.Game ? fans : 0, 0], Player.writingFans);
        Assert.Equal(Player.writingFans, Player.writingFansHouse);
        Assert.Equal(kind == NovelKind.None ? 0 : words, Player.writingNums.Sum());
    }

    /// <summary>
    /// All three requirements must be met exactly or exceeded, and none of the lower titles is
    /// needed before. A refused claim leaves the one fan of a writer without a title.
    /// </summary>
    [Theory]
    [InlineData(300, 20, 4, true)]
    [InlineData(299, 20, 4, false)]
    [InlineData(300, 19, 4, false)]
    [InlineData(300, 20, 3, false)]
    public void The_highest_title_can_be_claimed_first(int hours, int submissions, int hearts, bool isGranted)
    {
        Player.libraryHour = hours;
        Player.writingSubmissions = submissions;
        Editor.Level = hearts;

        Assert.Equal(isGranted, life.Manuscripts.ClaimTitle(WriterTitle.All[^1]));
        Assert.Equal(isGranted ? 30 : 1, life.Manuscripts.FansPerThousandWords(NovelKind.Shop));
    }

    /// <summary>
    /// With 84 hours the player is beyond the requirements of the first title, so its fee rises
    /// from 28 to 54. The other titles still show the fee at their own requirements.
    /// </summary>
    [Fact]
    public void Each_title_names_the_fee_at_its_requirements_but_never_less_than_the_current_one()
    {
        Assert.Equal([28, 84, 204, 364], WriterTitle.All.Select(life.Manuscripts.FeeWithTitle));

        Player.libraryHour = 84;
        Assert.Equal([54, 84, 204, 364], WriterTitle.All.Select(life.Manuscripts.FeeWithTitle));
    }

    /// <summary>
    /// Clears one level and leaves settling to the caller. It expects a session that is not
    /// refused, so hour and energy must allow the units.
    /// </summary>
    WritingSession Play(int units)
    {
        var session = life.Writing.StartSession(units, Layouts)!;
        TileGameTests.ClearLevel(session.Game);
        return session;
    }
}
