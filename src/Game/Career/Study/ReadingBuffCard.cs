using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Study;

/// <summary>One reading buff: its notebook, its level, what it adds, and the chance and price of the next roll.</summary>
sealed class ReadingBuffCard : Card
{
    const float CardHeight = 440;

    public AttributeStyle Attribute { get; }

    public Element Notebook { get; }

    public ReadingBuffCard(GameStage game, AttributeStyle attribute) : base(gap: Gap.Tight)
    {
        var buffs = game.DataManager.ReadingBuffs;
        var level = buffs.LevelOf(attribute.Kind);
        Attribute = attribute;
        Name = $"buff.{attribute.Kind}";
        FixedHeight = CardHeight;
        Notebook = new NotebookPicture(attribute, level);
        Add(Notebook.AlignSelf(Alignment.Center));
        Add(new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Head).Centered());
        Add(new Rating("star", level, ReadingBuffRules.MaxLevel, Theme.Gold).AlignSelf(Alignment.Center));
        Add(new Label(string.Format(game.Text(Txt.EachHour), level), TextStyle.Body, Theme.Soft).Centered());
        Add(new Space());
        if (level >= ReadingBuffRules.MaxLevel)
        {
            Add(new Chip(game.Text(Txt.TopLevel), Theme.Good, "medal").AlignSelf(Alignment.Center));
            return;
        }
        var chance = string.Format(game.Text(Txt.Chance), buffs.ChanceOf(attribute.Kind));
        Add(new Chip(chance, Theme.Info, "dice").AlignSelf(Alignment.Center));
        Add(new Chip($"−{buffs.GetCost(attribute.Kind):#,0}", Theme.Price, "coin").AlignSelf(Alignment.Center));
    }

    static class Txt
    {
        public const int EachHour = 14172;
        public const int Chance = 731507;
        public const int TopLevel = 731508;
    }
}
