using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.GameCompany.Ceremonies;

/// <summary>The yearly game show: five awards, each drawn among the boxes of the nominated games.</summary>
sealed class GameShowPanel : CeremonyScreen
{
    const int BoxPlaces = 5;

    /// <summary>The announcement, the spinning names and the result.</summary>
    const int LinesPerAward = 3;

    const float BoxHeight = 186;
    const float PersonScale = .86f;
    const float WalkSeconds = 1.6f;
    const float OffStageX = 2050;
    const float SpinRemarkSeconds = 4;
    const float PrizeScale = .62f;

    readonly GameShow show;
    readonly PersonView host;
    readonly string hostName;
    readonly Label awardLabel;
    readonly Label nameLabel;
    PersonView? winner;

    public GameShowPanel(GameStage game, GameShow show) : base(game, "showstage", Light.Noon)
    {
        this.show = show;
        hostName = game.DataManager.GetContactNameById(ContactId.Projectionist);
        var place = Room.Slot("host");
        host = AddPerson(ContactAppearance.Of(ContactId.Projectionist), place.MidX, place.Bottom, PersonScale);
        host.Figure.Turn = .4f;
        awardLabel = AddScreenLabel("award", TextStyle.Head);
        nameLabel = AddScreenLabel("name", TextStyle.Figure);
    }

    protected override IEnumerable<Wait> Play()
    {
        yield return Speak(GameCommonTxt.Opening[0]);
        yield return Speak(GameCommonTxt.Opening[1]);
        foreach (var (index, award) in show.Awards.Index())
        {
            foreach (var wait in Present(award, index)) yield return wait;
        }

        // For players who have clicked a result away.
        Talk.ExtraInput = OwnAwards();
        foreach (var line in GameCommonTxt.Closing.Ids) yield return Speak(line);
    }

    /// <summary>Names the awards of the company's own games, or returns null if there are none.</summary>
    Flow? OwnAwards()
    {
        var awards = show.Awards.Where(award => award.Winner.IsOwn).ToList();
        return awards.Count == 0 ? null : new Flow(Gap.Tight).WithChildren(awards.Select(award =>
            new Chip($"{award.Winner.Name} · {Game.StudioText(award.NameTextId)}", award.Prize > 0 ? Theme.Good : Theme.Bad, "star")));
    }

    /// <summary>Announces an award, draws the winner, and celebrates a game of the player.</summary>
    IEnumerable<Wait> Present(GameShowAward award, int index)
    {
        var lines = GameCommonTxt.Awards.First + LinesPerAward * index;
        awardLabel.Text = Game.StudioText(award.NameTextId);
        nameLabel.Text = "";
        yield return Speak(lines);

        host.Say(Game.StudioText(lines + 1), SpinRemarkSeconds);
        var boxes = Room.AddChild(new SpinningRow(award.Nominees.Count, number => BoxOf(award.Nominees[number]), Places()));
        yield return Watch(boxes.SpinTo(award.WinnerIndex, ShowName));
        ShowName(award.WinnerIndex);
        boxes.Reveal();
        Game.Sound.Play(award.Winner.IsOwn && award.Prize > 0 ? Sfx.Cheering : Sfx.Right);
        if (award.Winner.IsOwn && award.Prize > 0) WalkUp(index);
        Talk.ExtraInput = award.Winner.IsOwn ? Gains(award) : Odds(award);
        yield return Speak(lines + 2);

        Talk.ExtraInput = null;
        StopBursts();
        winner?.Remove();
        winner = null;
        boxes.Remove();

        void ShowName(int nominee)
        {
            nameLabel.Text = award.Nominees[nominee].Name;
            Game.Sound.Play(Sfx.WheelPeg);
        }
    }

    /// <summary>Brings the player on to take the prize.</summary>
    void WalkUp(int awardIndex)
    {
        var place = Room.Slot("winner");
        var player = winner = AddPlayer(OffStageX, place.Bottom, PersonScale);
        player.Figure.Turn = -1;
        player.Play("walk");
        player.MoveTo(place.MidX - player.Pivot.X * player.Width, player.Y, WalkSeconds, Ease.Linear).Then(() =>
        {
            player.Figure.Turn = -.3f;
            player.Play("cheer");
            var prize = new SceneryPicture($"studio/prize{awardIndex + 1}", Light.Noon, Season.Summer);
            player.AddChild(prize.StandAt(player.Width * player.Pivot.X, player.HeadTop - Gap.Tight, PrizeScale)).Pop(.3f);
            StartBursts();
        });
    }

    /// <summary>
    /// Shows what an award brings the company, or returns null for nothing: one with few fans may not win or lose a single one.
    /// </summary>
    Row? Gains(GameShowAward award)
    {
        if (award is { Prize: 0, FansChange: 0 }) return null;
        var chips = new Row(Gap.Tight) { Justify = Alignment.Center };
        if (award.Prize > 0) chips.Add(new Chip($"{Game.Text(SharedTxt.Funds)} +{award.Prize:#,0}", Theme.Price, "bank"));
        if (award.FansChange != 0)
            chips.Add(new Chip($"{Game.Text(SharedTxt.Fans)} {award.FansChange:+#,0;−#,0}", award.FansChange < 0 ? Theme.Bad : Theme.Good, "heart"));
        return chips;
    }

    /// <summary>Says why another game has won: how many of the nominees were the company's own, or what a game needs to be one.</summary>
    Row? Odds(GameShowAward award)
    {
        if (award.NeededScore == 0) return null;
        var text = award.OwnNominees == 0
            ? string.Format(Game.Text(Txt.NotNominated), award.NeededScore)
            : string.Format(Game.Text(Txt.DrawnAmong), award.Nominees.Count, award.OwnNominees);
        var line = new Row { Justify = Alignment.Center };
        line.Add(new Chip(text, Theme.Info, "star"));
        return line;
    }

    GameBoxPicture BoxOf(GameShowNominee game) => new(GameCover.Of(Game, game), BoxHeight);

    SKPoint[] Places() =>
    [
        .. Enumerable.Range(0, BoxPlaces).Select(number => Room.Slot($"box{number}")).Select(slot => new SKPoint(slot.MidX, slot.Bottom)),
    ];

    Wait Speak(int lineId) => Say(host, hostName, Game.StudioText(lineId));

    Label AddScreenLabel(string slot, TextStyle style)
    {
        var label = new Label("", style, Colors.Rgb(0xfff3c8)) { TextAlign = Align.Center }.ShrinkToFit();
        Room.AddChild(new Node(Room.Slot(slot))).Add(label.Dock(Alignment.Stretch, Alignment.Center));
        return label;
    }

    static class Txt
    {
        public const int DrawnAmong = 769110;
        public const int NotNominated = 769111;
    }

    static class GameCommonTxt
    {
        public static readonly TextRange Opening = new(80001, 2);
        public static readonly TextRange Awards = new(80003, 15);
        public static readonly TextRange Closing = new(80018, 3);
    }
}
