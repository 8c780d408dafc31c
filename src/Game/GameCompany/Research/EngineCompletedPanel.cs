namespace LanternStreet.Game.GameCompany.Research;

/// <summary>Presents a finished engine: its values one after another, and then the company's progress to the next engine level.</summary>
public sealed class EngineCompletedPanel : Sheet
{
    const float PanelWidth = 820;
    const float PictureSize = 190;
    const float SecondsPerValue = .45f;

    readonly GameStage game;
    readonly EngineCompletion completion;
    readonly Meter levelMeter;
    readonly Label levelLabel;
    readonly Button doneButton;
    readonly List<Row> values = [];

    public EngineCompletedPanel(GameStage game, EngineCompletion completion)
    {
        this.game = game;
        this.completion = completion;
        FixedWidth = PanelWidth;
        Closable = false;
        AddSection(Body);
        var picture = new Picture($"studio/{completion.Engine.icon}", PictureSize, PictureSize) { Radius = 0, CropsToFill = false };
        Add(picture.AlignSelf(Alignment.Center));
        Add(new Label(completion.Engine.name, TextStyle.Title).Centered());
        Add(new Label(game.Text(Txt.IsReady), TextStyle.Body, Theme.Soft).Centered());
        foreach (var part in EnginePart.All) Add(ValueRow(part));
        levelMeter = new Meter(ShareOf(completion.OldProgress), Theme.BrightInfo);
        levelLabel = new Label(string.Format(game.Text(Txt.Level), completion.OldLevel), TextStyle.Lead);
        Add(new Column(Gap.Tight)
        {
            new Row
            {
                levelLabel.Grow(),
                new Label(completion.Gain > 0 ? $"+{completion.Gain}" : game.Text(Txt.HighestLevel), TextStyle.Lead, Theme.Good),
            },
            levelMeter,
        }.WithSurface(Surfaces.Warm, Gap.Block));
        doneButton = new Button(game.Text(SharedTxt.Continue)) { Name = "engine.done", Pressed = Close };
        EscapeButton = doneButton;
        Add(doneButton.AlignSelf(Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Reveal());
    }

    Row ValueRow(EnginePart part)
    {
        var points = completion.Engine.qualityList[part.Type - 1];
        var row = new Row(Gap.Inner)
        {
            new IconTile(part.Icon, 44, part.Color, round: true),
            new Label(part.Name(game), TextStyle.Lead).Grow(),
            new Label($"+{points}%", TextStyle.Head, points > 0 ? Theme.Good : Theme.Soft),
        };
        values.Add(row);
        return row;
    }

    float ShareOf(int progress) => completion.Gain == 0 ? 1 : (float)progress / completion.NeededProgress;

    IEnumerable<Wait> Reveal()
    {
        foreach (var row in values) row.Opacity = 0;
        yield return SecondsPerValue;
        foreach (var row in values)
        {
            row.FadeTo(1, .2f);
            game.Sound.Play(Sfx.Pop);
            yield return SecondsPerValue;
        }
        levelMeter.Value = ShareOf(completion.OldProgress + completion.Gain);
        yield return SecondsPerValue;
        if (completion.NewLevel == completion.OldLevel) yield break;
        levelLabel.Text = string.Format(game.Text(Txt.Level), completion.NewLevel);
        levelLabel.Pop(.1f);
        game.Sound.Play(Sfx.TaskDone);
    }

    static class Txt
    {
        public const int IsReady = 766195;
        public const int Level = 766196;
        public const int HighestLevel = 766197;
    }
}
