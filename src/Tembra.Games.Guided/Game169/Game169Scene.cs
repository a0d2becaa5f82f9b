/*
 * Builds the washing-day scene around GP_Game_169_OverrideScript: the box with its two slots, the
 * green button, the doors and the socks of each round. The first round shows a finished pair and
 * only teaches the button, while Hang puts four socks on the line for each later round. Sections
 * adds the spoken parts that the controller jumps to and collects their start times, in the order
 * of the rounds. The controller is created with all of these, and only then are the rounds wired
 * to its methods. Doors close over each solved pair, open for the next question, and open at the
 * end on all the pairs.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game169;

/// <summary>On washing day, the child picks two matching socks off the line, and they go into the sock box.</summary>
public sealed class Game169Scene() : GuidedScene(169, Setting.Field.Without("sunflowers"), new MatchingSocks(level: 1))
{
    private const float SockSize = 2.4f;
    private const float Rope = 3.3f;
    private static readonly Vector2 Crate = new(0, -2.1f);
    private static readonly Vector2 BesideCrate = new(3.9f, -1.5f);

    private static readonly Line FirstSock = new(
        "Tap the sock with the heart first.",
        "Primero toca el calcetín que tiene el corazón."
    );
    private static readonly Line SecondSock = new(
        "Now find the sock that matches it.",
        "Ahora busca el calcetín que es igual."
    );

    private static readonly Line PutAway = new(
        "Press the green button to put them away.",
        "Toca el botón verde para guardarlos."
    );

    private const float HalfBox = 2.35f;
    private const double SwingTime = 0.35;

    private static readonly AnimationClip Dance = new AnimationClip("dance", 0.6f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.3f, 1.04f),
        (0.6f, 1)
    );

    protected override Line Story =>
        new("The socks are dry. Let's put them away!", "Los calcetines ya están secos. ¡Vamos a guardarlos!");

    protected override void Build(Stage stage)
    {
        stage.View = new GP_Game_169_ChallengeView();
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, Rope), order: -8);
        var box = stage.Prop(WashingDayArt.SockBox, Crate, order: -6);
        // Starts switched off. PlaySocketAnimator turns the dance on before the praise, and
        // OnFeedbackOver turns it off again.
        box.Add(new Animator { States = new AnimationSet(Dance), Enabled = false });
        var button = stage.GreenButton().AsOption(new GP_Game169InteractionManager());
        button.Position = BesideCrate;
        button.Add(
            new ObjPulse
            {
                invOmega = 0.8f,
                amplitude = 0.08f,
                shouldPulseOnAwake = false,
            }
        );
        button.Add(new Animator { States = new AnimationSet(Motions.Breathe), Enabled = false });
        // The pressed button is fitted to the size of the resting one, so swapping the sprites
        // does not make it jump.
        var size = button.Picture().LocalBounds.Size;
        // The slots start out with the first round's pair in them, which is why it already lies
        // there in challenge 1. From challenge 2 on, the controller empties them and shows the
        // gray outlines instead.
        var pair = stage.Rounds[0].Lesson.Right;
        SceneObject[] slots = [.. pair.Select((sock, slot) => Slot(stage, box, sock.Picture, slot))];
        // Leaves out the first round, so entry 0 of every array made from this belongs to
        // challenge 2, as the controller's Entry expects.
        var played = stage.Rounds.Skip(1).ToList();
        // Adds one section to each played round and returns their start times. What ends a section
        // is given as a function of the game, because these calls run while the controller is
        // still being created and no variable holds it yet.
        double[] Sections(
            string name,
            Func<StagedRound, Line> line,
            Func<GP_Game_169_OverrideScript, Action> end,
            bool showsButton = false
        ) =>
            [
                .. played.Select(round =>
                {
                    var section = round.Section(name, game => end((GP_Game_169_OverrideScript)game));
                    if (showsButton)
                        section.Before.Show(button);
                    section.Speech.Say(line(round));
                    return section.Start;
                }),
            ];

        var game = stage.Controller(
            new GP_Game_169_OverrideScript
            {
                greenButton = [button.Picture().Sprite!, Controls.GreenButtonPressed.Fitted(size.X, size.Y)],
                activeGreenButton = button,
                socketBox = box,
                sparkleEffect = Fx.Sparkle.At(Crate),
                poofEffect = Fx.Poof.At(button.Position),
                wooshSound = Sounds.Whoosh,
                socketClip = Sounds.Drop,
                targetObject = slots,
                socketObject =
                [
                    .. slots.Select(slot =>
                        stage
                            .Prop(pair[0].Picture.Silhouette(Palette.Gray), slot.Position, SockSize, box, order: -1)
                            .Hidden()
                    ),
                ],
                oppWiseSocksTime = [.. played.Select(round => Hang(stage, round, button))],
                secondSockTime = Sections("second sock", _ => SecondSock, game => game.FirstSockQuestionFinished),
                greenButtonTime = Sections(
                    "both socks in",
                    _ => Patter.PressGreen,
                    game => game.FirstSockQuestionFinished,
                    showsButton: true
                ),
                secondSockPromptTime = Sections(
                    "prompt to hand in",
                    _ => Patter.PressGreen,
                    game => game.FirstSockQuestionFinished
                ),
                sockWrongTime = Sections(
                    "odd socks",
                    round => round.Lesson.Wrong[0].Naming + round.Lesson.Reminder,
                    game => game.IncorrectAnswerFinished
                ),
            }
        );
        SceneObject[] doors =
        [
            .. new[] { -1, 1 }.Select(side =>
                stage.Prop(Door(side), Crate + new Vector2(side * HalfBox, 0), order: 10).Hidden()
            ),
        ];
        foreach (var round in stage.Rounds)
        {
            // In the first round the doors are still hidden, so Open finds none to move.
            round.Question.Before.Signal(() => Open(doors), "open the doors");
            // The wait of 0.6 is longer than the swing of 0.35, so the doors are shut before the
            // scene goes on.
            round.Solved.After.Signal(() => Close(doors), "close the doors").Sound(Sounds.Snap).Wait(0.6);
            // The button is the answer in each round. Whether the pair in the box is right is
            // decided by the controller's IsSolved.
            round.Offer(button, round.Lesson.Right[0], isRight: true);
            round.Turns.Add(
                new Turn(Move.Tap(button))
                {
                    When = () => button.Active && game.isGreenButtonActive && ((IGameCourse)game).AwaitsAnswer,
                }
            );
            round.Correct.Before.Signal(game.PlaySocketAnimator).Effect(Fx.Hearts, Crate);
            // The first round has no socks to open; there PlayfirstOppAnimator, at the end of the
            // speech, lets the child answer.
            if (round.Number > 1)
                round.Question.End = game.SockQuestionFinished;
        }
        ShowAllPairs(stage, slots, box);
        stage.Ending.Before.Signal(() => Open(doors), "open the doors");
        var first = stage.Rounds[0];
        // The usual question is replaced, and the button has to be shown before the line that asks
        // for it, since the controller hid it when setting up the challenge.
        first
            .Question.Speech.Clear()
            .Say(new("These two socks match. They make a pair.", "Estos dos calcetines son iguales. Forman un par."))
            .Show(button)
            .Say(PutAway)
            .Signal(game.PlayfirstOppAnimator);
        first.Prompt.Speech.Clear().Say(PutAway);
        // These odd socks are only decoration and are not made into options. Places 0 and 1 hang
        // at x = -2.3 and 2.3.
        foreach (var (place, odd) in first.Lesson.Wrong.Index())
        {
            var at = new Vector2(4.6f * (place - 0.5f), Rope - SockSize / 2);
            stage.Prop(odd.Picture, at, SockSize, first.Group);
            stage.Prop(WashingDayArt.Peg, new Vector2(at.X + 0.2f, Rope), parent: first.Group, order: 1);
        }
    }

    /// <summary>One half of those that close over a pair that is put away. It hangs on its outer edge.</summary>
    private static Sprite Door(int side) =>
        Drawn.Sprite(
            side < 0 ? "left door of the sock box" : "right door of the sock box",
            s =>
            {
                // Each door is drawn to one side of its origin, the left one from 0 to 184 and the
                // right one from -184 to 0. Scaling its width therefore swings it about the outer
                // edge, with the knob near the middle of the box.
                s.Bold(Box(side < 0 ? 0 : -184, -114, 184, 224, 12), Paints.Cobalt.Light(0.45f), 5);
                s.Bold(Disc(-158 * side, 0, 11), Paints.Linen, 4);
            }
        );

    private static void Open(SceneObject[] doors)
    {
        // A door is hidden only once it has shrunk to no width, and doors already open are left
        // alone.
        foreach (var door in doors.Where(door => door.Active))
            door.ScaleTo(new Vector2(0, 1), SwingTime).Then(() => door.Active = false);
    }

    private static void Close(SceneObject[] doors)
    {
        foreach (var door in doors)
        {
            (door.Active, door.Scale) = (true, new Vector2(0, 1));
            door.ScaleTo(Vector2.One, SwingTime);
        }
    }

    /// <summary>In the end the box stands open, with all the pairs in it.</summary>
    private static void ShowAllPairs(Stage stage, SceneObject[] before, SceneObject box)
    {
        var pairs = new SceneObject("All pairs", box).Hidden();
        foreach (var round in stage.Rounds)
        {
            // Three pairs fill the upper row and the next ones the lower, shifted by half a step.
            // Rounds 0 to 2 get x = -0.7, 0 and 0.7 at y = 0.62; rounds 3 and 4 get -0.35 and 0.35
            // at y = -0.62.
            var place = new Vector2(
                0.7f * (round.Index % 3 - 1 + round.Index / 3 * 0.5f),
                0.62f - 1.24f * (round.Index / 3)
            );
            foreach (var (slot, sock) in round.Lesson.Right.Index())
                stage.Prop(sock.Picture, SlotPlace(slot) + place, size: 1.15f, pairs);
        }
        // The slots go before the pairs come, or the last pair would lie there twice.
        foreach (var thing in before)
            stage.Ending.Before.Hide(thing);
        stage.Ending.Before.Show(pairs).Play(pairs, Motions.PopIn);
    }

    /// <summary>
    /// Slot 0 lies 1.2 to the left of the crate's middle and slot 1 as far to the right.
    /// </summary>
    private static Vector2 SlotPlace(int slot) => Crate + Vector2.UnitX * 1.2f * (2 * slot - 1);

    private static SceneObject Slot(Stage stage, SceneObject box, Sprite sock, int slot)
    {
        var holder = stage.Prop(sock, SlotPlace(slot), SockSize, box).Touchable();
        holder.Add(
            new GP_Game169InteractionManager
            {
                objInteractionType = GP_Game169InteractionManager.InteractionType.TargetObj,
                targetOptionID = slot,
            }
        );
        return holder;
    }

    private static OppParentSocks Hang(Stage stage, StagedRound round, SceneObject button)
    {
        // The controller's own rule says which sock leads, so the place of the matching sock and
        // the check on the first tap cannot drift apart.
        var (lesson, lead) = (round.Lesson, GP_Game_169_OverrideScript.FirstSock(round.Number));
        var choices = lesson.Wrong.ToList();
        // With two odd socks, round 2 hangs odd, right, odd, right; round 3 right, odd, right,
        // odd; round 4 right, odd, odd, right; round 5 odd, right, right, odd.
        choices.Insert(lead ?? round.Number % 2, lesson.Right[0]);
        choices.Insert(round.Number % 2 == 0 ? 3 : 2, lesson.Right[1]);
        List<OppSockList> socks = [];
        foreach (var (number, choice) in choices.Index())
        {
            // Four socks are centred on the line at x = -3.45, -1.15, 1.15 and 3.45, each with its
            // top edge at the rope.
            var at = new Vector2(2.3f * (number - 1.5f), Rope - SockSize / 2);
            var sock = stage
                .Prop(choice.Picture, at, SockSize, round.Group)
                .AsOption(new GP_Game169InteractionManager());
            sock.Require<TransformAnimation>().speed = 10;
            stage.Prop(WashingDayArt.Peg, new Vector2(at.X + 0.2f, Rope), parent: sock, order: 1);
            // Every sock carries the heart, but it shows only on the leading one. Without a lead
            // the comparison with null is false for all.
            stage
                .Prop(Shapes.Heart.In(Hue.Yellow), at + new Vector2(0.18f, 0.3f), size: 0.8f, sock, order: 2)
                .Named(GP_Game_169_OverrideScript.Pointer)
                .Animated(Motions.Bounce)
                .Active = number == lead;
            socks.Add(new() { sockGameObject = sock, isOptionCorrect = lesson.Right.Contains(choice) });
        }
        // The prompt repeats the hint because CheckSocksOrder jumps there when the wrong sock is
        // tapped first.
        if (lead is not null)
            foreach (var section in (Section[])[round.Question, round.Prompt])
                section.Speech.Say(FirstSock);

        // The list order is kept, so in a led round the first move is the sock that must go first:
        // number 1 in round 2, number 0 in round 3.
        var pair = socks.FindAll(sock => sock.isOptionCorrect).ConvertAll(sock => Move.Tap(sock.sockGameObject));
        round.Turns.Add(new Turn(pair[0]));
        round.Turns.Add(
            new Turn(pair[1], Move.Tap(socks.First(sock => !sock.isOptionCorrect).sockGameObject))
            {
                HandIn = Move.Tap(button),
            }
        );
        return new(socks);
    }
}
