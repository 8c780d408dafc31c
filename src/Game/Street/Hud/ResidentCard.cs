using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.Hud;

/// <summary>The player's identity card: portrait, name, company or job, partner and studies.</summary>
sealed class ResidentCard : Row
{
    static readonly SKColor CaptionColor = Colors.Rgb(0xffe2c4);

    readonly GameStage game;

    public ResidentCard(GameStage game) : base(Gap.Edge)
    {
        this.game = game;
        Padding = Gap.Edge;
        Surface = DrawBackground;
        var player = game.PlayerData;
        var life = game.DataManager;
        var partner = life.Romance.Partner;
        var street = game.GameData.AllSences.Find(PlaceId.Street)!;
        Add(new Portrait(PlayerAppearance.Of(player), 132));
        Add(new Column(Gap.Tiny)
        {
            new Label(game.GameData.Pick(street.name, street.name_cht, street.name_eng), TextStyle.Tiny.Strong, CaptionColor),
            new Label(player.name, TextStyle.Title, SKColors.White).ShrinkToFit(),
            CreateFact("case", Occupation),
            partner == null ? null : CreateFact("heart", $"{life.GetContactNameById(partner.id)} · {life.getNpcLevelName(partner)}"),
            CreateStudyList(),
        }.Grow());
    }

    string Occupation => game.PlayerData switch
    {
        { myCompanyType: CompanyType.GameCompany, gameCompanyBase.Listing: true } player =>
            string.Format(game.Text(Txt.OwnerOfListedCompany), player.myCompanyName),
        { myCompanyType: not CompanyType.None } player => string.Format(game.Text(Txt.Owner), player.myCompanyName),
        { isEmployee: true, job: { } job } =>
            $"{game.DataManager.getCompanyByJobType(job.jobType)} · {game.DataManager.GetJobName(job)}",
        _ => game.Text(Txt.NoJob),
    };

    static Row CreateFact(string icon, string text) => new(Gap.Tight)
    {
        new Icon(icon, 24, CaptionColor),
        new Label(text, TextStyle.Body, SKColors.White).ShrinkToFit().Grow(),
    };

    Column? CreateStudyList()
    {
        var player = game.PlayerData;
        var life = game.DataManager;
        if (player.professions.Count == 0) return null;
        return new Column().WithChildren(player.universities.Zip(player.professions).Select((study, index) =>
        {
            var isDegree = index == 0 && player.testResult >= ExamResult.Admitted;
            var format = game.Text(isDegree ? Txt.Degree : Txt.Diploma);
            var text = string.Format(format, life.GetUniversityName(study.First), life.GetProfessionName(study.Second));
            return new Row(Gap.Tight)
            {
                new Icon("cap", 24, CaptionColor),
                new Label(text, TextStyle.Note, SKColors.White).Grow(),
            };
        }));
    }

    static void DrawBackground(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Card, 8, .25f, 5);
        canvas.GradientBox(0, 0, element.Width, element.Height, Colors.Rgb(0x5a4aa8), Colors.Rgb(0x3d3478), Corner.Card);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(element.Bounds, Corner.Card), antialias: true);
        canvas.Icon("lantern", element.Width - 70, element.Height - 50, 190, SKColors.White.Fade(.14f));
        canvas.Dot(40, -30, 150, SKColors.White.Fade(.08f));
        canvas.Restore();
    }

    static class Txt
    {
        public const int Degree = 11074;
        public const int Diploma = 11075;
        public const int NoJob = 11353;
        public const int Owner = 729400;
        public const int OwnerOfListedCompany = 729401;
    }
}
