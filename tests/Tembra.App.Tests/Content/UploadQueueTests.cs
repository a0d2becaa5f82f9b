/*
 * Checks that what a device has recorded reaches the backend once and in order, despite lost
 * answers, failing disks and restarts. AddAndSave puts a record in its queue and on the disk,
 * FlushData starts sending what is waiting, and AddAndSend also waits for the answer to its own
 * record. The tests then compare the rows in the backend's database, the calls of the current run
 * and the files left in the data folder. Time is simulated, so long waits pass within app.Run.
 * Restart begins a new run that knows only what was on the disk.
 */
using System.Text;
using Tembra.App.Content.Uploads;
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Testing;

namespace Tembra.App.Tests.Content;

public sealed class UploadQueueTests : IDisposable
{
    private const string SessionUrl = "sessionsave";
    private const int Mia = DemoSchool.EnglishChildId;
    private const int Mateo = DemoSchool.SpanishChildId;

    /// <summary>
    /// Frames of a quarter second keep the long waits cheap, and the small overshoot they cause is
    /// cut off in SecondsUntilTheNextSend.
    /// </summary>
    private TestApp app = new(SampleCurriculum.Use, withScreens: false) { FrameTime = 0.25 };

    public UploadQueueTests() => app.PlayAs();

    /// <summary>
    /// Looked up through the current app, so after a restart this is the new run's queue, read from
    /// the disk.
    /// </summary>
    private TransactionTembraSessionController Sessions => app.Store.transactionControllerTembraSession;

    /// <summary>
    /// Has no ending, because the tests add one: ".bin" is the oldest record, and later ones carry
    /// a number before it.
    /// </summary>
    private static string QueueFile => Constants.appDataPath + "transactionsession";

    /// <summary>
    /// Ordered by row id, which makes it the order of arrival and not that of the games' numbers.
    /// </summary>
    private IEnumerable<int> SavedGames =>
        app.Db.Query($"SELECT game_id FROM sessions ORDER BY id").Select(row => row.Int("game_id"));

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_session_that_the_backend_fails_on_is_sent_again_after_growing_waits()
    {
        app.Network.Answer(SessionUrl, 500);
        Sessions.AddAndSave(Session(1));
        Sessions.FlushData();
        // The second flush must not start a second series of sends, which would shorten the
        // measured waits.
        Sessions.FlushData();

        var waits = Enumerable.Range(0, 40).Select(_ => SecondsUntilTheNextSend()).ToList();

        // Eight rounds of five make the 40 waits. Each round begins with 5, 12, 30 and 60 seconds
        // and ends with a longer one: the first with 120, the second with 240, until the last wait
        // stays at 2640.
        int[] longWaits = [120, 240, 420, 600, 1020, 1620, 2640, 2640];
        Assert.Equal(longWaits.SelectMany(wait => new[] { 5, 12, 30, 60, wait }), waits);
    }

    [Fact]
    public void A_backend_that_asks_to_be_left_alone_is_not_called_sooner()
    {
        var headers = new Dictionary<string, string> { ["Retry-After"] = "100" };
        app.Network.Answer(SessionUrl, new WebReply { Status = 429, Headers = headers });
        Sessions.AddAndSave(Session(1));
        Sessions.FlushData();

        // After the first repeat at 5 seconds, the header's 100 replaces the 12 and 30 seconds
        // that would otherwise follow.
        Assert.Equal([5, 100, 100], Enumerable.Range(0, 3).Select(_ => SecondsUntilTheNextSend()));
    }

    [Fact]
    public void A_session_is_sent_again_also_while_a_game_is_held()
    {
        app.Network.Answer(SessionUrl, 500);
        app.Await(() => Sessions.AddAndSend(Session(1)));
        app.Network.Mend();

        // Holding the clock stops the game's time, so the repeat that is due after 5 seconds must
        // not depend on it.
        Clock.IsHeld = true;
        app.Run(6);

        Assert.Equal([1], SavedGames);
    }

    [Fact]
    public void Without_a_connection_a_session_waits_for_the_next_flush()
    {
        app.Network.Cut(SessionUrl);
        Sessions.AddAndSave(Session(1));
        Sessions.FlushData();
        // Ten minutes without a repeat: a missing connection, unlike an error from the backend,
        // sets no timer.
        app.Run(600);
        Assert.Single(app.Network.CallsTo(SessionUrl));

        app.Network.Mend();
        Sessions.FlushData();
        app.Run(6);

        Assert.Equal([1], SavedGames);
    }

    [Fact]
    public void Unsent_results_all_arrive_once_and_in_order_after_lost_answers_and_a_restart()
    {
        app.Network.LoseAnswers(SessionUrl);
        // The order 3, 1, 2 differs from a sorted one, so sorting by game would be noticed below.
        foreach (var game in new[] { 3, 1, 2 })
            Assert.False(app.Await(() => Sessions.AddAndSend(Session(game))).success);
        // The head of the queue is Base64 over the ASCII bytes of a JSON record, and must be the
        // oldest one, game 3.
        var head = Convert.FromBase64String(File.ReadAllText(Constants.appDataPath + "transactionsession.bin"));
        Assert.Equal(3, Json.Parse<TransactionTembraSession>(Encoding.ASCII.GetString(head)).tembraSession.game_id);

        Restart();

        Assert.Equal([3, 1, 2], SavedGames);
        // When the queue is empty, its head file remains with no content and the numbered files
        // are gone.
        Assert.Equal([""], Directory.GetFiles(Constants.appDataPath, "transactionsession*").Select(File.ReadAllText));
    }

    /// <summary>From the tenth on, the files' names are in another order than their numbers.</summary>
    [Fact]
    public void A_long_queue_keeps_its_order_over_a_restart_and_takes_one_more()
    {
        // Twelve are saved in the first run and the thirteenth after a restart, enough for numbers
        // with two digits.
        int[] games = [1, 2, 3, 4, 5, 6, 1, 2, 3, 4, 5, 6, 1];
        foreach (var game in games[..^1])
        {
            Sessions.AddAndSave(Session(game));
            // A second between the records gives the two sessions of the same game different
            // times.
            app.Run(1);
        }
        app = app.Restart();
        // Cut before Start, since signing in flushes the queue and would empty it before the last
        // record is added.
        app.Network.Cut(SessionUrl);
        app.Start().PlayAs();
        Sessions.AddAndSave(Session(games[^1]));

        Restart();

        Assert.Equal(games, SavedGames);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void No_result_is_lost_wherever_the_disk_fails_while_the_queue_is_being_emptied(int failingStep)
    {
        foreach (var game in new[] { 1, 2, 3 })
            Sessions.AddAndSave(Session(game));
        // Put in place only after the three records are saved; from the given step on, work on the
        // queue's files fails. The rows move that point through the emptying.
        _ = new FailingDisk(watching: "transactionsession", failsFrom: failingStep);
        Sessions.FlushData();
        // Stops in the middle: the second record is on its way when the network goes, so some are
        // confirmed on one side only.
        app.RunUntil(() => app.Network.CallsTo(SessionUrl).Count == 2);
        app.Network.Cut();
        app.Run(1);

        Restart();

        Assert.Equal([1, 2, 3], SavedGames);
        Assert.Empty(Sessions.Pending);
    }

    [Fact]
    public void Older_results_that_come_after_the_newest_leave_its_stars()
    {
        Sessions.AddAndSave(Session(1, stars: 1));
        Sessions.AddAndSave(Session(2, stars: 2));
        app.Network.LoseAnswers(SessionUrl);
        // The newest is sent ahead of the two waiting ones, and the backend stores it although its
        // answer is lost.
        app.Await(() => Sessions.AddAndSend(Session(3, stars: 3)));
        app.Network.Mend();
        Sessions.FlushData();
        app.Run(6);

        Assert.Equal([3, 1, 2], SavedGames);
        // Game 2 arrives last with 2 stars, but the counter must keep the 3 of the session that
        // was played last.
        Assert.Equal(3, app.Db.Number($"SELECT reward_counter FROM users WHERE id = {Mia}"));
    }

    /// <summary>
    /// The first is another teacher's, which is refused. On the next two the backend fails, and the last is never
    /// answered, so it is sent again only with the next flush.
    /// </summary>
    [Theory]
    [InlineData(9999, null)]
    [InlineData(Mateo, 500)]
    [InlineData(Mateo, 503)]
    [InlineData(Mateo, 0)]
    public void A_session_that_always_fails_stays_without_holding_up_any_other(int childId, int? status)
    {
        var poisoned = Session(1);
        poisoned.child_user_id = childId;
        // Matches the body of the call, so only this session fails. The comma keeps 1 from
        // matching a number such as 10.
        if (status is { } failure)
            app.Network.AnswerBody(SessionUrl, "\"game_id\":1,", failure);
        Sessions.AddAndSave(poisoned);
        Sessions.AddAndSave(Session(2));

        Assert.True(app.Await(() => Sessions.AddAndSend(Session(3))).success);
        // One call so far: the new session went out before the two older ones.
        Assert.Single(app.Network.CallsTo(SessionUrl));
        app.Run(60);

        Assert.Equal([3, 2], SavedGames);
        Assert.Equal([poisoned], Sessions.Pending);
        // A null status also differs from 0, so the refused session is expected to be repeated
        // like the failing ones, with more than two calls in a minute; only the unanswered one is
        // not.
        Assert.Equal(status != 0, app.Network.CallsTo(SessionUrl).Count(call => Sent(call).game_id == 1) > 2);
    }

    [Fact]
    public void What_the_backend_refuses_is_still_on_the_disk_after_every_start()
    {
        foreach (var game in new[] { 1, 2, 3 })
            Sessions.AddAndSave(Session(game));
        app.Store.transactionControllerAvatar.AddAndSave(new Avatar { child_id = Mia, master_avatar_id = 3 });
        string[] endpoints = [SessionUrl, "addavatar"];
        for (var start = 0; start < 2; start++)
        {
            app = app.Restart();
            // Has to be set before Start, because the sign-in sends both queues at once.
            foreach (var endpoint in endpoints)
                app.Network.Answer(endpoint, 500);
            app.Start().Run(1);
            // Shows that the records were really loaded and tried in each run, and not merely left
            // on the disk.
            Assert.All(endpoints, endpoint => Assert.NotEmpty(app.Network.CallsTo(endpoint)));
        }

        Restart();

        Assert.Equal([1, 2, 3], SavedGames);
        Assert.Single(app.Network.CallsTo("addavatar"));
    }

    [Fact]
    public void A_game_that_ends_during_a_send_does_not_wait_for_it_and_both_arrive_once()
    {
        Sessions.AddAndSave(Session(1));
        app.Network.Delay(SessionUrl, 3);
        Sessions.FlushData();
        app.RunUntil(() => app.Network.CallsTo(SessionUrl).Count == 1);
        // Lifts the delay for later calls only; the one already on its way still takes its 3
        // seconds, so game 2 can overtake it.
        app.Network.Mend();

        Assert.True(app.Await(() => Sessions.AddAndSend(Session(2))).success);
        app.Run(60);

        Assert.Equal([2, 1], SavedGames);
        // Two calls for two sessions: the one in flight was not sent again by the second.
        Assert.Equal(2, app.Network.CallsTo(SessionUrl).Count);
    }

    [Fact]
    public void A_session_that_is_accepted_without_a_word_on_the_next_games_is_not_sent_again()
    {
        app.Network.Answer(SessionUrl, 200, """{"success":true}""");

        // Without a list of next games the caller gets no success, yet the session itself was
        // accepted and must leave the queue.
        Assert.False(app.Await(() => Sessions.AddAndSend(Session(1))).success);

        Assert.Empty(Sessions.Pending);
    }

    /// <summary>
    /// What a kill, a power cut or a disk error can leave beside a queue of the games 1 and 2, whose head is named
    /// first.
    /// </summary>
    [Theory]
    [InlineData("a whole record that was not yet in its place", ".bin.5f.tmp", 3, 1.0, new[] { 1, 2, 3 })]
    [InlineData("half a record", ".bin.5f.tmp", 3, 0.5, new[] { 1, 2 })]
    [InlineData("a copy of the next record, made to move it up", "_2.bin", 1, 1.0, new[] { 1, 2 })]
    [InlineData("a file that could not be read last time", ".bin.damaged", 3, 1.0, new[] { 1, 2, 3 })]
    [InlineData("a damaged record", "_2.bin", 3, 0.5, new[] { 1, 2 })]
    public void After_a_crash_every_whole_result_arrives_once_beside(
        string what,
        string name,
        int game,
        double share,
        int[] arriving
    )
    {
        Sessions.AddAndSave(Session(1));
        Sessions.AddAndSave(Session(2));
        // Written in the queue's own format. For game 1 the waiting session itself is used, so the
        // record is a true copy that can be recognised as a repeat.
        var record = Convert.ToBase64String(
            Encoding.ASCII.GetBytes(
                Json.Serialize(
                    new TransactionTembraSession
                    {
                        tembraSession = game == 1 ? Sessions.Pending.First() : Session(game),
                    }
                )
            )
        );
        // A share of 0.5 cuts the text in half, as an interrupted write would.
        File.WriteAllText(QueueFile + name, record[..(int)(record.Length * share)]);

        Restart();
        app.Run(10);

        Assert.Equal(arriving, SavedGames);
        // The number of calls shows that a copy was dropped before sending, and not just ignored
        // by the backend.
        Assert.True(app.Network.CallsTo(SessionUrl).Count == arriving.Length, what);
        // A damaged record is set aside under an added ".damaged", while half a temporary file is
        // deleted. Whole records are taken into the queue, so their extra files disappear.
        Assert.Equal(
            share < 1 && !name.EndsWith(".tmp")
                ? [QueueFile + ".bin", QueueFile + name + ".damaged"]
                : [QueueFile + ".bin"],
            Directory.GetFiles(Constants.appDataPath, "transactionsession*").Order(StringComparer.Ordinal)
        );
    }

    [Fact]
    public void A_result_that_a_full_disk_refused_is_saved_once_there_is_room()
    {
        app.Network.Cut(SessionUrl);
        var disk = new FailingDisk();
        // Neither the network nor the disk takes the session, so it now exists only in memory.
        app.Await(() => Sessions.AddAndSend(Session(1)));
        disk.FailsFrom = int.MaxValue;
        // The network is still cut, so what this flush can achieve is the write to the disk, and
        // the new run below depends on it.
        Sessions.FlushData();
        app.Run(10);

        Restart();

        Assert.Equal([1], SavedGames);
    }

    [Fact]
    public void Each_childs_latest_avatar_is_kept_and_a_refusal_waits_for_the_next_flush()
    {
        var avatars = app.Store.transactionControllerAvatar;
        // Mia's version 3 takes the place of her version 1, so she stays ahead of Mateo in the
        // queue.
        foreach (var (child, version) in new[] { (Mia, 1), (Mateo, 2), (Mia, 3) })
            avatars.AddAndSave(new Avatar { child_id = child, master_avatar_id = version });
        app.Network.Answer("addavatar", 400);
        avatars.FlushData();
        app.Run(60);
        // One call per child in a minute: a refused avatar is not repeated on a timer as a session
        // is.
        Assert.Equal(2, app.Network.CallsTo("addavatar").Count);

        Restart();

        var sent = app.Network.CallsTo("addavatar").Select(call => Json.Parse<Avatar>(((JsonBody)call.Body!).Text));
        Assert.Equal([(Mia, 3), (Mateo, 2)], sent.Select(avatar => (avatar.child_id, avatar.master_avatar_id)));
        // A new controller reads the queue from the disk, so this checks the saved state and not
        // the one in memory.
        Assert.Empty(new TransactionAvatarController().Pending);
    }

    [Fact]
    public void Confirmed_drawings_leave_the_saved_queue_and_the_disk_and_a_refused_one_stays()
    {
        string[] drawings =
        [
            Picture($"DrawingImage{Mia}_1.png"),
            Picture("DrawingImage9999_1.png"),
            Picture($"DrawingImage{Mia}_2.png"),
        ];
        Array.ForEach(drawings, app.Store.transactionControllerGameFiles.AddAndSave);

        app.Store.transactionControllerGameFiles.FlushData();
        app.Run(2);

        Assert.Equal(2, app.Db.Number($"SELECT COUNT(*) FROM drawings"));
        Assert.Equal([drawings[1]], new TransactionGameFilesController().Pending);
        // A confirmed drawing's file is deleted; the refused one must keep its file, or it could
        // not be sent later.
        Assert.Equal([drawings[1]], drawings.Where(File.Exists));
    }

    [Fact]
    public void A_confirmed_avatar_picture_takes_the_name_that_the_backend_gave_it_and_the_place_of_the_last_one()
    {
        var (path, older) = (Picture("mine.png"), Picture($"{Mia}_avatar_1.png"));
        app.Store.transactionAvatarImagesController.AddAndSave(new() { child_id = Mia, avatarFile = "mine.png" });

        Restart();

        var name = app.Db.First($"SELECT name FROM pictures WHERE user_id = {Mia} AND kind = 'avatar'")!.Text("name");
        // The picture was renamed to the backend's name, and the child's earlier one was removed.
        Assert.Equal(
            (false, false, true),
            (File.Exists(path), File.Exists(older), File.Exists(Constants.appDataPath + name))
        );
        Assert.Empty(new TransactionAvatarImagesController().Pending);
    }

    [Fact]
    public void An_avatar_picture_taken_during_an_upload_is_sent_too_and_the_childs_record_follows()
    {
        var (queue, name) = (
            app.Store.transactionAvatarImagesController,
            Mia + TransactionAvatarImagesController.UnsentSuffix
        );
        var path = Picture(name);
        app.Store.getLoginChild()!.avatar_icon = name;
        queue.AddAndSave(new() { child_id = Mia, avatarFile = name });

        queue.FlushData();
        // Overwrites the file under the same name while the first upload is under way; the other
        // size makes its bytes different.
        var newer = File.ReadAllBytes(Picture(name, side: 8));
        app.Run(2);
        queue.FlushData();
        app.Run(2);

        // The child's record must lead to a file with the newer picture, so the end of the first
        // upload may not settle the matter.
        Assert.Equal(newer, File.ReadAllBytes(SafeFileName.InDataFolder(app.Store.getLoginChild()!.avatar_icon)!));
        Assert.Equal((0, false), (queue.Pending.Count, File.Exists(path)));
    }

    [Fact]
    public void Every_support_message_written_offline_is_sent_once()
    {
        string[] comments = ["No sound", "No picture"];
        // Both messages come from the same teacher, so the second must not replace the first.
        foreach (var comment in comments)
            app.Store.transactionSendLogsController.SaveTransactionFile(
                new() { id = DemoSchool.TeacherId, user_comment = comment }
            );

        Restart();
        // The start has already flushed this queue; a second flush must not mail anything twice.
        app.Store.transactionSendLogsController.FlushData();
        app.Run(2);

        Assert.All(comments, comment => Assert.Single(app.Mail, mail => mail.Contains(comment)));
    }

    private static TembraSession Sent(WebCall call) => Json.Parse<TembraSession>(((JsonBody)call.Body!).Text);

    /// <summary>
    /// Writes a real PNG into the data folder and returns its full path. Another side length gives
    /// other bytes under the same name.
    /// </summary>
    private static string Picture(string name, int side = 4)
    {
        var path = Constants.appDataPath + name;
        AtomicFile.Write(path, ImageCodec.ToPng(Sprite.Painted(name, side, side, _ => { }).ToImage(side, side)));
        return path;
    }

    /// <summary>
    /// Built by the store's own CreateRawData, so the record is like that of a finished game; only
    /// language and stars are set by hand.
    /// </summary>
    private TembraSession Session(int gameId, int stars = 0)
    {
        var played = new RawData
        {
            sessions =
            {
                game_id = gameId,
                started = Clock.Now,
                ended = Clock.Now,
            },
        };
        var session = app.Store.CreateRawData(played, SessionType.Core)!;
        (session.game_language, session.reward_counter) = (1, stars);
        return session;
    }

    /// <summary>The silent sign-in of the new run flushes every queue.</summary>
    private void Restart()
    {
        app = app.Restart().Start();
        app.Run(1);
    }

    /// <summary>
    /// Counts any call and not only those for sessions, so nothing else may be sending. The limit
    /// of 3000 lies above the longest wait of 2640, and the cast drops the fraction: 5.25 becomes
    /// 5.
    /// </summary>
    private int SecondsUntilTheNextSend()
    {
        var (start, sends) = (Clock.Time, app.Network.Calls.Count);
        app.RunUntil(() => app.Network.Calls.Count > sends, within: 3000);
        return (int)(Clock.Time - start);
    }
}
