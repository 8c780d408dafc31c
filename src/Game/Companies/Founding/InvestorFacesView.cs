using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>The friends who have promised capital, each with the share that it buys. Without any, it says how to ask.</summary>
sealed class InvestorFacesView : Flow
{
    const float FaceSize = 62;
    const float SmallFaceSize = 40;
    const int FacesPerRow = 7;

    public InvestorFacesView(GameStage game, int companyType) : base(Gap.Inner)
    {
        var friends = game.DataManager.Founding.Investors.ToList();
        var faceSize = friends.Count > FacesPerRow ? SmallFaceSize : FaceSize;
        foreach (var friend in friends)
        {
            Add(new Column(Gap.Tiny)
            {
                new Portrait(ContactAppearance.Of(friend.id), faceSize) { TooltipText = game.DataManager.GetContactNameById(friend.id) },
                new Label($"{game.DataManager.ContactBook.PledgedShareOf(friend)}%", TextStyle.Note.Strong, Theme.Info).Centered(),
            });
        }
        if (Children.Count > 0) return;
        var hint = companyType == CompanyType.OnlineShop
            ? string.Format(game.Text(Txt.FriendsPayPartOfShop), FoundingRules.CapitalFor(companyType))
            : HowToAskFriends(game);
        Add(new Label(hint, TextStyle.Note, Theme.Soft));
    }

    /// <summary>Says how to ask friends for capital, and names the button.</summary>
    public static string HowToAskFriends(GameStage game) =>
        string.Format(game.Text(Txt.FriendsCanInvest), game.DataManager.GetButtonName((int)ActionName.Fundraising));

    static class Txt
    {
        public const int FriendsCanInvest = 760538;
        public const int FriendsPayPartOfShop = 764300;
    }
}
