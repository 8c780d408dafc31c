using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Core.MiniGames.Blocks;
using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Core.Rules;

// The rules of each feature, by folder. They are created anew with each life. What is to last belongs into PlayerData.
public sealed partial class DataManager
{
    // Career
    public CareerRules Career => field ??= new(this);
    public CourseRules Courses => field ??= new(this);
    public HiringRules Hiring => field ??= new(this);
    public HomeReadingRules HomeReading => field ??= new(this);
    public ManuscriptRules Manuscripts => field ??= new(this);
    public ReadingRules Reading => field ??= new(this);
    public ReadingBuffRules ReadingBuffs => field ??= new(this);
    public StudentLessonRules StudentLessons => field ??= new(this);
    public WayToWorkRules WayToWork => field ??= new(this);
    public WorkRules Work => field ??= new(this);
    public WorkCardRules WorkCards => field ??= new(this);
    public WorkStoryRules WorkStories => field ??= new(this);
    public WritingRules Writing => field ??= new(this);

    // Companies
    public BossBoostRules BossBoosts => field ??= new(this);
    public CompanyAccountRules CompanyAccount => field ??= new(this);
    public CompanyBooksRules CompanyBooks => field ??= new(this);
    public CompanyEventEffects CompanyEventEffects => field ??= new(this);
    public CompanyEventQueue CompanyEventQueue => field ??= new(this);
    public CompanyInvestRules CompanyInvests => field ??= new(this);
    public CompanyTaskRules CompanyTasks => field ??= new(this);
    public CompanyTaxRules CompanyTax => field ??= new(this);
    public FoundingRules Founding => field ??= new(this);
    public NamingRules Naming => field ??= new(this);
    public ShareholderRules Shareholders => field ??= new(this);
    public StaffRules Staff => field ??= new(this);
    public StaffMarketRules StaffMarket => field ??= new(this);
    public WorkWeekRules WorkWeek => field ??= new(this);

    // Ecommerce
    public OnlineShopRules OnlineShop => field ??= new(this);
    public ShopAccountRules ShopAccount => field ??= new(this);
    public ShopAdvertRules ShopAdverts => field ??= new(this);
    public ShopAppRules ShopApp => field ??= new(this);
    public ShopBoostRules ShopBoosts => field ??= new(this);
    public ShopCalendarRules ShopCalendar => field ??= new(this);
    public ShopCapacityRules ShopCapacity => field ??= new(this);
    public ShopComplaintRules ShopComplaints => field ??= new(this);
    public ShopDayRules ShopDays => field ??= new(this);
    public ShopFinancingRules ShopFinancing => field ??= new(this);
    public ShopNewGoodsRules ShopNewGoods => field ??= new(this);
    public ShopProspectRules ShopProspects => field ??= new(this);
    public ShopReportRules ShopReports => field ??= new(this);
    public ShopRestockRules ShopRestock => field ??= new(this);
    public ShopShelfRules ShopShelves => field ??= new(this);
    public ShopStaffRules ShopStaff => field ??= new(this);
    public ShopStockRules ShopStock => field ??= new(this);

    // Events
    public BaseEventController CompanyEvents => field ??= new(this);
    internal EventPace EventPace => field ??= new(this);
    public EventPlayer Events => field ??= new(this);
    public MainEventController MainEvents => field ??= new(this);
    public StaffTalkController StaffTalkEvents => field ??= new(this);
    public StoryEventController StoryEvents => field ??= new(this);
    public WorkStoryController WorkStoryEvents => field ??= new(this);

    // Exam
    public BirthRules Birth => field ??= new(this);
    public ChooseTest ExamChoice => field ??= new(this);
    public UniversityRules University => field ??= new(this);

    // Finance
    public BankRules Bank => field ??= new(this);
    public HomeRules Homes => field ??= new(this);
    public InvestmentRules Investments => field ??= new(this);
    public LivingCostRules LivingCosts => field ??= new(this);
    public NewspaperArticleRules NewspaperArticles => field ??= new(this);
    public NewspaperRules Newspaper => field ??= new(this);
    public StockPriceRules StockPrices => field ??= new(this);
    public StockRules Stocks => field ??= new(this);
    public WealthRules Wealth => field ??= new(this);

    // GameCompany
    public AnnualMeetingRules AnnualMeeting => field ??= new(this);
    public BugFixRules BugFixes => field ??= new(this);
    public EngineDesignRules EngineDesign => field ??= new(this);
    public GameAdvertRules GameAdverts => field ??= new(this);
    public FanTasteRules FanTaste => field ??= new(this);
    public GameReviewRules GameReviews => field ??= new(this);
    public GameSalesRules GameSales => field ??= new(this);
    public GameShowRules GameShow => field ??= new(this);
    public IndustryNewsRules IndustryNews => field ??= new(this);
    public ListingRules Listing => field ??= new(this);
    public QualityRules Quality => field ??= new(this);
    public FridgeRules Fridge => field ??= new(this);
    public PersonnelRules Personnel => field ??= new(this);
    public GameContractRules GameContracts => field ??= new(this);
    public GamePlanRules GamePlans => field ??= new(this);
    public DevelopmentStageRules DevelopmentStages => field ??= new(this);
    public ResearchRules Research => field ??= new(this);
    public StaffTalkRules StaffTalks => field ??= new(this);
    public StudioRules Studio => field ??= new(this);
    public StudioAccountRules StudioAccount => field ??= new(this);
    public StudioBoostRules StudioBoosts => field ??= new(this);
    public StudioCalendarRules StudioCalendar => field ??= new(this);
    public StudioDayRules StudioDays => field ??= new(this);
    public TranslationRules Translations => field ??= new(this);
    public TrainingRules Training => field ??= new(this);

    // Life
    public AppearanceRules Appearance => field ??= new(this);
    public BreakdownRules Breakdowns => field ??= new(this);
    public BrowsingRules Browsing => field ??= new(this);
    public CinemaRules Cinema => field ??= new(this);
    public ComputerRules Computers => field ??= new(this);
    public DayOffRules DaysOff => field ??= new(this);
    public FurnitureRules Furniture => field ??= new(this);
    public GymRules Gym => field ??= new(this);
    public HospitalRules Hospital => field ??= new(this);
    public LetterRules Letters => field ??= new(this);
    public PetRules Pets => field ??= new(this);
    public ProgressRules Progress => field ??= new(this);
    public ServiceRules Services => field ??= new(this);
    public SleepRules Sleep => field ??= new(this);
    public TravelCardRules TravelCards => field ??= new(this);
    public TravelRules TravelClub => field ??= new(this);

    // MiniGames
    public BallEscapeRules BallEscape => field ??= new(this);
    public BirdGameRules BirdGame => field ??= new(this);
    public BlockGameRules Blocks => field ??= new(this);
    public BoxingRules Boxing => field ??= new(this);
    public FizzRules Fizz => field ??= new(this);
    public NumGameRules NumGame => field ??= new(this);
    public Match3Rules Match3 => field ??= new(this);
    public PipeOutRules PipeOut => field ??= new(this);
    public PolyPuzzleRules PolyPuzzle => field ??= new(this);
    public PopStarRules PopStar => field ??= new(this);
    public QuickSumsRules QuickSums => field ??= new(this);
    public SudokuRules Sudoku => field ??= new(this);
    public TurntableRules Turntable => field ??= new(this);

    // Shopping
    public AskedActionRules AskedActions => field ??= new(this);
    public AvailabilityRules Availability => field ??= new(this);
    public BackpackRules Backpack => field ??= new(this);
    public BookshelfRules Bookshelf => field ??= new(this);
    public GuidedTaskRules GuidedTasks => field ??= new(this);
    public LotteryRules Lottery => field ??= new(this);
    public PurchaseRules Purchases => field ??= new(this);
    public ShopErrandRules ShopErrand => field ??= new(this);
    public SignInRules SignIn => field ??= new(this);
    public SponsorClipRules SponsorClips => field ??= new(this);
    internal DailyGiftRules DailyGifts => field ??= new(this);
    public StallRules Stall => field ??= new(this);
    public StallStockRules StallStock => field ??= new(this);
    public TaskRewardRules TaskRewards => field ??= new(this);

    // Social
    public CallRules Calls => field ??= new(this);
    public ChatRules Chats => field ??= new(this);
    public ClosenessRules Closeness => field ??= new(this);
    public ContactBookRules ContactBook => field ??= new(this);
    public FriendGameRules FriendGames => field ??= new(this);
    public FriendLoanRules FriendLoans => field ??= new(this);
    public FundraisingRules Fundraising => field ??= new(this);
    public GreetingRules Greetings => field ??= new(this);
    public LikingRules Likings => field ??= new(this);
    public NpcActionRules NpcActions => field ??= new(this);
    public OutingRules Outings => field ??= new(this);
    public ProposalRules Proposals => field ??= new(this);
    public RelationBuffRules RelationBuffs => field ??= new(this);
    public RomanceRules Romance => field ??= new(this);
    public RomanceConditionRules RomanceConditions => field ??= new(this);

    // Street
    public BuildingLockRules BuildingLocks => field ??= new(this);
    public EntryRules Entry => field ??= new(this);
    public FirstDayRules FirstDay => field ??= new(this);
    public FirstEveningRules FirstEvening => field ??= new(this);
    public FirstMonthRules FirstMonth => field ??= new(this);
    public SeasonTipRules SeasonTips => field ??= new(this);
    public TripRules Trips => field ??= new(this);
}
