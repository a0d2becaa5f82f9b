namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>The buttons, sheets and glows that drawing games have in common.</summary>
public static class StudioProps
{
    public static readonly Vector2 GreenPlace = new(6.6f, 0.85f);

    /// <summary>Above the green button, for a helper that flies or a button of the game's own.</summary>
    public static readonly Vector2 HelperPlace = new(6.6f, 2.75f);

    /// <summary>At the upper corner of a wide easel, clear of all buttons.</summary>
    public static readonly Vector2 CornerPlace = new(5.55f, 3.35f);

    /// <summary>Pressed, the button has a golden ring. It stays green, since the voice still calls it so.</summary>
    public static readonly Sprite GreenButtonPressed = Controls
        .Button(
            "green button pressed and ringed",
            Palette.Green.Darker(0.15f),
            s =>
            {
                s.Edge(Forms.Disc(0, 1, 43), new Ink(Palette.Gold), 9);
                s.Line("M-21 1L-6 16L22-16", Ink.White, 12);
            }
        )
        .Scaled(1.2f);

    private static readonly Bounds TaskArea = new(new(-7.85f, -0.35f), new(-5.25f, 2.9f));

    private static readonly Sprite WhiteSheet = Composed.Drawn(
        "white sheet",
        Screen.Width,
        Screen.Height,
        s => s.Flat(Forms.Box(-Screen.Width, -Screen.Height, 2 * Screen.Width, 2 * Screen.Height), Ink.White)
    );

    private static readonly Sprite PlatePicture = Drawn.Sprite(
        "button plate",
        s => s.Flat(Forms.Disc(0, 0, 60), Ink.White)
    );

    private static readonly Sprite GlowPicture = Drawn.Sprite(
        "glow",
        s =>
        {
            s.Glow(0, 0, 100, new Ink(Palette.Yellow));
            s.Glow(0, 0, 100, new Ink(Palette.Yellow));
        }
    );

    /// <summary>Shows what each round asks for in a bubble over the host.</summary>
    public static SpriteRenderer[][] TaskBubbles(this Stage stage) =>
        stage.Subjects(new() { Area = TaskArea, On = Holders.SpeechBubbleOf(0) });

    /// <param name="area">Takes the pointer in place of the button's box.</param>
    public static StageButton Button(this Stage stage, string name, Sprite sprite, Vector2 at, HitArea? area = null)
    {
        var root = new SceneObject(name, stage.Play) { Position = at };
        var picture = stage.Prop(sprite, at, parent: root, order: 10).Picture();
        root.Add(BoxCollider.Over(sprite.Bounds)).TakesPointer = area is null;
        if (area is not null)
            root.Add(area);
        root.Add(new AudioSource());
        return root.Add(new StageButton { Picture = picture });
    }

    /// <summary>
    /// Sets a button on a white plate, on which it is plain to see against any scenery even while it is dim.
    /// </summary>
    public static void Plate(this Stage stage, StageButton button)
    {
        var picture = button.Picture;
        stage.GreenPictures.Add(picture);
        stage
            .Prop(PlatePicture, button.Owner.Position, picture.Bounds.Width * 1.04f, button.Owner, picture.Order - 1)
            .Add(new PlateOf(picture));
    }

    /// <summary>Covers the whole stage, and is unseen until it is faded in.</summary>
    public static SpriteRenderer Sheet() =>
        new SceneObject("White Sheet").Add(
            new SpriteRenderer
            {
                Sprite = WhiteSheet,
                SortingLayer = SortingLayer.Foreground,
                Order = ResultView.SheetOrder,
                Alpha = 0,
            }
        );

    /// <summary>A hidden halo behind a thing.</summary>
    public static SceneObject Glow(this Stage stage, SceneObject thing)
    {
        var picture = thing.GetInChildren<SpriteRenderer>()!;
        return stage
            .Prop(GlowPicture, picture.Bounds.Center, 1.8f * picture.Bounds.Height, thing, picture.Order - 2)
            .Hidden();
    }

    /// <summary>A row of shells below the gallery, as one picture that is unseen until it is faded in.</summary>
    public static SpriteRenderer SeaShells(this Stage stage, float level = -3.85f, float size = 5.5f)
    {
        Sprite[] things = [Pictures.SpiralShell, Pictures.Starfish, Holders.Shell, Pictures.Coral, Pictures.Feather];
        var row = Groups.Line([.. things.Select(OnGround)]);
        var shells = stage
            .Prop(row.WithPivot(0.5f, 0), new Vector2(0, level), size, stage.Backdrop, order: 60)
            .Picture();
        shells.Alpha = 0;
        return shells;
    }

    private static Sprite OnGround(Sprite thing)
    {
        var (width, height) = (thing.PixelSize.X, thing.PixelSize.Y);
        return Composed.Painted(
            $"{thing.Name} on the ground",
            width,
            height,
            canvas =>
            {
                canvas.DrawFitted(Props.Shadow(), Composed.Around(0, 0.4f * height, 0.86f * width, 0.14f * height));
                thing.Draw(canvas, Composed.Around(0, 0, width, height));
            }
        );
    }

    private sealed class PlateOf(SpriteRenderer button) : Component
    {
        protected override void OnLateUpdate() =>
            Owner.Opacity = button.Enabled ? Math.Min(1, button.Alpha / DrawingChallengeController.FaintAlpha) : 0;
    }
}
