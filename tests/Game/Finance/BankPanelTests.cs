using LanternStreet.Game.Finance.Bank;

namespace LanternStreet.Tests.Finance;

public class BankPanelTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void Cash_is_deposited_and_withdrawn()
    {
        OpenBank(money: 3_260);

        game.Press("bank.save"); // the page proposes half of the cash
        Assert.Equal((1_660, 1_600), (game.PlayerData.money, game.PlayerData.bankAccount));

        game.Press("bank.take");
        Assert.Equal((3_260, 0), (game.PlayerData.money, game.PlayerData.bankAccount));
        Assert.Equal(11, game.PlayerData.hour);
    }

    [Fact]
    public void A_loan_is_taken_and_its_first_instalment_paid()
    {
        game.PlayerData.isEmployee = true;
        game.PlayerData.job = game.GameData.AllJobs[0] with { money = 150 };
        OpenBank(money: 500);

        game.Press("bank.borrow");
        game.Press("bank.repay");

        var instalment = LoanTurn.All[0].EachTurn(1_500);
        Assert.Equal((2_000 - instalment, 3), (game.PlayerData.money, game.PlayerData.bankLoanTurn));
        Assert.Null(game.Root.Find("bank.repay"));
    }

    [Fact]
    public void Whoever_is_inside_is_served_after_closing_time()
    {
        OpenBank(money: 2_000, hour: 18);
        game.Press("bank.save");
        game.Press("bank.take");
        Assert.Equal((20, 2_000, 0), (game.PlayerData.hour, game.PlayerData.money, game.PlayerData.bankAccount));
    }

    [Fact]
    public void The_counter_names_lost_pay_until_the_shift_is_over()
    {
        game.PlayerData.isEmployee = true;
        game.PlayerData.job = game.GameData.AllJobs[0];
        OpenBank(money: 2_000, hour: game.PlayerData.job.EndWorkHour - 1);
        var lostPay = game.DataManager.Work.PayLostIn(BankRules.HoursAtCounter);
        Assert.Equal(3, Warnings().Count()); // for savings, a loan and a chat with the boss

        game.Press("bank.save");
        Assert.Empty(Warnings());

        IEnumerable<string> Warnings() => game.Front().Texts().Where(text => text.EndsWith($"{lostPay.Won:#,0}"));
    }

    [Theory]
    [InlineData(JobLine.Bank, 16)] // the chat ends with the shift
    [InlineData(JobLine.Cinema, 11)] // after the chat, an hour at the counter cuts into the shift
    public void The_counter_follows_the_clock_after_a_chat(int line, int hour)
    {
        const int LikedTopic = 2;
        game.PlayerData.isEmployee = true;
        game.PlayerData.job = game.GameData.AllJobs.Last(job => job.jobType == line);
        var banker = game.DataManager.GetNpcById(ContactId.Banker)!;
        (banker.sayHello, banker.close) = (true, 9999);
        OpenBank(money: 2_000, hour);
        game.Advance(4);
        game.Press("host.Chat", thenWait: 3);
        game.Press($"chat.topic.{LikedTopic}", thenWait: 3);
        for (var i = 0; i < 30 && game.Front() is not BankPanel; i++) game.PressKey(Key.Enter);
        game.Advance(1);

        var lostPay = game.DataManager.Work.PayLostIn(BankRules.HoursAtCounter);
        var savingsPage = game.Get("bank.save").Parent!.Parent!;
        Assert.Equal(!lostPay.IsNone, savingsPage.Texts().Any(text => text.Contains("少拿工资")));
    }

    void OpenBank(long money, int hour = 9)
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = money;
        game.PlayerData.hour = hour;
        new BankPanel(game).Open();
        game.Advance(1);
    }
}
