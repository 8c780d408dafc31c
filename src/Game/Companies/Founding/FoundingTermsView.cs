namespace LanternStreet.Game.Companies.Founding;

/// <summary>Who pays what for a new company, the player's share, and the funds with which it opens.</summary>
sealed class FoundingTermsView : Column
{
    public FoundingTermsView(GameStage game, int companyType) : base(Gap.Block)
    {
        var rules = game.DataManager.Founding;
        var capital = FoundingRules.CapitalFor(companyType);
        var rent = FoundingRules.RentFor(companyType);
        var pledges = game.DataManager.getCompanyInvestByNpc();
        var ownPayment = rules.OwnPaymentFor(companyType);

        var payment = new Ledger { { game.Text(Txt.Capital), $"{capital:#,0}" } };
        if (pledges > 0) payment.Add(game.Text(Txt.Pledges), $"−{pledges:#,0}", Theme.Good);
        payment.WithTotal(game.Text(ownPayment >= 0 ? Txt.YouPay : Txt.YouGetBack), $"{Math.Abs(ownPayment):#,0}");
        payment.Add(game.Text(Txt.YourShare), $"{rules.OwnShare}%", Theme.Info);
        Add(new Card { payment });

        var funds = new Ledger
        {
            { game.Text(Txt.Capital), $"{capital:#,0}" },
            { game.Text(FoundingRules.IsRentYearly(companyType) ? Txt.FirstRent : Txt.Rent), $"−{rent:#,0}", Theme.Bad },
        };
        Add(new Card { funds.WithTotal(game.Text(Txt.OpeningFunds), $"{capital - rent:#,0}") });
    }

    static class Txt
    {
        public const int Capital = 760509;
        public const int Pledges = 760510;
        public const int YouPay = 760511;
        public const int YouGetBack = 760512;
        public const int YourShare = 760513;
        public const int FirstRent = 760514;
        public const int OpeningFunds = 760515;
        public const int Rent = 764904;
    }
}
