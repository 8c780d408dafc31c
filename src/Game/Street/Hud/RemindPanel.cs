namespace LanternStreet.Game.Street.Hud;

/// <summary>What the role must not forget, on notes that stick to a cork board.</summary>
public sealed class RemindPanel : HeaderSheet
{
    const int Most = 10;
    const int Title = 68254;
    const int Nothing = 68255;
    const int ToWork = 68263;

    static readonly SKColor[] Papers = [Colors.Rgb(0xffefe3), Colors.Rgb(0xb6ddf3)];

    readonly GameStage game;

    public RemindPanel(GameStage game) : base(null, game.Text(Title), "", Colors.Rgb(0xb9794f))
    {
        this.game = game;
        FixedWidth = 900;
        Body.Surface = Cork;
        Body.Padding = Gap.Wide;
        var reminders = game.PlayerData.remindList.Take(Most).ToList();
        if (reminders.Count == 0)
        {
            Add(new Note(game.Text(Nothing), "smile", Papers[0], 0));
            return;
        }
        Add(new Grid(Math.Min(reminders.Count, 2), Gap.Edge).WithChildren(reminders.Select((remind, place) =>
            new Note(TextOf(remind), IconOf(remind.type), Papers[place % Papers.Length], place))));
    }

    string TextOf(Remind remind)
    {
        var text = game.Text(remind.infoID);
        if (remind.type != RemindType.Work || game.PlayerData.job is not { } job) return text;
        return $"{text}\n{game.Text(ToWork).Replace("XXX", game.DataManager.getCompanyByJobType(job.jobType))}";
    }

    static string IconOf(int type) => type switch
    {
        RemindType.Work => "case",
        RemindType.Promotion => "rise",
        RemindType.Cafe => "mug",
        RemindType.SellingTip => "news",
        RemindType.Illness => "bandage",
        RemindType.Energy => "bolt",
        RemindType.Story => "chat",
        _ => "lantern",
    };

    static void Cork(SKCanvas canvas, Element on)
    {
        canvas.Save();
        canvas.ClipRect(on.Bounds);
        canvas.ClipRoundRect(new SKRoundRect(new SKRect(0, -Corner.Panel, on.Width, on.Height), Corner.Panel), antialias: true);
        canvas.GradientBox(0, -Corner.Panel, on.Width, on.Height + Corner.Panel, Colors.Rgb(0xe3b182), Colors.Rgb(0xcf9867));
        for (var i = 0; i < on.Width * on.Height / 900; i++)
            canvas.Dot(i * 97 % on.Width, i * 61.7f % on.Height, 1.5f + i % 3, Colors.Rgb(0x8a5a3a, .16f));
        canvas.Restore();
    }

    /// <summary>A note, a little crooked, with a pin.</summary>
    sealed class Note : Row
    {
        public Note(string text, string icon, SKColor paper, int place) : base(Gap.Block)
        {
            Padding = new Padding(Gap.Edge, Gap.Wide, Gap.Edge, Gap.Edge);
            MinHeight = 130;
            Rotation = place % 3 - 1;
            Surface = (canvas, on) =>
            {
                canvas.Shadow(0, 0, on.Width, on.Height, 4, 6, .28f, 5);
                canvas.GradientBox(0, 0, on.Width, on.Height, paper.Lighten(.35f), paper, 4);
                canvas.Dot(on.Width / 2 + 2, 13, 9, Theme.Shadow.Fade(.2f));
                canvas.Dot(on.Width / 2, 10, 9, Theme.Bad);
                canvas.Dot(on.Width / 2 - 3, 7, 3, SKColors.White.Fade(.6f));
            };
            Add(new Icon(icon, 36, Theme.Price));
            Add(new Label(text, TextStyle.Body.Strong).Grow());
        }
    }
}
