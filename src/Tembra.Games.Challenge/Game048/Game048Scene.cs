/*
 * Lays out a search under five leaves that are used again in each round, followed by free play
 * with a heap of smaller leaves. Build makes the leaves, the heap and the controller, and then
 * calls Hide once per round to put things under the leaves and append that round's sockets, glows
 * and timeline sections to the controller's lists. The controller reads those lists by challenge
 * and by find, so their order has to match the rounds and the options. For the free play
 * BlowTogether swaps each searched leaf for its twin in the heap, and the controller finally jumps
 * to the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game048.Game_048_ChallengeController;
using InteractionType = Tembra.Games.Challenge.Game048.Game_048_InteractionManager.InteractionType;

namespace Tembra.Games.Challenge.Game048;

/// <summary>
/// On the savanna, the child lifts big leaves to find three things of a kind, and at the end plays in a heap of them.
/// </summary>
public sealed class Game048Scene() : ChallengeScene(48, Setting.Savanna, new AllOfAKind(level: 1))
{
    private const float ThingSize = 1.35f;
    /// <summary>
    /// How far a leaf is lifted in the scripted turns. From the highest spot, -0.7, it reaches 0.7,
    /// just under the 0.75 at which the interaction manager clamps a dragged leaf.
    /// </summary>
    private const float Aside = 1.4f;
    private const float InSocket = 0.85f;
    private const double PlayTime = 12;
    private const double SweepTime = 0.7;
    private const float LeafSize = 2.5f;

    private const float HeapSize = 1.5f;

    private static readonly Vector2 Panel = new(0, 3.4f);
    private static readonly Vector2 Heap = new(0, -2.9f);
    private static readonly Vector2 BesideHeap = Heap + new Vector2(1.7f, 0.2f);
    private static readonly Vector2[] Spots =
    [
        new(-3.8f, -0.8f),
        new(0, -0.7f),
        new(3.8f, -0.85f),
        new(-1.95f, -2.75f),
        new(1.95f, -2.75f),
    ];

    protected override Line Story =>
        new("The wind has blown leaves over all my things!", "¡El viento tapó todas mis cosas con hojas!");

    protected override void Build(Stage stage)
    {
        // When the first challenge completes itself, ShowAnswer jumps here and moves the things
        // while the timeline is paused. It then plays on into the explanation and waits for the
        // timeline to pause again, so the section needs both of its pauses; without the last one
        // that wait would not end.
        var panelIntro = stage.Saying(
            "the panel",
            new Line("It goes up here.", "Va aquí arriba."),
            () => stage.Game.PauseTimeline()
        );
        panelIntro
            .After.Signal(() => stage.Game.PauseTimeline(), "fill the panel")
            .Wait(0.1)
            .Say(stage.Rounds[0].Lesson.Explanation);
        var leaves = Spots.Select((spot, index) => Leaf(stage, spot, index, LeafSize)).ToArray();
        foreach (var leaf in leaves)
        {
            // What shows beside it can be touched there.
            leaf.Require<Collider>().Destroy();
            leaf.Add(PolygonCollider.Around(leaf.Picture().Sprite!));
        }
        // Leaf index i gets the same picture as leaves[i], which lets the two be swapped unnoticed
        // later. The x offsets run from -0.5 to 0.5 in steps of 0.25, and odd leaves lie 0.3
        // higher.
        var heap = Enumerable
            .Range(0, 5)
            .Select(index => Leaf(stage, Heap + new Vector2(0.25f * index - 0.5f, index % 2 * 0.3f), index, HeapSize))
            .ToArray();
        // OnCreate turns this flag into a leaf that cannot be dragged, and the controller's
        // OnEndGameStarted event lifts that again.
        Array.ForEach(heap, leaf => leaf.Require<Game_048_InteractionManager>().activateOnlyForEndGame = true);
        var game = stage.Controller(
            new Game_048_ChallengeController
            {
                panelIntroTime = panelIntro.Start,
                gameEndTime = stage.Ending.Start,
                tutorialHandForEndGame = DemoHand.Repeating(Move.Drag(heap[^1], BesideHeap)),
                objFindingSFX = Sounds.Sparkle,
                ObjSocketFitSFX = Sounds.Snap,
                whooshSound = Sounds.Whoosh,
            }
        );
        (stage.Rules.timeoutType, stage.Rules.maxDurationForChallenge, stage.Key.ScoreWithMistakes) = (
            TimeoutCategory.AutoComplete,
            20,
            100
        );
        stage.HowToPlay = new Line(
            "Drag the leaves away, and tap what you find.",
            "Aparta las hojas y toca lo que encuentres."
        );
        stage.Board(440, 150, Panel, order: -8);
        var others = stage.Each(round => Hide(stage, game, round, leaves));
        stage
            .Every(round => round.Question.Speech)
            .Say(new Line("Look under the leaves.", "Busca debajo de las hojas."));

        var encore = stage.InvitesAfterwards(new Line("Now play with the leaves!", "¡Ahora juega con las hojas!"));
        encore.Before.Sound(Sounds.Wind);
        // Just the last round's list is needed here, since its things are the ones still lying
        // about when the free play begins.
        others[^1].ForEach(thing => encore.Before.Hide(thing));
        foreach (var (leaf, piled) in leaves.Zip(heap))
        {
            // Unseen, it would still catch the pointer.
            (piled.Opacity, piled.Require<Collider>().Enabled) = (0, false);
            encore.Before.Signal(() => BlowTogether(leaf, piled), $"{leaf.Name} is blown onto the heap");
        }
        // Hiding the hand also ends the scripted turn below, whose condition asks for a visible
        // hand.
        encore.After.Wait(PlayTime).Hide(game.tutorialHandForEndGame);
        encore.End = game.EndGameFinished;
        stage.EndsWith(Kept.Question);

        // The last things are still on the panel.
        foreach (var (row, kinds) in stage.Each(ThreeOfAKind).SkipLast(1).Chunk(2).Index())
            stage.Reunites(kinds, level: -0.6f - 1.2f * row, step: 3.9f, size: 3.3f);
        // The last leaf of the heap has the highest order, so it lies on top. Its collider is off
        // until BlowTogether has finished, and pressing a leaf hides the hand, so the condition
        // holds only between those two moments.
        stage.Key.Ending.Add(
            new Turn(Move.Drag(heap[^1], BesideHeap))
            {
                When = () => game.tutorialHandForEndGame.Active && heap[^1].Require<Collider>().Enabled,
            }
        );
    }

    private static Sprite ThreeOfAKind(StagedRound round) =>
        Groups.Line([.. round.Lesson.Right.Select(choice => choice.Picture)]);

    private static SceneObject Leaf(Stage stage, Vector2 at, int number, float size)
    {
        var picture = Drawn.Sprite(
            $"fallen leaf {number}",
            s =>
            {
                Ink[] colours = [Paints.Leaves, Paints.Tangerine, Paints.Evergreen, Paints.Lemon, Paints.Cherry];
                var ink = colours[number % colours.Length];
                // The size is -1 for even numbers and 1 for odd ones. The tilt stays between -20
                // and 19 degrees: numbers 0 to 4 give -20, -7, 6, 19 and -8.
                using (s.At(0, 0, size: number % 2 * 2 - 1, degrees: number * 13 % 40 - 20))
                {
                    s.Bold(Tube("M-124 8L-96 0", 9), Paints.Bark, 2);
                    s.Bold(Curve("M-100 0C-96-116 60-110 122 0C60 110-96 116-100 0Z"), ink, 9);
                    s.Line("M-96 0H104M-56 0L-20-56M0 0L34-48M-56 0L-20 56M0 0L34 48", ink.Dark(0.25f), 4);
                }
            }
        );
        var leaf = stage.Prop(picture, at, size, order: 20 + number).Touchable();
        leaf.Layer = Layout.PileLayer;
        return leaf.Add(new Game_048_InteractionManager { objectInteraction = InteractionType.DragDrop }).Owner;
    }

    /// <summary>Onto the heap, where one that looks the same can be taken.</summary>
    private static void BlowTogether(SceneObject leaf, SceneObject piled)
    {
        // Switched off first, so that the leaf cannot be picked up while it is on its way.
        leaf.Require<Collider>().Enabled = false;
        // 1.5 / 2.5 = 0.6, which brings the large leaf down to the size of its twin by the time
        // they change places.
        leaf.ScaleTo(HeapSize / LeafSize, SweepTime);
        leaf.MoveTo(piled.Position, SweepTime)
            .Then(() => (leaf.Active, piled.Opacity, piled.Require<Collider>().Enabled) = (false, 1, true));
    }

    /// <returns>What lies there as well, but is not looked for.</returns>
    private static List<SceneObject> Hide(
        Stage stage,
        Game_048_ChallengeController game,
        StagedRound round,
        SceneObject[] leaves
    )
    {
        // It is there once the leaves lie still. What breathes does not drop in, which would be seen above its leaf.
        var hidden = new SceneObject("Under the leaves", round.Group).Hidden();
        // These three lists grow together with the right things only. The controller uses one
        // option number to look up the thing, its socket and its glow, so sockets and glows must
        // be added in the order of the offers.
        List<SceneObject> others = [];
        List<ToggleOpp> sockets = [];
        List<SpriteOpp> glows = [];
        foreach (var (choice, leaf) in round.Mixed(Spots.Length).Zip(leaves))
        {
            var thing = stage.Prop(choice.Picture, leaf.Position, ThingSize, hidden).Animated(Motions.Breathe);
            if (!round.Lesson.Right.Contains(choice))
            {
                others.Add(thing);
                var naming = stage.Clip(choice.Naming);
                thing.OnTap(
                    () => game.audioManagerInstance.PlayAudioClipForLipSync(naming),
                    when: () =>
                        StaticGameValues.CanClickGameOptions
                        && !stage.Rig.PausedVoice.IsPlaying
                        && !game.challengeCompleted
                );
                continue;
            }
            // No interaction type is set, so it stays at Tap, the enum's first value, and the
            // thing can be tapped but not dragged.
            thing.AsOption(new Game_048_InteractionManager()).Layer = Layout.PileLayer;
            round.Offer(thing, choice, isRight: true);
            // The count before adding is 0, 1 and 2 for three things, which gives offsets of
            // -1.65, 0 and 1.65 and centres them on the panel.
            var socket = Panel + Vector2.UnitX * 1.65f * (sockets.Count - 1);
            // Made with the same ThingSize as the thing itself, because the controller copies this
            // object's scale onto the thing on arrival. The silhouette has 0.85 in its size
            // instead, so both come out equally large.
            var filled = stage.Prop(choice.Picture, socket, ThingSize, round.Group).Hidden();
            filled.Scale = new Vector2(InSocket);
            sockets.Add(
                new(
                    filled,
                    stage.Prop(choice.Picture.Silhouette(Palette.Brown), socket, InSocket * ThingSize, round.Group)
                )
            );
            // A child of the thing, so that it flies along until the controller turns it off.
            glows.Add(
                new(
                    stage.Prop(Lights.Halo(120, Ink.White), thing.Position, parent: thing, order: -1).Hidden().Picture()
                )
            );
            round.Turns.AddRange([
                new Turn(Move.Drag(leaf, leaf.Position + Vector2.UnitY * Aside)),
                new Turn(Move.Tap(thing)),
            ]);
        }
        // Sections go by the order of finding, not by thing: the controller jumps to the entry at
        // the number of finds so far minus one. Each section ends by starting the flight to the
        // socket.
        double[] finds =
        [
            .. sockets.Select(
                (_, find) =>
                    stage
                        .Saying($"find {find + 1}", Patter.Praise(round.Number + find), game.StartObjectMoveAnimation)
                        .Start
            ),
        ];
        round.Correct.Speech.Clear().Say(round.Lesson.Explanation);
        // Hide runs once per round in order, so these entries land at ChallengeId - 1, where the
        // controller looks. The new bool array starts with nothing found.
        game.OppWiseToggleObjList.Add(new(sockets));
        game.oppWiseSpriteObjects.Add(new(glows));
        game.subOpportunity.Add(new(new bool[sockets.Count], finds));
        round.Question.Before.Sound(Sounds.Wind);
        round.Question.After.Show(hidden);
        Array.ForEach(leaves, leaf => round.Question.Before.Play(leaf, Motions.Wobble));
        return others;
    }
}
