using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public bool hasHome; // owns it
    public bool rentHome;
    public MyHouse myHouse = new(); // id 0: no home
    public bool isAtHome; // when the life was saved
    public bool payRent; // paid for this period
    public int delayDay; // days overdue; at 7 the home is lost
    [Unread] public int changeHouseDays;
    public int AgentHouseTicket; // 1 offered, 2 used
    [Unread] public int carId;

    // The goods id of each piece of furniture. 0 means none, or the default table.
    public int table_id;
    public int chair_id;
    public int sheet_id;
    public int flowerpot1_id;
    public int flowerpot2_id;
    public int rug_id;
    public int mural_id;

    public MyPet? pet_dog;
    public MyPet? pet_cat;
    public List<int> lostPetIds = []; // goods ids, until the player has been told at home

    // People and letters.
    public List<Npc> npcs = []; // one for each contact, in the order of the table
    public List<int> lostPartnerIds = []; // contact ids, until the player has been told
    public bool isPlayingRps; // for a stake
    public List<MyNpcRelationBuff> MyNpcRelationBuffs = [];
    public List<Letter> sentLetter = []; // waiting to be written at home
    public List<Letter> letters = []; // written, waiting to be posted
    public List<Letter> getLetters = []; // on their way to the player
    public int clickLetter;
}
