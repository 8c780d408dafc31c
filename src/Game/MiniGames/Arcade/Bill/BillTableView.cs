/*
 * Draws a match that its owner steps and presses; this view only reads it. The people, the bill
 * and the speech bubbles share one group, which Update shifts by the track's smoothed position
 * while the match moves, so they stay in line with the marker. The table and the track lie outside
 * the group and stay still. The owner calls StartShouting when play begins, ShowPull for each
 * accepted press and ShowEnd once the result is known.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Bill;

/// <summary>Dad and the player behind the table. Both hold the bill, and move with it along the track.</summary>
sealed class BillTableView : Node
{
    const float TableTop = 770;
    const float TrackTop = 930;
    const float PersonScale = 1.45f;
    const float PersonTurn = .45f;
    const float PersonDistance = 270;
    const float BillBottom = 770;
    const float BillScale = 1.15f;
    const float BubbleBottom = 345;
    const float SmallBubble = .9f;
    const float LargeBubble = 1.35f;
    const float SecondsPerShout = .5f;

    readonly GameStage game;
    readonly PayBillMatch match;
    readonly BillTrackView track;

    /// <summary>The two people and the bill. Its origin is above the marker.</summary>
    readonly Node group = new();
    readonly PersonView dad;
    readonly PersonView player;
    readonly SceneryPicture bill = new("bill/bill", Light.Noon, Season.Summer);
    readonly Node bubbles = new();

    public BillTableView(GameStage game, PayBillMatch match)
    {
        this.game = game;
        this.match = match;
        Width = Stage.Width;
        Height = Stage.Height;
        // Puts the group's zero at the middle of the stage, so positions inside it are offsets
        // from there: negative for Dad's side, positive for the player's.
        group.X = Width / 2;
        group.Add(bill.StandAt(0, BillBottom, BillScale));
        dad = AddPerson(ContactAppearance.Of(ContactId.Dad), side: -1);
        player = AddPerson(PlayerAppearance.Of(game.PlayerData), side: 1);
        group.Add(bubbles);
        Add(group);
        Add(new SceneryPicture("bill/table", Light.Noon, Season.Summer).StandAtOrigin());
        track = AddChild(new BillTrackView(match) { Y = TrackTop });
        track.X = (Width - track.Width) / 2;
    }

    /// <summary>Shows both speech bubbles, which swell in turn.</summary>
    public void StartShouting()
    {
        AddBubble(-PersonDistance, LargeBubble, SmallBubble);
        AddBubble(PersonDistance, SmallBubble, LargeBubble);
    }

    public void ShowPull()
    {
        bill.Pop(.12f, .15f);
        player.Shake(8, .15f);
    }

    /// <summary>Moves the bill into the raised hand of the winner.</summary>
    public void ShowEnd()
    {
        // Removes both bubbles together with their endless animations. The match must have ended
        // by now, since isSuccess picks the winner and the side: 1 lifts the bill to the right, -1
        // to the left.
        bubbles.Clear();
        var (winner, loser) = match.isSuccess ? (player, dad) : (dad, player);
        winner.Play("cheer");
        loser.Play("surprised");
        var side = match.isSuccess ? 1 : -1;
        bill.MoveTo(bill.X + side * 50, bill.Y - 250, .4f, Ease.OutBack);
        bill.RotateTo(side * 12, .4f);
    }

    protected override void Update(float seconds)
    {
        if (match.isMove) group.X = Width / 2 + track.ShownPosition;
        // Returns to the middle, because the result opens at the right.
        else group.X = float.Lerp(Width / 2, group.X, MathF.Exp(-4 * seconds));
    }

    PersonView AddPerson(Person person, int side)
    {
        var view = new PersonView(person, PersonScale).StandBehind(SKRect.Create(side * PersonDistance, TableTop + 30, 0, 0));
        // The opposite sign mirrors the two: Dad at -270 gets a turn of .45, the player at 270
        // gets -.45.
        view.Figure.Turn = -side * PersonTurn;
        view.Play("tug");
        return group.AddChild(view);
    }

    void AddBubble(float x, float fromScale, float toScale)
    {
        var anchor = bubbles.AddChild(new Node { X = x, Y = BubbleBottom, Scale = fromScale });
        var label = new Label(game.Text(Txt.Mine), TextStyle.Head);
        anchor.Add(new SpeechBubble(label).Dock(Alignment.Center, Alignment.End));
        // Each swing takes half a second and then runs backwards. Because the two bubbles start
        // with swapped scales, one is at 1.35 when the other is at .9.
        anchor.Animate(SecondsPerShout, progress => anchor.Scale = float.Lerp(fromScale, toScale, progress), Ease.InOutQuad)
            .Repeat().Yoyo();
    }

    static class Txt
    {
        public const int Mine = 11156;
    }
}
