/*
 * Follows a child's picture from the canvas through the upload queue into the backend's database,
 * and checks its pixels, its name and the files left on disk. Open signs in and loads a game,
 * Finish plays it to its end, and Received waits for the stored row and decodes it. The tests
 * share one app per instance, so a test that changes settings, the network or the disk does so
 * after Open and before the picture is saved.
 */
using SkiaSharp;
using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using Tembra.Testing;

namespace Tembra.Games.Tests.Drawing;

public sealed class SavedDrawingTests : IDisposable
{
    /// <summary>
    /// The same call name serves to cut the upload and to look up attempts at it.
    /// </summary>
    private const string Upload = "savegamedrawing";

    /// <summary>
    /// Not readonly, because the restart test puts a new app here, and Dispose must then close that
    /// one.
    /// </summary>
    private TestApp app = new(withScreens: false) { FrameTime = 1 / 30.0 };

    public void Dispose() => app.Dispose();

    [Theory]
    [InlineData(Style.Perfect)]
    [InlineData(Style.Keyboard)]
    public void The_picture_that_reaches_the_backend_holds_the_childs_lines(Style style)
    {
        var tester = Open("Game_940", style);
        var session = GameDataController.Instance!.gameRawData;

        Assert.Equal("100%", Finish(tester).percentage);

        var (name, picture) = Received();
        // The name holds the child's id, a run of digits and 36 hex digits or hyphens, the length
        // of a GUID in text form.
        Assert.Matches($@"^DrawingImage{DemoSchool.EnglishChildId}_\d+_[0-9a-f-]{{36}}\.png$", name);
        Assert.Contains(name, Json.Serialize(session));
        Assert.Empty(app.Store.transactionControllerGameFiles.Pending);

        // The house lies in a square in the middle of the page. The arrows follow it less closely than a finger.
        bool IsRed(Vector2 at) =>
            Holds(
                picture,
                new Vector2(picture.Width, picture.Height) / 2 + at with { Y = -at.Y } * picture.Height * 0.82f,
                Palette.Red,
                16
            );
        // Figure points are fractions of a square whose side is 0.82 of the picture's height, with
        // y upwards. In a picture 1000 high, (0, 0.25) lies 205 pixels above the middle.
        Assert.All(
            Motifs.House.Figure.Strokes.SelectMany(stroke => stroke),
            at => Assert.True(IsRed(at), $"nothing at {at}")
        );
        // Two spots off the lines must have no red within 16 pixels, so a page that is red all
        // over cannot pass.
        Assert.False(IsRed(new(0, 0.25f)) || IsRed(new(-0.45f, -0.3f)));
    }

    [Fact]
    public void The_picture_of_several_drawings_is_their_gallery_and_their_own_files_are_gone()
    {
        var tester = Open("Game_638");
        var slots = World.Find<OpportunityDrawingManager>()!.oppWiseDrawingResult;
        // Copied into an array now, because a lazy query would read the slots only after the game
        // has been played.
        Vector2[] corners = [.. slots.Select(slot => slot.Bounds.Center)];
        var side = slots[0].LocalBounds.Height * 0.82f;

        Finish(tester);

        var (_, picture) = Received();
        foreach (var (middle, shape) in corners.Zip(Motifs.Shapes))
        {
            // Each slot is paired with the shape of the same rank. The start of its first stroke
            // must show the line colour and its centre must not, which ties the drawing to its
            // place and size.
            Assert.True(
                Holds(picture, Screen.ToPixels(middle + shape.Figure.Strokes[0][0] * side), Surfaces.Rock.Line, 5),
                shape.Name.English
            );
            Assert.False(Holds(picture, Screen.ToPixels(middle), Surfaces.Rock.Line, 5));
        }
        Assert.Empty(Directory.GetFiles(app.DataFolder, "DrawingImage*", SearchOption.AllDirectories));
    }

    [Theory]
    [InlineData("Game_940")]
    [InlineData("Game_638")]
    public void The_picture_of_an_adult_who_tries_a_game_is_neither_sent_nor_kept(string scene)
    {
        var tester = Open(scene);
        (app.Store.explore_game_mode, app.Store.play_child_id_login) = (true, 0);

        // The explore flag and the child id of 0 are in place before the game ends, which is when
        // a picture would be queued.
        Finish(tester);

        Assert.Empty(app.Store.transactionControllerGameFiles.Pending);
        Assert.Empty(app.Network.CallsTo(Upload));
        Assert.Empty(Directory.GetFiles(app.DataFolder, "DrawingImage*", SearchOption.AllDirectories));
    }

    [Fact]
    public void The_postcard_holds_the_day_on_the_left_and_the_night_on_the_right()
    {
        var tester = Open("Game_509");
        var slots = World.Find<OpportunityDrawingManager>()!.oppWiseDrawingResult;
        var middle = (slots[0].Bounds.Center + slots[1].Bounds.Center) / 2;
        var side = slots[0].LocalBounds.Width * 0.82f;
        // Places are measured from the midpoint of the two slots, because the postcard is centred
        // there. Slots at x -3 and 1 have their midpoint at -1 and so lie at -2 and 2.
        Vector2[] places = [.. slots.Select(slot => slot.Bounds.Center - middle)];

        Assert.Equal("100%", Finish(tester).percentage);

        var (_, picture) = Received();
        foreach (var (place, motif, hue) in places.Zip([Motifs.Sun, Motifs.Moon], [Hue.Orange, Hue.Purple]))
            Assert.All(
                motif.Figure.Strokes[0],
                at => Assert.True(Holds(picture, Screen.ToPixels(place + at * side), hue, 5), motif.Name.English)
            );
        Assert.Equal(SKColors.White, picture.GetPixel(2, 2));
        Assert.Empty(Directory.GetFiles(app.DataFolder, "Drawing_ScreenShot*", SearchOption.AllDirectories));
    }

    [Fact]
    public void A_picture_waits_in_the_queue_through_a_failed_attempt_and_a_restart()
    {
        var tester = Open("Game_941");
        // Cut before the game ends, so that the first attempt already fails. The calls checked
        // below prove that an attempt was made and the file outlived it.
        app.Network.Cut(Upload);

        Finish(tester);
        var path = Assert.Single(app.Store.transactionControllerGameFiles.Pending);
        var bytes = File.ReadAllBytes(path);
        Assert.NotEmpty(app.Network.CallsTo(Upload));
        Assert.False(app.Db.Exists($"SELECT 1 FROM drawings"));

        app = app.Restart().Start();
        // The file may go only once the backend has the picture, so the row is read straight after
        // it disappears and must hold the same bytes.
        app.RunUntil(() => !File.Exists(path));
        Assert.Equal(
            bytes,
            app.Db.First($"SELECT bytes FROM drawings WHERE name = {Path.GetFileName(path)}")!["bytes"]
        );
    }

    [Theory]
    [InlineData("Game_940")]
    [InlineData("Game_677")]
    [InlineData("Game_509")]
    public void A_picture_that_cannot_be_saved_is_logged_and_the_game_still_ends(string scene)
    {
        var tester = Open(scene);
        // The disk begins to fail only after the game has loaded, so just the saving of the
        // picture is hit.
        _ = new FailingDisk(watching: "DrawingImage");
        app.ExpectError("While saving screenshot");

        Assert.Equal("Passed", Finish(tester).gameStatus);

        Assert.NotEmpty(app.Logged.Errors);
        Assert.Empty(app.Network.CallsTo(Upload));
    }

    [Theory]
    [InlineData("Game_940")]
    [InlineData("Game_637")]
    [InlineData("Game_534")]
    public void The_drawing_of_a_child_who_walks_away_is_saved_before_the_game_is_left(string scene)
    {
        var tester = Open(scene);
        tester.PlayUntil(() => World.Find<DrawingGameManager>()!.screenCameraController.isDrawnOnCanvas);

        // From here only time passes and the tester makes no more moves, which is how the child
        // walks away.
        app.RunUntil(() => tester.IsOver, within: 100);

        Assert.NotNull(Received().Picture);
    }

    [Fact]
    public void A_child_who_walks_away_after_some_drawings_leaves_the_gallery_with_those()
    {
        var tester = Open("Game_638");
        var slots = World.Find<OpportunityDrawingManager>()!.oppWiseDrawingResult;
        // Reaching turn 2 finishes the first drawing, and the next wait leaves the second one
        // begun. The gallery must therefore show two drawings and an empty third slot.
        tester.PlayToTurn(2);
        tester.PlayUntil(() => World.Find<DrawingGameManager>()!.screenCameraController.isDrawnOnCanvas);

        app.RunUntil(() => tester.IsOver, within: 100);

        var (_, picture) = Received();
        var side = slots[0].LocalBounds.Height * 0.82f;
        Assert.Equal(
            [true, true, false],
            slots
                .Zip(Motifs.Shapes)
                .Take(3)
                .Select(pair =>
                    Holds(
                        picture,
                        Screen.ToPixels(pair.First.Bounds.Center + pair.Second.Figure.Strokes[0][0] * side),
                        Surfaces.Rock.Line,
                        5
                    )
                )
        );
    }

    [Fact]
    public void Finished_drawings_earn_the_star_though_the_child_then_walks_away_from_an_empty_canvas()
    {
        var tester = Open("Game_677");
        var hasStar = false;
        // Subscribed before play starts, so that the end animation cannot finish unnoticed.
        GameController.OnEndAniFinished += () => hasStar = true;
        tester.PlayToTurn(4);

        app.RunUntil(() => tester.IsOver, within: 100);

        Assert.True(hasStar);
    }

    /// <summary>
    /// Looks for the colour in a square of 2 * reach + 1 pixels a side, so a reach of 5 covers 11
    /// by 11. The differences of red, green and blue are added up: 20 + 20 + 19 still matches, 20 +
    /// 20 + 20 does not. The tolerance allows for soft edges and small shifts, and alpha is
    /// ignored.
    /// </summary>
    private static bool Holds(SKBitmap picture, Vector2 at, Color color, int reach)
    {
        SKColor wanted = color;
        var steps = Enumerable.Range(-reach, 2 * reach + 1);
        return steps
            .SelectMany(x => steps.Select(y => picture.GetPixel((int)at.X + x, (int)at.Y + y)))
            .Any(seen =>
                Math.Abs(seen.Red - wanted.Red)
                    + Math.Abs(seen.Green - wanted.Green)
                    + Math.Abs(seen.Blue - wanted.Blue)
                < 60
            );
    }

    private Playtester Open(string scene, Style style = Style.Perfect)
    {
        var game = Playtester.Find(scene);
        app.PlayAs();
        app.Load(game);
        return new Playtester(app, game, style);
    }

    /// <summary>
    /// The record is taken before play, and the same object is read after the end. The extra second
    /// gives the work that follows the result time to run.
    /// </summary>
    private GameProgressData Finish(Playtester tester)
    {
        var record = tester.Game.gameProgressData;
        tester.PlayUntil(() => record.gameStatus != "");
        app.Run(1);
        return record;
    }

    /// <summary>
    /// Fails if more than one picture was stored, so each caller also checks that nothing was sent
    /// twice.
    /// </summary>
    private (string Name, SKBitmap Picture) Received()
    {
        app.RunUntil(() => app.Db.Exists($"SELECT 1 FROM drawings"));
        var row = Assert.Single(app.Db.Query($"SELECT name, bytes FROM drawings"));
        return (row.Text("name"), SKBitmap.Decode((byte[])row["bytes"]!));
    }
}
