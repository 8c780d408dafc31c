using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>A kind of company to choose: its first office, what it does, and whether the player can found it.</summary>
sealed class CompanyTypeCard : Card
{
    const float PictureWidth = 404;
    const float PictureHeight = 180;

    public CompanyTypeCard(GameStage game, int companyType) : base(gap: Gap.Tight)
    {
        var style = CompanyStyle.Of(companyType);
        var missing = game.DataManager.Founding.MissingFor(companyType);
        var status = missing == 0 ? game.Text(Txt.Ready) : string.Format(game.Text(Txt.Missing), missing);
        Add(RoomPicture.Create(game, style.Art, PictureWidth, PictureHeight));
        Add(new Label(game.DataManager.GetMyCompanyTypeName(companyType), TextStyle.Head));
        Add(new Label(game.Text(style.ScopeTextId), TextStyle.Body, Theme.Soft));
        Add(new Chip(status, missing == 0 ? Theme.Good : Theme.Bad, missing == 0 ? "check" : "close").AlignSelf(Alignment.Start));
    }

    static class Txt
    {
        public const int Missing = 760507;
        public const int Ready = 760508;
    }
}
