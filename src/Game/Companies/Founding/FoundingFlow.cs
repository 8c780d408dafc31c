namespace LanternStreet.Game.Companies.Founding;

/// <summary>
/// Founding a company at the estate agent's: the form, the licence, the keys of the office, and the opening of a first game company.
/// The rules have finished when the form closes; the rest only shows it.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="agent">The agent's figure.</param>
/// <param name="talking">Called with true when the agent begins to speak, and with false at the end.</param>
sealed class FoundingFlow(GameStage game, PersonView agent, Action<bool> talking)
{
    public void Begin() => new FoundingPanel(game, ShowLicence) { Closed = EncourageToSave }.Open(game);

    /// <summary>Lets the agent say that a company is worth saving for, if the player leaves because the capital is missing.</summary>
    void EncourageToSave()
    {
        var refusal = game.DataManager.Founding.RefusalOfRegistration();
        if (refusal == FoundingRules.NotEnoughCapital) agent.Say(game.Text(refusal));
    }

    void ShowLicence(FoundedCompany company) =>
        new BusinessLicence(game, company) { Closed = () => HandOverKeys(company) }.Open(game);

    /// <summary>Lets the agent describe the office, whose rent is already paid.</summary>
    void HandOverKeys(FoundedCompany company)
    {
        if (!agent.OnStage) return;
        talking(true);
        var talk = game.Popups.Open(new SceneTalk(null, "", agent), darkness: 0);
        var pages = new Queue<int>(PagesFor(company).Ids);
        talk.NextRequested = ShowNext;
        ShowNext();

        void ShowNext()
        {
            if (!pages.TryDequeue(out var page))
            {
                game.Popups.Close(talk);
                if (company is { IsFirst: true, CompanyType: CompanyType.GameCompany }) ShowOpening(company);
                else talking(false);
                return;
            }
            talk.ShowOtherLine(agent.Figure.Person, game.DataManager.GetContactNameById(ContactId.EstateAgent), game.Text(page));
            if (pages.Count == 0) talk.ExtraInput = RentChips(company);
        }
    }

    /// <summary>Shows the opening in front of the office, whose story ends on the street.</summary>
    void ShowOpening(FoundedCompany company) => new RegisteredCompany(game, company.CompanyType)
    {
        Closed = () =>
        {
            talking(false);
            game.DarkPanel.showCompanyTip(Txt.Opening);
        },
    }.Open();

    static TextRange PagesFor(FoundedCompany company) => company switch
    {
        { CompanyType: CompanyType.OnlineShop } => Txt.ShopOffice,
        { IsFirst: true } => Txt.FirstStudioOffice,
        _ => Txt.NextStudioOffice,
    };

    Row RentChips(FoundedCompany company)
    {
        var name = game.Text(FoundingRules.IsRentYearly(company.CompanyType) ? Txt.FirstRent : Txt.Rent);
        return new Row(Gap.Tight)
        {
            new Chip($"{name} −{FoundingRules.RentFor(company.CompanyType):#,0}", Theme.Bad, "coin"),
            new Chip(game.Text(Txt.OpenOnWeekdays), Theme.Info, "key"),
        };
    }

    static class Txt
    {
        public const int Opening = 14010;
        public const int FirstRent = 760514;
        public const int OpenOnWeekdays = 760537;
        public const int Rent = 764904;
        public static readonly TextRange FirstStudioOffice = new(14014, 2);
        public static readonly TextRange ShopOffice = new(14021, 5);
        public static readonly TextRange NextStudioOffice = new(14033, 2);
    }
}
