/*
 * Puts two figures side by side, one of a host and one of the player, with buttons below them that
 * change what is shown. The local functions of the constructor share the two columns: a press
 * changes nextIndex or look, and then the column concerned is cleared and filled again, buttons
 * included. The other column is left as it is.
 */
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Shows the town's hosts one after another, and the player with other eyes and clothes.</summary>
sealed class CharacterDisplay : Row
{
    const float FigureSize = .7f;

    static readonly int[] Roles =
    [
        ContactId.JobMarketHost, ContactId.Doctor, ContactId.TravelGuide, ContactId.Librarian, ContactId.Shopkeeper,
        ContactId.Professor, ContactId.NetCafeOwner, ContactId.Projectionist, ContactId.Coach, ContactId.Banker,
    ];

    readonly PlayerLook look;
    /// <summary>
    /// The index in Roles of the host on show, not of the one after.
    /// </summary>
    int nextIndex;

    public CharacterDisplay(GameStage game) : base(Gap.Wide)
    {
        look = PlayerLook.Of(game.PlayerData);
        Justify = Alignment.Center;
        var hostColumn = AddChild(new Column(Gap.Inner));
        var playerColumn = AddChild(new Column(Gap.Inner));
        ShowHost();
        ShowPlayer();

        void ShowHost()
        {
            hostColumn.Clear();
            hostColumn.Add(FigureOf(ContactAppearance.Of(Roles[nextIndex])));
            hostColumn.Add(ButtonFor(game.Say("下一位", "下一位", "Next"), () =>
            {
                // Moves on before the column is rebuilt, and wraps at the end: with ten roles, 9
                // is followed by 0.
                nextIndex = (nextIndex + 1) % Roles.Length;
                ShowHost();
            }));
        }

        void ShowPlayer()
        {
            playerColumn.Clear();
            playerColumn.Add(FigureOf(look.ToPerson()));
            playerColumn.Add(new Row(Gap.Tight)
            {
                ButtonFor(game.Say("换眼睛", "換眼睛", "Eyes"), () => Switch(LookTrait.Eye)),
                ButtonFor(game.Say("换衣服", "換衣服", "Clothes"), () => Switch(LookTrait.Clothes)),
            });
        }

        void Switch(LookTrait trait)
        {
            // The look keeps earlier steps, so new clothes leave the chosen eyes in place.
            look.Step(trait, 1);
            ShowPlayer();
        }
    }

    static FittedBox FigureOf(Person person)
    {
        // In a node of its own, because the figure stands on its pivot.
        var view = new PersonView(person, FigureSize);
        // Takes the size of the view, which gives the box around it something to fit.
        var stand = new Node { Width = view.Width, Height = view.Height };
        stand.Add(view);
        return new FittedBox(stand);
    }

    static Button ButtonFor(string text, Action pressed) => new(text, small: true) { Kind = ButtonKind.Secondary, Pressed = pressed };
}
