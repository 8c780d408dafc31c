namespace LanternStreet.Core.Data;

/// <summary>All tables of content/DataAssets, and the language in which their texts are read.</summary>
public sealed class GameData(TableLoader loader)
{
    /// <summary>Loads all tables of a folder.</summary>
    public static GameData Load(string folder)
    {
        var loader = new TableLoader(folder);
        var data = new GameData(loader);
        data.Tables = loader.Finish();
        return data;
    }

    /// <summary>Every table of this class, for code that treats them all alike.</summary>
    public IReadOnlyList<ITable> Tables { get; private set; } = [];

    /// <summary>A value of <see cref="LanguageId"/>. Any other value means simplified Chinese.</summary>
    public int GameLanguage { get; set; } = LanguageId.SimplifiedChinese;

    /// <summary>Returns a view that shares these tables and has its own language.</summary>
    public GameData In(int language)
    {
        var view = (GameData)MemberwiseClone();
        view.GameLanguage = language;
        return view;
    }

    /// <summary>Returns the text, or the list of texts, in the current language.</summary>
    public T Pick<T>(T simplified, T traditional, T english) => Pick(GameLanguage, simplified, traditional, english);

    /// <summary>Returns the text, or the list of texts, in the given language.</summary>
    public static T Pick<T>(int language, T simplified, T traditional, T english) => language switch
    {
        LanguageId.TraditionalChinese => traditional,
        LanguageId.English => english,
        _ => simplified,
    };

    /// <summary>Returns the text in the given language, or the simplified Chinese one if that translation is empty.</summary>
    public static string PickOrFallBack(int language, string simplified, string traditional, string english) =>
        Pick(language, simplified, traditional, english) is { Length: > 0 } translation ? translation : simplified;

    // Texts.
    public Table<commonContent> AllCommonContent { get; } = loader.Table<commonContent>("CommonContent");
    public Table<BusinessCommon> AllBusinessCommons { get; } = loader.Table<BusinessCommon>();
    public Table<GameCommon> AllGameCommons { get; } = loader.Table<GameCommon>();

    // Places.
    public Table<Sence> AllSences { get; } = loader.Table<Sence>("Sences");
    public Table<Services> AllServices { get; } = loader.Table<Services>();
    public Table<House> AllHouses { get; } = loader.Table<House>();
    public Table<Sick> AllSicks { get; } = loader.Table<Sick>();
    public Table<Travel> AllTravels { get; } = loader.Table<Travel>();
    public Table<MovieLines> AllMovieLines { get; } = loader.Table<MovieLines>();
    public Table<Pet> AllPets { get; } = loader.Table<Pet>(idColumn: nameof(Pet.shopId));
    public Table<Boxer> AllBoxers { get; } = loader.Table<Boxer>();

    // People.
    public Table<Contact> AllContacts { get; } = loader.Table<Contact>();
    public Table<NpcRelationBuff> AllNpcRelationBuffs { get; } =
        loader.Table<NpcRelationBuff>(idColumn: nameof(NpcRelationBuff.Id));
    public Table<Letter> AllLetters { get; } = loader.Table<Letter>();
    public Table<Treat> AllTreats { get; } = loader.Table<Treat>(idColumn: nameof(Treat.npcId));
    public Table<TreatText> AllTreatTexts { get; } = loader.Table<TreatText>(idColumn: nameof(TreatText.Id));
    public Table<DateEvent> AllDateEvents { get; } = loader.Table<DateEvent>(idColumn: nameof(DateEvent.dateId));
    public Table<Courtship> AllCourtships { get; } = loader.Table<Courtship>();
    public Table<OutingKind> AllOutingKinds { get; } = loader.Table<OutingKind>();
    public Table<OutingLine> AllOutingLines { get; } = loader.Table<OutingLine>();

    // Dialogue.
    public Table<NpcActive> AllNpcActives { get; } = loader.Table<NpcActive>();
    public Table<ActivePre> AllActivePres { get; } = loader.Table<ActivePre>(idColumn: nameof(ActivePre.npcId));
    public Table<NpcDialogue> AllNpcDialogues { get; } = loader.Table<NpcDialogue>();
    public Table<Chat> AllChats { get; } = loader.Table<Chat>();
    public Table<ChatLike> AllChatLikes { get; } = loader.Table<ChatLike>();
    public Table<ChatText> AllChatTexts { get; } = loader.Table<ChatText>();
    public Table<CallDia> AllCallDias { get; } = loader.Table<CallDia>();
    public Table<CallDiaText> AllCallDiaTexts { get; } = loader.Table<CallDiaText>();
    public Table<HelloDia> AllHelloDias { get; } = loader.Table<HelloDia>(idColumn: nameof(HelloDia.diaId));
    public Table<CommentDialogue> AllCommentDialogues { get; } = loader.Table<CommentDialogue>();

    // Events.
    public Table<StoryEvent> AllStoryEvents { get; } = loader.Table<StoryEvent>();
    public Table<StoryDialogue> AllStoryDialogues { get; } = loader.Table<StoryDialogue>();
    public Table<EventControl> AllEventControls { get; } = loader.Table<EventControl>();
    public Table<MainEvent> AllMainEvents { get; } = loader.Table<MainEvent>();
    public Table<MapRandomEvent> AllMapRandomEvents { get; } = loader.Table<MapRandomEvent>();
    public Table<RandomEvent> AllRandomEvents { get; } = loader.Table<RandomEvent>();
    public Table<commonEvent> AllCommonEvents { get; } = loader.Table<commonEvent>("CommonEvent");
    public Table<BaseEvent> AllBaseEvents { get; } = loader.Table<BaseEvent>();
    public Table<BaseEventControl> AllBaseEventControls { get; } = loader.Table<BaseEventControl>();
    public Table<BaseEventDialog> AllBaseEventDialogs { get; } = loader.Table<BaseEventDialog>();
    public Table<Condition> AllConditions { get; } = loader.Table<Condition>();
    public Table<Reward> AllRewards { get; } = loader.Table<Reward>();

    // Work and study.
    public Table<Job> AllJobs { get; } = loader.Table<Job>();
    public Table<JobAward> AllJobAwards { get; } = loader.Table<JobAward>();
    public Table<JobTask> AllJobTasks { get; } = loader.Table<JobTask>();
    public Table<Certificate> AllCertificates { get; } = loader.Table<Certificate>();
    public Table<Profession> AllProfessions { get; } = loader.Table<Profession>();
    public Table<University> AllUniversities { get; } = loader.Table<University>();
    public Table<Book> AllBooks { get; } = loader.Table<Book>();
    public Table<Item> AllItems { get; } = loader.Table<Item>(idColumn: nameof(Item.itemId));

    // Goods and tasks.
    public Table<Shop> AllGoods { get; } = loader.Table<Shop>(idColumn: nameof(Shop.shopId));
    public Table<ShopLottery> AllShopLotteries { get; } = loader.Table<ShopLottery>();
    public Table<BagUpgrade> AllBagUpgrades { get; } = loader.Table<BagUpgrade>();
    public Table<TaskDaily> AllTaskDailies { get; } = loader.Table<TaskDaily>();
    public Table<TaskFollow> AllTaskFollows { get; } = loader.Table<TaskFollow>();
    public Table<WeekTask> AllWeekTasks { get; } = loader.Table<WeekTask>();
    public Table<WeekTaskConfig> AllWeekTaskConfigs { get; } =
        loader.Table<WeekTaskConfig>(idColumn: nameof(WeekTaskConfig.weeks));

    // The game company.
    public Table<Staff> AllStaffs { get; } = loader.Table<Staff>();
    public Table<GameCompanyTraining> AllGCTrainings { get; } = loader.Table<GameCompanyTraining>();
    public Table<GameCompanyEvent> AllGCEvent { get; } = loader.Table<GameCompanyEvent>();
    public Table<GameCompanyEventDialogue> AllGCEventDialogues { get; } = loader.Table<GameCompanyEventDialogue>();
    public Table<GameCompanyNews> AllGCNews { get; } = loader.Table<GameCompanyNews>();
    public Table<GameCompanyAD> AllGCAD { get; } = loader.Table<GameCompanyAD>();
    public Table<GameCompanyLanguage> AllGCLanguages { get; } = loader.Table<GameCompanyLanguage>("GameCompanyLan");
    public Table<GameCompanyTechTree> AllGCTechTrees { get; } = loader.Table<GameCompanyTechTree>();
    public Table<GameEngineTech> AllGameEngineTechs { get; } = loader.Table<GameEngineTech>();
    public Table<GameProject> AllGameProjects { get; } = loader.Table<GameProject>();
    public Table<GameProjectPre> AllGameProjectPres { get; } = loader.Table<GameProjectPre>();
    public Table<GamingPlatform> AllGamingPlatforms { get; } = loader.Table<GamingPlatform>();

    // Companies and money.
    public Table<CompanyAttr> AllCompanyAttrs { get; } = loader.Table<CompanyAttr>();
    public Table<CompanyTask> AllCompanyTasks { get; } = loader.Table<CompanyTask>();
    public Table<MyCompanyInvest> AllMyCompanyInvests { get; } = loader.Table<MyCompanyInvest>();
    public Table<BusinessStaff> AllBusinessStaffs { get; } = loader.Table<BusinessStaff>();
    public Table<BusinessSupply> AllBusinessSupplys { get; } = loader.Table<BusinessSupply>();
    public Table<Invest> AllInvests { get; } = loader.Table<Invest>();
    public Table<InvestVisit> AllInvestVisits { get; } = loader.Table<InvestVisit>();
    public Table<News> AllNews { get; } = loader.Table<News>(idColumn: nameof(News.newsId));
    public Table<Stock> AllStocks { get; } = loader.Table<Stock>();
}
