using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Events;

/// <summary>Says beside the answers of an event what they cost or mean.</summary>
sealed class AnswerNotes(GameStage game)
{
    const float PhonePictureSize = 96;
    const float ColleagueSize = 64;

    /// <summary>The most important note on the answers, or null.</summary>
    public Column? Of(AnswerPrompt prompt) =>
        (prompt.CostsSalaries ? NoteOf(game.Text(Txt.CostsSalaries)) : null)
        ?? WarningOfDues(prompt.FundsForNextOffice)
        ?? WarningOfAbsence(prompt.DaysAway)
        ?? NoteOfNextOffice(prompt.FundsForNextOffice)
        ?? NoteOfSale(prompt.ShareForSale)
        ?? NoteOfLostPay(prompt.Hours)
        ?? CardOfColleagues(prompt.NewStaff)
        ?? (prompt.ClipAnswer == null ? null : PhoneCard());

    /// <summary>
    /// Warns of the cheapest answer after which the game company could not pay what is due soon, or returns null. A dearer one leaves less.
    /// A warning about a larger office also says when the next one is offered.
    /// </summary>
    Column? WarningOfDues(long? fundsForNextOffice)
    {
        var costs = game.DataManager.Events.CompanyCosts.Order();
        var warnings = costs.Select(cost => DuesCheck.WarningOf(game, cost, movesOffice: fundsForNextOffice != null));
        return warnings.OfType<string>().FirstOrDefault() is { } warning
            ? NoteOf(string.Join('\n', new[] { warning, DescribeNextOffice(fundsForNextOffice) }.OfType<string>()))
            : null;
    }

    /// <summary>Says what the player would lose at home, or returns null.</summary>
    Column? WarningOfAbsence(int days)
    {
        var losses = AbsenceLosses.LabelsOf(game, days).ToList();
        return losses.Count == 0 ? null : new Column(Gap.Tiny).WithChildren(losses).WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    Column? NoteOfNextOffice(long? funds) => DescribeNextOffice(funds) is { } text ? NoteOf(text) : null;

    /// <summary>
    /// Says that a studio pays the rent of a larger office at once, and when one is offered again if this one is declined. Returns null for
    /// other answers.
    /// </summary>
    string? DescribeNextOffice(long? funds)
    {
        if (funds == null) return null;
        var isAnotherWaiting = game.DataManager.CompanyEventQueue.IsOfficeOfferWaiting;
        var textId = isAnotherWaiting ? Txt.OfficeOfferedAgain : funds > 0 ? Txt.NextOffice : Txt.LastOffice;
        var nextOffer = string.Format(game.Text(textId), $"{funds:#,0}");
        return game.DataManager.Studio.IsOpen ? $"{game.Text(Txt.RentDueNow)}\n{nextOffer}" : nextOffer;
    }

    /// <summary>Says what part of each year's profit or loss is the owner's if a share is sold, or returns null.</summary>
    Column? NoteOfSale(int share)
    {
        if (share == 0) return null;
        var meeting = game.DataManager.AnnualMeeting;
        var (now, later) = ($"{meeting.OwnerPercent:0.#}", $"{meeting.OwnerPercentAfter(share):0.#}");
        return NoteOf(string.Format(game.Text(Txt.OwnersPart), now, later));
    }

    /// <summary>Says what pay an answer costs because it takes time from the shift, or returns null.</summary>
    Column? NoteOfLostPay(int hours) =>
        game.DataManager.Work.PayLostIn(hours).IsNone ? null : new Column { DurationText.FreeTimeRow(game, hours) };

    /// <summary>What each new colleague can do and costs, and that they stay, or null if the answers bring nobody.</summary>
    Column? CardOfColleagues(IReadOnlyList<Staff> colleagues)
    {
        if (colleagues.Count == 0) return null;
        var freeDesks = game.PlayerData.gameCompanyBase.stationList.Count;

        // Nobody would come then.
        if (freeDesks == 0) return NoteOf(game.Text(Txt.OfficeFull));
        var card = new Column(Gap.Inner).WithChildren(colleagues.Select(RowOf));
        card.Add(new Row(Gap.Tight)
        {
            freeDesks == 1 ? new Chip(game.Text(Txt.LastDesk), Theme.Bad, "chair") : null,
            new Chip(game.Text(Txt.CannotBeDismissed), Theme.Bad, "lock"),
        });
        return card.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

        Row RowOf(Staff colleague)
        {
            var job = StaffJobStyle.Of(colleague.jobId);
            var salary = game.DataManager.Staff.GetAskedSalary(colleague.id);
            return new Row(Gap.Tight)
            {
                new Portrait(Wardrobe.Shared.GetPerson(colleague.avatar), ColleagueSize),
                new Label(game.DataManager.Staff.getStaffName(colleague.id), TextStyle.Body.Strong).Grow(),
                new Chip(game.StudioText(colleague.jobId), job.Color, job.Icon),
                new Chip($"{game.StudioText(StaffGameCommonTxt.Ability)} +{colleague.ability}", Theme.Good, "brain"),
                new Chip($"{game.StudioText(StaffGameCommonTxt.Salary)} −{salary:N0}", Theme.Bad, CompanyStyle.FundsIcon),
            };
        }
    }

    static Column NoteOf(string text) =>
        new Column { new Label(text, TextStyle.Body) }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    /// <summary>Shows the phone that can be had at the stall, and what it costs a day.</summary>
    Column PhoneCard()
    {
        var phone = game.GameData.AllGoods.Find(GoodsId.BrickPhone)!;
        var purpose = string.Format(game.Text(Txt.PhonePurpose), LivingCostRules.PhoneCost);
        var words = new Column
        {
            new Label(game.DataManager.GetPropName(phone.shopId), TextStyle.Body.Strong),
            new Label(purpose, TextStyle.Body),
        };
        var card = new Column { new Row(Gap.Block) { new ItemPicture(phone, PhonePictureSize), words.Grow() } };
        return card.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
    }

    static class Txt
    {
        public const int CostsSalaries = 759701;
        public const int RentDueNow = 760955;
        public const int NextOffice = 764107;
        public const int LastOffice = 764108;
        public const int OfficeOfferedAgain = 764111;
        public const int PhonePurpose = 759740;

        /// <summary>{0} is the owner's part now, {1} the one after the sale, both in percent.</summary>
        public const int OwnersPart = 760593;
        public const int OfficeFull = 15222;
        public const int LastDesk = 769853;
        public const int CannotBeDismissed = 769854;
    }
}
