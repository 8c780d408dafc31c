using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Start.Channels;

/// <summary>Says what the game stores and sends, and asks for the player's consent.</summary>
public sealed class PrivacyPanel : Paper
{
    public PrivacyPanel(GameStage game, Action refused, Action agreed) : base(960)
    {
        Closable = false;
        Body.Spacing = Gap.Edge;
        var yes = new Button(game.Text(Txt.Agree)) { Icon = "lantern" };
        yes.Pressed = () =>
        {
            // The panel stays open while the platform answers, so a second press must be prevented.
            yes.Disabled = true;
            agreed();
        };
        Add(new LanguageButtons(game).AlignSelf(Alignment.Center));
        Add(new Portrait(ContactAppearance.Of(ContactId.Guide), 130).AlignSelf(Alignment.Center));
        Add(PrintedLabel(game.Text(Txt.Title), 40, bold: true).Centered());
        Add(PrintedLabel(game.Text(Txt.WhatIsStored), 26).Centered());
        Add(PrintedLabel(game.Text(Txt.WhatIsSent), 26, bold: true).Centered());
        Add(new Grid(2, Gap.Block)
        {
            new Button(game.Text(Txt.Refuse)) { Kind = ButtonKind.Secondary, Pressed = refused },
            yes,
        });
    }

    public static class Txt
    {
        public const int Title = 67210;
        public const int WhatIsStored = 67211;
        public const int WhatIsSent = 67212;
        public const int Refuse = 67213;
        public const int Agree = 67214;
    }
}
