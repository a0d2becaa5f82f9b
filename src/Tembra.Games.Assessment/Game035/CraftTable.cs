namespace Tembra.Games.Assessment.Game035;

/// <summary>The table of the book-making game: the book that grows on it, and what its steps have in common.</summary>
internal sealed class CraftTable
{
    // The parts of a bow.
    public const string LeftLoop = "Left loop";
    public const string RightLoop = "Right loop";

    /// <summary>The height at which the string is pulled out and cut.</summary>
    public const float StringY = -2.42f;

    public static readonly Vector2 BookPlace = new(-2.45f, 1.3f);
    public static readonly Vector2 ToolPlace = new(2.4f, 1.3f);
    public static readonly Vector2 BallPlace = new(-4.2f, StringY);
    public static readonly Vector2[] HolePlaces = [new(-4.05f, 2.7f), new(-4.05f, 1.3f), new(-4.05f, -0.1f)];
    public static readonly Vector2[] StarPlaces = [new(-2.3f, 2.55f), new(-1.1f, 1.3f), new(-2.3f, 0.05f)];
    public static readonly Hue[] StarHues = [Hue.Blue, Hue.Red, Hue.Green];

    /// <summary>Of the three pieces of string, in units.</summary>
    public static readonly float[] Lengths = [3.2f, 2.4f, 1.6f];

    private readonly Stage stage;

    public CraftTable(Stage stage)
    {
        this.stage = stage;
        stage.Prop(CraftArt.Table, new Vector2(0, 0.5f), order: -12);
        Book = stage.Prop(CraftArt.Book, BookPlace, order: -10);
    }

    public SceneObject Book { get; }

    /// <summary>Something that stays on the book, hidden until its step brings it.</summary>
    public SceneObject OnBook(Sprite picture, Vector2 at, float? size = null) =>
        stage.Prop(picture, at, size, Book, order: -6).Hidden();

    /// <summary>A bow with its two loops.</summary>
    public SceneObject Bow(Vector2 at)
    {
        var knot = OnBook(CraftArt.Knot, at);
        knot.Picture().Order = -4;
        stage.Prop(CraftArt.Loop, at, parent: knot, order: -5).Named(LeftLoop).Picture().FlipX = true;
        stage.Prop(CraftArt.Loop, at, parent: knot, order: -5).Named(RightLoop);
        return knot;
    }

    /// <summary>A hidden copy of the book as it will be, on a table in the middle of the stage.</summary>
    public SceneObject FinishedBook()
    {
        var book = Book.Clone().Hidden();
        foreach (var part in book.Children)
            part.Active = true;
        var shown = new SceneObject("Finished book", stage.Backdrop).Hidden();
        stage.Prop(stage.Furniture.Table(400, 150), new Vector2(0, -2.85f), parent: shown, order: -14);
        var (place, size) = (new Vector2(0, -0.1f), 0.85f);
        (book.Parent, book.Position, book.Scale, book.Active) = (shown, place, new(size), true);
        stage.Ending.Before.Play(book, Motions.From(BookPlace - place, 1 / size));
        return shown;
    }

    public static StagedOption Offer(StagedRound round, SceneObject thing, GameCategory type, bool isRight = true) =>
        round.Offer(
            thing.AsOption(new EE_Game_035_InteractionManager { optionType = type }),
            round.Lesson.Right[0],
            isRight
        );

    /// <summary>
    /// The turns of a step with a tool: each right option is tapped in order, and the last option is the wrong one.
    /// </summary>
    public static void TapInOrder(StagedRound round) =>
        round.Turns.AddRange(
            round
                .Options.SkipLast(1)
                .Select(
                    (option, index) =>
                        new Turn(Move.Tap(option.Object), index == 0 ? null : Move.Tap(round.Options[^1].Object))
                )
        );

    /// <summary>The turns of a step in which option i goes to place i.</summary>
    public static void DragInOrder(StagedRound round, SceneObject[] places) =>
        round.Turns.AddRange(
            round.Options.Select(
                (option, index) =>
                    new Turn(
                        Move.Drag(option.Object, places[index]),
                        Move.Drag(option.Object, places[(index + 1) % places.Length])
                    )
            )
        );
}
