/*
 * Takes, turns, brightens, crops and saves photos through the real screens, using painted pictures
 * in place of cameras and chosen files. Picture paints squares of known inks, Open puts up the
 * photo screen with a callback that records its answers, Tap works the buttons, and SavedQuarters
 * reads the ink in each quarter of the saved file. A four-letter string therefore tells which part
 * was kept and how it was turned or mirrored. The answers list is shared by the callback and the
 * checks, and a test reads the saved path from it only after saving.
 */
using SkiaSharp;
using Tembra.App.Avatars.Photos;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Testing;

namespace Tembra.App.Tests.Avatars;

public sealed class PhotoTests : IDisposable
{
    /// <summary>
    /// Two inks differ by at least 150 in some channel, far beyond the tolerance of 20 in
    /// SavedQuarters, so losses from JPEG cannot turn one into another.
    /// </summary>
    private static readonly Dictionary<char, SKColor> Inks = new()
    {
        ['r'] = new(150, 0, 0),
        ['g'] = new(0, 150, 0),
        ['b'] = new(0, 0, 150),
        ['k'] = new(0, 0, 0),
        ['w'] = SKColors.White,
    };

    private readonly TestApp app = new TestApp().Start();
    private readonly List<(bool Saved, string Path)> answers = [];

    [Theory]
    [InlineData("Take Photo", "rgbk")]
    [InlineData("Take Photo, Rotate", "brkg")]
    [InlineData("Take Photo, Rotate, Rotate, Rotate, Rotate, Rotate", "brkg")]
    [InlineData("Take Photo, Rotate, Retake, Take Photo", "rgbk")]
    [InlineData("Take Photo, Brighten, Undo Brighten", "rgbk")]
    [InlineData("Switch Camera, Take Photo", "grkb")]
    [InlineData("Switch Camera, Switch Camera, Take Photo", "rgbk")]
    public void A_photo_is_the_middle_of_the_frame_as_it_was_turned(string taps, string quarters)
    {
        // The frame is 512 by 256, and its middle square holds r g over b k; a white quarter would
        // mean a wrong crop. One turn clockwise gives b r over k g, read as "brkg", and five turns
        // give the same. The second camera's photo comes out mirrored, as "grkb".
        var frame = Picture(cell: 128, "wrgw", "wbkw");
        var sources = Open(frame, frame);

        Tap($"{taps}, Save Photo");

        Assert.Equal(quarters, SavedQuarters());
        Assert.Matches(@"Photo[0-9a-f-]{36}\.jpeg$", answers[0].Path);
        // Saving must also switch the cameras off and close the screen.
        Assert.Equal((0, null), (sources.CamerasOn, World.Find<TakePhotoState>()));
    }

    [Fact]
    public void A_tall_picture_is_brightened_within_its_middle_square()
    {
        // The picture is 128 by 256, so the white rows above and below have to be cut away.
        Open(Picture(cell: 64, "ww", "rg", "bk", "ww"));

        Tap("Take Photo, Brighten, Save Photo");

        using var saved = SKBitmap.Decode(answers[0].Path);
        // Black rises from 0 to about 51 and red from 150 to about 201; the ranges leave room for
        // JPEG losses.
        Assert.InRange(saved.GetPixel(384, 384).Red, 48, 54);
        Assert.InRange(saved.GetPixel(128, 128).Red, 197, 205);
    }

    [Theory]
    [InlineData(0xFF808080, 0xFFB3B3B3)]
    [InlineData(0xFFB3B3B3, 0xFFCCCCCC)]
    [InlineData(0xFFE6E6E6, 0xFFE6E6E6)]
    [InlineData(0xFFA08070, 0xFFCCAC9C)]
    [InlineData(0xFFE0AC8C, 0xFFE0AC8C)]
    public void Brightening_lifts_what_is_not_bright_already_and_keeps_its_color(uint before, uint after)
    {
        // The cases fit one lift for all three channels, at most 51, that stops once the brightest
        // reaches 204. So 128 becomes 179, 179 gains only 25, and 230 stays. For A08070 the
        // brightest is 160, so each channel gains 44 and the colour keeps its differences.
        using var pixel = new SKBitmap(1, 1);
        pixel.SetPixel(0, 0, before);
        Assert.Equal(
            new SKColor(after),
            SKBitmap.FromImage(SKImage.FromBitmap(pixel).ApplyBrightness()).GetPixel(0, 0)
        );
    }

    [Fact]
    public void Without_a_camera_a_file_is_cropped_and_cannot_be_pulled_out_of_the_window()
    {
        var sources = Open();
        sources.ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 300, "rgwwww", "bkwwww")));
        Assert.False(app.Find("Take Photo").Require<Button>().Interactable);

        Tap("Upload a Picture");
        var window = TestHost.PlaceOf(app.Find("Crop window"));
        // The picture is three squares wide and starts at its white middle. Dragging 950 to the
        // right asks for more than there is, so it must stop at its left end, and the 200 sideways
        // to that finds no room at all.
        app.Drag(window - new Vector2(250, 0), window + new Vector2(700, 200));
        // Two buttons share this name: the first press finishes the crop, the second saves the
        // photo.
        Tap("Save Photo, Save Photo");

        Assert.Equal("rgbk", SavedQuarters());
    }

    [Fact]
    public void Zoom_and_arrow_keys_choose_a_part_of_the_picture()
    {
        Open().ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 100, "wwww", "wwww", "wwrg", "wwbk")));

        Tap("Upload a Picture");
        // At zoom 2 the window shows half the width and height, which is two cells by two.
        app.Find("Zoom").Require<SliderBar>().Value = 2;
        // Left and Up move the picture, not the window, so its lower right corner comes into view.
        // Twenty steps are more than enough, and the edge stops the rest.
        for (var step = 0; step < 20; step++)
            app.Press(Key.Left, Key.Up);
        Tap("Save Photo, Save Photo");

        Assert.Equal("rgbk", SavedQuarters());
    }

    [Theory]
    [InlineData(Touch.Mouse)]
    [InlineData(7)]
    public void A_zoomed_picture_keeps_up_with_the_mouse_and_with_a_finger(long finger)
    {
        Open().ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 100, "rg", "bk")));
        Tap("Upload a Picture");
        // Unzoomed, a square picture fills the window and has no room to move.
        app.Find("Zoom").Require<SliderBar>().Value = 2;
        var grabbed = TestHost.PlaceOf(app.Find("Crop window"));

        app.Loop.Input.PointerDown(grabbed, finger);
        app.Step(2);
        app.Loop.Input.PointerMove(grabbed + new Vector2(100, 0), finger);
        app.Step(2);

        // The picture moves by the same 100 that the pointer did.
        Assert.Equal(100, World.Find<CropImage>()!.croppingBound.X, tolerance: 0.1f);
    }

    [Fact]
    public void A_palm_on_the_zoom_that_was_none_leaves_the_picture_as_it_was()
    {
        const int Palm = 7;
        Open().ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 100, "rg", "bk")));
        Tap("Upload a Picture");
        var (zoom, picture) = (app.Find("Zoom").Require<SliderBar>(), World.Find<CropImage>()!);
        zoom.Value = 2;
        var window = TestHost.PlaceOf(picture.Owner);
        app.Drag(window, window + new Vector2(200));
        var before = (picture.currentScale, picture.croppingBound);

        // Pressing near the low end of the bar sets the zoom back to 1, which also centres the
        // picture.
        app.Loop.Input.PointerDown(
            Camera.WorldToStage(zoom.Bounds.Min, zoom.Owner.ScreenSpace) + new Vector2(5, -5),
            Palm
        );
        app.Step(2);
        Assert.Equal((1, Vector2.Zero), (picture.currentScale, picture.croppingBound));

        // The touch is withdrawn, not lifted, so what it did must be undone: both the zoom and the
        // place dragged to before come back.
        app.Loop.Input.PointerTakenBack(Palm);
        app.Step();
        Assert.Equal(before, (picture.currentScale, picture.croppingBound));
    }

    [Fact]
    public void A_photo_that_the_asking_screen_cannot_take_is_reported_and_the_screen_goes()
    {
        Open(Picture(cell: 8, "r"));
        // Replaces the callback set by Open with one that throws, so the failure happens while the
        // finished photo is handed over.
        World.Find<TakePhotoState>()!.callBack = (_, _, _) => throw new IOException("No room for it");
        app.ExpectError("No room for it");

        Tap("Take Photo, Save Photo");

        Assert.Null(World.Find<TakePhotoState>());
        Assert.True(app.Overlay.popUpWindow.Visible);
    }

    [Theory]
    [InlineData(0, PhotoFile.NotAPicture)]
    [InlineData(100, PhotoFile.NotAPicture)]
    [InlineData(PhotoFile.MostBytes + 1, PhotoFile.TooLarge)]
    public void A_file_that_is_no_picture_or_is_huge_gets_a_message_and_changes_nothing(long length, string message)
    {
        // The bytes are zeros in each case. One byte beyond MostBytes must be reported as too
        // large and not as no picture, so size is judged before content.
        Open().ChosenFile = Write(new byte[length]);

        Tap("Upload a Picture");

        Assert.Equal(message, World.Find<PhotoPage>()!.problem.Text);
        Assert.Null(World.FindByName("Save Photo"));
    }

    [Fact]
    public void Without_a_file_dialog_the_screen_says_what_is_missing()
    {
        Open();
        // Creating the sources is enough to put them in place of those from Open; nothing else
        // receives the object.
        _ = new TestPhotoSources { HasDialog = false };

        Tap("Upload a Picture");

        Assert.Equal(PhotoPage.NoFileDialog, World.Find<PhotoPage>()!.problem.Text);
    }

    [Theory]
    [InlineData("Take Photo", "rgbk")]
    [InlineData("Take Photo, Rotate", "gkrb")]
    [InlineData("Take Photo, Rotate, Rotate, Rotate", "brkg")]
    public void A_webcam_that_lies_on_its_side_is_turned_upright_as_in_its_mirror_image(string taps, string quarters)
    {
        // The camera faces its user, so Rotate turns the other way than in the first test: one
        // press gives g k over r b, and three presses give the single clockwise turn, "brkg".
        var sources = new TestPhotoSources(Picture(cell: 128, "rg", "bk")) { AllFaceTheirUser = true };
        Open(sources);

        Tap($"{taps}, Save Photo");

        Assert.Equal(quarters, SavedQuarters());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Crop_pressed_twice_does_not_save_the_photo_as_well(bool byKeyboard)
    {
        Open().ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 8, "r")));
        Tap("Upload a Picture");
        var crop = app.Find("Save Photo");
        // The place is kept from before the first press, so the second tap lands on the same spot
        // whatever the screen shows there by then.
        var place = TestHost.PlaceOf(crop);
        Focus.Select(crop.Get<Button>());

        for (var press = 0; press < 2; press++)
            if (!byKeyboard)
                app.TapAt(place);
            else
            {
                app.Loop.Input.KeyDown(Key.Enter);
                app.Loop.Input.KeyUp(Key.Enter);
                app.Step(5);
            }
        // The quick second press must be ignored, since the button that saves the photo has the
        // same name as the one that crops. A later press does save.
        Assert.Empty(answers);
        Tap("Save Photo");
        Assert.Single(answers);
    }

    [Fact]
    public void A_photo_whose_file_cannot_be_written_is_handed_over_without_it()
    {
        Open(Picture(cell: 8, "r"));
        Tap("Take Photo");
        // Put in place only after the photo was taken, so that the write on saving is the one to
        // fail.
        _ = new FailingDisk(watching: "Photo");
        app.ExpectError("Write failed");

        Tap("Save Photo");

        // The photo still counts as saved, but with an empty path, so callers cannot rely on a
        // file being there.
        Assert.Equal((true, ""), Assert.Single(answers));
        Assert.False(app.Overlay.blackCanvas.Visible);
    }

    [Theory]
    [InlineData(PhotoAdditionState.ADDCHILD_PHOTO, "Photo back", 1, false)]
    [InlineData(PhotoAdditionState.EDITCHILD_PHOTO, "Take Photo, Photo back, No, Photo back, Yes", 1, true)]
    [InlineData(PhotoAdditionState.DASHBOARD_PHOTO, "Take Photo, Photo back, No, Photo back, Yes", 0, false)]
    public void Going_back_cancels_and_asks_first_about_a_photo_just_taken(
        PhotoAdditionState purpose,
        string taps,
        int answersGiven,
        bool showsBackButton
    )
    {
        Open(Picture(cell: 8, "r"));
        // Open always asks for an edited child's photo, so the purpose is changed afterwards.
        // Before a photo is taken, going back leaves at once; after it, No stays and Yes leaves.
        // The dashboard gets no answer at all.
        World.Find<TakePhotoState>()!.SetCurrentPhotoAdditionState(purpose, 0);

        Tap(taps);

        Assert.Null(World.Find<TakePhotoState>());
        Assert.Equal(Enumerable.Repeat((false, ""), answersGiven), answers);
        Assert.Equal(showsBackButton, app.Router.backButton.Visible);
    }

    [Fact]
    public void A_cropped_photo_that_was_uploaded_shows_in_child_selection()
    {
        const int child = DemoSchool.EnglishChildId;
        app.SignIn();
        Open().ChosenFile = Write(ImageCodec.ToPng(Picture(cell: 100, "rbbr", "rbbr")));
        Tap("Upload a Picture, Save Photo, Save Photo");
        // The upload must be done before child selection opens, so that the new picture is there
        // to be shown.
        Assert.True(
            app.Await(() => new TeacherService().UploadChildImage(child, File.ReadAllBytes(answers[0].Path))).HasData
        );

        app.OpenTitle().Tap("Touch to Play");
        app.Tap($"{DemoSchool.FirstClassId}");
        app.Run(2);

        using var screen = SKBitmap.FromImage(app.Screenshot());
        var tile = Camera.WorldToStage(app.Find($"{child}").Position, screenSpace: true);
        var shown = screen.GetPixel((int)tile.X, (int)tile.Y);
        // The middle of the tile must be the blue ink; the bounds allow for scaling and JPEG
        // losses.
        Assert.True(shown is { Red: < 20, Green: < 20, Blue: > 130 }, $"{shown}");
    }

    public void Dispose() => app.Dispose();

    /// <summary>A picture of square cells, a letter of <see cref="Inks"/> for each.</summary>
    private static SKImage Picture(int cell, params string[] rows)
    {
        // The width comes from the first row, so the rows must be equally long. A letter missing
        // from Inks throws.
        using var surface = SKSurface.Create(new SKImageInfo(rows[0].Length * cell, rows.Length * cell));
        foreach (var (y, row) in rows.Index())
        foreach (var (x, ink) in row.Index())
            surface.Canvas.DrawRect(x * cell, y * cell, cell, cell, new SKPaint { Color = Inks[ink] });
        return surface.Snapshot();
    }

    private TestPhotoSources Open(params SKImage[] cameraFrames) => Open(new TestPhotoSources(cameraFrames));

    private TestPhotoSources Open(TestPhotoSources sources)
    {
        app.Run(1);
        TakePhotoState.Open(
            null,
            PhotoAdditionState.EDITCHILD_PHOTO,
            0,
            (saved, path, _) => answers.Add((saved, path))
        );
        app.Step(3);
        return sources;
    }

    private void Tap(string names)
    {
        foreach (var name in names.Split(", "))
        {
            // A few frames after each tap let the next page appear before its button is looked up
            // by name.
            app.Tap(name);
            app.Step(3);
        }
    }

    private string Write(byte[] bytes)
    {
        var path = Path.Combine(app.DataFolder, "chosen.png");
        File.WriteAllBytes(path, bytes);
        return path;
    }

    /// <summary>The inks in the four quarters of the saved photo, in reading order.</summary>
    private string SavedQuarters()
    {
        // Fails unless exactly one answer was given.
        using var saved = SKBitmap.Decode(Assert.Single(answers).Path);
        Assert.Equal((512, 512), (saved.Width, saved.Height));
        // A colour near none of the inks gives the null character, which matches no expected
        // letter.
        static char InkOf(SKColor found) =>
            Inks.FirstOrDefault(ink =>
                Math.Abs(ink.Value.Red - found.Red)
                    + Math.Abs(ink.Value.Green - found.Green)
                    + Math.Abs(ink.Value.Blue - found.Blue)
                < 20
            ).Key;
        // The points are the centres of the quarters of a 512 square, away from the borders where
        // inks blend.
        return string.Concat(
            new[] { (128, 128), (384, 128), (128, 384), (384, 384) }.Select(at =>
                InkOf(saved.GetPixel(at.Item1, at.Item2))
            )
        );
    }
}
