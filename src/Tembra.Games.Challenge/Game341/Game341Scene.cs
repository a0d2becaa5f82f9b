/*
 * Lays out the stage on which shells go from a pile into a bowl, and hands its objects to the
 * controller, which does the counting. A drag does not move the drawn pile: one carried shell is
 * lent to it, and ten places in the bowl show what was brought. Whether a place is taken, or the
 * shell is being carried, is told by the alpha of its picture, which controller, scripts and scene
 * share as their state. Build needs bowl, pile, shell and button before it can make the
 * controller, and the controller before the signals that call it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game341.Game_341_Shell_Interaction_Script;

namespace Tembra.Games.Challenge.Game341;

/// <summary>At the harbour, the child counts shells into half a giant coconut, for an otter's necklace.</summary>
public sealed class Game341Scene()
    : ChallengeScene(341, Setting.Harbour.Without("sailboat"), new CountOutToNumeral(level: 3, Pictures.SpiralShell))
{
    /// <summary>
    /// Two rows of this length make the ten places in the bowl. The controller sends an eleventh
    /// shell home, so a round that asks for more than ten could not be solved.
    /// </summary>
    private const int PerRow = 5;
    private const float Cell = 1;
    private const float ShellSize = 0.92f;
    private const float Deck = -3.7f;

    private static readonly Vector2 Middle = new(1.5f, -1.3f);
    private static readonly Vector2 Pile = new(-3.6f, Deck + 0.45f);

    /// <summary>Of the coconut. A shell that lies beside it or before it on the deck has been taken out.</summary>
    private static readonly Vector2[] Inside =
    [
        new(-3, 1.8f),
        new(3, 1.8f),
        new(3, 0),
        new(2.2f, -1.3f),
        new(1, -1.8f),
        new(-1, -1.8f),
        new(-2.2f, -1.3f),
        new(-3, 0),
    ];

    /// <summary>Where the otter swims in the end.</summary>
    private static readonly Vector2 Sea = new(3.7f, -0.8f);
    private static readonly Line TooFew = new("That is not enough yet.", "Todavía no son suficientes.");
    private static readonly Line TooMany = new("That is too many. Take some out.", "Son demasiadas. Saca algunas.");

    private static readonly Sprite Bowl = Drawn.Sprite(
        "half a giant coconut",
        s =>
        {
            s.Shadow(0, 190, 200);
            s.Bold(Forms.Curve("M-270-6C-270 124-160 194 0 194C160 194 270 124 270-6Z"), new Ink(Palette.Brown), 10);
            s.Bold(Forms.Oval(0, -6, 270, 136), new Ink(Palette.Brown), 10);
            s.Flat(Forms.Oval(0, -6, 262, 129), 0xFFFBF0);
            s.Flat(Forms.Oval(0, -4, 246, 115), Paints.Timber);
            // Both timber ovals end at 111 below, but this one starts at -103 and the darker one
            // at -119. The dark strip is therefore 16 wide at the top, 4 at the sides and gone at
            // the bottom, which makes the bowl look hollow.
            s.Flat(Forms.Oval(0, 4, 242, 107), Paints.Timber.Light(0.25f));
            s.Line(
                "M-170 122L-146 146M-58 146L-48 174M58 146L48 174M170 122L146 146",
                new Ink(Palette.Brown).Dark(0.3f),
                5
            );
        }
    );

    private static readonly Sprite TurnedRound = Composed.Painted(
        "shell turned round",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            // The mirroring must be set before the drawing it applies to. The box is centred on 0,
            // so the turned shell fills the same area as the straight one.
            canvas.Scale(-1, 1);
            canvas.DrawFitted(Pictures.SpiralShell, Composed.Around(0, 0, Thing.Size, Thing.Size));
        }
    );

    public override Sprite Icon => Pictures.SpiralShell;

    protected override Character Host => Character.Sovi;

    protected override Line Story => new("The otter is collecting shells!", "¡La nutria está juntando conchas de mar!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag them into the coconut.", "Arrástralas al coco.");
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = Bounds.Around(new(3.3f, 2.7f), new(3.4f, 2.6f)) });
        var bowl = stage.Prop(Bowl, Middle, order: -5);
        // The collider is there for drops. It takes no pointer, so shells lying inside it can
        // still be grabbed, and the controller enables it when a shell is lifted and disables it
        // when the shell is home.
        bowl.Add(new PolygonCollider { Points = Inside, TakesPointer = false });
        // As the parent of the carried shell, this is the point to which a shell flies back. Its
        // height is -3.7 + 0.45 + 0.55 = -2.7, one unit above the deck.
        var heap = new SceneObject("Heap", stage.Play) { Position = Pile + new Vector2(0, 0.55f) };
        var shells = stage.HeapOfFifteen(Pictures.SpiralShell, Pile with { Y = Deck }, size: 0.74f, heap);
        var pile = new SceneObject("Pile", heap);
        pile.TouchesAllOf(shells);
        pile.Add(Script(InteractionType.OptionObject));
        var shell = stage.Prop(Pictures.SpiralShell, heap.Position, Cell, heap).Unseen().AsLoad();
        shell.Active = true;
        var otter = stage.Prop(
            Pictures.Otter.Sprite.OnItsFeet(),
            Middle + new Vector2(-0.4f, 1.5f),
            size: 2,
            stage.Backdrop,
            order: -4
        );
        // It lies on the rim with its head towards what it says.
        otter.Picture().FlipX = true;
        var glitter = stage
            .Prop(Controls.GoldStar, Middle + new Vector2(2.9f, 1.4f), size: 1.3f, order: 15)
            .Animated(Motions.Sway)
            .Hidden();

        // DrawShell uses one index for the plain and the glowing look, so both lists need the same
        // order and length. It picks at random, while ShowAnswer counts out with the first look.
        Sprite[] looks =
        [
            .. ((Sprite[])[Pictures.SpiralShell, TurnedRound]).Select(shell => shell.Fitted(ShellSize, ShellSize)),
        ];
        var button = HandInOption.On(stage, input: Script(InteractionType.SubmitButton));
        // Places run from left to right, lower row first, and the controller fills the first free
        // one. Place 7 is in column 7 % 5 - 2 = 0 and row 7 / 5 - 0.5 = 0.5, because the division
        // of whole numbers gives 1.
        var game = stage.Controller(
            new Game_341ChallengeControllerOverride
            {
                interactObject = shell,
                shellBag = pile,
                host = stage.Cast.Host.Owner,
                avatar = stage.Cast.AvatarFront,
                targetHolder = bowl,
                particleEffect = glitter,
                OptionObject =
                [
                    .. Enumerable
                        .Range(0, 2 * PerRow)
                        .Select(place =>
                            Place(stage, Middle + Cell * new Vector2(place % PerRow - 2, place / PerRow - 0.5f))
                        ),
                ],
                optionObjectSprite = stage.Each(round => new OptionObjectSprite(
                    looks,
                    [.. looks.Select(Glowing)],
                    round.Lesson.Quantities[0].Count
                )),
                shellInCoconut = Sounds.Knock,
                shellInPile = Sounds.Rustle,
                shellPick = Sounds.PickUp,
            }
        );

        stage.EndsWith(Kept.Nothing);
        stage.Ending.Before.Move(otter, Sea, seconds: 0.6, hop: 0.5f);
        // Sorting by count puts the two smallest bowls in the upper row, whatever the order of the
        // rounds.
        var filled = stage.Each(round => round.Lesson.Quantities[0].Count).Order().Select(Filled).ToArray();
        stage.Reunites(filled.Take(2), level: -2.1f, step: 2.8f, size: 2.6f);
        stage.Reunites(filled.Skip(2), level: -4.1f, step: 2.8f, size: 2.6f);
        // The carried shell is counted apart, since its place turns transparent when it is lifted.
        // With three in the bowl, lifting one of them gives 2 + 1, so the pile keeps its size;
        // lifting a new one gives 3 + 1.
        shells.LessensBy(() => game.OptionObject.Count(IsSeen) + (IsSeen(shell) ? 1 : 0));

        // StopTimeline holds the first question until a shell is in the bowl, and does nothing if
        // one already is. The controller then plays on, and the signal after the pause opens input
        // again.
        stage
            .Rounds[0]
            .Question.After.Signal(game.ShowFrontAvatar)
            .Signal(game.StopTimeline)
            .Wait(0.3)
            .Signal(game.CanClickOptions)
            .Say(Patter.KeepGoing + Patter.PressGreen);
        foreach (var round in stage.Rounds)
        {
            // UnsolvedTime reads the first of these times when too few shells are handed in and
            // the second when too many are. If six are asked for, four lead to TooFew and eight to
            // TooMany.
            var times = round.Data.challangeData;
            (times.challangeAutoCompleteTime, times.challangeFailedPromptTime) = (
                round.Correction(TooFew).Start,
                round.Correction(TooMany).Start
            );
            round.PromptsInstead(TooMany + Patter.CarryIt, when: () => game.TapsToTakeOut);
            round.Correct.Before.Sound(Sounds.Squeak).Play(otter, Motions.Hop);
            // The button cannot be tapped before one shell is in, so the turn with index 1 is the
            // first that can include it, and one shell is then still too few. A count of four
            // gives four drags and the closing tap.
            for (var placed = 0; placed < round.Lesson.Quantities[0].Count; placed++)
                round.Turns.Add(new Turn(Move.Drag(pile, bowl), placed == 1 ? Move.Tap(button) : null));
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
    }

    private static Sprite Filled(int count) =>
        new Holder(Bowl, Composed.Around(0, -32, 80 * Math.Min(count, PerRow), 160)).With(
            Groups.Rows(Pictures.SpiralShell, count)
        );

    private static bool IsSeen(SceneObject shell) => shell.Picture().Alpha > 0;

    /// <summary>
    /// DrawShell gives this look to a shell from the pile. One taken out of the bowl keeps the
    /// plain picture of its place.
    /// </summary>
    private static Sprite Glowing(Sprite shell) =>
        Mounting.Compose(Mounting.Resized(shell, 1.45f).Silhouette(Palette.Yellow), shell, 1.25f, Vector2.Zero);

    private static SceneObject Place(Stage stage, Vector2 at) =>
        stage.Prop(Pictures.SpiralShell, at, Cell).Unseen().AsOption(Script(InteractionType.TargetObject));

    private static Game_341_Shell_Interaction_Script Script(InteractionType type) => new() { objIntType = type };
}
