/*
 * Builds the machine on the backdrop and makes the objects that SocketsController and SocketPiece
 * work with. The constructor sets up the machine, lamps, cogs and two empty rows; Sockets fills a
 * row with hidden sockets, and Supply adds a round's outlines and loose pieces. Both place things
 * by SocketAt and apply the same shift, so outlines and sockets coincide. Run is hooked to each
 * round: it stops the machine as the round is prepared and starts it once the round is solved.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.SocketMachine;

/// <summary>
/// The machine, with a row of sockets for balls and one for stars, and the loose ones on the floor before it.
/// </summary>
public sealed class SocketBoard
{
    /// <summary>
    /// Also the most of one kind that a round may ask for, since FillNext can fill only sockets
    /// that exist.
    /// </summary>
    private const int SocketsPerRow = 6;
    private const float ItemSize = 1.25f;
    /// <summary>
    /// Just over twice the controller's Reach (1.42 against 1.4), so a piece let go between two
    /// neighbours is within reach of one socket at most.
    /// </summary>
    private const float Spacing = 1.42f;
    private const float LampLevel = -136;

    private static readonly Vector2 Middle = new(0, 1.95f);

    private static readonly Sprite Machine = Drawn.Sprite(
        "socket machine",
        s =>
        {
            foreach (var foot in (float[])[-252, 252])
                s.Shadow(foot, 250, 72);
            s.Bold(Forms.Box(230, 130, 44, 116, 6).Paired, Paints.Steel, 6);
            s.Bold(Forms.Box(204, 232, 96, 20, 8).Paired, Paints.Steel, 4);
            s.Bold(Forms.Box(-384, -148, 768, 296, 36), Paints.Mint, 10);
            s.Flat(Forms.Box(-356, -124, 712, 248, 22), Paints.Steel.Dark(0.35f));
            for (var lamp = -5; lamp <= 5; lamp++)
                s.Flat(Forms.Disc(lamp * 60, LampLevel, 6), Paints.Bright(lamp));
        }
    );

    private static readonly Sprite LitLamps = Drawn.Sprite(
        "lit lamps of the socket machine",
        s =>
        {
            // The same eleven places as the dark lamps, from -300 to 300, so the larger lit discs
            // cover them when both sprites stand at Middle.
            for (var lamp = -5; lamp <= 5; lamp++)
            {
                s.Glow(lamp * 60, LampLevel, 34, Paints.Lemon);
                s.Flat(Forms.Disc(lamp * 60, LampLevel, 11), Paints.Bright(lamp).Light(0.3f));
            }
        }
    );

    public static readonly Line InAll = new(
        "How many things are in the machine in all?",
        "¿Cuántas cosas hay en total en la máquina?"
    );

    public static readonly Sprite[] Balls =
    [
        .. new[] { Pictures.Ball, Pictures.Basketball, Pictures.SoccerBall, Pictures.Baseball, Pictures.Ball }.Select(
            ball => Sized(ball)
        ),
    ];

    public static readonly Sprite[] Stars =
    [
        .. new[] { Hue.Yellow, Hue.Green, Hue.Pink, Hue.Orange, Hue.Yellow }.Select(hue => Sized(Shapes.Star.In(hue))),
    ];

    private readonly Stage stage;
    private readonly SceneObject ballRow;
    private readonly SceneObject starRow;
    private readonly SceneObject lamps;
    private readonly Animator[] cogs;

    public SocketBoard(Stage stage)
    {
        this.stage = stage;
        Area = stage.Prop(Machine, Middle, parent: stage.Backdrop, order: -15);
        // SocketPiece asks whether it is over this name before it delivers, so a change here must
        // go through the constant.
        Area.Name = SocketPiece.SocketArea;
        Area.Add(new BoxCollider { Size = new Vector2(9.4f, 3.6f), TakesPointer = false });
        lamps = stage.Prop(LitLamps, Middle, parent: Area, order: -14).Hidden();
        // Opposite sides give opposite turns, as in meshing cogs, and each clip is one whole turn,
        // so its loop closes without a jump.
        cogs = [Cog(side: -1, Paints.Lemon), Cog(side: 1, Paints.Cherry)];
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => Run(false));
            round.Solved.Before.Signal(() => Run(true), "start the machine");
        }
        (ballRow, starRow) = (new SceneObject("Balls", stage.Play), new SceneObject("Stars", stage.Play));
    }

    public SceneObject Area { get; }

    /// <summary>
    /// Six are made whatever the rounds ask for, from left to right, which is the filling order.
    /// SocketSetup gives them the round's sprite, and Fill shows them.
    /// </summary>
    public SceneObject[] Sockets(bool forBalls) =>
        [
            .. Enumerable
                .Range(0, SocketsPerRow)
                .Select(place => Item("Socket", null, SocketAt(place, forBalls), RowOf(forBalls)).Hidden()),
        ];

    /// <summary>
    /// Marks as many sockets as the round wants filled, and lays that many and the spare ones on the floor.
    /// </summary>
    public SceneObject[] Supply(
        StagedRound round,
        SceneObject floor,
        Sprite picture,
        int count,
        int spare,
        Func<SocketPiece> script,
        bool isBall
    )
    {
        // Centres the first sockets of the row: for a count of 4 the shift is 1.42, which takes
        // them from -3.55 to 0.71 to -2.13 to 2.13. The division is done on the vector, so a count
        // of 5 still gives half a space, 0.71.
        var inMiddle = Vector2.UnitX * Spacing * (SocketsPerRow - count) / 2;
        // Rounds share the row, so it moves only when this one is prepared; the outlines are in
        // the round's own group and take the shift at once.
        round.Prepare(() => RowOf(isBall).Position = inMiddle);
        for (var place = 0; place < count; place++)
            stage.Prop(
                (isBall ? Balls[1] : picture).Silhouette(Color.Hex("#8793C4")),
                SocketAt(place, isBall) + inMiddle,
                ItemSize,
                round.Group,
                order: -5
            );
        return
        [
            .. Layout
                .Row(isBall ? -1.85f : -3.25f, Spacing * (count + spare))
                .Places(count + spare, 0)
                .Select(at =>
                {
                    var item = Item(isBall ? "Ball" : "Star", picture, at, floor);
                    item.Add(new BoxCollider { Size = new Vector2(Scenery.SmallestTarget) });
                    return item.OnShadow().Add(script()).Owner;
                }),
        ];
    }

    public static Line PutIn(Line things) =>
        new($"Put {things.English} in the machine.", $"Pon {things.Spanish} en la máquina.");

    /// <summary>
    /// Has a prompt that counts out both kinds speak only of what is missing once the child has begun.
    /// </summary>
    public static void AsksForTheRest(StagedRound round, Section prompt, SocketsController game)
    {
        // Dragging is allowed as this speech begins, and AllowDrag at its end also pauses the
        // timeline.
        var rest = round.Section("prompt for the rest");
        rest.Speech.Signal(game.AllowBeforePrompt)
            .Say(new("Fill the empty places in the machine.", "Llena los lugares vacíos de la máquina."));
        rest.End = game.AllowDrag;
        // HasBegun is read through a lambda because the counts change during play and return to
        // zero after each round.
        prompt.Before.GoTo(rest, when: () => game.HasBegun);
    }

    /// <summary>One of two under the machine, which turn each other.</summary>
    private Animator Cog(int side, Ink ink) =>
        stage
            .Prop(
                Drawn.Sprite($"{ink.Value} cog", s => s.Cog(0, 0, 1, ink)),
                Middle + new Vector2(side * 0.52f, -2.1f),
                parent: Area,
                order: -16
            )
            .Add(
                new Animator
                {
                    States = new(new AnimationClip("turn", 3, ClipEnd.Loop).Rotate("", (0, 0), (3, side * 360))),
                }
            );

    /// <summary>It goes once the child knows what is in it, until the next round opens.</summary>
    private void Run(bool goes)
    {
        lamps.Active = goes;
        foreach (var cog in cogs)
            cog.Enabled = goes;
    }

    private SceneObject RowOf(bool isBall) => isBall ? ballRow : starRow;

    private static Sprite Sized(Sprite picture) => picture.Fitted(ItemSize, ItemSize);

    /// <summary>
    /// Places 0 to 5 lie evenly about 2.5, from -3.55 to 3.55; dividing by 2f keeps that half.
    /// </summary>
    private static Vector2 SocketAt(int place, bool isBall) =>
        Middle + new Vector2(Spacing * (place - (SocketsPerRow - 1) / 2f), isBall ? 0.72f : -0.72f);

    private static SceneObject Item(string name, Sprite? picture, Vector2 at, SceneObject parent)
    {
        // The renderer sits on a child because the controller and the pieces reach it as a part of
        // the object, apart from collider and script.
        var item = new SceneObject(name, parent) { Position = at };
        new SceneObject("Picture", item).Add(new SpriteRenderer { Sprite = picture, Order = 4 });
        return item;
    }
}
