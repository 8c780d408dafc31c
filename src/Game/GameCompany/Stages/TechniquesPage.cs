using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>The techniques that a stage can use, below the quality that they raise. Those that are not learnt yet are locked.</summary>
sealed class TechniquesPage : Grid
{
    readonly GameStage game;
    readonly StageSetup setup;

    public TechniquesPage(GameStage game, StageSetup setup) : base(StageSetup.Stations, Gap.Block)
    {
        this.game = game;
        this.setup = setup;
        Fill();
    }

    void Fill()
    {
        Clear();
        for (var station = 0; station < StageSetup.Stations; station++)
        {
            var focus = FocusStyle.Of(setup.FocusAt(station));
            var card = new Card(gap: 0);
            card.Add(new Row(Gap.Inner) { new IconTile(focus.Icon, 44, focus.Color), new Label(game.StudioText(focus.NameId), TextStyle.Lead).Grow() });
            foreach (var options in GameStageRules.OptionsAt(setup, station)) AddOptions(card, options);
            card.Add(new Space());
            Add(card);
        }
    }

    void AddOptions(Card card, QualityOptions options)
    {
        if (options.IsSingle) card.Add(new Label(CaptionOf(options), TextStyle.Tiny, Theme.Soft));
        foreach (var tech in game.DataManager.GameStages.TechsOf(options))
        {
            var isLearnt = game.DataManager.GameStages.IsLearnt(tech);
            var name = game.DataManager.IndustryNews.NameOfTech(tech.id);
            var gain = new Label($"+{tech.qualityPara:0.0}", TextStyle.Note.Strong, isLearnt ? Theme.Good : Theme.Soft) { CanShrink = false };
            if (!isLearnt)
            {
                card.Add(new Row(Gap.Inner) { new Icon("lock", 28, Theme.Soft), new Label(name, TextStyle.Note, Theme.Soft).Grow(), gain }.Padding((3, 0)));
                continue;
            }
            card.Add(new CheckBox(name, setup.Techs.Contains(tech.id), gain)
            {
                Name = $"stage.tech.{tech.id}",
                Changed = _ =>
                {
                    game.DataManager.GameStages.Toggle(setup, options, tech);
                    Fill();
                },
            });
        }
    }

    /// <summary>Names a group of which a game uses only one technique.</summary>
    string CaptionOf(QualityOptions options) => string.Format(game.Text(Txt.OnlyOne), game.StudioText(options.QualityType switch
    {
        5 => GameCommonTxt.Music,
        6 => GameCommonTxt.Voices,
        7 => GameCommonTxt.Effects,
        _ => GameCommonTxt.Polish,
    }));

    static class Txt
    {
        public const int OnlyOne = 765145;
    }

    static class GameCommonTxt
    {
        public const int Music = 30004;
        public const int Polish = 43021;
        public const int Voices = 43099;
        public const int Effects = 43100;
    }
}
