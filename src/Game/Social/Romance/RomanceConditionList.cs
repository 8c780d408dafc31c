namespace LanternStreet.Game.Social.Romance;

/// <summary>A list of what a contact asks for. A condition that is met has a tick; any other says where to get it.</summary>
sealed class RomanceConditionList : Column
{
    const float IconSize = 40;

    public RomanceConditionList(GameStage game, IEnumerable<RomanceCondition> conditions) : base(Gap.Tight)
    {
        var rules = game.DataManager.RomanceConditions;
        foreach (var condition in conditions)
        {
            var isMet = rules.IsMet(condition);
            var texts = new Column
            {
                new Label(rules.NameOf(condition), TextStyle.Note.Strong, isMet ? Theme.Good : Theme.Text),
                isMet ? null : new Label(rules.HintOf(condition), TextStyle.Tiny, Theme.Soft),
            };
            var icon = new IconTile(isMet ? "check" : "hourglass", IconSize, isMet ? Theme.Good : Theme.Bad, round: true);
            Add(new Row(Gap.Inner) { icon, texts.Grow() });
        }
    }
}
