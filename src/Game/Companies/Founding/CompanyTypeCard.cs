using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>A kind of company to choose: its first office, what it is like to run, and whether the player can found it.</summary>
sealed class CompanyTypeCard : Card
{
    const float PictureWidth = 404;
    const float PictureHeight = 160;

    public CompanyTypeCard(GameStage game, int companyType) : base(gap: Gap.Tight)
    {
        var missing = game.DataManager.Founding.MissingFor(companyType);
        var status = missing == 0 ? game.Text(Txt.Ready) : string.Format(game.Text(Txt.Missing), missing);
        Add(RoomPicture.Create(game, CompanyStyle.Of(companyType).Art, PictureWidth, PictureHeight));
        Add(new Label(game.DataManager.GetMyCompanyTypeName(companyType), TextStyle.Head));
        Add(new Label(game.DataManager.DescribeCompanyType(companyType), TextStyle.Note, Theme.Soft));
        Add(new Chip(status, missing == 0 ? Theme.Good : Theme.Bad, missing == 0 ? "check" : "close").AlignSelf(Alignment.Start));
    }

    static class Txt
    {
        public const int Missing = 760507;
        public const int Ready = 760508;
    }
}
