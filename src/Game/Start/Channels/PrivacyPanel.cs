using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Start.Channels;

/// <summary>Says once what the game keeps and what it sends, and asks whether that is all right.</summary>
public sealed class PrivacyPanel : Paper
{
    const int Title = 67210;
    const int Kept = 67211;
    const int Sent = 67212;
    const int No = 67213;
    const int Yes = 67214;
    const string Guide = "59";

    public PrivacyPanel(GameStage game, Action refused, Action agreed) : base(820)
    {
        Closable = false;
        Body.Spacing = Gap.Edge;
        var yes = new Button(game.Text(Yes)) { Icon = "lantern" };
        yes.Pressed = () =>
        {
            // The platform may take its time behind the open panel: once is enough.
            yes.Disabled = true;
            agreed();
        };
        Add(new LanguageChoice(game).AlignSelf(Alignment.Center));
        Add(new Portrait(Wardrobe.Shared.GetPerson(Guide), 130).AlignSelf(Alignment.Center));
        Add(PrintedLabel(game.Text(Title), 40, bold: true).Centered());
        Add(PrintedLabel(game.Text(Kept), 23).Centered());
        Add(PrintedLabel(game.Text(Sent), 23, bold: true).Centered());
        Add(new Grid(2, Gap.Block)
        {
            new Button(game.Text(No)) { Kind = ButtonKind.Secondary, Pressed = refused },
            yes,
        });
    }
}
