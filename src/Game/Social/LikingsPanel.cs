using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Social.Romance;

namespace LanternStreet.Game.Social;

/// <summary>The sheet that a contact's card opens to show the <see cref="LikingsView"/>.</summary>
sealed class LikingsPanel : HeaderSheet
{
    const float SheetWidth = 1480;
    const float PortraitSize = 150;

    public LikingsPanel(GameStage game, Npc npc)
        : base(null, string.Format(game.Text(Txt.Title), game.DataManager.GetContactNameById(npc.id)), "", Theme.Bad)
    {
        FixedWidth = SheetWidth;
        var portrait = new Portrait(ContactAppearance.Of(npc.id), PortraitSize);
        Add(new Row(Gap.Wide) { portrait, new LikingsView(game, npc).Grow() });
        Add(CourtshipView.Create(game, npc));
        Add(new Label(game.Text(Txt.HowToLearn), TextStyle.Note, Theme.Soft).Centered());
    }

    static class Txt
    {
        public const int Title = 741044;
        public const int HowToLearn = 741045;
    }
}
