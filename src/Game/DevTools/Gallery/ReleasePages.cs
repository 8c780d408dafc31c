using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Release;

namespace LanternStreet.Game.DevTools;

/// <summary>The last steps of a game: its bugs, its languages, its reviews, and what the company learns from it.</summary>
sealed class ReleasePages : IGalleryPageSet
{
    const int Bugs = 44;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("release-bugs", game => Office(game, step: 4, Bugs), game => new FixBugPanel(game) { GoHome = WayHome(game) }),
        new("release-bugs-left", game => Office(game, step: 4, bugs: 11, bugFixCost: 5000), game => new FixBugPanel(game)),
        new("release-bugs-broke", game => Office(game, step: 4, bugs: 11, bugFixCost: 5000, funds: 21_000), game =>
            new FixBugPanel(game)),
        new("release-bugs-none", game => Office(game, step: 4, bugs: 0), game => new FixBugPanel(game)),
        new("release-bugs-losses", game => DogOwnersOffice(game, step: 4, Bugs), game => new FixBugPanel(game)),
        new("release-languages", game => Office(game, step: 5, bugs: 0), game => new GameCompanyLanPanel(game) { GoHome = WayHome(game) }),
        new("release-languages-first", game => Office(game, step: 5, bugs: 0, isNewCompany: true), game => new GameCompanyLanPanel(game)),
        new("release-languages-losses", game => DogOwnersOffice(game, step: 5, bugs: 0), game =>
        {
            var panel = new GameCompanyLanPanel(game);
            panel.After(0, () => panel.Subtree().OfType<CheckBox>().Single(box => box.Name == "languages.all").Changed!(true));
            return panel;
        }),
        new("release-testers", game => Office(game, step: 5, bugs: 0), game => new PreMarkPanel(game) { GoHome = WayHome(game) }),
        new("release-testers-contract", ContractReview, game => new PreMarkPanel(game)),
        new("release-testers-losses", ContractOfPoorTenant, game => new PreMarkPanel(game)),
        new("release-review-fair", game => Review(game, bugs: 0, quality: 1_100, score: 6), game => new MarkPanel(game)),
        new("release-review-good", game => Review(game, bugs: 0, quality: 9_000, score: 9), game => new MarkPanel(game)),
        new("release-review-bugs", game => Review(game, bugs: 7, quality: 1_100, score: 2), game => new MarkPanel(game)),
        new("release-review-contract", ContractReview, game => new MarkPanel(game)),
        new("release-review-first", game => Review(game, bugs: 0, quality: 700, score: 4, isNewCompany: true), game =>
            new MarkPanel(game)),
        new("release-review-news", game => Review(game, bugs: 0, quality: 9_000, score: 8), game =>
            new MarkPanel(game, isNew: true)),
        new("release-quality", game => Office(game, step: 4, bugs: 0), game => new QualityUpPanel(game, SampleGains)),
    ];

    /// <summary>Gives the player a home, so that the button that leads there shows what the way costs.</summary>
    static Action WayHome(GameStage game)
    {
        game.PlayerData.hasHome = true;
        return () => { };
    }

    static MyPet HungryDog => new()
    {
        id = GoodsId.DumplingTheDog,
        type = GoodsKind.Dog,
        hp = PetRules.MaxHearts,
        status = PetStatus.Hungry,
    };

    static QualityGain[] SampleGains =>
    [
        new(Quality: 0, Level: 3, Progress: 120, Needed: 500, Points: 64, IsLevelUp: false),
        new(Quality: 1, Level: 4, Progress: 940, Needed: 1000, Points: 88, IsLevelUp: true),
        new(Quality: 2, Level: 2, Progress: 40, Needed: 200, Points: 51, IsLevelUp: false),
        new(Quality: 3, Level: 3, Progress: 310, Needed: 500, Points: 73, IsLevelUp: false),
        new(Quality: 4, Level: 1, Progress: 95, Needed: 100, Points: 22, IsLevelUp: true),
        new(Quality: 5, Level: 9, Progress: 0, Needed: 0, Points: 0, IsLevelUp: false),
    ];

    static StudioScene Office(
        GameStage game, int step, int bugs, int bugFixCost = 0, long? funds = null, bool isNewCompany = false)
    {
        var company = SampleStudio.Mature(game);
        company.funds = funds ?? company.funds;
        var project = company.myGameProject;
        if (isNewCompany) SampleStudio.New(game).myGameProject = project;
        project.steps = step;
        project.bugs = bugs;
        project.bugFixCost = bugFixCost;
        project.degree = 2;
        project.name_size = GameSize.Small.Id;
        project.step_job = [6, 4, 6];
        project.step_unlock = [5, 0, 6];
        return new StudioScene(game);
    }

    /// <summary>At the end of a season, when salaries are due, and with a hungry dog at home.</summary>
    static StudioScene DogOwnersOffice(GameStage game, int step, int bugs)
    {
        game.PlayerData.pet_dog = HungryDog;
        var office = Office(game, step, bugs);
        (game.PlayerData.day, game.PlayerData.week) = (25, 4);
        return office;
    }

    static StudioScene ContractReview(GameStage game)
    {
        var office = Review(game, bugs: 0, quality: 1_100, score: 5);
        var company = game.PlayerData.gameCompanyBase;
        company.CurrentContract = new GameCompanyContract { Id = 1, score = 7, fine = 86_000, salesBonus = 12, commision = 20 };
        company.myGameProject.isContract = true;
        company.myGameProject.review!.fine = company.CurrentContract.fine;
        return office;
    }

    /// <summary>At the end of a season, with a rent and an instalment to pay, a hungry dog, and too little for the fine.</summary>
    static StudioScene ContractOfPoorTenant(GameStage game)
    {
        var office = ContractReview(game);
        var player = game.PlayerData;
        player.pet_dog = HungryDog;
        (player.day, player.week, player.gameCompanyBase.funds) = (26, 5, 50_000);
        (player.rentHome, player.myHouse.id, player.payRent, player.delayDay) = (true, HouseId.BoxRoom, false, 3);
        (player.bankLoan, player.bankLoanTurn, player.money) = (10_000, 8, 1000);
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        game.DataManager.InitCompanyTask();
        return office;
    }

    /// <summary>Prepares a game with a certain review, so that the page looks the same every time.</summary>
    static StudioScene Review(GameStage game, int bugs, double quality, int score, bool isNewCompany = false)
    {
        var office = Office(game, step: 5, bugs, isNewCompany: isNewCompany);
        var project = game.PlayerData.gameCompanyBase.myGameProject;
        project.hasLanguages = true;
        project.lanBuff = .45f;
        project.quality = [quality, quality, quality / 2, quality, quality / 2, quality / 4];
        var firstComment = score >= GameReviewRules.GoodScore ? 42001 : score > 3 ? 41001 : 40001;
        project.review = new GameReview
        {
            fit = 14,
            scores = [score, score, score - 1, score + 1, score],
            comments = [.. Enumerable.Range(firstComment, GameReviewRules.Reviewers)],
        };
        return office;
    }
}
