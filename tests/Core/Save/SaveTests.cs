using System.Diagnostics;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.Save;

public sealed class SaveTests : IDisposable
{
    const string OldKey = "0123456789abcdef0123456789abcdef";

    static readonly GameData Tables = ContentFixture.Tables(
        ("CommonContent", """
            {"id":11094,"content_chs":"第","content_en":"No. "}
            {"id":11147,"content_chs":"年","content_en":"Year "}
            {"id":11152,"content_chs":"夏","content_en":" Summer"}
            {"id":11522,"content_chs":"高考第XXX科"}
            {"id":11523,"content_chs":"大学第XXX年"}
            """),
        ("Certificate", """
            {"id":16,"professionId":2}
            """));

    /// <summary>What older versions saved for rules that are gone.</summary>
    static readonly string[] DroppedFields =
    [
        "failedCourses", // only the first failed test of a course brought points
        "hasStories", // stories were added once; now each loaded life gets those that are new to it
        "lastEventDate", // kept events apart for a day or two, as lastEventHour does now
        "npcs.hintedTopics", // a wrong topic gave a hint
        "gameCompanyBase.developedGames.missedPoints", // earlier games told what had not mattered in them

        // Prices followed what people wished for.
        "businessCompanyBase.commonGoods",
        "businessCompanyBase.foundWishes",
        "businessCompanyBase.goods.weekParcels",
        "businessCompanyBase.guessedWishes",
        "businessCompanyBase.wantedGoods",
    ];

    readonly string folder = Directory.CreateTempSubdirectory("lives").FullName;
    readonly MemorySettings settings = new();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Every_saved_value_is_loaded_again()
    {
        var life = CreateLife("Mei");
        SaveTestData.FillAllFields(life.PlayerData);
        life.PlayerData.SetDate(month: 3, day: 12, hour: 17, minute: 45);
        Assert.True(life.SaveByJson(SaveLabel.Date));

        var loaded = new PlayerData();
        loaded.CopyFrom(life.Slots!.Read(2)!);

        Assert.Equal(SaveTestData.Values(life.PlayerData), SaveTestData.Values(loaded));
    }

    [Fact]
    public void A_running_course_has_the_columns_that_are_newer_than_its_save()
    {
        var life = CreateLife("Mei");
        life.PlayerData.cer = new Certificate { id = 16, levels = 2 };
        life.SaveByJson(SaveLabel.Date);

        life.LoadByJson(2);

        Assert.Equal((2, 2), (life.PlayerData.cer!.professionId, life.PlayerData.cer.levels));
    }

    [Fact]
    public void Rows_that_are_newer_than_a_save_get_a_record_when_it_is_loaded()
    {
        var life = CreateLife("Mei");
        life.PlayerData.npcs = [new Npc { id = 7, Level = 3 }];
        life.PlayerData.books = [new MyBook { id = 1, isOwn = true }];
        life.SaveByJson(SaveLabel.Date);
        var newer = CreateLife("Bean", tables: ContentFixture.Tables(
            ("Contact", """
                {"id":4}
                {"id":7}
                """),
            ("Book", """
                {"id":1}
                {"id":2}
                """),
            ("TaskFollow", """{"id":5}"""),
            ("JobAward", """{"id":6}""")));
        newer.SickBlink = true;

        Assert.Equal((LoadResult.Loaded, 2), (newer.LoadByJson(2), newer.saveNum));

        var player = newer.PlayerData;
        Assert.Equal([(7, 3), (4, 0)], player.npcs.Select(npc => (npc.id, npc.Level)));
        Assert.Equal([(1, true), (2, false)], player.books.Select(book => (book.id, book.isOwn)));
        Assert.Equal((5, 6), (player.myTaskFollows.Single().id, player.myJobAwards.Single().id));
        Assert.False(newer.SickBlink, "Mei is not ill.");
    }

    [Fact]
    public void An_interrupted_save_leaves_the_previous_save_intact()
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        var saved = File.ReadAllBytes(SlotFile);
        using var openReader = new FileStream(SlotFile, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

        life.PlayerData.name = "Mei, a day older";
        life.SaveByJson(SaveLabel.Date);
        var next = File.ReadAllBytes(SlotFile);

        // The old file was replaced, not overwritten, so a reader that had it open still sees the old content.
        var old = new byte[openReader.Length];
        openReader.ReadExactly(old);
        Assert.Equal(saved, old);

        File.WriteAllBytes(SlotFile, saved);
        for (var written = 0; written < next.Length; written += 97)
        {
            File.WriteAllBytes(SlotFile + ".new", next[..written]);
            Assert.Equal((LoadResult.Loaded, "Mei"), (life.LoadByJson(2), life.PlayerData.name));
        }
        Assert.True(life.SaveByJson(SaveLabel.Date));
    }

    [Fact]
    public void A_failed_write_is_reported_and_keeps_the_previous_save()
    {
        var shell = new RecordingShell();
        var life = CreateLife("Mei", shell: shell);
        life.SaveByJson(SaveLabel.Date);
        var caption = life.Slots!.CaptionOf(2);
        Directory.CreateDirectory(SlotFile + ".new");

        life.PlayerData.name = "Nobody";

        Assert.False(life.SaveByJson(SaveLabel.Date));
        life.ChangeDate(0, 0, 3, 0, 0);
        Assert.Equal(["tip"], shell.Shown);
        Assert.Equal(caption, life.Slots.CaptionOf(2));
        Assert.Equal((LoadResult.Loaded, "Mei"), (life.LoadByJson(2), life.PlayerData.name));
    }

    [Fact]
    public void A_life_without_a_slot_is_not_saved()
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);

        life.initPlayerData();
        life.PlayerData.name = "Bean";

        Assert.False(life.SaveByJson(SaveLabel.Date));
        Assert.Equal((LoadResult.EmptySlot, "Bean"), (life.LoadByJson(1), life.PlayerData.name));
        Assert.Equal((LoadResult.Loaded, "Mei"), (life.LoadByJson(2), life.PlayerData.name));
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("foreign")]
    [InlineData("cut short")]
    [InlineData("another player's")]
    [InlineData("something else")]
    [InlineData("no life")]
    [InlineData("a version in words")]
    [InlineData("no checksum")]
    [InlineData("'money': 'a lot'")]
    [InlineData("'month': 5")]
    [InlineData("'day': 0")]
    [InlineData("'week': 8")]
    [InlineData("'hour': 24")]
    [InlineData("'minute': -1")]
    [InlineData("'year': 2000000000")]
    [InlineData("'gameStatus': 99")]
    [InlineData("'myCompanyType': 3")]
    [InlineData("'money': 9000000000000000000")]
    [InlineData("'payRatio': 'NaN'")]
    [InlineData("'gameCompanyBase': {'staffs': [{'salary': 2147483647}]}")]
    [InlineData("'ListedStocks': [{'PriceCap': 10}, {'PriceFloor': 20, 'PriceCap': 10}]")]
    public void Loading_an_invalid_file_changes_nothing_and_keeps_the_file(string kind)
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        var damaged = kind switch
        {
            "empty" => "",
            "foreign" => "{\"name\": \"Mei\"}",
            "cut short" => File.ReadAllText(SlotFile)[..^30],
            "another player's" => Encrypted(SaveJson(), new string('0', 32)),
            "something else" => Encrypted("[1, 2, 3]"),
            "no life" => Encrypted("{}"),
            "a version in words" => Encrypted("{\"version\": \"two\"}"),
            "no checksum" => Encrypted(SaveJson().Replace("{", "{\"version\": 2, ")),
            _ => Encrypted(SaveJson(kind)),
        };
        File.WriteAllText(SlotFile, damaged);
        var before = SaveTestData.Values(life.PlayerData).ToList();

        Assert.Equal(LoadResult.Unreadable, life.LoadByJson(2));

        Assert.Equal(before, SaveTestData.Values(life.PlayerData));
        Assert.Equal(damaged, File.ReadAllText(SlotFile));
    }

    [Theory]
    [InlineData("'version': 1000, 'name': 'Mei', 'year': 1999, 'month': 1, 'day': 9")]
    [InlineData("'version': 1000, 'name': ['Mei', 'Bean']")] // in a format that nobody knows yet
    public void A_save_of_a_newer_game_is_refused_and_keeps_its_caption(string fields)
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        var caption = life.Slots!.CaptionOf(2);
        File.WriteAllText(SlotFile, Encrypted($"{{{fields}}}".Replace('\'', '"')));
        life.PlayerData.name = "Bean";

        Assert.Equal((LoadResult.TooNew, "Bean"), (life.LoadByJson(2), life.PlayerData.name));

        life.Slots.InitLoadData();
        Assert.Equal(caption, life.Slots.CaptionOf(2));
    }

    [Fact]
    public void A_save_with_one_changed_character_is_refused()
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        var line = File.ReadAllText(SlotFile);

        // Every 21st character reaches each block of the cipher. The last characters hold unused bits.
        for (var index = 0; index < line.Length - 4; index += 21)
        {
            File.WriteAllText(SlotFile, line[..index] + (line[index] == 'A' ? 'B' : 'A') + line[(index + 1)..]);
            Assert.Equal(LoadResult.Unreadable, life.LoadByJson(2));
        }
        life.Slots!.InitLoadData();
        Assert.Equal("Bad SaveFile", life.Slots.CaptionOf(2));
    }

    [Fact]
    public void Null_entries_of_lists_are_dropped()
    {
        File.WriteAllText(SlotFile, Encrypted(SaveJson("'npcs': [null, {'id': 4}, null], 'shopGoods': [null]")));
        var player = CreateLife("Bean").Slots!.Read(2)!;

        Assert.Equal(4, Assert.Single(player.npcs).id);
        Assert.Empty(player.shopGoods);
    }

    /// <summary>The medium loses whole sectors, which are 512 or 4096 bytes.</summary>
    [Fact]
    public void A_save_with_a_missing_sector_is_refused()
    {
        var life = CreateLife("Mei");
        SaveTestData.FillAllFields(life.PlayerData);
        life.PlayerData.SetDate(month: 3, day: 12, hour: 17, minute: 45);
        life.SaveByJson(SaveLabel.Date);
        var line = File.ReadAllText(SlotFile);

        foreach (var size in (int[])[512, 4096])
        {
            for (var start = 0; start < line.Length; start += size)
            {
                var end = Math.Min(start + size, line.Length);
                foreach (var rest in (string[])[new string('\0', end - start), ""])
                {
                    File.WriteAllText(SlotFile, line[..start] + rest + line[end..]);
                    Assert.Equal(LoadResult.Unreadable, life.LoadByJson(2));
                }
            }
        }
    }

    [Fact]
    public void The_backup_is_the_last_good_file()
    {
        var life = CreateLife("Mei");
        var slots = life.Slots!;
        life.SaveByJson(SaveLabel.Date);
        Assert.Null(slots.FindBackup(2));
        File.SetLastWriteTime(SlotFile, new DateTime(2030, 1, 5, 21, 40, 0));
        life.PlayerData.name = "Mei, a day older";
        life.PlayerData.day++;
        life.SaveByJson(SaveLabel.Date);

        // The second save of the same night.
        life.SaveByJson(SaveLabel.Date);

        // The file is damaged while the life is played, and then its next save too.
        foreach (var name in (string[])["Mei, two days older", "Mei, three days older"])
        {
            File.WriteAllText(SlotFile, "damaged");
            life.PlayerData.name = name;
            life.SaveByJson(SaveLabel.Date);
        }
        File.Delete(SlotFile);

        Assert.Equal(LoadResult.Unreadable, life.LoadByJson(2));
        Assert.Equal(new DateTime(2030, 1, 5, 21, 40, 0), slots.FindBackup(2));
        Assert.True(slots.RestoreBackup(2));
        Assert.Equal((LoadResult.Loaded, "Mei"), (life.LoadByJson(2), life.PlayerData.name));
    }

    [Fact]
    public void The_backup_is_a_day_old_however_quickly_the_days_pass()
    {
        var life = CreateLife("Mei");
        life.PlayerData.SetDate(month: 3, day: 1);
        for (var day = 0; day < 5; day++) life.Sleep.SleepAtHome();

        Assert.True(life.Slots!.RestoreBackup(2));
        Assert.Equal((LoadResult.Loaded, 5), (life.LoadByJson(2), life.PlayerData.day));
    }

    [Fact]
    public void A_deleted_life_and_one_that_a_new_life_replaces_leave_no_backup()
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        life.SaveByJson(SaveLabel.Date);
        life.initPlayerData();

        Assert.True(life.Birth.MoveToStreet(2));
        Assert.Null(life.Slots!.FindBackup(2));

        life.SaveByJson(SaveLabel.Date);
        life.Slots.Delete(2);
        Assert.False(life.Slots.IsTaken(2));
    }

    /// <summary>The newspaper's lesson, on the second day, is no exception.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(10)]
    public void A_claimed_gift_is_on_the_disk_at_once(int day)
    {
        var life = CreateLife("Mei");
        life.PlayerData.SetDate(month: 1, day, year: 1999);

        Assert.True(life.SignIn.Claim());

        Assert.Equal(1, life.Slots!.Read(2)?.SignDays);
    }

    [Fact]
    public void Saving_creates_a_missing_folder()
    {
        var life = CreateLife("Mei");
        life.SaveByJson(SaveLabel.Date);
        Directory.Delete(folder, recursive: true);

        Assert.True(life.SaveByJson(SaveLabel.Date));

        Assert.Equal(LoadResult.Loaded, CreateLife("Bean").LoadByJson(2));
    }

    [Fact]
    public void A_save_that_fills_the_disk_leaves_no_half_written_file()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a device that is always full.");
        var life = CreateLife("Mei");
        File.CreateSymbolicLink(SlotFile + ".new", "/dev/full");

        Assert.False(life.SaveByJson(SaveLabel.Date));

        Assert.Empty(Directory.GetFileSystemEntries(folder));
    }

    [Fact]
    public void A_pipe_and_an_endless_device_are_no_saves()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Windows has neither.");
        var life = CreateLife("Mei");
        using (var mkfifo = Process.Start("mkfifo", SlotFile)) mkfifo.WaitForExit();
        File.CreateSymbolicLink(Path.Combine(folder, "dat3.dat"), "/dev/zero");

        Assert.Equal((LoadResult.Unreadable, LoadResult.Unreadable), (life.LoadByJson(2), life.LoadByJson(3)));

        Assert.True(life.SaveByJson(SaveLabel.Date));
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(2));
    }

    [Fact]
    public void A_birth_slot_that_cannot_be_deleted_does_not_stop_a_new_life()
    {
        var life = CreateLife("Mei");
        Directory.CreateDirectory(Path.Combine(folder, "dat0.dat"));

        Assert.True(life.Birth.MoveToStreet(2));
    }

    [Fact]
    public void Saves_with_an_old_key_are_renewed_and_the_key_is_kept_until_all_of_them_are()
    {
        File.WriteAllText(SlotFile, Encrypted(SaveJson()));
        var savedAt = new DateTime(2029, 12, 24, 18, 0, 0);
        File.SetLastWriteTime(SlotFile, savedAt);
        var damagedFile = Path.Combine(folder, "dat3.dat");
        File.WriteAllText(damagedFile, "damaged");
        var life = CreateLife("Bean");
        var slots = life.Slots!;

        slots.InitLoadData();
        Assert.True(File.Exists(KeyFile));

        File.Delete(damagedFile);
        slots.InitLoadData();
        Assert.False(File.Exists(KeyFile));
        Assert.Equal((LoadResult.Loaded, "Mei", savedAt), (life.LoadByJson(2), life.PlayerData.name, slots.TimeOf(2)));
    }

    /// <summary>The file holds the owner of a game company, as version 1.3.0 has saved that life.</summary>
    [Fact]
    public void A_life_of_an_older_version_goes_on()
    {
        var life = LoadOldLife("life-1.3.0.json");

        var player = life.PlayerData;
        Assert.Equal(("Mei", 2005, 8), (player.name, player.year, player.gameCompanyBase.staffs.Count));
        for (var day = 0; day < 28; day++) life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.SaveByJson(SaveLabel.Date));

        // With the same tables, loading changes nothing: no story, task or reward comes back.
        var saved = SaveTestData.Values(player).ToList();
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(2));
        Assert.Equal(saved, SaveTestData.Values(player));
    }

    /// <summary>
    /// The files hold owners of online shops in the largest office, as these versions have saved them. Of the stories that wait, only the
    /// ids are left.
    /// </summary>
    [Theory]
    [InlineData("shop-1.3.0.json")] // keeper and marketer have other ids, and the keeper another job
    [InlineData("shop-1.10.0.json")] // the market and more goals are saved
    public void An_online_shop_of_an_older_version_goes_on(string file)
    {
        var life = LoadOldLife(file);

        var (player, tables) = (life.PlayerData, life.GameData);
        var shop = player.businessCompanyBase;
        Assert.Equal(tables.AllBusinessStaffs.Select(kind => (kind.id, kind.jobId)), shop.staffs.Select(kind => (kind.Id, kind.jobId)).Order());
        Assert.All(shop.goods, line => Assert.Equal(tables.AllBusinessSupplys.Find(line.Id)!.price, line.mPrice));
        Assert.Equal(tables.AllCompanyTasks.Select(task => task.id), player.myCompanyTasks.Select(task => task.id));
        Assert.Equal(tables.AllTaskFollows.Select(task => task.id).Order(), player.myTaskFollows.Select(task => task.id).Order());

        var visit = life.OnlineShop.BeginVisit();
        life.ShopStock.Buy(life.ShopRestock.CreateOrder());
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (visit.Next == ShopStep.Work) visit.WorkDay();
        visit.EndWeek();
        Assert.Equal(ShopStep.WeekOver, visit.Next);
    }

    /// <summary>A renamed field would be missing when the life is saved again, and the player would lose its value.</summary>
    [Theory]
    [InlineData("life-1.3.0.json")]
    [InlineData("shop-1.3.0.json")]
    [InlineData("shop-1.10.0.json")]
    [InlineData("records-1.12.0.json")] // one of each record that the lives lack
    public void Every_field_of_an_older_version_keeps_its_name(string file)
    {
        var json = ReadOldSave(file);
        File.WriteAllText(SlotFile, Encrypted(json));
        var slots = CreateLife("Bean").Slots!;
        Assert.True(slots.Write(2, slots.Read(2)!));

        var savedAgain = FieldsIn(JsonNode.Parse(Decrypted(File.ReadAllText(SlotFile))));
        Assert.Empty(FieldsIn(JsonNode.Parse(json)).Except(savedAgain).Except(DroppedFields));
    }

    [Fact]
    public void Fields_missing_from_an_older_save_get_their_defaults()
    {
        var fields = "'house': null, 'petName': 'Rex', 'propList': null, 'writingFans': [7], 'dayCashFlow': {'date': null}";
        File.WriteAllText(SlotFile, Encrypted(SaveJson(fields)));
        var life = CreateLife("Bean");

        Assert.Equal(LoadResult.Loaded, life.LoadByJson(2));

        Assert.Equal("Mei", life.PlayerData.name);
        Assert.Equal([10, 10, 10, 10, 10], life.PlayerData.ReadingBuffPro);
        Assert.Equal([7, 0, 0], life.PlayerData.writingFans);
        Assert.Empty(life.PlayerData.propList);
        Assert.Equal("", life.PlayerData.dayCashFlow.date);
    }

    [Fact]
    public void Who_agreed_to_lose_one_day_in_an_older_version_does_not_sleep_through_weekends()
    {
        File.WriteAllText(SlotFile, Encrypted(SaveJson("'sleepsThroughDaysOff': true")));
        Assert.False(CreateLife("Bean").Slots!.Read(2)!.sleepsThroughDaysOff);
    }

    [Fact]
    public void A_slot_holds_one_line_of_encrypted_json()
    {
        CreateLife("Mei").SaveByJson(SaveLabel.Date);

        var save = JsonNode.Parse(Decrypted(File.ReadAllText(SlotFile)))!.AsObject();

        Assert.All(typeof(PlayerData).GetFields(), field => Assert.True(save.ContainsKey(field.Name), field.Name));
        Assert.Equal(("Mei", 2, 0), ((string?)save["name"], (int)save["mode"]!, (int)save["age"]!));
        Assert.Equal(("[]", null), (save["newsPaper"]!.ToJsonString(), save["job"]));
    }

    [Theory]
    [InlineData(LanguageId.SimplifiedChinese, 0, "Mei 第1年夏9日(2030/01/05)")]
    [InlineData(LanguageId.English, 0, "Mei Year 1 Summer day9")]
    [InlineData(LanguageId.SimplifiedChinese, 1, "高考第3科(2030/01/05)")]
    [InlineData(LanguageId.SimplifiedChinese, 2, "大学第4年(2030/01/05)")]
    public void The_caption_of_a_slot_describes_its_save(int language, int type, string caption)
    {
        var life = CreateLife("Mei", language);
        life.PlayerData.month = 2;
        life.PlayerData.testNum = 2;
        life.PlayerData.universityProgress = 4;

        life.SaveByJson(type);
        Assert.Equal(caption, life.Slots!.CaptionOf(2));

        // With empty settings, the captions are rebuilt from the files.
        var slots = new SaveSlots(folder, new MemorySettings());
        slots.InitLoadData();
        Assert.Equal((caption, ""), (slots.CaptionOf(2), slots.CaptionOf(1)));
    }

    string SlotFile => Path.Combine(folder, "dat2.dat");
    string KeyFile => Path.Combine(folder, "save.key");
    /// <summary>Loads a life from a file beside this one, with the game's tables.</summary>
    DataManager LoadOldLife(string file)
    {
        File.WriteAllText(SlotFile, Encrypted(ReadOldSave(file)));
        var life = CreateLife("Bean", tables: GameData.Load(Path.Combine(ContentFixture.Folder, "DataAssets")));
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(2));
        return life;
    }

    static string ReadOldSave(string file)
    {
        using var resource = typeof(SaveTests).Assembly.GetManifestResourceStream(file)!;
        return new StreamReader(resource).ReadToEnd();
    }

    /// <summary>The fields of a save and of the records in it, such as <c>npcs.close</c>.</summary>
    static IEnumerable<string> FieldsIn(JsonNode? node, string prefix = "") => node switch
    {
        JsonObject record => record.SelectMany(field => FieldsIn(field.Value, $"{prefix}{field.Key}.").Prepend(prefix + field.Key)),
        JsonArray list => list.SelectMany(entry => FieldsIn(entry, prefix)),
        _ => [],
    };

    DataManager CreateLife(
        string name, int language = LanguageId.SimplifiedChinese, IShell? shell = null, GameData? tables = null)
    {
        tables ??= Tables.In(language);
        var life = DataManager.NewLife(
            tables, shell ?? new SilentShell(), new StoppedClock(), new Random(1), new SaveSlots(folder, settings));
        life.PlayerData.name = name;
        life.saveNum = 2;
        return life;
    }

    /// <summary>The smallest valid save, followed by more fields. These use single quotes and override earlier ones.</summary>
    static string SaveJson(string fields = "'money': 1") =>
        $"{{'name': 'Mei', 'year': 1999, 'month': 1, 'day': 9, {fields}}}".Replace('\'', '"');

    /// <summary>Encrypts a save as older games did, with a key beside the saves.</summary>
    string Encrypted(string text)
    {
        File.WriteAllText(KeyFile, OldKey);
        return Encrypted(text, OldKey);
    }

    static string Encrypted(string text, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return Convert.ToBase64String(aes.EncryptEcb(Encoding.UTF8.GetBytes(text), PaddingMode.PKCS7));
    }

    /// <summary>Decrypts a save with the key that this build was given.</summary>
    static string Decrypted(string line)
    {
        var buildSettings = typeof(SaveSlots).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>();
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(buildSettings.Single(setting => setting.Key == "SaveKey").Value!);
        return Encoding.UTF8.GetString(aes.DecryptEcb(Convert.FromBase64String(line), PaddingMode.PKCS7));
    }
}
