namespace LanternStreet.Core.Data;

/// <summary>Everything that writers and designers decide: the tables of content/DataAssets, in the player's language.</summary>
public sealed class GameData(TableLoader load)
{
    /// <summary>Reads all tables of a folder.</summary>
    public static GameData Load(string folder)
    {
        var loader = new TableLoader(folder);
        var data = new GameData(loader);
        data.Tables = loader.Finish();
        return data;
    }

    /// <summary>All tables below.</summary>
    public IReadOnlyList<ITable> Tables { get; private set; } = [];

    /// <summary>1 simplified Chinese, 2 traditional Chinese, 3 English; anything else is simplified Chinese too.</summary>
    public int GameLanguage { get; set; } = 1;

    /// <summary>The same tables for somebody who reads another language.</summary>
    public GameData In(int language)
    {
        var view = (GameData)MemberwiseClone();
        view.GameLanguage = language;
        return view;
    }

    /// <summary>The one of three texts that the player reads.</summary>
    public string Pick(string simplified, string traditional, string english) =>
        Pick(GameLanguage, simplified, traditional, english);

    /// <summary>The one of three texts that is written in a language.</summary>
    public static string Pick(int language, string simplified, string traditional, string english) => language switch
    {
        2 => traditional,
        3 => english,
        _ => simplified,
    };

    /// <summary>The same, but the first text serves everybody for whom nothing else is written.</summary>
    public static string PickOrShare(int language, string text, string traditional, string english) =>
        Pick(language, text, traditional, english) is { Length: > 0 } own ? own : text;

    // The words of the game.
    public Table<commonContent> AllCommonContent { get; } = load.Table((commonContent row) => row.id, "CommonContent");
    public Table<BusinessCommon> AllBusinessCommons { get; } = load.Table((BusinessCommon row) => row.id);
    public Table<GameCommon> AllGameCommons { get; } = load.Table((GameCommon row) => row.id);

    // Places.
    public Table<Sence> AllSences { get; } = load.Table((Sence row) => row.id, "Sences");
    public Table<Services> AllServices { get; } = load.Table((Services row) => row.id);
    public Table<House> AllHouses { get; } = load.Table((House row) => row.id);
    public Table<Sick> AllSicks { get; } = load.Table((Sick row) => row.id);
    public Table<Travel> AllTravels { get; } = load.Table((Travel row) => row.id);
    public Table<MovieLines> AllMovieLines { get; } = load.Table((MovieLines row) => row.id);
    public Table<Pet> AllPets { get; } = load.Table((Pet row) => row.shopId);
    public Table<Boxer> AllBoxers { get; } = load.Table((Boxer row) => row.id);

    // People.
    public Table<Contact> AllContacts { get; } = load.Table((Contact row) => row.id);
    public Table<NpcRelationBuff> AllNpcRelationBuffs { get; } = load.Table((NpcRelationBuff row) => row.Id);
    public Table<Letter> AllLetters { get; } = load.Table((Letter row) => row.id);
    public Table<Treat> AllTreats { get; } = load.Table((Treat row) => row.npcId);
    public Table<TreatText> AllTreatTexts { get; } = load.Table((TreatText row) => row.Id);
    public Table<DateEvent> AllDateEvents { get; } = load.Table((DateEvent row) => row.dateId);

    // What people say.
    public Table<NpcActive> AllNpcActives { get; } = load.Table((NpcActive row) => row.id);
    public Table<ActivePre> AllActivePres { get; } = load.Table((ActivePre row) => row.npcId);
    public Table<NpcDialogue> AllNpcDialogues { get; } = load.Table((NpcDialogue row) => row.id);
    public Table<Chat> AllChats { get; } = load.Table((Chat row) => row.id);
    public Table<ChatLike> AllChatLikes { get; } = load.Table((ChatLike row) => row.id);
    public Table<ChatText> AllChatTexts { get; } = load.Table((ChatText row) => row.id);
    public Table<CallDia> AllCallDias { get; } = load.Table((CallDia row) => row.id);
    public Table<CallDiaText> AllCallDiaTexts { get; } = load.Table((CallDiaText row) => row.id);
    public Table<HelloDia> AllHelloDias { get; } = load.Table((HelloDia row) => row.diaId);
    public Table<CommentDialogue> AllCommentDialogues { get; } = load.Table((CommentDialogue row) => row.id);

    // Events.
    public Table<StoryEvent> AllStoryEvents { get; } = load.Table((StoryEvent row) => row.id);
    public Table<StoryDialogue> AllStoryDialogues { get; } = load.Table((StoryDialogue row) => row.id);
    public Table<EventControl> AllEventControls { get; } = load.Table((EventControl row) => row.id);
    public Table<MainEvent> AllMainEvents { get; } = load.Table((MainEvent row) => row.id);
    public Table<MapRandomEvent> AllMapRandomEvents { get; } = load.Table((MapRandomEvent row) => row.id);
    public Table<RandomEvent> AllRandomEvents { get; } = load.Table((RandomEvent row) => row.id);
    public Table<commonEvent> AllCommonEvents { get; } = load.Table((commonEvent row) => row.id, "CommonEvent");
    public Table<BaseEvent> AllBaseEvents { get; } = load.Table((BaseEvent row) => row.id);
    public Table<BaseEventControl> AllBaseEventControls { get; } = load.Table((BaseEventControl row) => row.id);
    public Table<BaseEventDialog> AllBaseEventDialogs { get; } = load.Table((BaseEventDialog row) => row.id);
    public Table<Condition> AllConditions { get; } = load.Table((Condition row) => row.id);
    public Table<Reward> AllRewards { get; } = load.Table((Reward row) => row.id);

    // Work and study.
    public Table<Job> AllJobs { get; } = load.Table((Job row) => row.id);
    public Table<JobAward> AllJobAwards { get; } = load.Table((JobAward row) => row.id);
    public Table<JobTask> AllJobTasks { get; } = load.Table((JobTask row) => row.id);
    public Table<Certificate> AllCertificates { get; } = load.Table((Certificate row) => row.id);
    public Table<Profession> AllProfessions { get; } = load.Table((Profession row) => row.id);
    public Table<University> AllUniversities { get; } = load.Table((University row) => row.id);
    public Table<Book> AllBooks { get; } = load.Table((Book row) => row.id);
    public Table<Item> AllItems { get; } = load.Table((Item row) => row.itemId);

    // Goods and tasks.
    public Table<Shop> AllGoods { get; } = load.Table((Shop row) => row.shopId);
    public Table<ShopLottery> AllShopLotteries { get; } = load.Table((ShopLottery row) => row.id);
    public Table<BagUpgrade> AllBagUpgrades { get; } = load.Table((BagUpgrade row) => row.id);
    public Table<TaskDaily> AllTaskDailies { get; } = load.Table((TaskDaily row) => row.id);
    public Table<TaskFollow> AllTaskFollows { get; } = load.Table((TaskFollow row) => row.id);
    public Table<WeekTask> AllWeekTasks { get; } = load.Table((WeekTask row) => row.id);
    public Table<WeekTaskConfig> AllWeekTaskConfigs { get; } = load.Table((WeekTaskConfig row) => row.weeks);

    // The game company.
    public Table<Staff> AllStaffs { get; } = load.Table((Staff row) => row.id);
    public Table<GameCompanyTraining> AllGCTrainings { get; } = load.Table((GameCompanyTraining row) => row.id);
    public Table<GameCompanyEvent> AllGCEvent { get; } = load.Table((GameCompanyEvent row) => row.id);
    public Table<GameCompanyEventDialogue> AllGCEventDialogues { get; } = load.Table((GameCompanyEventDialogue row) => row.id);
    public Table<GameCompanyNews> AllGCNews { get; } = load.Table((GameCompanyNews row) => row.id);
    public Table<GameCompanyAD> AllGCAD { get; } = load.Table((GameCompanyAD row) => row.id);
    public Table<GameCompanyLanguage> AllGCLanguages { get; } = load.Table((GameCompanyLanguage row) => row.id, "GameCompanyLan");
    public Table<GameCompanyTechTree> AllGCTechTrees { get; } = load.Table((GameCompanyTechTree row) => row.id);
    public Table<GameEngineTech> AllGameEngineTechs { get; } = load.Table((GameEngineTech row) => row.id);
    public Table<GameProject> AllGameProjects { get; } = load.Table((GameProject row) => row.id);
    public Table<GameProjectPre> AllGameProjectPres { get; } = load.Table((GameProjectPre row) => row.id);
    public Table<GamingPlatform> AllGamingPlatforms { get; } = load.Table((GamingPlatform row) => row.id);

    // Companies and money.
    public Table<CompanyAttr> AllCompanyAttrs { get; } = load.Table((CompanyAttr row) => row.id);
    public Table<CompanyTask> AllCompanyTasks { get; } = load.Table((CompanyTask row) => row.id);
    public Table<MyCompanyInvest> AllMyCompanyInvests { get; } = load.Table((MyCompanyInvest row) => row.id);
    public Table<BusinessStaff> AllBusinessStaffs { get; } = load.Table((BusinessStaff row) => row.id);
    public Table<BusinessSupply> AllBusinessSupplys { get; } = load.Table((BusinessSupply row) => row.id);
    public Table<Invest> AllInvests { get; } = load.Table((Invest row) => row.id);
    public Table<News> AllNews { get; } = load.Table((News row) => row.newsId);
    public Table<Stock> AllStocks { get; } = load.Table((Stock row) => row.id);
}
