using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>The boss and the employees, who stand beside the newspaper and react to what it says.</summary>
sealed class ReviewTeamView : Node
{
    const float Left = 1130;
    const float Right = 1860;
    const float FrontGround = 1062;
    const float BackGround = 1010;
    const float PersonSize = .62f;
    const float SecondsBetweenReactions = .07f;

    const int FairScore = 4;

    readonly List<PersonView> people = [];

    public ReviewTeamView(GameStage game)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        var looks = game.PlayerData.gameCompanyBase.staffs.Where(staff => staff.onWork).Select(game.PersonOf).ToList();
        looks.Insert(looks.Count / 2, PlayerAppearance.Of(game.PlayerData));

        // Every second person stands behind the others, and so is added first.
        var places = looks.Select((look, index) => (look, index)).OrderBy(place => place.index % 2 == 0 ? 1 : 0);
        foreach (var (look, index) in places)
        {
            var x = looks.Count == 1 ? (Left + Right) / 2 : float.Lerp(Left, Right, (float)index / (looks.Count - 1));
            var person = AddChild(new PersonView(look, PersonSize).StandAt(x, index % 2 == 0 ? FrontGround : BackGround));
            person.Figure.Turn = -.4f;
            people.Add(person);
        }
    }

    /// <summary>Shows what everybody thinks of a score.</summary>
    public void React(int score)
    {
        Run(ReactInTurn());

        IEnumerable<Wait> ReactInTurn()
        {
            for (var i = 0; i < people.Count; i++)
            {
                people[i].Play(AnimationFor(score, i), times: 1);
                yield return SecondsBetweenReactions;
            }
        }
    }

    static string AnimationFor(int score, int person) => score switch
    {
        >= GameReviewRules.GoodScore => person % 2 == 0 ? "cheer" : "happy",
        >= FairScore => person % 3 == 0 ? "think" : "happy",
        _ => person % 2 == 0 ? "sad" : "surprised",
    };
}
