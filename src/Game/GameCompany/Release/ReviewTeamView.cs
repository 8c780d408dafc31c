using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>The boss and the employees, who stand beside the newspaper and react to what it says.</summary>
sealed class ReviewTeamView : Node
{
    const float Left = 1060;
    const float Right = 1910;
    const float FrontGround = 1074;
    const float BackGround = 1038;
    const float PersonSize = .62f;
    const float PersonSizeInSmallTeam = .66f;
    const int SmallTeam = 5;
    const float SecondsBetweenReactions = .07f;

    const int FairScore = 4;

    static readonly SKColor ShadeColor = Theme.Shadow.Fade(.45f);

    readonly List<PersonView> people = [];

    public ReviewTeamView(GameStage game)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(CreateBackdrop(game));
        var looks = game.PlayerData.gameCompanyBase.staffs.Where(staff => staff.onWork).Select(game.PersonOf).ToList();
        looks.Insert(looks.Count / 2, PlayerAppearance.Of(game.PlayerData));

        var size = looks.Count <= SmallTeam ? PersonSizeInSmallTeam : PersonSize;

        // Every second person stands behind the others, and so is added first.
        var places = looks.Select((look, index) => (look, index)).OrderBy(place => place.index % 2 == 0 ? 1 : 0);
        foreach (var (look, index) in places)
        {
            var x = float.Lerp(Left, Right, (index + .5f) / looks.Count);
            var person = AddChild(new PersonView(look, size).StandAt(x, index % 2 == 0 ? FrontGround : BackGround));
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

    /// <summary>Creates the empty office in the evening. Its shade keeps the eyes on the newspaper.</summary>
    static Node CreateBackdrop(GameStage game)
    {
        var room = $"place/studio{game.PlayerData.gameCompanyBase.officeLevel}";
        var backdrop = new Node { Width = Stage.Width, Height = Stage.Height, BitmapCacheMargin = 0 };
        var season = Daylight.SeasonOf(game.PlayerData);
        var colors = Daylight.SkyOf(game.DataManager) + Daylight.TimeOf(game.PlayerData);
        backdrop.Add(new SceneryPicture(room, Light.Night, season, colors) { BitmapCacheMargin = null });
        var shade = new Column { Width = Stage.Width, Height = Stage.Height };
        shade.Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, ShadeColor);
        backdrop.Add(shade);
        return backdrop;
    }

    static string AnimationFor(int score, int person) => score switch
    {
        >= GameReviewRules.GoodScore => person % 2 == 0 ? "cheer" : "happy",
        >= FairScore => person % 3 == 0 ? "think" : "happy",
        _ => person % 2 == 0 ? "sad" : "surprised",
    };
}
