using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>The techniques that a stage can use, below the quality that they raise. Those that are not learnt yet are locked.</summary>
sealed class TechniquesPage : Row
{
    /// <summary>The width of a station with several groups of techniques, compared with the others.</summary>
    const float ShareOfSeveralGroups = 1.25f;

    readonly GameStage game;
    readonly StageSetup setup;

    public TechniquesPage(GameStage game, StageSetup setup) : base(Gap.Block)
    {
        this.game = game;
        this.setup = setup;
        AlignChildren = Alignment.Stretch;
        Fill();
    }

    void Fill()
    {
        Clear();
        for (var station = 0; station < StageSetup.Stations; station++)
        {
            var focus = FocusStyle.Of(setup.FocusAt(station));
            var card = new Card(gap: 2);
            card.Add(new Row(Gap.Inner)
            {
                new IconTile(focus.Icon, 44, focus.Color),
                new Label(game.StudioText(focus.NameId), TextStyle.Lead).Grow(),
            });
            var groups = DevelopmentStageRules.OptionsAt(setup, station).ToList();
            foreach (var options in groups) AddOptions(card, options);
            card.Add(new Space());
            Add(card.Grow(groups.Count > 1 ? ShareOfSeveralGroups : 1));
        }
    }

    void AddOptions(Card card, QualityOptions options)
    {
        if (options.IsSingle) card.Add(new Label(CaptionOf(options), TextStyle.Tiny, Theme.Soft));
        foreach (var tech in game.DataManager.DevelopmentStages.TechsOf(options))
        {
            var isLearnt = game.DataManager.DevelopmentStages.IsLearnt(tech);
            var name = game.DataManager.IndustryNews.NameOfTech(tech.id);
            var gain = new Label($"+{tech.qualityPara:0.0}", TextStyle.Note.Strong, isLearnt ? Theme.Good : Theme.Soft) { CanShrink = false };
            if (!isLearnt)
            {
                var locked = new Row(Gap.Inner) { new Icon("lock", 28, Theme.Soft), new Label(name, TextStyle.Body, Theme.Soft).Grow(), gain };
                locked.MinHeight = Pressable.MinTargetSize;
                card.Add(locked.Padding((3, 0)));
                continue;
            }
            card.Add(new CheckBox(name, setup.Techs.Contains(tech.id), gain)
            {
                Name = $"stage.tech.{tech.id}",
                Changed = _ =>
                {
                    game.DataManager.DevelopmentStages.Toggle(setup, options, tech);
                    Fill();
                },
            });
        }
    }

    /// <summary>Names a group of which a game uses only one technique.</summary>
    string CaptionOf(QualityOptions options) => string.Format(game.Text(Txt.OnlyOne), options.QualityType switch
    {
        5 => game.Text(Txt.Music),
        6 => game.StudioText(GameCommonTxt.Voices),
        7 => game.StudioText(GameCommonTxt.Effects),
        _ => game.StudioText(GameCommonTxt.Polish),
    });

    static class Txt
    {
        public const int OnlyOne = 765145;
        public const int Music = 11033;
    }

    static class GameCommonTxt
    {
        public const int Polish = 43021;
        public const int Voices = 43099;
        public const int Effects = 43100;
    }
}
