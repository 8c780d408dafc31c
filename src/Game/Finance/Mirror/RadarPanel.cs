using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Mirror;

/// <summary>
/// The mirror: who one is, in five attributes and one sentence. Talent points are spent here, and whoever dreams of a company
/// sees what is still missing.
/// </summary>
public sealed class RadarPanel : HeaderSheet
{
    const float StarSize = 540;

    /// <summary>How far the star reaches: it grows with whoever looks at it.</summary>
    static readonly int[] Reaches = [150, 200, 300, 400, 600, 800, 1000, 1500, 2000, 3000];

    readonly GameStage game;
    readonly Glass glass;
    readonly Radar star;
    readonly Column below = new(Gap.Inner) { FixedHeight = 150, Justify = Alignment.Center };
    int company;

    /// <param name="game">Where it opens.</param>
    /// <param name="company">The company it is compared with: 0 none, 1 online shop, 2 game company.</param>
    public RadarPanel(GameStage game, int company = 0) : base(null, game.PlayerData.name, game.Text(11491), Colors.Rgb(0x8f6fc0))
    {
        this.game = game;
        this.company = company;
        glass = new Glass(PlayerAppearance.Of(game.PlayerData));
        star = new Radar(StarSize, Abilities()) { ComparisonColor = Theme.Info };
        Add(new Row(Gap.Wide)
        {
            new FittedBox(glass) { CanShrink = false },
            new Column(Gap.Inner)
            {
                new Label(game.Text(Reflection.Of(game.PlayerData)), TextStyle.Head).Centered(),
                IsFirstDay ? null : Companies(),
                star.AlignSelf(Alignment.Center),
                below,
            }.Grow(),
        });
        Closed = FinishStep;
        if (game.PlayerData.gameStatus == FirstDayStep.SeeAttributes) CloseButton!.Name = "radar.close";
        Refill();
    }

    bool IsFirstDay => game.PlayerData.gameStatus != 0;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        glass.Me.Play("wave", 1);
    }

    void FinishStep()
    {
        if (game.PlayerData.gameStatus == FirstDayStep.SeeAttributes) game.PlayerData.gameStatus = FirstDayStep.SeeTasks;
    }

    Tabs Companies() => new(game.Text(11491), game.Text(11486), game.Text(11487))
    {
        SelectedIndex = company,
        Changed = type =>
        {
            company = type;
            star.AnimateTo(Abilities());
            Refill();
        },
    };

    RadarAxis[] Abilities()
    {
        var life = game.PlayerData;
        var wanted = game.GameData.AllCompanyAttrs.Find(company)?.RequiredAttributes;
        var most = Talent.All.Max(talent => Math.Max(talent.Of(life), wanted?[talent.Kind] ?? 0));
        float reach = Reaches.FirstOrDefault(reach => reach >= most, Reaches[^1]);
        return [.. Talent.All.Select(talent => new RadarAxis(game.Text(talent.Name).Trim(),
            Math.Min(1, talent.Of(life) / reach), talent.Of(life).ToString(), wanted?[talent.Kind] / reach))];
    }

    void Refill()
    {
        below.Clear();
        foreach (var part in company != 0 ? Missing() : game.PlayerData.point > 0 ? Points() : []) below.Add(part);
    }

    IEnumerable<Element> Missing()
    {
        var missing = Requirement.Missing(game, company).ToArray();
        yield return missing.Length == 0
            ? new Label(game.Text(68368), TextStyle.Lead, Theme.Good).Centered()
            : new Label(game.Text(68367), TextStyle.Lead).Centered();
        yield return new Flow(Gap.Tight)
            .WithChildren(missing.Select(each => new Chip(each.Text, Theme.Info, each.Icon))).AlignSelf(Alignment.Center);
    }

    IEnumerable<Element> Points()
    {
        yield return new Label(string.Format(game.Text(68366), game.PlayerData.point), TextStyle.Lead, Theme.Price).Centered();
        yield return new Grid(Talent.All.Count, Gap.Inner).WithChildren(Talent.All.Select(Growth));
    }

    Card Growth(Talent talent)
    {
        var card = new Card(gap: Gap.Tiny) { Padding = Gap.Tight };
        card.Add(new IconTile(talent.Icons[0], 52, talent.Color, round: true).AlignSelf(Alignment.Center));
        card.Add(new Label($"{game.Text(talent.Name).Trim()} +{Math.Min(game.PlayerData.point, 10)}", TextStyle.Note.Strong)
            .Centered().ShrinkToFit());
        card.Pressed = () => Spend(talent, card);
        return card;
    }

    void Spend(Talent talent, Card card)
    {
        game.DataManager.ChangePro(talent.Kind);
        card.Burst(ParticleStyle.Stars, 14);
        game.Sound.Play("task");
        star.AnimateTo(Abilities());
        star.Pop(.04f);
        glass.Me.Play("cheer", 1);
        Refill();
    }
}
