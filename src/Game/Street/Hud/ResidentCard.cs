using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.Hud;

/// <summary>The card that every resident of Lantern Street has: face, name, job and what one has studied.</summary>
sealed class ResidentCard : Row
{
    const int Street = 17;
    const int Degree = 11074;
    const int Diploma = 11075;
    const int Unemployed = 11077;
    const int Job = 11353;

    static readonly SKColor Soft = Colors.Rgb(0xffe2c4);

    readonly GameStage game;

    public ResidentCard(GameStage game) : base(Gap.Edge)
    {
        this.game = game;
        Padding = Gap.Edge;
        Surface = Face;
        var life = game.PlayerData;
        var street = game.GameData.AllSences.Find(Street)!;
        Add(new Portrait(PlayerAppearance.Of(life), 132));
        Add(new Column(Gap.Tiny)
        {
            new Label(game.GameData.Pick(street.name, street.name_cht, street.name_eng), TextStyle.Tiny.Strong, Soft),
            new Label(life.name, TextStyle.Title, SKColors.White).ShrinkToFit(),
            new Row(Gap.Tight) { new Icon("case", 20, Soft), new Label(JobName, TextStyle.Body, SKColors.White).ShrinkToFit().Grow() },
            Study,
        }.Grow());
    }

    string JobName => game.PlayerData is { isEmployee: true, job: { } job }
        ? $"{game.DataManager.getCompanyByJobType(job.jobType)} · {game.DataManager.GetJobName(job)}"
        : $"{game.Text(Job)}: {game.Text(Unemployed)}";

    Column? Study
    {
        get
        {
            var life = game.PlayerData;
            var rules = game.DataManager;
            if (life.professions.Count == 0) return null;
            return new Column().WithChildren(life.universities.Zip(life.professions).Select((study, place) => new Row(Gap.Tight)
            {
                new Icon("cap", 20, Soft),
                new Label(string.Join(' ', rules.GetUniversityName(study.First),
                    game.Text(place == 0 && life.testResult >= ExamResult.Admitted ? Degree : Diploma),
                    rules.GetProfessionName(study.Second)), TextStyle.Note, SKColors.White).Grow(),
            }));
        }
    }

    /// <summary>A coloured card with the lamp of the street on it.</summary>
    static void Face(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Card, 8, .25f, 5);
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0xff8a62), Colors.Rgb(0xd64f6e), Corner.Card);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(on.Bounds, Corner.Card), antialias: true);
        canvas.Icon("lantern", on.Width - 70, on.Height - 50, 190, SKColors.White.Fade(.14f));
        canvas.Dot(40, -30, 150, SKColors.White.Fade(.08f));
        canvas.Restore();
    }
}
